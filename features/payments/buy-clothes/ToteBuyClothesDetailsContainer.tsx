/*
 * Shows the receipt of a purchase: its garments, how the total came about, and how and when it was
 * paid. The screen loads the order by the id in the route and shows a spinner or the state of the
 * request until one is found. Only then is Receipt rendered, so it can count on an order, though
 * nearly every field in it may still be missing. It derives the sums itself, but takes the amount
 * paid from the order's summary.
 */
import type { ResultOf } from 'gql.tada';
import { ScrollView, StyleSheet } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_ORDER } from '@/api/groups/orders';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { Awaited } from '@/common/ui/layers/Awaited';
import { Spinner } from '@/common/ui/motion/Spinner';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { priceText, readYuan, subtractYuan, sumYuan, toFen, totalYuan } from '@/common/yuan';
import { formatDate } from '@/platform/clocks';
import type { Answer } from '@/stores/records';
import { PriceLine, TotalLine } from '../checkout/PriceLine';
import { Section, sectionStyles } from '../checkout/Section';
import { TotePromotionCard } from '../kit/TotePromotionCard';
import { getPaidMethod } from './getPaidMethod';
import { PurchaseItemCard } from './PurchaseItemCard';
import { PurchaseNotes } from './PurchaseNotes';

type Order = Answer<typeof QUERY_ORDER, 'order'>;
type Props = ScreenProps<'ToteBuyClothesDetails'>;

/**
 * Defined outside the component, so that each render hands over the same function.
 */
const readOrder = ({ order }: ResultOf<typeof QUERY_ORDER>) => order;

export default function ToteBuyClothesDetailsContainer({ navigation, route }: Props) {
  // The route may come without an order, and then the id is undefined.
  const id = route.params.order?.id;
  // An empty receipt would say that she paid nothing.
  const answer = useNeededAnswer(SERVICE_TYPES.orders.QUERY_ORDER, readOrder, { id });

  return (
    <TitledScreen title="支付详情">
      {answer.found ? (
        <Receipt order={answer.found} navigation={navigation} />
      ) : (
        <Awaited answer={answer} waiting={<Spinner style={styles.spinner} />} />
      )}
    </TitledScreen>
  );
}

/**
 * Lines, discounts and payment are each optional here; a part without data is left out or shown
 * without a value.
 */
function Receipt({ order, navigation }: { order: Order } & Pick<Props, 'navigation'>) {
  const { summary } = order;
  const lines = order.line_items ?? [];
  const tier = summary?.tiered_percent_discount;
  // Only a garment always has a price. Another line without one adds nothing.
  const priced = lines.filter(({ product, amount }) => product || readYuan(amount) !== null);
  // Null when no total can be told, and then the total line below is left out rather than showing
  // a wrong sum.
  const itemsTotal = totalYuan(priced.map(({ amount }) => amount));
  // Only these two count as saved. The tier and promo code lines below are shown for information
  // and not added again. With items of 500, a discount of 80 and a credit of 20, she saved 100 and
  // the total reads 400.
  const saved = sumYuan(summary?.discount, summary?.purchase_credit);
  // Depends on the amount as well as on the gateway. Without a result the line for the payment
  // method is left out.
  const method = getPaidMethod(order.payment?.gateway, summary?.total_amount);

  // The lines are keyed by place, which will do because the receipt never sorts or removes them. A
  // tap opens the garment's page, and does nothing on a line without a product.
  return (
    <ScrollView style={sectionStyles.page}>
      {lines.length > 0 && (
        <Section style={sectionStyles.items}>
          {lines.map(({ product, size, amount }, place) => (
            <PurchaseItemCard
              key={place}
              product={product}
              size={size?.abbreviation}
              modifiedPrice={amount}
              onPress={() => product && navigation.push('Details', { item: product })}
            />
          ))}
          <TotePromotionCard data={order.operation_plans} spaceBetween={16} />
        </Section>
      )}
      <Section>
        <PriceLine label="商品总价" value={priceText(itemsTotal)} />
        {tier && (
          <PriceLine
            label={tier.display_name}
            value={priceText(tier.discount_amount, '-¥')}
            isAccented
          />
        )}
        <PriceLine
          label="优惠券"
          value={priceText(summary?.promo_code_discount, '-¥')}
          isAccented
        />
        {!!toFen(summary?.purchase_credit) && (
          <PriceLine label="奖励金" value={priceText(summary?.purchase_credit, '-¥')} isAccented />
        )}
        {itemsTotal !== null && (
          <TotalLine
            saved={saved !== 0 && `已优惠 ¥${saved}`}
            total={`合计 ¥${subtractYuan(itemsTotal, saved)}`}
          />
        )}
      </Section>
      <Section>
        <PriceLine label="实付" value={priceText(summary?.total_amount)} isAccented />
        {method && (
          <PriceLine
            label="支付方式"
            value={method.name}
            icon={<AppImage source={method.icon} style={styles.icon} />}
          />
        )}
        <PriceLine label="支付时间" value={formatDate(order.paid_at, 'YYYY.MM.DD HH:mm')} />
      </Section>
      <PurchaseNotes />
    </ScrollView>
  );
}

/**
 * The spinner centres itself, as it stands directly in the screen without a wrapper.
 */
const styles = StyleSheet.create({
  spinner: { alignSelf: 'center', marginTop: 30 },
  icon: { width: 18, height: 18 },
});
