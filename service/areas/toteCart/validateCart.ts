import { owesProof } from '../account/identitySeeds';
import { balanceOf } from '../payments/credit';
import { type Order, ordersOf } from '../payments/orders';
import { subscriptionOf } from '../plans/plans';
import type { Cart } from './Cart';
import { type CartErrorCode, cartError } from './cartErrors';
import { cartErrors } from './cartSeeds';
import { pendingToteOrderOf } from './pendingToteOrder';
import { breaksDressRule, isInStock } from './stock';

const isOwed = ({ terms, successful, isCancelled }: Order) =>
  terms.isOwed && terms.type === 'ToteTransaction' && !successful && !isCancelled;

function findFaults(cart: Cart): string[] {
  const { world, customer, items } = cart;
  // So that "下单衣箱" leads back to it.
  if (pendingToteOrderOf(customer)) return [];
  const subscription = subscriptionOf(customer);
  // Her first tote may come before her first plan, but isn't sent without one.
  if (!subscription || subscription.status === 'cancelled') return ['error_subscription_inactive'];

  const checks: [CartErrorCode, unknown][] = [
    ['error_subscription_on_hold', subscription.on_hold],
    ['error_subscription_on_hold_requested', subscription.status === 'pending_hold'],
    ['error_run_out_of_subscription_totes', subscription.totes_left === 0],
    ['error_need_recharge_account', balanceOf(customer) < 0],
    ['error_need_payment', ordersOf(customer).some(isOwed)],
    [
      'error_tote_cart_item_unswappable',
      items.some((item) => !isInStock(world, item.product_size)),
    ],
    ['error_tote_category_rule_valid_fail', breaksDressRule(items)],
    // A smaller plan leaves her the choice of what goes.
    ['error_too_many_clothes', cart.freeOf('clothing') < 0],
    ['error_too_many_accessories', cart.freeOf('accessory') < 0],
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
