import { useIsFocused } from '@react-navigation/native';
import isEqual from 'lodash/isEqual';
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
import { useKept } from '@/common/useKept';
import { useReturn } from '@/common/useReturn';
import { isValidCustomerName } from '@/common/validators';
import { loadMallCart } from '@/features/product/kit/mall/changeMallCart';
import { REAL_NAME_NOTICE } from '@/features/tote-cart/kit/addresses/addressForm';
import { pickAddress } from '@/features/tote-cart/kit/addresses/shippingAddressFilter';
import { OrderAddressExpressHeader } from '@/features/tote-cart/kit/order/OrderAddressExpressHeader';
import { OrderConfirmBar } from '@/features/tote-cart/kit/order/OrderConfirmBar';
import { showOrderPrompt } from '@/features/tote-cart/kit/order/showOrderPrompt';
import { useLatest } from '@/platform/useLatest';
import { rootStores } from '@/stores';
import { MallOrderLineItem } from './MallOrderLineItem';
import { MallOrderPriceSummary } from './MallOrderPriceSummary';
import { mallOrderFlow, toGoods } from './mallOrderFlow';
import { describeDraft, priceLines, readDraft } from './orderDraft';
import { useCheckoutPreview } from './useCheckoutPreview';
import { useMallOrder } from './useMallOrder';

type Props = ScreenProps<'MallShoppingCartCheckOrder'>;

const Checkout = observer((props: Props) => {
  const { navigation, route } = props;
  const { appStore, currentCustomerStore, mallStore, modalStore } = rootStores;
  const params = route.params ?? {};
  const inCart = readDraft(params);
  const [draft, setDraft] = useState(inCart);
  const latestDraft = useLatest(draft);
  const getGoods = () => toGoods(draft.lines);
  const { order, checkout, ...mallOrder } = useMallOrder(props, params.id, getGoods);

  let standing: 'inCart' | 'ordered' | 'gone' = 'ordered';
  if (!params.id && !mallOrder.hasMadeOrder && !checkout.isConfirmed) {
    if (inCart.sizeIds.length > 0) standing = 'inCart';
    // What she has ordered leaves her cart too.
    else if (!checkout.isTried) standing = 'gone';
  }
  // What she has confirmed stays before her.
  if (standing === 'inCart' && !isEqual(draft, inCart)) setDraft(inCart);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (standing !== 'gone' || !isFocused) return;
    appStore.showToast('商品已不在购物车中', 'info');
    navigation.goBack();
  }, [standing, isFocused, appStore, navigation]);

  const { preview: pricing, chooseCoupon } = useCheckoutPreview(
    params.id ? '' : draft.sizeIds.join(),
  );
  // Her cart has told her the same of its ticked lines.
  const known = params.isFromMallCart ? mallStore.preview : null;
  const latest = pricing.latest?.preview_mall_order ?? known ?? null;
  const { state, isFree } = checkout;
  const asked = { preview: latest, price: pricing.shownPrice };
  const kept = useKept(asked, standing !== 'inCart');
  // It may have opened while an earlier try of the same was under way.
  const { preview, price } = kept.price === null ? asked : kept;
  const lines = order?.line_items ?? priceLines(draft, preview?.total_goods_price);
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

  function confirm() {
    if (order || mallOrder.hasMadeOrder) mallOrder.payOrder();
    else if (!address?.address_1) {
      showOrderPrompt('请添加收货地址', '添加', () =>
        navigation.push('EditAndAddShippingAddress', { edit: false }),
      );
    } else if (!isValidCustomerName(address.full_name)) {
      showOrderPrompt(REAL_NAME_NOTICE, '去修改', () =>
        navigation.push('EditAndAddShippingAddress', { edit: true, mark: address.mark }),
      );
    } else {
      checkout.pay(
        mallOrderFlow,
        () => {
          const priced = pricing.answer?.preview_mall_order;
          const goesTo = getAddress();
          if (!priced || !goesTo?.address_1) return;
          return { what: describeDraft(latestDraft.current, goesTo, priced) };
        },
        pricing,
      );
    }
  }

  function openCoupons() {
    if (!preview) return;
    navigation.push('UsePromoCode', {
      onSelect: chooseCoupon,
      nowPromoCode: preview.promo_code_discount?.promo_code,
      validPromoCodes: preview.valid_promo_codes,
      invalidPromoCodes: preview.invalid_promo_codes,
    });
  }

  const canChange = !order && isFree;
  const openAddresses = () => navigation.push('ShippingAddress', { isSelectAddress: true });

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
  // Each way here brings new parameters and a new purchase, while an earlier order may still be open.
  const purchase = useMemo(() => uniqueId(), [props.route.params]);
  return <Checkout key={purchase} {...props} />;
}
