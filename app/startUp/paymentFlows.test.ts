/*
 * Checks that the payment flows can tell from the service's answers how an attempt stands, and
 * that the list used at a start of the app is complete. A table gives an attempt, the answers and
 * the expected finding, and one test body hands each row to the lookup for a known order or to the
 * one for an attempt without an order. The second test reads the same table to see which flows
 * have a row without an order. The last one searches the feature sources for declared flows, so a
 * new flow needs both a place in the list and a row here.
 */
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import type { Flow, Found, PaymentAttempt } from '@/features/payments/kit/Flow';
import { findOrder } from '@/features/payments/kit/findOrder';
import { rootStores } from '@/stores';
import { fakeService } from '@/testing/fakeService';
import { paymentFlows } from './paymentFlows';

const ME = { id: '1' };
/**
 * Only tote 1 counts as her first. Against `before: { id: 3 }`, `newest(4)` means that a tote was
 * ordered and `newest(3)` that none was.
 */
const newest = (id: number) => ({ me: ME, latest_rental_tote: { id, is_first_tote: id === 1 } });
/**
 * Three fees paid so far: an attempt that began at 2 has gone through, one that began at 3 has
 * not.
 */
const record = { me: { ...ME, subscription_fees_count: 3 } };
/**
 * Without a state the garment is still in the tote but not bought. Its id is a number here, while
 * `garment` below names it as the string '12'.
 */
const item = (state?: string) => ({
  Totes: { totes: [{ tote_products: [{ id: 12, transition_state: state }] }] },
});
const shirt = { product: { id: '5' }, size: { abbreviation: 'M' } };
/**
 * One order, 8, for product 5 in size M, which the rows write as `5 M码`. It counts as newly made
 * where `before` is ['6'], and as an earlier one where `before` is ['8'].
 */
const listed = (mall_order_state: string) => ({
  orders: { orders: [{ id: '8', mall_order_state, line_items: [shirt] }] },
});
const order = { id: '7' };
const signing = { id: 'charge 7' };
const garment = { itemIds: ['12'], code: null, isPlain: true };

/**
 * `test.each` passes these on by position, and the name fills the `%s` of the title. `found` may
 * be partial, as only the fields that a row names are compared.
 */
type Case = [
  name: string,
  flow: string,
  attempt: Partial<PaymentAttempt>,
  answers: Record<string, object>,
  found: Partial<Found> & { tote?: object },
];

const plan = (id: string) => ({
  SubscriptionTypeChangeRules: {
    me: { ...ME, subscription: { subscription_type: { id } } },
    subscription_type_change_rules: [],
  },
});
/**
 * Only the contract sets this apart from a bare `ME`: with the same charge in state `charging`,
 * the renewal is `charging` with it and `open` without it.
 */
const signed = { me: { ...ME, enable_payment_contract: [{ id: '9' }] } };
/**
 * Without a state the service answers null for the charge, from which a signed renewal is expected
 * to be `unmade` and not `closed`.
 */
const charge = (state?: string) => ({
  chargeAfterEntrust: { charge_after_entrust: state ? { state } : null },
});
/**
 * This alone doesn't settle how a tote order stands. The rows add a preview: `open` if the order
 * is still named there, `closed` if not, but `unmade` if she may have paid just now.
 */
const unpaid = { order: { order: { successful: false } } };

