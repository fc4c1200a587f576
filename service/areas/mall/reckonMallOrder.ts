/*
 * Works out what a mall order costs and which offers apply to it. `priceItems` gives the subtotal
 * and the discount for several pieces, `codesFor` sorts the customer's codes by that result, and
 * `reckonMallOrder` adds shipping and hands everything to `reckon`. The preview and the creation
 * of an order both go through these functions, so the price shown and the price charged follow the
 * same rules.
 */
import maxBy from 'lodash/maxBy';
import partition from 'lodash/partition';
import { multiplyYuan, subtractYuan, sumYuan } from '@/common/yuan';
import type { Answer } from '../../core/Answer';
import { validPromoCodesOf } from '../account/coupons';
import { worldOf } from '../customers/customers';
import type { Customer } from '../customers/sampleCustomers';
import { hasLapsed, ordersOf } from '../payments/orders';
import { reckon } from '../payments/reckon';
import type { CartItem } from '../toteCart/Cart';
import { findItem } from '../toteCart/stock';
import { getGiftHint, giftPlansFor } from './giftPlans';
import { mallCartOf } from './mallCart';

const SHIPPING = { fee: 12, freeFrom: 499 };

/**
 * The larger tier has to come first, because `find` stops at the first one reached: the other way
 * round, four items would get only 10% off.
 */
const TIERS = [
  { pieces: 3, off: 0.15, name: '满3件8.5折' },
  { pieces: 2, off: 0.1, name: '满2件9折' },
];

/**
 * Three items of 200 yuan give a subtotal of 600, a discount of 90 and 510 after it. A single item
 * reaches no tier.
 */
function priceItems(items: CartItem[]) {
  const subtotal = sumYuan(...items.map(({ product }) => product.member_price));
  const tier = TIERS.find(({ pieces }) => items.length >= pieces);
  const tiered = tier && {
    display_name: tier.name,
    discount_amount: multiplyYuan(subtotal, tier.off),
  };
  return { subtotal, tiered, afterTier: subtractYuan(subtotal, tiered?.discount_amount) };
}

/** Her codes that these items can use, and those that they can't. An unpaid order holds its own. */
export function codesFor(customer: Customer, items: CartItem[]) {
  const { afterTier } = priceItems(items);
  // Cancelled and lapsed orders give their codes back. A paid order keeps its code as well.
  const held = ordersOf(customer)
    .filter((order) => !order.isCancelled && !hasLapsed(order))
    .map((order) => order.promo_code?.code);
  const codes = validPromoCodesOf(customer, 'MallOrder').filter(({ code }) => !held.includes(code));
  // The minimum is compared with the sum after the tier: two items of 160 yuan make 320, but 288
  // after 10% off, so a code from 300 lands in the second list.
  return partition(codes, (code) => afterTier >= (code.mini_purchase_amount ?? 0));
}

export function reckonMallOrder(items: CartItem[], code?: Answer<'PromoCode'>) {
  const { subtotal, tiered } = priceItems(items);
  // The subtotal before discounts decides: goods of 510 yuan ship free even if she pays less than
  // 499 for them. Without items there is no fee.
  const shipping = items.length > 0 && subtotal < SHIPPING.freeFrom ? SHIPPING.fee : 0;
  return reckon({ subtotal, tiered, code, shipping });
}

interface PreviewArguments {
  product_size_ids?: string[] | null;
  disable_promo_code?: boolean | null;
  promo_code?: string | null;
}

export function previewMallOrder(customer: Customer, args: PreviewArguments) {
  // Unknown sizes are skipped and the rest is priced, whereas `createMallOrder` refuses such a
  // request.
  const items = (args.product_size_ids ?? []).flatMap(
    (id) => findItem(worldOf(customer), id) ?? [],
  );
  // An empty cart is offered nothing.
  if (items.length + mallCartOf(customer).cart_items.length === 0) return { total_goods_price: 0 };
  const [valid, invalid] = codesFor(customer, items);
  const wanted = valid.find(({ code }) => code === args.promo_code);
  // A wanted code that she can't use gives way to the usable one with the largest discount.
  // Disabling codes overrides both.
  const code = args.disable_promo_code ? undefined : (wanted ?? maxBy(valid, 'discount_amount'));
  const bill = reckonMallOrder(items, code);
  const isFree = bill.subtotal >= SHIPPING.freeFrom;

  return {
    origin_total_amount: bill.subtotal,
    total_goods_price: subtractYuan(bill.total, bill.shipping),
    shipping_fee: bill.shipping,
    charge_amount: bill.total,
    shipping_fee_discount: {
      hint: isFree ? '已包邮' : `满${SHIPPING.freeFrom}元包邮`,
      condition_hint: `商品金额满${SHIPPING.freeFrom}元包邮，未满收取运费${SHIPPING.fee}元`,
      discount: isFree ? SHIPPING.fee : 0,
      contain_flag: isFree,
    },
    tiered_discount: {
      hint: bill.tiered ? `已享${bill.tiered.display_name}` : '满2件9折，满3件8.5折',
      discount_amount: bill.tiered?.discount_amount ?? 0,
    },
    valid_promo_codes: valid,
    invalid_promo_codes: invalid,
    promo_code_discount: code && { discount_amount: bill.codeAmount, promo_code: code },
    gift_operation_plan_calculator: { hint: getGiftHint(bill.subtotal) },
    gift_operation_plans: giftPlansFor(bill.subtotal),
  };
}
