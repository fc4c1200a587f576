/*
 * Lets her check one open order, choose a promo code and pay. An `ItemsPreview` supplies the
 * offer, the discounts and the price, while the checkout runs the payment through `openOrderFlow`
 * and holds its state. The two are tied together: the preview asks the checkout whether it is
 * confirmed, and `pay` hands the preview to the checkout. Until there is an offer, only the state
 * of the preview's search is shown.
 */
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { getOrders } from '@/common/loaders/getOrders';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { Awaited } from '@/common/ui/layers/Awaited';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { subtractYuan } from '@/common/yuan';
import { rootStores } from '@/stores';
import { Discounts, openPromoCodes } from '../checkout/Discounts';
import { ItemsPreview } from '../checkout/ItemsPreview';
import { PayBar } from '../checkout/PayBar';
import { PriceLine, TotalLine } from '../checkout/PriceLine';
import { Section, sectionStyles } from '../checkout/Section';
import { nameGoods } from '../kit/nameGoods';
import { TotePromotionCard } from '../kit/TotePromotionCard';
import { toastUnpaid } from '../kit/toastUnpaid';
import { useCheckout } from '../kit/useCheckout';
import { OrderItemStrip } from './OrderItemStrip';
import { openOrderFlow } from './openOrderFlow';
import { getItemsTotal, getOrderItems, getToteProductIds } from './orderItems';

const TITLE = '订单详情';

export default observer(function PaymentPendingDetailContainer({
  navigation,
  route,
}: ScreenProps<'PaymentPendingDetail'>) {
  const { order } = route.params;
  const checkout = useCheckout(navigation, {
    getKeys: () => [`order ${order.id}`],
    async onUnpaid(ending) {
      toastUnpaid(ending);
      // Other endings leave the order as it is, so she stays here and may try again.
      if (ending.reason !== 'refused') return;
      // It may have been closed, or paid elsewhere.
      await getOrders();
      // Must come after the wait for `getOrders`, as it looks for the order in the store. She may
      // have moved on meanwhile, hence the check that this screen is still in front.
      const isGone = !rootStores.ordersStore.orders.some(({ id }) => id === order.id);
      if (isGone && navigation.isFocused()) navigation.goBack();
    },
  });
  // Made once for the life of the screen, so its functions keep the `order` and `checkout` of the
  // first drawing.
  const [preview] = useState(
    () =>
      new ItemsPreview({
        isOrder: true,
        isConfirmed: () => checkout.isConfirmed,
        getItems: () => ({ order_id: order.id, tote_product_ids: getToteProductIds(order) }),
      }),
  );
  useEffect(() => {
    preview.start();
    return () => preview.stop();
  }, [preview]);

  const { offer, totalDiscount } = preview;
  // The price paid takes precedence over the preview's. With `??` even a paid price of 0 stands.
  const price = checkout.paidPrice ?? preview.shownPrice;

  // The amounts are for the report: lines of 100 and 50 with a credit of 20 come to 130, before
  // any promo code.
  function pay() {
    if (!order.id) return;
    const credit = order.summary?.purchase_credit;
    const amounts = String(subtractYuan(getItemsTotal(order), credit));
    const items = getOrderItems(order);
    const title = nameGoods(items.length, items[0]?.product?.title);
    const { id } = order;
    // A function, so the code is read when the checkout calls it, whereas title and amounts are
    // fixed at the press.
    const describe = () => ({ order: { id }, what: { code: preview.code?.code, title, amounts } });
    checkout.pay(openOrderFlow, describe, preview);
  }

  // The hooks all stand above this return, since React needs the same hook calls in every drawing.
  if (!offer) {
    return (
      <TitledScreen title={TITLE}>
        <Awaited answer={preview.search} />
      </TitledScreen>
    );
  }

  return (
    <TitledScreen title={TITLE}>
      <ScrollView style={sectionStyles.page}>
        <Section style={sectionStyles.items}>
          <OrderItemStrip data={getOrderItems(order)} />
          <TotePromotionCard data={offer.operation_plans} spaceBetween={16} />
        </Section>
        <Section>
          <PriceLine label="商品总价" value={`¥${getItemsTotal(order)}`} />
          <Discounts
            preview={preview}
            isPayEnd={checkout.state === 'paid'}
            onOpenCodes={() =>
              checkout.isFree && openPromoCodes(navigation, preview, { hideDiffAmount: true })
            }
          />
          <TotalLine
            saved={totalDiscount !== 0 && `已优惠 ¥${totalDiscount}`}
            total={`合计 ${price === null ? '计算中...' : `¥${price}`}`}
          />
        </Section>
      </ScrollView>
      <PayBar label="合计: " price={price} state={checkout.state} onPay={pay} />
    </TitledScreen>
  );
});
