import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { ActionBar } from '@/common/ui/buttons/ActionBar';
import { PageSpinner } from '@/common/ui/motion/PageSpinner';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { useAppReturn } from '@/common/useAppReturn';
import type { PendingOrder } from '@/stores/orders/OrdersStore';
import { Discounts, openPromoCodes } from '../checkout/Discounts';
import { ItemsPreview } from '../checkout/ItemsPreview';
import { PAY_STATUS } from '../checkout/PAY_STATUS';
import { PayBar } from '../checkout/PayBar';
import { PaymentSuccessBadge } from '../checkout/PaymentSuccessBadge';
import { PriceLine, TotalLine } from '../checkout/PriceLine';
import { Section, sectionStyles } from '../checkout/Section';
import { showPaymentFailed } from '../checkout/showPaymentFailed';
import { usePaymentChoice } from '../checkout/usePaymentChoice';
import { TotePromotionCard } from '../kit/TotePromotionCard';
import { announcePaidOrder } from './announcePaidOrder';
import { OrderItemStrip } from './OrderItemStrip';
import { getItemsTotal, getOrderItems, getToteProductIds } from './orderItems';
import { PendingPayment } from './PendingPayment';

const TITLE = '订单详情';

function useOrderPayment(order: PendingOrder) {
  const [{ preview, payment }] = useState(() => ({
    preview: new ItemsPreview({
      isOrder: true,
      getItems: () => ({ order_id: order.id, tote_product_ids: getToteProductIds(order) }),
    }),
    payment: new PendingPayment(order.id, {
      onPaid: (stillOpen) => announcePaidOrder(order, stillOpen),
      onFailed: showPaymentFailed,
    }),
  }));

  useEffect(() => payment.open(), [payment]);
  useEffect(() => {
    preview.start();
    return () => preview.stop();
  }, [preview]);
  useAppReturn(() => payment.appReturned());
  return { preview, payment };
}

export default observer(function PaymentPendingDetailContainer({
  navigation,
  route,
}: ScreenProps<'PaymentPendingDetail'>) {
  const { order } = route.params;
  const { preview, payment } = useOrderPayment(order);
  const choosePayment = usePaymentChoice();
  const { offer, price, totalDiscount } = preview;
  if (!offer) {
    return (
      <TitledScreen title={TITLE}>
        <PageSpinner />
      </TitledScreen>
    );
  }

  const isPaid = payment.state === PAY_STATUS.PAID;
  const pay = () => choosePayment({ price }, (type) => payment.pay(preview.code?.code, type));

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
            yenSign="¥"
            isPayEnd={isPaid}
            onOpenCodes={() => openPromoCodes(navigation, preview, { hideDiffAmount: true })}
          />
          <TotalLine
            saved={totalDiscount !== 0 && `已优惠 ¥${totalDiscount}`}
            total={`合计 ${price === null ? '计算中...' : `¥${price}`}`}
          />
        </Section>
      </ScrollView>
      {isPaid ? (
        <ActionBar>
          <PaymentSuccessBadge style={{ flex: 1 }} />
        </ActionBar>
      ) : (
        <PayBar
          label="合计: "
          price={price}
          state={payment.state}
          canPay={payment.state === PAY_STATUS.UNPAID && price !== null}
          onPay={pay}
        />
      )}
    </TitledScreen>
  );
});
