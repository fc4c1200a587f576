import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { ActionBar } from '@/common/ui/buttons/ActionBar';
import { PageSpinner } from '@/common/ui/motion/PageSpinner';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Discounts, openPromoCodes } from '../checkout/Discounts';
import { ItemsPreview } from '../checkout/ItemsPreview';
import { PayBar } from '../checkout/PayBar';
import { PaymentSuccessBadge } from '../checkout/PaymentSuccessBadge';
import { PriceLine, TotalLine } from '../checkout/PriceLine';
import { Section, sectionStyles } from '../checkout/Section';
import { usePaymentChoice } from '../checkout/usePaymentChoice';
import { TotePromotionCard } from '../kit/TotePromotionCard';
import { toastUnpaid } from '../kit/toastUnpaid';
import { usePayment } from '../kit/usePayment';
import { OrderItemStrip } from './OrderItemStrip';
import { getItemsTotal, getOrderItems, getToteProductIds } from './orderItems';
import { toPurchase } from './toPurchase';

const TITLE = '订单详情';

export default observer(function PaymentPendingDetailContainer({
  navigation,
  route,
}: ScreenProps<'PaymentPendingDetail'>) {
  const { order } = route.params;
  const { payment, pay } = usePayment(`order ${order.id}`, { onUnpaid: toastUnpaid });
  const choosePayment = usePaymentChoice();
  const [preview] = useState(
    () =>
      new ItemsPreview({
        isOrder: true,
        getItems: () => ({ order_id: order.id, tote_product_ids: getToteProductIds(order) }),
      }),
  );
  useEffect(() => {
    preview.start();
    return () => preview.stop();
  }, [preview]);

  const { offer, price, totalDiscount } = preview;
  if (!offer) {
    return (
      <TitledScreen title={TITLE}>
        <PageSpinner />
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
            yenSign="¥"
            isPayEnd={payment.isPaid}
            onOpenCodes={() =>
              payment.isFree && openPromoCodes(navigation, preview, { hideDiffAmount: true })
            }
          />
          <TotalLine
            saved={totalDiscount !== 0 && `已优惠 ¥${totalDiscount}`}
            total={`合计 ${price === null ? '计算中...' : `¥${price}`}`}
          />
        </Section>
      </ScrollView>
      {payment.isPaid ? (
        <ActionBar>
          <PaymentSuccessBadge style={{ flex: 1 }} />
        </ActionBar>
      ) : (
        <PayBar
          label="合计: "
          price={price}
          state={payment.state}
          onPay={() =>
            choosePayment(preview, (type) => pay(toPurchase(order, preview.code?.code, type)))
          }
        />
      )}
    </TitledScreen>
  );
});
