/*
 * Tells her after an order how long her membership still runs and how many totes are left. It
 * first loads the membership afresh and draws nothing until that is done. A renewal message, if
 * there is one, takes the place of the plain summary and brings the renew button; otherwise a
 * referral banner may follow. Both texts are lists of pieces for `Highlights`.
 */
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { loadMembership } from '@/common/loaders/loadMembership';
import { colors, fontSize, radius, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { formatDate } from '@/platform/clocks';
import { rootStores } from '@/stores';
import { leftSubscriptionDays } from '@/stores/customer/leftSubscriptionDays';
import { getRenewalMessage } from './getRenewalMessage';
import { Highlights } from './Highlights';

/** For a banner that names no size. */
const USUAL_RATIO = 335 / 78;

interface Props {
  onRenew(): void;
  onRefer(): void;
}

export const MembershipRenewReminder = observer(({ onRenew, onRefer }: Props) => {
  const { currentCustomerStore, salesmanStore } = rootStores;
  const { subscription, enablePaymentContract, referralBanner: banner } = currentCustomerStore;
  // Until then it holds the count from before the order.
  const [isCurrent, setIsCurrent] = useState(false);
  // Runs once, on mounting. `void` keeps the promise from being returned, as React would take it
  // for a cleanup function. If the load rejects, the block stays hidden.
  useEffect(() => void loadMembership().then(() => setIsCurrent(true)), []);
  // Without a subscription all three are undefined, and the code below must cope with that.
  const { billing_date, totes_left, billing_date_extending: isYetToBegin } = subscription ?? {};
  const days = leftSubscriptionDays(billing_date);
  const hasContract = enablePaymentContract.length > 0;
  // A membership that has not begun gets no renewal message, whatever its days and totes.
  const renewal = isYetToBegin ? null : getRenewalMessage(days, totes_left, hasContract);
  const until = formatDate(billing_date, 'YYYY.M.DD');
  const left = `${totes_left ?? 0}个`;
  // The date and the count stand at indexes 1 and 3, which `Highlights` colours. An added piece
  // must keep them at odd places. Without a date the line is empty.
  const term = until ? ['会员期至', until, '，衣箱数剩余', left] : [];
  const membership = isYetToBegin ? ['会员期从首个衣箱寄出后开始计算，衣箱数剩余', left] : term;

  // A customer with a salesman sees no referral banner, even if one is set.
  const uri = !salesmanStore.salesman && banner?.referred_program_entry_banner_url;
  const width = banner?.referral_entry_banner_width;
  const height = banner?.referral_entry_banner_height;
  // A missing or zero side falls back to the usual ratio, which avoids a division by zero. A
  // banner of 670 by 200 gets 3.35.
  const aspectRatio = width && height ? width / height : USUAL_RATIO;

  // This return must stay below the hooks, which have to run in the same order on every render.
  if (!isCurrent) return null;
  return (
    <View style={styles.block}>
      <Text style={styles.text}>
        <Highlights pieces={renewal ?? membership} />
      </Text>
      {renewal && (
        <Touchable style={styles.renew} onPress={onRenew}>
          <Text style={styles.renewTitle}>立即续费</Text>
        </Touchable>
      )}
      {!renewal && !!uri && (
        <Touchable onPress={onRefer}>
          <AppImage
            source={{ uri }}
            description="邀请好友banner"
            style={[styles.banner, { aspectRatio }]}
          />
        </Touchable>
      )}
    </View>
  );
});

/**
 * The banner's height is not set here: it follows from the scaled width and the ratio passed in.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: space.large, marginTop: space.medium },
  text: {
    marginHorizontal: 40,
    fontSize: fontSize.body,
    lineHeight: 24,
    color: colors.textSoft,
    textAlign: 'center',
  },
  renew: {
    height: 36,
    paddingHorizontal: 32,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 18,
    borderColor: colors.accent,
  },
  renewTitle: { fontSize: fontSize.body, color: colors.accent },
  banner: { width: scaleSize(335), marginTop: space.medium, borderRadius: radius.medium },
});
