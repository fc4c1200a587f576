import isEqual from 'lodash/isEqual';
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { mallOrdersChanged } from '@/common/events/facts';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useLoad } from '@/common/requests/useLoad';
import { Awaited } from '@/common/ui/layers/Awaited';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { useBackKey } from '@/common/useBackKey';
import { useKept } from '@/common/useKept';
import { useReturn } from '@/common/useReturn';
import { isValidCustomerName } from '@/common/validators';
import { loadMallCart } from '@/features/product/kit/mall/changeMallCart';
import { REAL_NAME_NOTICE } from '@/features/tote-cart/kit/addresses/addressForm';
import { pickAddress } from '@/features/tote-cart/kit/addresses/shippingAddressFilter';
import { OrderAddressExpressHeader } from '@/features/tote-cart/kit/order/OrderAddressExpressHeader';
import { OrderConfirmBar } from '@/features/tote-cart/kit/order/OrderConfirmBar';
import { showOrderPrompt } from '@/features/tote-cart/kit/order/showOrderPrompt';
import { rootStores } from '@/stores';
import { MallOrderLineItem } from './MallOrderLineItem';
import { MallOrderPriceSummary } from './MallOrderPriceSummary';
import { mallOrderFlow, nameLines, toGoods } from './mallOrderFlow';
import { getOrderedSizeIds, getOrderLines, toOrderInput } from './orderDraft';
import { useCheckoutPreview } from './useCheckoutPreview';
import { useMallOrder } from './useMallOrder';

type Props = ScreenProps<'MallShoppingCartCheckOrder'>;

const Checkout = observer((props: Props) => {
  const { navigation, route } = props;
  const { currentCustomerStore, mallStore, modalStore } = rootStores;
  const params = route.params ?? {};
  const inCart = {
    sizeIds: getOrderedSizeIds(params),
    goods: toGoods(getOrderLines(params, null)),
  };
  const [{ sizeIds, goods }, setOrdered] = useState(inCart);
  const { order, checkout, ...mallOrder } = useMallOrder(props, params.id, goods);
  const { preview: pricing, chooseCoupon } = useCheckoutPreview(sizeIds);
  // Her cart has told her the same of its ticked lines.
  const known = params.isFromMallCart ? mallStore.preview : null;
  const latest = pricing.latest?.preview_mall_order ?? known ?? null;
  const { state, isFree } = checkout;
  // Some may leave her cart under this page. Once it is ordered, all have.
  const isOrdered = mallOrder.hasMadeOrder || inCart.sizeIds.length === 0;
  const mayChange = isFree && !isOrdered;
  useEffect(() => {
    if (mayChange) setOrdered((ordered) => (isEqual(ordered, inCart) ? ordered : inCart));
  });
  // What she has confirmed stays before her, whatever her cart and its next price say.
  const { preview, price, draft } = useKept(
    {
      preview: latest,
      price: pricing.shownPrice,
      draft: getOrderLines(params, null, latest?.total_goods_price),
    },
    checkout.isConfirmed || isOrdered,
  );
  const lines = order ? getOrderLines(params, order) : draft;
  const loadCart = useLoad(loadMallCart);
  useReturn(() => void (params.isFromMallCart && loadCart()));
  // It follows the address book by itself, so the book's screens need no callbacks.
  const getAddress = () => pickAddress(currentCustomerStore.localShippingAddresses);
  const address = getAddress();

  const [leaveQuestion] = useState(() => (
    <CustomAlertView
      title="确定要离开吗？"
      message="你的订单在30分钟内未支付将被取消，请尽快完成支付？"
      cancel={{ title: '确定离开', type: 'highLight', onClick: () => navigation.goBack() }}
      other={[{ title: '继续下单', type: 'highLight' }]}
    />
  ));
  // The order may be paid or run out under the question.
  useEffect(() => () => modalStore.hide(leaveQuestion), [modalStore, leaveQuestion]);

  // Paid or cancelled elsewhere: its own page says so.
  const isOver = !!order && isFree && order.mall_order_state !== 'unpaid';
  useEffect(() => {
    if (!isOver) return;
    mallOrdersChanged();
    navigation.replace('MallMyOrdersDetail', { id: order.id });
  }, [isOver, order?.id, navigation]);

  function goBack() {
    // A payment that is being confirmed won't be cancelled.
    if (mallOrder.hasMadeOrder && state !== 'checking') modalStore.show(leaveQuestion);
    else navigation.goBack();
  }
  useBackKey(goBack);

  function confirm() {
    if (order || mallOrder.hasMadeOrder) mallOrder.payOrder();
    else if (!address?.address_1) {
      showOrderPrompt('请添加收货地址', '添加', () =>
        navigation.navigate('EditAndAddShippingAddress', { edit: false }),
      );
    } else if (!isValidCustomerName(address.full_name)) {
      showOrderPrompt(REAL_NAME_NOTICE, '去修改', () =>
        navigation.navigate('EditAndAddShippingAddress', { edit: true, mark: address.mark }),
      );
    } else {
      checkout.pay(
        mallOrderFlow,
        () => {
          const priced = pricing.answer?.preview_mall_order;
          const goesTo = getAddress();
          if (!priced || !goesTo?.address_1) return;
          const input = toOrderInput(params, goesTo, priced);
          const ordered = getOrderLines(params, null);
          const goods = toGoods(ordered);
          return { what: { code: input.promo_code, title: nameLines(ordered), input, goods } };
        },
        pricing,
      );
    }
  }

  function openCoupons() {
    if (!preview) return;
    navigation.navigate('UsePromoCode', {
      onSelect: chooseCoupon,
      nowPromoCode: preview.promo_code_discount?.promo_code,
      validPromoCodes: preview.valid_promo_codes,
      invalidPromoCodes: preview.invalid_promo_codes,
    });
  }

  const canChange = !order && isFree;
  const openAddresses = () => navigation.navigate('ShippingAddress', { isSelectAddress: true });

  return (
    <TitledScreen title="确认订单" onBack={goBack}>
      {params.id && !order ? (
        <Awaited answer={mallOrder.answer} />
      ) : (
        <>
          <ScrollView>
            <OrderAddressExpressHeader
              shippingAddress={order ? order.shipping_address : address}
              selectAddress={canChange ? openAddresses : undefined}
            />
            {lines.map((item, place) => (
              <MallOrderLineItem
                key={place}
                item={item}
                preview={price === null ? null : preview}
                showMemberPrice
                hiddenBorderBottom={place === lines.length - 1}
              />
            ))}
            <MallOrderPriceSummary
              order={order}
              preview={preview}
              isPriced={price !== null}
              onCouponPress={canChange ? openCoupons : undefined}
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

export default function MallShoppingCartCheckOrderContainer(props: Props) {
  const { id, product_size } = props.route.params ?? {};
  return <Checkout key={id ?? product_size?.id} {...props} />;
}
