import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { getCouponList } from '@/common/loaders/getCouponList';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { CouponCard } from '@/features/payments/kit/coupons/CouponCard';
import { CouponTail } from '@/features/payments/kit/coupons/CouponTail';
import { rootStores } from '@/stores';
import { CouponList } from './CouponList';
import { CouponSelectBar } from './CouponSelectBar';
import type { WalletEntry } from './WalletEntry';
import { getWalletList, type WalletTab } from './walletTabs';

/** Her wallet. */
function CouponContainer({ navigation, route }: ScreenProps<'Coupon'>) {
  const [tab, setTab] = useState<WalletTab>('valid');
  useEffect(getCouponList, []);

  const nowUse = (entry: WalletEntry) => {
    const onSelect = route.params?.onSelect;
    if (entry.charge_type === 'MallOrder') navigation.navigate('Mall');
    else if (typeof onSelect === 'function') {
      onSelect(entry);
      navigation.goBack();
    } else {
      const ids = entry.subscription_type_ids?.length ? entry.subscription_type_ids : undefined;
      navigation.navigate('JoinMember', { nowCoupon: entry, ids, refresh: getCouponList });
    }
  };

  return (
    <TitledScreen title="优惠券" hasBottomLine={false}>
      <CouponSelectBar selected={tab} onSelect={setTab} />
      <CouponList
        key={tab}
        entries={getWalletList(rootStores.couponStore, tab)}
        renderEntry={(entry) => (
          <CouponCard
            item={entry}
            renderTailContainer={() => <CouponTail item={entry} onPress={nowUse} />}
          />
        )}
      />
    </TitledScreen>
  );
}

export default observer(CouponContainer);
