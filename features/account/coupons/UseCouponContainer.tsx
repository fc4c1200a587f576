/*
 * Offers two kinds of choice on one screen, told apart by `params.isCoupon`. For the tote cart,
 * `SlotCoupons` asks the service for her valid coupons and sends the chosen one to the cart. For a
 * plan, `PlanCodes` shows the list that came with the route and hands the chosen entry to
 * `onSelect`, without a request of its own. Both leave the list and the choosing to
 * `CouponChooser`.
 */
import type { ResultOf } from 'gql.tada';
import { useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_ME_VALID_COUPON } from '@/api/groups/me';
import { couponsChanged } from '@/common/events/facts';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { Awaited } from '@/common/ui/layers/Awaited';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { cartSender, changeCart } from '@/features/tote-cart/kit/changeCart';
import { rootStores } from '@/stores';
import { CouponChooser } from './CouponChooser';
import type { ChooserParams } from './WalletEntry';

interface Props {
  navigation: AppNavigation;
  params: ChooserParams;
}

/** Chooses a slot coupon for the tote cart, or one of a plan's codes. */
export default function UseCouponContainer({ navigation, route }: ScreenProps<'UseCoupon'>) {
  // Keeps the params of the first render, so the kind of choice can't change while the screen is
  // open. A route without params gives a plan's choice with an empty list.
  const [params] = useState(route.params ?? {});
  const Choice = params.isCoupon ? SlotCoupons : PlanCodes;
  const name = params.isCoupon ? nameSlotCoupon(params) : '优惠券';
  return (
    <TitledScreen title={`使用${name}`}>
      <Choice navigation={navigation} params={params} />
    </TitledScreen>
  );
}

function PlanCodes({ navigation, params }: Props) {
  const { couponList, currentCoupon, onSelect } = params;
  return (
    <CouponChooser
      entries={Array.isArray(couponList) ? couponList.filter(Boolean) : []}
      first={currentCoupon}
      onUse={(entry) => {
        // A second press while the screen is already leaving would call `onSelect` again and go
        // back one screen too many.
        if (!navigation.isFocused()) return;
        onSelect?.(entry);
        navigation.goBack();
      }}
    />
  );
}

const nameSlotCoupon = ({ isClothing }: ChooserParams) => (isClothing ? '加衣券' : '加配饰券');

/**
 * A missing `me` is passed on as it is, while a customer without coupons gives an empty list, so
 * the two stay distinct.
 */
const readCoupons = ({ me }: ResultOf<typeof QUERY_ME_VALID_COUPON>) =>
  me && (me.valid_coupons ?? []);

/** The chosen one is applied at once. */
function SlotCoupons({ navigation, params }: Props) {
  const { appStore } = rootStores;
  const answer = useNeededAnswer(SERVICE_TYPES.me.QUERY_ME_VALID_COUPON, readCoupons);
  if (!answer.found) return <Awaited answer={answer} />;

  // Success and refusal both end here, as either can mean that the coupon lists shown elsewhere
  // are out of date.
  const close = () => {
    couponsChanged();
    navigation.goBack();
  };
  const kind = params.isClothing ? 'clothing' : 'accessory';
  const apply = (customer_coupon_id: string) =>
    changeCart(
      SERVICE_TYPES.toteCart.MUTATION_APPLY_COUPON_TO_TOTE,
      { input: { customer_coupon_id } },
      {
        what: `coupon ${kind}`,
        // Looks for this very coupon in its own slot, for clothing in `clothing_customer_coupon`.
        // Another coupon in that slot doesn't count.
        isIn: (cart) => cart[`${kind}_customer_coupon`]?.customer_coupon_id === customer_coupon_id,
        onDone() {
          appStore.showToastWithOpacity(`${nameSlotCoupon(params)}使用成功`);
          close();
        },
        // It is no longer valid, as her cart will show.
        onRefusal(words) {
          if (words) appStore.showToastWithOpacity(words);
          close();
        },
      },
    );
  const type = params.isClothing ? 'ClothingCoupon' : 'AccessoryCoupon';
  return (
    <CouponChooser
      // One that doesn't say what it is for may fit. Otherwise the service tells her.
      entries={answer.found.filter((coupon) => !coupon.type || coupon.type === type)}
      first={params.currentCoupon}
      sender={cartSender}
      onUse={({ customer_coupon_id: id }) => id && apply(id)}
    />
  );
}
