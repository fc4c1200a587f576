/*
 * Deletes the signed-in customer's account, or refuses and names all the obstacles together. The
 * obstacles are gathered before anything changes; only when there are none is she taken off the
 * world's list and her sessions ended.
 */
import type { Area } from '../../core/Area';
import type { World } from '../../core/World';
import { customersOf } from '../customers/customers';
import type { Customer } from '../customers/sampleCustomers';
import { endSessionsOf, forSignedIn } from '../customers/sessions';
import { balanceOf } from '../payments/credit';
import { ordersOf } from '../payments/orders';
import { currentTotesOf } from '../totes/totesOf';

function findObstacles(world: World, customer: Customer) {
  // An order counts as a debt only if its terms say it is owed and it is neither paid nor
  // cancelled.
  const owes = ordersOf(customer).some(
    ({ terms, successful, isCancelled }) => terms.isOwed && !successful && !isCancelled,
  );
  const checks: [found: boolean, error_code: string, message: string][] = [
    [currentTotesOf(world, customer).length > 0, 'tote_not_returned', '你还有未归还的衣箱'],
    [owes, 'order_not_paid', '你还有待支付的订单'],
    [balanceOf(customer) < 0, 'credit_account_in_debt', '你的信用账户还有欠款'],
  ];
  // Keeps the checks that hold, in the order above; with none, the result is an empty array, which
  // lets the deletion go on.
  return checks.flatMap(([found, error_code, message]) => (found ? [{ error_code, message }] : []));
}

export const deletion: Area = {
  resolvers: {
    Mutation: {
      DestroyMe: forSignedIn((customer, _args, world) => {
        const errors = findObstacles(world, customer);
        if (errors.length) return { success: false, errors };
        const customers = customersOf(world);
        // Changes the world's own array in place. The customer must be the very object in that
        // list, since indexOf compares by identity.
        customers.splice(customers.indexOf(customer), 1);
        endSessionsOf(world, customer);
        return { success: true, errors };
      }),
    },
  },
};
