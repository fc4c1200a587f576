import { owesProof } from '../account/identitySeeds';
import { subscriptionOf } from '../plans';
import type { Cart } from './Cart';
import { type CartErrorCode, cartError } from './cartErrors';
import { cartErrors } from './cartSeeds';
import { breaksDressRule, isInStock } from './stock';

function findFaults(cart: Cart): string[] {
  const { world, customer, items } = cart;
  const subscription = subscriptionOf(customer);
  if (subscription?.status === 'cancelled') return ['error_subscription_inactive'];

  const checks: [CartErrorCode, unknown][] = [
    ['error_subscription_on_hold', subscription?.on_hold],
    ['error_run_out_of_subscription_totes', subscription?.totes_left === 0],
    ['error_need_recharge_account', (customer.credit_account?.balance ?? 0) < 0],
    [
      'error_tote_cart_item_unswappable',
      items.some((item) => !isInStock(world, item.product_size)),
    ],
    ['error_tote_category_rule_valid_fail', breaksDressRule(items)],
    ['error_tote_cart_not_full', cart.freeOf('clothing') > 0],
    ['error_need_identity_authentication', owesProof(world, customer)],
  ];
  return checks.filter(([, isFound]) => isFound).map(([code]) => code);
}

/** What stands between the cart and its order. */
export function validateCart(cart: Cart) {
  const errors = (cartErrors.of(cart.world) ?? findFaults(cart)).map(cartError);
  return { success: errors.length === 0, errors };
}