/** What the service answers where an order is known, and where the answer that named it got lost. */
// biome-ignore format: one line a case
const cases: Case[] = [
  ['a plan that her credit paid', 'plan', { before: 2 }, { me: record }, { standing: 'paid' }],
  ['a plan whose date has moved by itself', 'plan', { before: 3 }, { me: record }, { standing: 'unmade' }],
  ['a plan that she has changed to', 'planChange', { what: { planId: '3' } }, plan('3'), { standing: 'paid' }],
  ['a plan that she has yet to change to', 'planChange', { what: { planId: '3' } }, plan('2'), { standing: 'unmade' }],
  ['a debt that is settled', 'debt', {}, { me: { me: { ...ME, credit_account: { balance: 0 } } } }, { standing: 'paid' }],
  ['a debt that is not', 'debt', {}, { me: { me: { ...ME, credit_account: { balance: -5 } } } }, { standing: 'unmade' }],
  ['a renewal that she has yet to sign', 'renewal', {}, {}, { standing: 'closed' }],
  ['an open order that nobody has named', 'openOrder', {}, {}, { standing: 'closed' }],
  ['a renewal that she has not signed', 'renewal', { order: signing }, { ...charge('charging'), me: { me: ME } }, { standing: 'open' }],
  ['a renewal before the service knows its charge', 'renewal', { order: signing }, { ...charge(), me: signed }, { standing: 'unmade' }],
  ['a renewal after which she has signed something else', 'renewal', { order: { id: 'charge 6' } }, { ...charge('charging'), me: signed }, { standing: 'closed' }],
  ['a renewal under way', 'renewal', { order: signing }, { ...charge('charging'), me: signed }, { standing: 'charging' }],
  ['a renewal that is paid', 'renewal', { order: signing }, { ...charge('complete'), me: signed }, { standing: 'paid' }],
  ['a renewal that failed', 'renewal', { order: signing }, { ...charge('charge_failed'), me: signed }, { standing: 'closed' }],
  ['a garment that her credit paid', 'garments', { what: garment }, item('purchased'), { standing: 'paid' }],
  ['a garment that it has yet to pay', 'garments', { what: garment }, item(), { standing: 'unmade' }],
  ['a tote that her credit paid', 'additionalTote', { before: 150, what: { credit: 129 } }, { referralAmount: { me: { ...ME, credit_account: { balance: 21 } } } }, { standing: 'paid' }],
  ['a tote while other credit is spent', 'additionalTote', { before: 150, what: { credit: 129 } }, { referralAmount: { me: { ...ME, credit_account: { balance: 100 } } } }, { standing: 'unmade' }],
  ['a tote for which no credit was due', 'additionalTote', { before: 150, what: { credit: 0 } }, { referralAmount: { me: { ...ME, credit_account: { balance: 150 } } } }, { standing: 'unmade' }],
  ['a tote order', 'toteOrder', { order }, { order: { order: { successful: true, tote: { id: 4 } } } }, { standing: 'paid', tote: { id: 4 } }],
  ['a tote order whose tote follows', 'toteOrder', { order }, { order: { order: { successful: true } } }, { standing: 'charging' }],
  ['a tote order made unseen', 'toteOrder', { before: { id: 3 } }, { preview: { me: ME, needs_payment_tote_premium_service_fee: order } }, { standing: 'open', made: { id: '7' } }],
  ['a tote order that waits', 'toteOrder', { order }, { ...unpaid, preview: { me: ME, needs_payment_tote_premium_service_fee: order } }, { standing: 'open' }],
  ['a tote order that was cancelled', 'toteOrder', { order }, { ...unpaid, preview: { me: ME } }, { standing: 'closed' }],
  ['a tote order that she may have paid, and that waits no more', 'toteOrder', { order, isInDoubt: true, startedAt: Date.now() }, { ...unpaid, preview: { me: ME } }, { standing: 'unmade' }],
  ['her first tote order', 'toteOrder', { before: { nthTote: 1 } }, { preview: newest(1) }, { standing: 'paid' }],
  ['a tote order after an answer that lacked her only tote', 'toteOrder', { before: { nthTote: 2 } }, { preview: newest(1) }, { standing: 'unmade' }],
  ['a free tote order', 'toteOrder', { before: { id: 3 } }, { preview: newest(4) }, { standing: 'paid' }],
  ['a tote order that was never made', 'toteOrder', { before: { id: 3 } }, { preview: newest(3) }, { standing: 'unmade' }],
  ['a mall order made unseen', 'mallOrder', { before: ['6'], what: { goods: ['5 M码'] } }, listed('unpaid'), { standing: 'open', made: { id: '8' } }],
  ['a free mall order', 'mallOrder', { before: ['6'], what: { goods: ['5 M码'] } }, listed('ready_for_ship'), { standing: 'paid', made: { id: '8' } }],
  ['a mall order like an earlier one', 'mallOrder', { before: ['8'], what: { goods: ['5 M码'] } }, listed('unpaid'), { standing: 'unmade' }],
];

test.each(cases)('%s', async (_case, name, attempt, answers, found) => {
  const service = fakeService();
  // Replaces whole answers by their key, so a row names just those that matter to it.
  Object.assign(service.answers, answers);
  // Her current charge for the renewal rows: an attempt at `charge 7` is still hers to finish,
  // while one at `charge 6` has been overtaken.
  rootStores.paymentsStore.chargeToSign = '7';
  const flow = paymentFlows.find((known) => known.name === name);
  // Fills the fields that a row leaves out. With `startedAt: 0` an attempt is very old, so a row
  // about a recent one has to set its own time.
  const whole = { flow: name, keys: [], what: null, type: 'alipay_native', price: 0, startedAt: 0 };
  // With an order, the flow's own `findOrder` goes before the shared one; without, `findNew` is
  // asked. A misspelt flow name without an order leaves `find` undefined, and the match below then
  // fails.
  const find = attempt.order ? (flow?.findOrder ?? findOrder) : flow?.findNew;
  expect(await find?.({ ...whole, ...attempt })).toMatchObject(found);
});

/** Else a lost answer charges her twice. */
test('each flow says what has become of a purchase without an order', () => {
  // Rows with an order don't count, because they never reach `findNew`.
  const covered = cases.filter(([, , attempt]) => !attempt.order).map(([, name]) => name);
  expect(covered).toEqual(expect.arrayContaining(paymentFlows.map(({ name }) => name)));
});

/** Else nobody asks after a restart what has become of her payment. */
test('a start of the app knows every flow, by a name of its own', () => {
  const features = path.join(__dirname, '../../features');
  // Paths come relative to the folder, hence the join. The text is searched before a file is
  // required, so only modules that declare a flow are run. A flow is seen only if its line starts
  // with `export const name: Flow`. One file may hold several, and `Object(value)` lets `in` also
  // pass over exports that are null or plain values.
  const flows = readdirSync(features, { recursive: true, encoding: 'utf8' })
    .map((name) => path.join(features, name))
    .filter((file) => /(?<!test)\.tsx?$/.test(file))
    .filter((file) => /^export const \w+: Flow\b/m.test(readFileSync(file, 'utf8')))
    .flatMap((file) => Object.values<Flow>(require(file)))
    .filter((value) => 'findNew' in Object(value));
  // If the search matched nothing, the two checks below would pass on empty lists.
  expect(flows.length).toBeGreaterThan(1);
  // Compares the objects themselves, and turns them into names so that a failure says which flow
  // is absent.
  expect(flows.filter((flow) => !paymentFlows.includes(flow)).map(({ name }) => name)).toEqual([]);
  // A saved attempt holds just the name of its flow, and the first match is taken: with two alike,
  // one would be given the other's attempts.
  expect(new Set(flows.map(({ name }) => name)).size).toBe(flows.length);
});
