import dayjs from 'dayjs';
import type { Customer } from '../customers/sampleCustomers';
import { cancelOrder, ordersOf } from '../payments/orders';

/** Her tote order until its tote exists. Unpaid, it lapses when its stock's lock has run out. */
export function pendingToteOrderOf(customer: Customer) {
  const order = ordersOf(customer).find(
    ({ transaction_premium_service, tote, isCancelled }) =>
      transaction_premium_service && !tote && !isCancelled,
  );
  const hasLapsed = order && dayjs().isAfter(order.expected_cancel_at) && cancelOrder(order);
  return hasLapsed ? undefined : order;
}
