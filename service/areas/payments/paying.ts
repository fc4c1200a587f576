/*
 * Answers for orders once they exist: listing, retrying, cancelling and completing payments, and
 * the credit account beside them. A payment through an app starts with a signature from
 * `startPayment`, comes back to the route here as a token, and is then charged. Charging sets
 * `isCharged` at once, but the order turns `successful` only after its polls, so the code tells
 * the two states apart. The actions drive the same transitions for the steered customer.
 */
import type { Area } from '../../core/Area';
import { HttpError } from '../../core/HttpError';
import { type Paging, pageOf } from '../../core/pageOf';
import type { World } from '../../core/World';
import { type Customer, yuan } from '../customers/sampleCustomers';
import { forSignedIn, steeredCustomer } from '../customers/sessions';
import { creditHistoryOf } from '../referral/creditHistory';
import { rewardsOf } from '../referral/friends';
import { afterPolls, countPolls } from './afterPolls';
import { addCredit, balanceOf, creditOf, inDebt, startingCredit, toTransaction } from './credit';
import {
  cancelOrder,
  charge,
  contractCharge,
  findOrder,
  hasLapsed,
  markFailed,
  type Order,
  ordersOf,
  placeOrder,
  signedPaymentsOf,
  startPayment,
} from './orders';
import { reckon, toSummary } from './reckon';

/**
 * `needs_payment` has three cases: true keeps owed open orders, false keeps paid ones, and null or
 * absent keeps both.
 */
interface OrderFilter extends Paging {
  order_type?: string;
  needs_payment?: boolean | null;
  uncancelled?: boolean | null;
}

type Input<Fields = object> = { input: { payment_method_id?: number } & Fields };

/**
 * An order that is charged but not yet marked paid still counts as open.
 */
const isOpen = (order: Order) => !order.successful && !order.isCancelled;

export const needsPayment = (order: Order) => !!order.terms.isOwed && isOpen(order);

function listOrders(customer: Customer, filter: OrderFilter) {
  const { order_type, needs_payment, uncancelled, ...paging } = filter;
  const matching = ordersOf(customer)
    .filter(({ terms }) => terms.type && (!order_type || terms.type === order_type))
    .filter((order) => !uncancelled || !order.isCancelled)
    .filter((order) => needs_payment !== true || needsPayment(order))
    .filter((order) => needs_payment !== false || order.successful);
  // The list of her purchases asks for no page, and gets them all.
  return paging.page == null && paging.per_page == null ? matching : pageOf(matching, paging);
}

function payAgain(
  customer: Customer,
  { input }: Input<{ order_id?: string; promo_code?: string }>,
) {
  const order = findOrder(customer, input.order_id);
  if (!order || order.isCancelled || hasLapsed(order)) return { errors: ['订单不存在或已取消'] };
  // Nothing polls for a mall order whose payment app gave no answer.
  if (order.isCharged && order.terms.type === 'MallOrder') charge(order, 0);
  // Tested after the charge above, so an order that is settled by now is answered as paid.
  if (order.successful) return { errors: [], order };
  // Starting another payment here could take the money twice.
  if (order.isCharged) return { errors: ['订单正在支付中，请稍后查看'], order };

  // The new bill has to be in place before `startPayment`, which signs its total, or marks the
  // order paid at once if that is 0. The code and credit spent later are also read from it.
  const bill = order.terms.reckonAgain?.(input.promo_code);
  if (bill) {
    order.terms.bill = bill;
    Object.assign(order, { summary: toSummary(bill), promo_code: bill.code });
  }
  return { errors: [], ...startPayment(order, input.payment_method_id) };
}

function settleDebt(customer: Customer, { input }: Input) {
  // A balance of -12.5 gives a debt of 12.5; a balance of 0 or more leaves nothing to settle. The
  // order gets no `type`, which keeps it out of `listOrders`.
  const debt = -balanceOf(customer);
  if (debt <= 0) return { errors: [{ error_code: 'no_overdraft', message: '账户没有欠款' }] };
  const placed = placeOrder(customer, input.payment_method_id, {
    subject: '信用账户还款',
    bill: reckon({ subtotal: debt }),
    // The app asks for the account only once after paying.
    polls: 1,
    // Adds the debt as it stood when the order was placed, bringing -12.5 back to 0.
    onPaid: () => addCredit(customer, debt, '还款'),
  });
  return { errors: [], ...placed };
}

/** The order with this id; without one, the newest that is open. */
function steeredOrder(world: World, id: unknown): Order {
  // Orders run newest first, so the first open one is the newest. An id finds its order even if
  // that is paid or cancelled.
  const order = ordersOf(steeredCustomer(world)).find((known) =>
    id ? known.id === String(id) : isOpen(known),
  );
  if (!order) throw new HttpError(400, 'There is no such order.');
  return order;
}

/** Every kind of order is read, paid again and cancelled here. Its own subject makes it. */
export const paying: Area = {
  flags: [contractCharge, inDebt, startingCredit],

  resolvers: {
    Query: {
      order: forSignedIn((customer, { id }: { id?: string }) => findOrder(customer, id)),
      orders: forSignedIn(listOrders),
    },
    Customer: {
      credit_account: (customer: Customer, paging: Paging) => ({
        balance: balanceOf(customer),
        referral_amount: rewardsOf(customer),
        transactions: pageOf(creditHistoryOf(customer), paging).map(toTransaction),
      }),
      available_purchase_credit: (customer: Customer) => yuan(creditOf(customer)),
    },
    Mutation: {
      RetryPayment: forSignedIn(payAgain),
      PurchaseOverdraft: forSignedIn(settleDebt),
      CancelOrder: forSignedIn((customer, { input }: Input<{ order_id?: string }>) => {
        // Cancelling twice still succeeds; an unknown or charged order gives false.
        const order = findOrder(customer, input.order_id);
        return { order, success: !!order && cancelOrder(order) };
      }),
    },
  },

  routes(service) {
    countPolls(service);
    service.post<{ Body?: { token?: string } }>('/payment_apps/pay', async ({ body, world }) => {
      const order = signedPaymentsOf(world).get(String(body?.token));
      // Each retry signs a new token for the same order and the older ones stay in the map, so
      // this check lets only one of them charge it.
      if (!order || order.isCharged || order.isCancelled) {
        throw new HttpError(409, 'This payment is no longer open.');
      }
      charge(order);
      return {};
    });
  },

  actions: {
    // Without `polls` it passes 0, which overrides the order's own number of polls.
    payOrder: (world, { id, polls }) => charge(steeredOrder(world, id), Number(polls ?? 0)),
    topUpBalance: (world, { amount }) => addCredit(steeredCustomer(world), Number(amount)),
    failOrder(world, { id, polls }) {
      const order = steeredOrder(world, id);
      // The order is chosen now but fails later, and `markFailed` leaves it alone if it has been
      // charged meanwhile.
      afterPolls(order.customer, Number(polls ?? 0), () => markFailed(order));
    },
  },
};
