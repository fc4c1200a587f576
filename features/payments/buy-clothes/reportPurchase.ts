import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import type { Maybe } from '@/stores/records';
import { PAYMENT_METHODS } from '../kit/PAYMENT_METHODS';
import type { Basket } from './GarmentPurchase';

/** The events describe only the item that she started from, and never a code or credit. */
export function reportPurchase(
  event: 'submit_order' | 'pay_order',
  { first, price }: Basket,
  orderId: Maybe<string>,
) {
  const { product, tote_specific_price } = first;
  const attributes = {
    order_amount: String(tote_specific_price ?? ''),
    has_promo_code: false,
    promo_code_name: '',
    promo_code_amount: '0',
    has_purchase_credit: 'false',
    purchase_credit_amount: '0',
    id: orderId ?? '',
    product_id: String(product?.id ?? ''),
    title: product?.title ?? '',
    first_category: product?.category?.name ?? '',
    second_category: '',
    brand_id: String(product?.brand?.id ?? ''),
    pay_type: PAYMENT_METHODS.type.WECHAT_NATIVE,
    pay_amount: String(price ?? ''),
  };
  AnalyticsTracker.onEvent({ id: event, attributes, flush: true });
}
