/*
 * Shows the tip about a tote that is due back, and defines which tip codes count as such. The code
 * alone settles the title, the return button and the deadline strip; the first of the current
 * totes supplies the strip and the rent banner.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/common/theme';
import { SmallButton } from '@/common/ui/buttons/SmallButton';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import { DeadlineStrip } from '../parts/DeadlineStrip';
import { ExemptRentBanner } from '../parts/ExemptRentBanner';
import { toteLook } from '../parts/toteLook';
import { type TipProps, TipTitle } from './TipTitle';

/**
 * Counts as overdue and as a return tip, but gets no return button, because `asksForReturn`
 * doesn't match it.
 */
const COURIER_MISSED = 'scheduled_but_courier_not_pickup';

/**
 * Matches six codes: `return_prev_tote`, bare or with `_with_free_service` or
 * `_with_free_purchase`, each with or without `urgently_` in front. The anchors refuse any longer
 * code. `ToteStateTips` uses the same test to decide what a press does, so button and action stay
 * in step.
 */
export const asksForReturn = (code: string) =>
  /^(urgently_)?return_prev_tote(_with_free_(service|purchase))?$/.test(code);

export const isReturnTip = (code: string) => asksForReturn(code) || code === COURIER_MISSED;

/** Her previous tote is still with her. */
export const PrevToteReturnCard = observer(({ code, message, onClick }: TipProps) => {
  // Undefined until the totes have loaded, or when there are none, and passed on as it is.
  const newest = rootStores.totesStore.current_totes?.[0];
  const isOverdue = code.startsWith('urgently_') || code === COURIER_MISSED;

  // The strips compare the whole code, so an `urgently_` variant has the overdue title but no
  // deadline strip.
  return (
    <View style={styles.card}>
      <View style={styles.texts}>
        {isOverdue ? (
          <TipTitle title="归还超时提醒" hasIcon color={colors.accent} />
        ) : (
          <TipTitle title="归还提醒" />
        )}
        <View style={toteLook.row}>
          <Text style={[toteLook.note, toteLook.fill]}>{message}</Text>
          {asksForReturn(code) && (
            <>
              <View style={styles.divider} />
              <SmallButton title="立即归还" look="filled" onPress={onClick} />
            </>
          )}
        </View>
      </View>
      {code === 'return_prev_tote_with_free_service' && (
        <DeadlineStrip tote={newest} kind="free_service" helpTitle="查看自在选帮助" />
      )}
      {code === 'return_prev_tote_with_free_purchase' && (
        <DeadlineStrip tote={newest} kind="free_purchase" helpTitle="查看自在买帮助" />
      )}
      <ExemptRentBanner tote={newest} />
    </View>
  );
});

const styles = StyleSheet.create({
  card: { gap: 12 },
  texts: { gap: 6 },
  divider: { width: 1, height: 26, marginHorizontal: 12, backgroundColor: colors.line },
});
