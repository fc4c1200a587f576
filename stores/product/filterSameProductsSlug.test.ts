/*
 * Checks the swap limits with a rule that warns from one coat in the cart and refuses from two. In
 * the last case a coat replaces a coat, so even a full cart passes.
 */
import { filterSameProductsSlug } from './filterSameProductsSlug';

const item = (slug: string) => ({ product: { category_rule: { slug } } });
const rule = {
  slug: 'coat',
  swap_hint_threshold: 1,
  swap_ban_threshold: 2,
  hint_msg: '已有#{count}件',
  error_msg: '太多了',
};

test.each([
  // cart, replaced item, result
  [['top'], 'top', false],
  [['top', 'coat'], 'top', { type: 'hint', message: '已有1件' }],
  [['top', 'coat', 'coat'], 'top', { type: 'error', message: '太多了' }],
  [['coat', 'coat'], 'coat', false],
])('a coat into %j for a %s', (cart, replaced, result) => {
  expect(filterSameProductsSlug(cart.map(item), rule, item(replaced))).toEqual(result);
});
