/*
 * Shows one reminder about a tote's free items in the form that its `view` asks for: a plain
 * message, a call to return now with the deadline, or a warning with a link to customer service.
 * The banner about exempted rent follows in each of these. `hasContent` answers beforehand whether
 * anything would be seen.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomerService } from '@/common/customerService/CustomerService';
import { colors } from '@/common/theme';
import { FreeKindBadge } from '@/common/totes/FreeKindBadge';
import type { FreeKind } from '@/common/totes/freeHelp';
import { SmallButton } from '@/common/ui/buttons/SmallButton';
import { Text } from '@/common/ui/text/Text';
import type { CurrentTote } from '@/stores/orders/TotesStore';
import { DeadlineStrip } from '../../parts/DeadlineStrip';
import { ExemptRentBanner, exemptRentBannerOf } from '../../parts/ExemptRentBanner';
import { toteLook } from '../../parts/toteLook';
import type { Reminder } from '../card/toteCardRules';
import type { ToteProps } from '../useToteActions';

/**
 * A 'message' reminder can turn out blank, when it has neither text nor banner; the other views
 * bring content of their own. Keep this in step with what `ToteReminder` draws, or a blank card
 * may be counted as a reminder.
 */
export const hasContent = ({ view, message }: Reminder, tote: CurrentTote) =>
  view !== 'message' || Boolean(message || exemptRentBannerOf(tote));

/** What the service wants her to know about a tote's free items. */
export function ToteReminder({ reminder, tote, actions }: ToteProps & { reminder: Reminder }) {
  // The 'urgent' view has a fixed wording and leaves `message` unused.
  const { view, kind, message } = reminder;
  return (
    <View style={styles.reminder}>
      {view === 'message' && <ReturnRemindMessage kind={kind} message={message} />}
      {view === 'returnNow' && (
        <>
          <View style={[toteLook.row, styles.reminder]}>
            <View style={toteLook.fill}>
              <Badged kind={kind}>{message}</Badged>
            </View>
            <SmallButton
              title="立即归还"
              look="filled"
              onPress={() => actions.returnFreeItems(tote)}
            />
          </View>
          <DeadlineStrip
            tote={tote}
            kind={kind}
            helpTitle={kind === 'free_service' ? '查看raz帮助' : '查看vav帮助'}
          />
        </>
      )}
      {view === 'urgent' && (
        <Badged kind={kind}>
          签收已超48小时，将会产生raz租赁金，如需帮助请
          <Text role="link" style={styles.link} onPress={() => CustomerService.toCustomerService()}>
            联系客服
          </Text>
        </Badged>
      )}
      <ExemptRentBanner tote={tote} />
    </View>
  );
}

/**
 * It checks for a missing text itself, so that no grey box with a lone badge appears.
 */
export function ReturnRemindMessage({ kind, message }: Omit<Reminder, 'view'>) {
  if (!message) return null;
  return (
    <View style={toteLook.greyBox}>
      <Badged kind={kind}>{message}</Badged>
    </View>
  );
}

/**
 * The children end up inside a `Text`, so they may be a string or hold nested `Text`, as the
 * customer service link does. A `View` doesn't belong there.
 */
function Badged({ kind, children }: { kind: FreeKind; children: ReactNode }) {
  return (
    <View style={styles.badged}>
      <FreeKindBadge kind={kind} style={styles.badge} />
      <Text style={[toteLook.note, toteLook.fill]}>{children}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  reminder: { gap: 12 },
  badged: { flexDirection: 'row', gap: 8 },
  badge: { marginTop: 1 },
  link: { color: colors.accent },
});
