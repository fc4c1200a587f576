import { rootStores } from '@/stores';
import { session } from '@/stores/customer/session';
import { fakeService, pass } from '@/testing/fakeService';
import { Payment } from '../kit/Payment';
import { GarmentPurchase } from './GarmentPurchase';

jest.useFakeTimers();
afterEach(jest.clearAllTimers);

const BUY = 'CreateMultiToteTransaction';
const ORDER = 'queryToteProductOrder';
const CONTRACT = {
  id: '9',
  can_disable: true,
  payment_method_gateway: 'wechat_contract_official',
};
const basketOf = (...itemIds: string[]) => ({
  first: { id: 1 },
  itemIds,
  code: 'KEEP',
  price: 499,
  type: 'wechat_native' as const,
});

function start() {
  const { currentCustomerStore } = rootStores;
  session.person += 1;
  currentCustomerStore.updateContract([CONTRACT]);
  const service = fakeService();
  const payment = Payment.of('keptGarments');
  const purchase = new GarmentPurchase(basketOf('1', '2'));
  const screen = { onUnpaid: jest.fn() };
  payment.listen(screen);
  payment.pay(purchase, screen);
  return { service, payment, purchase, screen };
}

test('a charge that hangs is followed, and only one that failed is tried again, once', async () => {
  const { service, payment, purchase } = start();
  expect((await service.request(BUY)).variables).toEqual({
    input: { tote_product_ids: ['1', '2'], payment_method_id: -3, promo_code: 'KEEP' },
  });
  await service.answer(BUY, { [BUY]: { order: { id: '7' }, payment: { state: 'pending' } } });
  service.answers[ORDER] = { order: { successful: false } };
  await pass(600_000);
  expect([payment.state, purchase.next, service.sent(BUY).length]).toEqual(['checking', null, 1]);

  service.answers[ORDER] = { order: { payment_failed: true } };
  await pass(10_000);
  expect(payment.state).toBe('free');
  const { next } = purchase;
  next?.request({ id: '7', isPaid: false, hasFailed: true });
  expect((await service.request(BUY)).variables.input).toMatchObject({ payment_method_id: -1 });
  await service.answer(BUY, { [BUY]: { order: { id: '8' } } });
  await next?.find('8');
  expect(next?.next).toBeNull();
});

test('after a lost answer her totes tell that she has bought it, not an earlier order', async () => {
  const { service, payment, purchase, screen } = start();
  await service.answer(BUY, { [BUY]: { order: { id: '6' } } });
  await service.answer(ORDER, { order: { payment_failed: true } });
  payment.pay(purchase, screen);
  screen.onUnpaid.mockClear();

  const item = { id: 2, order: { id: '7' } };
  service.answers.Totes = { totes: [{ tote_products: [item] }] };
  await service.fail(BUY);
  await pass(1000);
  expect(payment.state).toBe('checking');
  service.answers.Totes = {
    totes: [{ tote_products: [{ ...item, transition_state: 'purchased' }] }],
  };
  await pass(10_000);
  expect([payment.state, screen.onUnpaid.mock.calls]).toEqual(['paid', []]);
});

test('an order for the same garments is paid, unless the service no longer takes it', async () => {
  const { service } = start();
  await service.answer(BUY, { [BUY]: { order: { id: '7' } } });
  const found = { id: '7', isPaid: false };

  new GarmentPurchase(basketOf('1')).request(found);
  await service.answer(BUY, { [BUY]: { order: { id: '8' } } });
  const again = new GarmentPurchase(basketOf('1'));
  again.request({ id: '8', isPaid: false });
  expect((await service.request()).variables.retryPaymentInput).toMatchObject({ order_id: '8' });
  await service.answer('retryPayment', { RetryPayment: { errors: ['订单不存在或已取消'] } });
  again.request({ id: '8', isPaid: false });
  await service.request();
  expect(
    service.requests.map(({ operation }) => operation).filter((name) => name !== ORDER),
  ).toEqual([BUY, BUY, 'retryPayment', BUY]);
});
