/*
 * Takes one purchase from its first price to a paid or cancelled order. `MallDraft` holds what is
 * to be ordered and follows cart, address and price until an order or her confirmation fixes them.
 * `useMallOrder` supplies the order, its cancelling and the `checkout` that pays. `confirm` either
 * pays the order there is or has one made from the draft. Effects leave the page when the goods
 * are gone or the order is over.
 */
import { useIsFocused } from '@react-navigation/native';
import uniqueId from 'lodash/uniqueId';
import { observer } from 'mobx-react';
import { useEffect, useMemo, useState } from 'react';
import { ScrollView } from 'react-native';
import { mallOrdersChanged } from '@/common/events/facts';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useLoad } from '@/common/requests/useLoad';
import { Awaited } from '@/common/ui/layers/Awaited';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { useReturn } from '@/common/useReturn';
import { isValidCustomerName } from '@/common/validators';
import { payments } from '@/features/payments/kit/payments';
import { loadMallCart } from '@/features/product/kit/mall/changeMallCart';
import { REAL_NAME_NOTICE } from '@/features/tote-cart/kit/addresses/addressForm';
import { OrderAddressExpressHeader } from '@/features/tote-cart/kit/order/OrderAddressExpressHeader';
import { OrderConfirmBar } from '@/features/tote-cart/kit/order/OrderConfirmBar';
import { showOrderPrompt } from '@/features/tote-cart/kit/order/showOrderPrompt';
import { rootStores } from '@/stores';
import { MallDraft } from './MallDraft';
import { MallOrderLineItem } from './MallOrderLineItem';
import { MallOrderPriceSummary } from './MallOrderPriceSummary';
import { mallOrderFlow, toGoods } from './mallOrderFlow';
import { useMallOrder } from './useMallOrder';

type Props = ScreenProps<'MallShoppingCartCheckOrder'>;

