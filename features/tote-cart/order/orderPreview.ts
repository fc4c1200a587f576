/*
 * Brings a fresh preview and an order still to be paid into one shape, then lists the costs as
 * lines of text. toOrderPreview chooses the source, and getFeeLines leaves out whatever is zero or
 * missing.
 */
import type { ResultOf } from 'gql.tada';
import type { QUERY_PREVIEW_TOTE_PREMIUM_SERVICE_FEE } from '@/api/groups/toteCart';
import { priceText, readYuan } from '@/common/yuan';
import type { Answer, Maybe } from '@/stores/records';
import { SLOT_NAMES } from '../kit/slotPools';

type Document = typeof QUERY_PREVIEW_TOTE_PREMIUM_SERVICE_FEE;

/** What the order costs beyond her plan. Only a pending order has an id and a cancel time. */
export type OrderPreview = Partial<Answer<Document, 'preview_tote_premium_service_fee_v1'>> & {
  id?: Maybe<string>;
  expected_cancel_at?: Maybe<string>;
};

/**
 * An order waiting for payment wins over the preview.
 */
export function toOrderPreview(answer: ResultOf<Document>): OrderPreview | null {
  const order = answer.needs_payment_tote_premium_service_fee;
  if (!order) return answer.preview_tote_premium_service_fee_v1;
  // The spread must come first: the amounts from the summary override fields of the same name,
  // even with undefined when there is no summary.
  return {
    ...order.transaction_premium_service,
    id: order.id,
    expected_cancel_at: order.expected_cancel_at,
    final_price: order.summary?.total_amount,
    cash_price: order.summary?.purchase_credit,
    shipping_fee: order.summary?.shipping_cost,
  };
}

/** The right side's pieces alternate: plain, highlighted, plain … */
type FeeLine = [left: string, right: string[]];

/**
 * A null preview gives no lines. Two accessory slots at 19.8 in all, 12 for shipping and a final
 * price of 31.8 give three lines, the total last.
 */
export function getFeeLines(preview: Maybe<OrderPreview>, balance: number): FeeLine[] {
  const { expected_cancel_at } = preview ?? {};
  const shipping_fee = readYuan(preview?.shipping_fee);
  const cash_price = readYuan(preview?.cash_price);
  const final_price = readYuan(preview?.final_price);
  const lines: FeeLine[] = [];
  for (const kind of ['clothing', 'accessory'] as const) {
    const count = preview?.[`${kind}_slot_count`];
    // Of all of them together, unlike the price in the cart's offer.
    const price = priceText(preview?.[`${kind}_slot_price`]);
    if (count) lines.push([`加购${SLOT_NAMES[kind]}${count}个`, [price]]);
  }
  if (shipping_fee) lines.push(['升级快递费', [`¥${shipping_fee}`]]);
  // Needs both a credit to use and a balance. With 12 and 20, a pending order shows -¥12, while a
  // preview tells her that 12 of her 20 can be used.
  if (cash_price && balance) {
    const usable = ['奖励金共', `¥${balance}`, '，本次可使用', `¥${cash_price}`];
    lines.push(['奖励金', expected_cancel_at ? ['', `-¥${cash_price}`] : usable]);
  }
  if (final_price) lines.push(['', ['合计：', `¥${final_price}`]]);
  return lines;
}
