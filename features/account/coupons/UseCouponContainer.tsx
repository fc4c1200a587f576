import { useEffect, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { ask } from '@/common/requests/ask';
import { useSender } from '@/common/requests/useSender';
import { LoadingLayer } from '@/common/ui/layers/LoadingLayer';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { CouponCard } from '@/features/payments/kit/coupons/CouponCard';
import { CouponTail } from '@/features/payments/kit/coupons/CouponTail';
import { FootButton } from '../FootButton';
import { applyCouponToTote } from './applyCouponToTote';
import { CouponList } from './CouponList';
import { SalesCodeCouponItem } from './SalesCodeCouponItem';
import type { ChooserParams, WalletEntry } from './WalletEntry';

const PREVIEW_CODES = ['SalesCodeType', 'ReferralCodeType'];

async function getChoices(params: ChooserParams): Promise<readonly WalletEntry[]> {
  const { isCoupon, isClothing, couponList, subscriptionTypeId } = params;
  const { me } = await ask(SERVICE_TYPES.me.QUERY_ME_ALL_COUPON, {
    subscription_type_id: subscriptionTypeId?.subscription_type_id,
  });
  if (!isCoupon) return Array.isArray(couponList) ? couponList.filter(Boolean) : [];
  const wanted = isClothing ? 'ClothingCoupon' : 'AccessoryCoupon';
  return me?.valid_coupons?.filter(({ type }) => type === wanted) ?? [];
}

/** Chooses a slot coupon for the tote cart, or one of a plan's codes. */
export default function UseCouponContainer({ navigation, route }: ScreenProps<'UseCoupon'>) {
  const [params] = useState(route.params ?? {});
  const { isCoupon, isClothing, currentCoupon, onSelect } = params;
  const couponName = isCoupon ? (isClothing ? '加衣券' : '加配饰券') : '优惠券';
  const sender = useSender();
  const [entries, setEntries] = useState<readonly WalletEntry[]>();
  const [chosen, setChosen] = useState(currentCoupon);

  useEffect(() => {
    getChoices(params).then(setEntries, () => setEntries([]));
  }, [params]);

  const _submit = (entry: WalletEntry) => {
    const couponId = entry.customer_coupon_id;
    if (!isCoupon) {
      if (!navigation.isFocused()) return;
      if (typeof onSelect === 'function') onSelect(entry);
      navigation.goBack();
    } else if (couponId) applyCouponToTote(sender, { couponId, couponName }, navigation.goBack);
  };

  const renderEntry = (entry: WalletEntry) =>
    PREVIEW_CODES.includes(entry.__typename ?? '') ? (
      <SalesCodeCouponItem
        item={entry}
        isChosen={chosen?.__typename === entry.__typename}
        onPress={setChosen}
      />
    ) : (
      <CouponCard
        item={entry}
        onPress={setChosen}
        renderTailContainer={() => (
          <CouponTail isUse item={entry} nowPromoCode={chosen} onPress={setChosen} />
        )}
      />
    );

  return (
    <TitledScreen title={`使用${couponName}`}>
      {entries ? <CouponList entries={entries} renderEntry={renderEntry} /> : <LoadingLayer />}
      {!!entries && !!chosen && (
        <FootButton title="确定使用" sender={sender} onPress={() => _submit(chosen)} />
      )}
    </TitledScreen>
  );
}
