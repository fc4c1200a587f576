/*
 * Compares how many cart items share the rule's category with two thresholds, and answers with
 * nothing, a hint or an error.
 */
import type { Maybe } from '../records';

interface CategoryRule {
  slug?: Maybe<string>;
  swap_hint_threshold?: Maybe<number>;
  swap_ban_threshold?: Maybe<number>;
  hint_msg?: Maybe<string>;
  error_msg?: Maybe<string>;
}

interface CartItem {
  product?: Maybe<{ category_rule?: Maybe<Pick<CategoryRule, 'slug'>> }>;
}

/** The warning or refusal for one more product of a category that the tote cart is full of. */
export function filterSameProductsSlug(
  cartItems: readonly CartItem[],
  rule: Maybe<CategoryRule>,
  replacedItem?: Maybe<CartItem>,
): false | { type: 'hint' | 'error'; message: string } {
  if (!rule) return false;
  const isOfCategory = (item: Maybe<CartItem>) => item?.product?.category_rule?.slug === rule.slug;
  // Swapping within the category leaves its count as it was, so the limits don't apply.
  if (isOfCategory(replacedItem)) return false;

  const count = cartItems.filter(isOfCategory).length;
  // With thresholds 1 and 2, no such item gives false, one gives the hint and two give the error.
  if (count < (rule.swap_hint_threshold ?? 0)) return false;
  if (count < (rule.swap_ban_threshold ?? 0)) {
    // A text pattern replaces only the first placeholder.
    return { type: 'hint', message: (rule.hint_msg ?? '').replace('#{count}', String(count)) };
  }
  return { type: 'error', message: rule.error_msg ?? '' };
}
