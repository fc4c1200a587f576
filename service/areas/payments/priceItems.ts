/*
 * Prices a set of tote items with the tiered discount, promo codes and reward credit. `billItems`
 * gathers these and leaves the arithmetic to `reckon`; `previewItems` uses the same bill, so a
 * preview and an order with the same code agree, and adds hints on what a few more items would
 * bring.
 */
import { subtractYuan, sumYuan } from '@/common/yuan';
import type { Answer } from '../../core/Answer';
import { validPromoCodesOf } from '../account/coupons';
import type { Customer } from '../customers/sampleCustomers';
import type { ToteItem } from '../totes/Tote';
import { creditOf } from './credit';
import { reckon, toPreview } from './reckon';

/** `pays` is in tenths of the price, as a Chinese discount is named. */
const TIERS = [
  { count: 2, pays: 9.5 },
  { count: 3, pays: 9 },
];

export const TIERED_PLAN: Answer<'OperationPlan'> = {
  id: '61',
  label_text: '多件多折',
  display_title: TIERS.map(({ count, pays }) => `${count}件${pays}折`).join('，'),
};

const sumOf = (items: ToteItem[]) =>
  sumYuan(...items.map((item) => item.transition_info.modified_price));

function tierOf(items: ToteItem[]) {
  // Relies on `TIERS` rising by count: four items reach both tiers, and the last one wins.
  const tier = TIERS.filter(({ count }) => items.length >= count).at(-1);
  if (!tier) return null;
  // Rounds to the cent: two items worth 199 together at 9.5 give 199 × 0.5 × 10 = 995, so 9.95
  // off.
  const discount_amount = Math.round(sumOf(items) * (10 - tier.pays) * 10) / 100;
  return { display_name: `${tier.count}件${tier.pays}折`, discount_amount };
}

/** Her codes for tote items, the best first, each with what these items lack for it. */
function weighCodes(customer: Customer, items: ToteItem[]) {
  const codes = validPromoCodesOf(customer, 'ToteTransaction')
    .map((code) => {
      // A code without a scope counts all items; a product without a category counts as clothing.
      const counted = items.filter(({ product }) =>
        ['All', product.category?.accessory ? 'Accessory' : 'Clothing'].includes(
          code.product_scope ?? 'All',
        ),
      );
      // Measured on the prices before the tiered discount. A minimum of 200 with 150 counted lacks
      // 50; once it is met, null marks the code as usable.
      const lacking = subtractYuan(code.mini_purchase_amount, sumOf(counted));
      return { ...code, diff_amount: lacking > 0 ? lacking : null };
    })
    .sort((one, other) => (other.discount_amount ?? 0) - (one.discount_amount ?? 0));
  return {
    valid: codes.filter(({ diff_amount }) => !diff_amount),
    invalid: codes.filter(({ diff_amount }) => diff_amount),
  };
}

/** A code that doesn't apply counts as none. */
export function billItems(customer: Customer, items: ToteItem[], code: string | null | undefined) {
  // Searching only the valid codes is what turns an unknown or unmet one into none.
  return reckon({
    subtotal: sumOf(items),
    tiered: tierOf(items),
    code: weighCodes(customer, items).valid.find((held) => held.code === code),
    credit: creditOf(customer),
  });
}

export interface CodeChoice {
  promo_code?: string | null;
  disable_promo_code?: boolean | null;
}

/** Unless she says otherwise, it counts on her best code. */
export function previewItems(customer: Customer, items: ToteItem[], choice: CodeChoice) {
  const { valid, invalid } = weighCodes(customer, items);
  const code = choice.disable_promo_code ? null : (choice.promo_code ?? valid[0]?.code);
  // One item gives the hint for one more at 9.5; from three items on there is no next tier and no
  // hint.
  const nextTier = TIERS.find(({ count }) => count > items.length);
  // The codes run from the largest discount down, so this is the smallest one still out of reach.
  const nextCode = invalid.at(-1);
  return {
    preview: toPreview(billItems(customer, items, code)),
    valid_promo_codes: valid,
    invalid_promo_codes: invalid,
    operation_plans: [TIERED_PLAN],
    tiered_percent_hint:
      nextTier && `再选${nextTier.count - items.length}件，可享${nextTier.pays}折`,
    next_promo_code_hint:
      nextCode &&
      `再买${nextCode.diff_amount}元，可用${nextCode.discount_amount}元${nextCode.title}`,
  } satisfies Answer<'MultiToteTransactionPreview'>;
}
