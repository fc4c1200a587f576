import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { PAYMENT_METHODS } from '../kit/PAYMENT_METHODS';
import type { KeptItem } from './KeptItem';
import type { PlacedOrder } from './Purchase';

/** The events describe only the item that she started from, and never a code or credit. */
export function reportPurchase(
  event: 'submit_order' | 'pay_order',
  { product, tote_specific_price }: KeptItem,
  order: PlacedOrder,
) {
  const attributes = {
    order_amount: String(tote_specific_price ?? ''),
    has_promo_code: false,
    promo_code_name: '',
    promo_code_amount: '0',
    has_purchase_credit: 'false',
    purchase_credit_amount: '0',
    id: order.id,
    product_id: String(product?.id ?? ''),
    title: product?.title ?? '',
    first_category: product?.category?.name ?? '',
    second_category: '',
    brand_id: String(product?.brand?.id ?? ''),
    pay_type: PAYMENT_METHODS.type.WECHAT_NATIVE,
    pay_amount: String(order.basket.price ?? ''),
  };
  AnalyticsTracker.onEvent({ id: event, attributes, flush: true });
}
