/*
 * Turns a purchase into an analytics event. `describeItem` takes the fields out of a kept item,
 * and its result is handed to `reportPurchase`, which adds the order, the price and fixed values
 * for the rest.
 */
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import type { Maybe } from '@/stores/records';
import { PAYMENT_METHODS } from '../kit/PAYMENT_METHODS';
import type { KeptItem } from './KeptItem';

/** Describes only the item that she started from. */
export function describeItem({ product, tote_specific_price }: KeptItem) {
  // Missing ids are replaced before `String` sees them, since it would turn undefined into the
  // word "undefined".
  return {
    order_amount: String(tote_specific_price ?? ''),
    product_id: String(product?.id ?? ''),
    title: product?.title ?? '',
    first_category: product?.category?.name ?? '',
    brand_id: String(product?.brand?.id ?? ''),
  };
}

/** The events never tell of a code or credit. */
export function reportPurchase(
  event: 'submit_order' | 'pay_order',
  item: ReturnType<typeof describeItem>,
  orderId: Maybe<string>,
  price: number,
) {
  // This `id` is the order's, empty while there is none; the event's own name goes in the outer
  // `id`.
  const attributes = {
    ...item,
    has_promo_code: false,
    promo_code_name: '',
    promo_code_amount: '0',
    has_purchase_credit: 'false',
    purchase_credit_amount: '0',
    id: orderId ?? '',
    second_category: '',
    pay_type: PAYMENT_METHODS.type.WECHAT_NATIVE,
    pay_amount: String(price),
  };
  AnalyticsTracker.onEvent({ id: event, attributes, flush: true });
}
