/*
 * Shows a short-lived bubble with the referral reward. Whether it is due is settled at mount from
 * the stored time of the last showing; an effect then stores the present time, and useIsAfter ends
 * the showing.
 */
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isWithinDays } from '@/common/isWithinDays';
import { GuideBubble } from '@/common/ui/layers/GuideBubble';
import { useIsAfter } from '@/common/useIsAfter';
import { phoneTime } from '@/platform/clocks';
import { rootStores } from '@/stores';

const SHOWN_MS = 5000;

/** Under the share button, once a day: what she earns by inviting a friend. */
export const ShareRewardBubble = observer(() => {
  const customer = rootStores.currentCustomerStore;
  // Kept in state because the effect below updates lastShowGuideViewTime. Worked out anew at each
  // render, isDue would turn false and hide the bubble at once.
  const [isDue] = useState(() => !isWithinDays(customer.lastShowGuideViewTime, 1));
  const isOver = useIsAfter(SHOWN_MS);

  useEffect(() => {
    if (isDue) customer.updateLastShowGuideViewTime(phoneTime());
  }, [isDue, customer]);

  // With no amount there is no reward to name.
  if (!isDue || isOver || !customer.referralSenderAmount) return null;
  return (
    <View style={styles.place}>
      <GuideBubble
        text={`邀请好友得¥${customer.referralSenderAmount}奖励金`}
        size={12}
        hiddenClose
        arrowStyle={styles.arrow}
      />
    </View>
  );
});

/**
 * pointerEvents of 'none' lets taps pass through the bubble to what lies beneath it.
 */
const styles = StyleSheet.create({
  // The arrow is 10 high, so that the box begins at 54.
  place: { position: 'absolute', top: 45, right: 5, zIndex: 3, pointerEvents: 'none' },
  arrow: { alignSelf: 'flex-end', marginRight: 11 },
});
