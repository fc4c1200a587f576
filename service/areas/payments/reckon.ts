import { subtractYuan, sumYuan } from '@/common/yuan';
import type { Answer } from '../../core/Answer';

interface Charges {
  subtotal: number;
  tiered?: { display_name: string; discount_amount: number } | null;
  code?: Answer<'PromoCode'> | null;
  /** The most reward credit that may go into it: usually `creditOf(customer)`, or none. */
  credit?: number;
  /** Comes on top, and no discount lowers it. */
  shipping?: number;
}

export type Bill = ReturnType<typeof reckon>;

/** The one reckoning of previews and orders: the items, less tiered discount, code and credit. */
export function reckon({
  subtotal,
  tiered = null,
  code = null,
  credit = 0,
  shipping = 0,
}: Charges) {
  const afterTier = subtractYuan(subtotal, tiered?.discount_amount);
  const codeAmount = Math.min(afterTier, worthOf(code, afterTier));
  const afterCode = subtractYuan(afterTier, codeAmount);
  const creditUsed = Math.min(afterCode, credit);
  const total = sumYuan(subtractYuan(afterCode, creditUsed), shipping);
  return { subtotal, tiered, code, codeAmount, creditUsed, shipping, total };
}

/** `discount_percent` is the share that is still paid. */
function worthOf(code: Charges['code'], amount: number) {
  if (code?.discount_percent) return Math.round(amount * (100 - code.discount_percent)) / 100;
  return code?.discount_amount ?? 0;
}

export const toPreview = (bill: Bill): Answer<'PricePreview'> => ({
  tiered_percent_discount: bill.tiered,
  promo_code_price: bill.codeAmount,
  cash_price: bill.creditUsed,
  final_price: bill.total,
});

export const toSummary = (bill: Bill): Answer<'OrderSummary'> => ({
  subtotal: sumYuan(bill.subtotal, bill.shipping),
  origin_total_amount: bill.subtotal,
  shipping_cost: bill.shipping,
  tiered_percent_discount: bill.tiered,
  promo_code_discount: bill.codeAmount,
  discount: sumYuan(bill.tiered?.discount_amount, bill.codeAmount),
  purchase_credit: bill.creditUsed,
  total_amount: bill.total,
});
