import type { PaymentAttempt } from '@/features/payments/kit/Flow';
import { fakeService } from '@/testing/fakeService';
import { paymentFlows } from './paymentFlows';

const ME = { id: '1' };
const record = { me: { ...ME, subscription_fees_count: 3 } };
const item = (state?: string) => ({
  Totes: { totes: [{ tote_products: [{ id: 12, transition_state: state }] }] },
});
const shirt = { product: { id: '5' }, size: { abbreviation: 'M' } };
const listed = (mall_order_state: string) => ({
  orders: { orders: [{ id: '8', mall_order_state, line_items: [shirt] }] },
});
const order = { id: '7' };
const garment = { itemIds: ['12'], code: null, isPlain: true };

/** What the service answers where an order is known, and where the answer that named it got lost. */
// biome-ignore format: one line a case
test.each<[string, string, Partial<PaymentAttempt>, Record<string, object>, object | null]>([
  ['a plan that her credit paid', 'plan', { before: 2 }, { me: record }, { isPaid: true }],
  ['a plan whose date has moved by itself', 'plan', { before: 3 }, { me: record }, null],
  ['a plan that no payment app has opened for', 'plan', { before: null, price: 99 }, {}, { hasFailed: true }],
  ['a renewal before her signature is known', 'renewal', { order }, { chargeAfterEntrust: { charge_after_entrust: null } }, null],
  ['a renewal under way', 'renewal', { order }, { chargeAfterEntrust: { charge_after_entrust: { state: 'charging' } } }, { isCharging: true }],
  ['a renewal that failed', 'renewal', { order }, { chargeAfterEntrust: { charge_after_entrust: { state: 'charge_failed' } } }, { hasFailed: true }],
  ['a garment that her credit paid', 'garments', { what: garment }, item('purchased'), { isPaid: true }],
  ['a garment that it has yet to pay', 'garments', { what: garment }, item(), null],
  ['a tote that her credit paid', 'additionalTote', { before: 150, what: { credit: 129 } }, { referralAmount: { me: { ...ME, credit_account: { balance: 21 } } } }, { isPaid: true }],
  ['a tote while other credit is spent', 'additionalTote', { before: 150, what: { credit: 129 } }, { referralAmount: { me: { ...ME, credit_account: { balance: 100 } } } }, null],
  ['a tote order', 'toteOrder', { order }, { order: { order: { successful: true, tote: { id: 4 } } } }, { isPaid: true, tote: { id: 4 } }],
  ['a tote order whose tote follows', 'toteOrder', { order }, { order: { order: { successful: true } } }, { isPaid: false, isCharging: true }],
  ['a tote order made unseen', 'toteOrder', { before: 3 }, { preview: { me: ME, needs_payment_tote_premium_service_fee: order } }, { isPaid: false, hasFailed: true }],
  ['a free tote order', 'toteOrder', { before: 3 }, { preview: { me: ME, latest_rental_tote: { id: 4 } } }, { isPaid: true }],
  ['a tote order that was never made', 'toteOrder', { before: 3 }, { preview: { me: ME, latest_rental_tote: { id: 3 } } }, null],
  ['a mall order made unseen', 'mallOrder', { before: ['6'], what: { goods: ['5 M码'] } }, listed('unpaid'), { isPaid: false, madeId: '8' }],
  ['a free mall order', 'mallOrder', { before: ['6'], what: { goods: ['5 M码'] } }, listed('ready_for_ship'), { isPaid: true, madeId: '8' }],
  ['a mall order like an earlier one', 'mallOrder', { before: ['8'], what: { goods: ['5 M码'] } }, listed('unpaid'), null],
])('%s', async (_case, name, attempt, answers, found) => {
  const service = fakeService();
  Object.assign(service.answers, answers);
  const flow = paymentFlows.find((known) => known.name === name);
  const whole = { flow: name, keys: [], what: null, type: 'alipay_native', price: 0, startedAt: 0 };
  const answer = await flow?.find({ ...whole, ...attempt });
  if (found) expect(answer).toMatchObject(found);
  else expect(answer).toBeNull();
});
