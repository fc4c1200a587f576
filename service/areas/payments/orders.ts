import { randomBytes } from 'node:crypto';
import type { Answer } from '../../core/Answer';
import { hoursSince, timeIn } from '../../core/dates';
import { records, seedFlag, type World } from '../../core/World';
import { spendPromoCode } from '../account/coupons';
import { customerRecords, worldOf } from '../customers/customers';
import type { Customer } from '../customers/sampleCustomers';
import { afterPolls, USUAL_POLLS } from './afterPolls';
import { contractsOf } from './contractsOf';
import { addCredit } from './credit';
import { type Bill, toSummary } from './reckon';

/** What becomes of a charge through the contract. */
export const contractCharge = seedFlag('contractCharge', ['succeeds', 'fails', 'hangs']);

export interface OrderTerms {
  /** What the payment page says that she pays for. */
  subject: string;
  /** For a plain amount: `reckon({ subtotal })`. Code and credit are used up once it is paid. */
  bill: Bill;
  /** The lists of orders hold only those with a type. */
  type?: 'ToteTransaction' | 'MallOrder';
  /** It is listed as awaiting payment, unlike a purchase that she merely gave up. */
  isOwed?: boolean;
  fields?: Answer<'Order'>;
  /** After how many polls a payment is known. */
  polls?: number;
  /** The bill when she pays it again, with this code or none. Without it the first one holds. */
  reckonAgain?(code: string | undefined): Bill;
  onPaid?(order: Order): void;
  onCancelled?(order: Order): void;
}

export type Order = Answer<'Order'> & {
  id: string;
  customer: Customer;
  terms: OrderTerms;
  /** The money has left her account, though the order may not say so yet. */
  isCharged?: boolean;
  isCancelled?: boolean;
};

/** A subject whose seeds hold orders adds a function here that calls `addOrder`. */
export const orderSeeds: ((customer: Customer, world: World) => void)[] = [];

const booksOf = customerRecords(() => ({ isSeeded: false, orders: [] as Order[] }));

/** Newest first. */
export function ordersOf(customer: Customer): Order[] {
  const books = booksOf(customer);
  if (!books.isSeeded) {
    books.isSeeded = true;
    for (const seed of orderSeeds) seed(customer, worldOf(customer));
  }
  return books.orders;
}

export const findOrder = (customer: Customer, id: unknown) =>
  ordersOf(customer).find((order) => order.id === String(id));

/** A mall order closes by itself. A payment that began in time can still be completed. */
export const hasLapsed = (order: Order) =>
  order.terms.type === 'MallOrder' && !order.isCharged && hoursSince(order.expected_cancel_at) > 0;

/** The payments that a payment app may complete, by their signature. */
export const signedPaymentsOf = records(() => new Map<string, Order>());

const numbersOf = records(() => ({ last: 7000 }));

/** Makes an order and starts its payment. Returns both as a paying mutation answers them. */
export const placeOrder = (customer: Customer, methodId: number | undefined, terms: OrderTerms) =>
  startPayment(addOrder(customer, terms), methodId);

/** An order whose payment hasn't started, or a seed's: its `fields` may name an `id`. */
export function addOrder(customer: Customer, terms: OrderTerms): Order {
  const id = terms.fields?.id ?? String(++numbersOf(worldOf(customer)).last);
  const order = {
    order_number: `M20${id.padStart(10, '0')}`,
    created_at: timeIn(0),
    successful: false,
    payment_failed: false,
    summary: toSummary(terms.bill),
    promo_code: terms.bill.code,
    ...terms.fields,
    id,
    customer,
    terms,
  };
  ordersOf(customer).unshift(order);
  return order;
}

const GATEWAYS: Record<number, string> = {
  [-1]: 'wechat_native',
  [-3]: 'wechat_contract_official',
  [-4]: 'wechat_contract',
  [-7]: 'jd_pay_native',
  [-8]: 'alipay_native',
};

export function startPayment(order: Order, methodId = -1) {
  const gateway = GATEWAYS[methodId];
  if (!gateway) throw new Error(`There is no payment method ${methodId}.`);
  order.payment_failed = false;

  if (order.terms.bill.total === 0) markPaid(order);
  else if (gateway.includes('contract')) {
    order.payment = { id: order.id, gateway, state: 'pending' };
    chargeContract(order);
  } else {
    const authorization_details = signPayment(order, gateway);
    order.payment = { id: order.id, gateway, state: 'pending', authorization_details };
  }
  return { order, payment: order.payment };
}

function chargeContract(order: Order) {
  const { customer } = order;
  const ending = contractsOf(customer).length ? contractCharge.of(worldOf(customer)) : 'fails';
  if (ending === 'succeeds') charge(order);
  if (ending === 'fails') afterPolls(customer, USUAL_POLLS, () => markFailed(order));
}

function signPayment(order: Order, gateway: string) {
  const sign = randomBytes(16).toString('hex');
  signedPaymentsOf(worldOf(order.customer)).set(sign, order);
  const { subject, bill } = order.terms;
  const signed = { out_trade_no: order.id, subject, total_amount: bill.total.toFixed(2), sign };
  const isAlipay = gateway === 'alipay_native';
  return JSON.stringify(isAlipay ? { alipay_sdk_url: `${new URLSearchParams(signed)}` } : signed);
}

export function charge(order: Order, polls = order.terms.polls ?? USUAL_POLLS) {
  order.isCharged = true;
  afterPolls(order.customer, polls, () => markPaid(order));
}

function markPaid(order: Order) {
  if (order.successful) return;
  const { customer, terms } = order;
  Object.assign(order, { isCharged: true, successful: true, paid_at: timeIn(0) });
  order.payment_failed = false;
  order.payment &&= { ...order.payment, state: 'complete' };
  if (terms.bill.code) spendPromoCode(customer, terms.bill.code.code);
  addCredit(customer, -terms.bill.creditUsed);
  terms.onPaid?.(order);
}

export function markFailed(order: Order) {
  if (order.isCharged) return;
  Object.assign(order, { payment_failed: true, payment_error_message: '扣款失败，余额不足' });
}

/** Whether it could still be cancelled. */
export function cancelOrder(order: Order): boolean {
  if (order.isCharged) return false;
  if (!order.isCancelled) {
    order.isCancelled = true;
    order.terms.onCancelled?.(order);
  }
  return true;
}