const Checkout = observer((props: Props) => {
  const { navigation, route } = props;
  const { appStore, modalStore, panelStore } = rootStores;
  const params = route.params ?? {};
  // Built once per mount. Later parameters don't reach it, which is why the container below mounts
  // a new `Checkout` for them.
  const [draft] = useState(() => new MallDraft(params));
  // Both are undefined until there is an order. `from` then decides whether leaving asks first,
  // what a tap on address or coupon does and whether she may begin anew.
  const { id, from } = draft.order ?? {};
  const { order, checkout, ...mallOrder } = useMallOrder(props, id, {
    getGoods: () => toGoods(draft.lines),
    onCancelled: from === 'earlier' ? beginAnew : undefined,
  });
  const { state, isFree, tried } = checkout;

  function beginAnew() {
    // Its chooser may be open.
    if (navigation.isFocused()) panelStore.hide();
    // Without an order `isFixed` can turn false, and then the effect below follows cart, address
    // and price again.
    draft.beginAnew();
  }

  // What she has confirmed stays before her.
  const isFixed = !!id || checkout.isConfirmed;
  // `follow` returns its own ending, which React runs as soon as `isFixed` turns true, so nothing
  // changes under a confirmed purchase. It may also find an unpaid order of the same goods; that
  // sets `id` and so fixes the draft.
  useEffect(() => (isFixed ? undefined : draft.follow()), [draft, isFixed]);

  const loadCart = useLoad(loadMallCart);
  useReturn(() => void (params.isFromMallCart && loadCart()));
  // Waiting for focus holds back the toast and the step back while another screen, such as the
  // address list, is in front.
  const isFocused = useIsFocused();
  // What she has ordered leaves her cart too.
  const isGone = !isFixed && !tried && isFocused && draft.isGone;
  useEffect(() => {
    if (!isGone) return;
    appStore.showToast('商品已不在购物车中', 'info');
    navigation.goBack();
  }, [isGone, appStore, navigation]);

  const { address, preview, pricing } = draft;
  // The draft's lines stand in until the order has loaded.
  const lines = order?.line_items ?? draft.lines;
  // An earlier visit may have begun what she is paying.
  const confirmed = isFixed ? (tried?.order?.price ?? tried?.price) : null;
  // Suppose she confirmed at 300 and the draft now shows 280: the bar keeps 300, `isPriced` is
  // false, and the rows show no sums until the order brings its own.
  const price = confirmed ?? pricing.shownPrice;
  // The rows show their sums only if they add up to the price on the bar.
  const isPriced = price !== null && price === pricing.shownPrice;

  // The memo keeps the very elements given to `modalStore.show`, so that the effect below can pass
  // the same ones to `hide`. A new `id` makes new questions and closes the old.
  const questions = useMemo(
    () => ({
      leave: (
        <CustomAlertView
          title="确定要离开吗？"
          message="你的订单在30分钟内未支付将被取消，请尽快完成支付？"
          cancel={{ title: '确定离开', type: 'highLight', onClick: () => navigation.goBack() }}
          other={[{ title: '继续下单', type: 'highLight' }]}
        />
      ),
      change: (
        <CustomAlertView
          title="订单待支付"
          message="你已提交相同的订单，地址和优惠券不能更改。如需更改，请先取消订单。"
          cancel={{ title: '保留订单', type: 'highLight' }}
          other={[{ title: '取消订单', type: 'highLight', onClick: mallOrder.cancel }]}
        />
      ),
    }),
    [id],
  );
  // The order may be paid or run out under them.
  useEffect(() => () => Object.values(questions).forEach(modalStore.hide), [questions]);

  // Paid or cancelled elsewhere: its own page says so, unless she can buy the same anew at once.
  const isOver = !!order && isFree && order.mall_order_state !== 'unpaid';
  // `isOver` waits for `isFree`, so a running payment isn't interrupted. An order cancelled
  // elsewhere, but not named by the route, makes room for a new one here if its goods are still to
  // be had; in the other cases the order's page takes over.
  useEffect(() => {
    if (!isOver) return;
    mallOrdersChanged();
    if (order.mall_order_state === 'canceled' && from !== 'route' && !draft.isGone) {
      appStore.showToast('原订单已取消', 'info');
      beginAnew();
    } else {
      // Replacing, not pushing, keeps this finished checkout out of her way back.
      navigation.replace('MallMyOrdersDetail', { id: order.id });
      // Whatever has tried to pay it asks how it stands, so that her next purchase is a new one.
      payments.hold(checkout.keys(), async () => {});
    }
  }, [isOver, order?.id, navigation]);

  // Just an order made on this page asks before she leaves; one from the route or an earlier visit
  // is left without a question.
  function goBack() {
    // A payment that is being confirmed won't be cancelled.
    if (from === 'here' && state !== 'checking') modalStore.show(questions.leave);
    else navigation.goBack();
  }

  // An existing order skips the address checks, as its address can't change any more. Otherwise a
  // missing address is asked for first, then a name that passes the check. `draft.describe` is
  // handed over as a function because it gives undefined until the price has come.
  function confirm() {
    if (id) mallOrder.payOrder();
    else if (!address?.address_1) {
      showOrderPrompt('请添加收货地址', '添加', () =>
        navigation.push('EditAndAddShippingAddress', { edit: false }),
      );
    } else if (!isValidCustomerName(address.full_name)) {
      showOrderPrompt(REAL_NAME_NOTICE, '去修改', () =>
        navigation.push('EditAndAddShippingAddress', { edit: true, mark: address.mark }),
      );
    } else checkout.pay(mallOrderFlow, draft.describe, pricing);
  }

  function openCoupons() {
    // The coupon lists come with the preview, so before it there is nothing to choose from. A
    // choice changes the draft's coupon, and `follow` then asks for the price again.
    if (!preview) return;
    navigation.push('UsePromoCode', {
      onSelect: draft.chooseCoupon,
      nowPromoCode: preview.promo_code_discount?.promo_code,
      validPromoCodes: preview.valid_promo_codes,
      invalidPromoCodes: preview.invalid_promo_codes,
    });
  }

  const openAddresses = () => navigation.push('ShippingAddress', { isSelectAddress: true });

  /** What a tap on her address or coupon does. */
  function toChange(open: () => void) {
    // Undefined leaves the row without a tap. This covers a payment under way and orders whose
    // address and coupon are settled.
    if (!isFree || from === 'route' || from === 'here') return undefined;
    // An `id` at this point belongs to an order from an earlier visit: she is told to cancel it
    // first. Without one the chooser opens.
    return id ? () => modalStore.show(questions.change) : open;
  }

  // An order named by the route has to load first: if the route names no product, the draft's
  // lines are those of her cart, not of that order.
  return (
    <TitledScreen title="确认订单" onBack={goBack}>
      {from === 'route' && !order ? (
        <Awaited answer={mallOrder.answer} />
      ) : (
        <>
          <ScrollView>
            <OrderAddressExpressHeader
              shippingAddress={order ? order.shipping_address : address}
              selectAddress={toChange(openAddresses)}
            />
            {lines.map((item, place) => (
              <MallOrderLineItem
                key={place}
                item={item}
                preview={isPriced ? preview : null}
                showMemberPrice
                hiddenBorderBottom={place === lines.length - 1}
              />
            ))}
            <MallOrderPriceSummary
              order={order}
              preview={preview}
              isPriced={isPriced}
              keepsCouponRow={from === 'earlier'}
              onCouponPress={toChange(openCoupons)}
            />
          </ScrollView>
          <OrderConfirmBar
            payState={state}
            price={(order ? order.summary?.total_amount : price) ?? ''}
            expectedCancelAt={order?.expected_cancel_at}
            paymentText="应付"
            paymentButton="确认支付"
            onClickConfirm={confirm}
            onClickCancel={mallOrder.cancel}
            submitCancelOrder={mallOrder.onTimeUp}
          />
        </>
      )}
    </TitledScreen>
  );
});

/**
 * The memo depends on the identity of `params`, so drawing again with the same ones keeps the
 * purchase and all its state.
 */
export default function MallShoppingCartCheckOrderContainer(props: Props) {
  // Each way here brings new parameters and a new purchase, while an earlier order may still be open.
  const purchase = useMemo(() => uniqueId(), [props.route.params]);
  // A changed key makes React discard the old `Checkout` with its draft and run its cleanups,
  // which stop the following and hide open questions.
  return <Checkout key={purchase} {...props} />;
}
