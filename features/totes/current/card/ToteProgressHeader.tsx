/*
 * Heads the tote card with its status title, a toggle for the progress steps and the links that
 * suit the status. A shipped tote offers the confirmation of delivery and the shipment, a
 * delivered one the shipment and the action buttons, and one with a booked return just the
 * buttons. Whether the steps are open is local to each card and starts closed.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSender } from '@/common/requests/useSender';
import { colors } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon } from '@/common/ui/pictures/Icon';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { touchSlop } from '@/platform/gestures/touchSlop';
import { TextLink } from '../../parts/TextLink';
import { toteLook } from '../../parts/toteLook';
import { ReturnRemindMessage } from '../reminders/ToteReminder';
import type { ToteProps } from '../useToteActions';
import { ToteActionButtons } from './ToteActionButtons';
import { ToteProgressTracker } from './ToteProgressTracker';
import { hasArrived } from './toteCardRules';

export const ToteProgressHeader = observer(({ tote, actions }: ToteProps) => {
  const [isOpen, setIsOpen] = useState(false);
  // The same sender goes to markToteDelivered and feeds the link's isBusy, which ties the busy
  // state to that request.
  const delivery = useSender();
  const { status, title, hide_delivered_btn } = tote.progress_status ?? {};
  // hide_delivered_btn can withhold the confirmation while the tote is shipped. The shipment link
  // then stands alone and gets its arrow back.
  const mayConfirm = status === 'shipped' && !hide_delivered_btn;
  // Only the type remitted_free_service_rent is shown here. chooseReminder returns nothing for
  // that type, so the same message doesn't appear above the card too.
  const remind = tote.tote_free_service?.hint?.tote_page_return_remind;

  // The flexible spacer pushes the links to the right edge and keeps at least 24 between them and
  // the toggle, while a long title shrinks.
  return (
    <>
      <View style={toteLook.row}>
        <Text style={styles.title}>{title}</Text>
        <Touchable
          aria-label="衣箱进度"
          aria-expanded={isOpen}
          {...touchSlop(20)}
          onPress={() => setIsOpen(!isOpen)}
        >
          <Icon name={isOpen ? 'arrow-up' : 'arrow-down'} size={22} />
        </Touchable>
        <View style={styles.space} />
        {mayConfirm && (
          <>
            <TextLink
              title="确认签收"
              icon={null}
              isAccented
              isBusy={delivery.isBusy}
              onPress={() => actions.markToteDelivered(tote, delivery)}
            />
            <View style={styles.divider} />
          </>
        )}
        {(status === 'shipped' || status === 'delivered') && (
          <TextLink
            title="查看物流"
            icon={mayConfirm ? null : 'arrow-forward'}
            onPress={() => actions.showExpressInformation(tote)}
          />
        )}
      </View>
      {isOpen && <ToteProgressTracker progress={tote.progress_status} />}
      {remind?.type === 'remitted_free_service_rent' && (
        <ReturnRemindMessage kind="free_service" message={remind.message} />
      )}
      {hasArrived(tote) && <ToteActionButtons tote={tote} actions={actions} />}
    </>
  );
});

/**
 * The title drops to 14 where scaleSize makes 18 smaller, which leaves room for the links beside
 * it.
 */
const styles = StyleSheet.create({
  title: {
    flexShrink: 1,
    minWidth: 0,
    fontSize: scaleSize(18) < 18 ? 14 : 18,
    fontWeight: '700',
    color: colors.text,
  },
  space: { flex: 1, minWidth: 24 },
  divider: { width: 1, height: 12, marginHorizontal: 12, backgroundColor: colors.line },
});
