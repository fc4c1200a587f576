import { hoursSince } from '../../core/dates';
import type { Customer } from '../customers/sampleCustomers';
import { cancelOrder, ordersOf } from '../payments/orders';

/** Her tote order until its tote exists. Unpaid, it lapses when its stock's lock has run out. */
export function pendingToteOrderOf(customer: Customer) {
  const order = ordersOf(customer).find(
    ({ transaction_premium_service, tote, isCancelled }) =>
      transaction_premium_service && !tote && !isCancelled,
  );
  const hasLapsed = order && hoursSince(order.expected_cancel_at) > 0 && cancelOrder(order);
  return hasLapsed ? undefined : order;
}
