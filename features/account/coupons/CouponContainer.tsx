/*
 * Shows her coupons by tab and sends a used one where it belongs. The answer is copied into
 * `couponStore`, and the list is read back from there for the selected tab, so the component must
 * be an observer to redraw when the store changes.
 */
import type { ResultOf } from 'gql.tada';
import { observer } from 'mobx-react';
import { useLayoutEffect, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_ME_ALL_COUPON } from '@/api/groups/me';
import { getCouponList } from '@/common/loaders/getCouponList';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { Awaited } from '@/common/ui/layers/Awaited';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { CouponCard } from '@/features/payments/kit/coupons/CouponCard';
import { CouponTail } from '@/features/payments/kit/coupons/CouponTail';
import { rootStores } from '@/stores';
import { CouponList } from './CouponList';
import { CouponSelectBar } from './CouponSelectBar';
import type { WalletEntry } from './WalletEntry';
import { getWalletList, type WalletTab } from './walletTabs';

const readWallet = ({ me }: ResultOf<typeof QUERY_ME_ALL_COUPON>) => me;

/** Her wallet. */
function CouponContainer({ navigation, route }: ScreenProps<'Coupon'>) {
  const [tab, setTab] = useState<WalletTab>('valid');
  const { couponStore } = rootStores;
  const answer = useNeededAnswer(SERVICE_TYPES.me.QUERY_ME_ALL_COUPON, readWallet, { type: 'All' });
  // Runs before the screen is painted, so a new answer need not first appear with the store's
  // older entries.
  useLayoutEffect(() => couponStore.updateCoupon(answer.found), [couponStore, answer.found]);
  const entries = getWalletList(couponStore, tab);

  // The order of the cases matters: a mall coupon goes to the mall even when a caller waits for a
  // choice. Otherwise a waiting caller gets the entry and the screen closes, and without one she
  // goes on to join.
  const nowUse = (entry: WalletEntry) => {
    const onSelect = route.params?.onSelect;
    if (entry.charge_type === 'MallOrder') navigation.navigate('Mall');
    else if (onSelect) {
      onSelect(entry);
      navigation.goBack();
    } else {
      // An empty list is passed as undefined, the same as a missing one: `[]` gives undefined,
      // `[3]` stays `[3]`.
      const ids = entry.subscription_type_ids?.length ? entry.subscription_type_ids : undefined;
      navigation.navigate('JoinMember', { nowCoupon: entry, ids, refresh: getCouponList });
    }
  };

  // Entries already in the store show before the answer arrives, and an answered but empty tab
  // gets the list's own empty view. The `key` builds a new list for each tab, so a scroll position
  // is not carried over.
  return (
    <TitledScreen title="优惠券" hasBottomLine={false}>
      <CouponSelectBar selected={tab} onSelect={setTab} />
      {answer.found || entries.length > 0 ? (
        <CouponList
          key={tab}
          entries={entries}
          renderEntry={(entry) => (
            <CouponCard
              item={entry}
              renderTailContainer={() => <CouponTail item={entry} onPress={nowUse} />}
            />
          )}
        />
      ) : (
        <Awaited answer={answer} gone="暂无优惠券" />
      )}
    </TitledScreen>
  );
}

export default observer(CouponContainer);
