import { NETWORK_MESSAGE } from '@/api/failures';
import { standIns } from '@/platform/sdk/standIns';
import { rootStores } from '@/stores';
import { fakeService } from '@/testing/fakeService';
import { WECHAT_PAYMENT } from '@/testing/holdWeChat';
import { enableCustomerContract } from './customerContract';
import { getPaymentId } from './paymentIds';
import {
  payOrder,
  purchaseOverdraft,
  purchaseSubscription,
  sendPayRequest,
} from './paymentService';

test.each([
  ['wechat_native', -4, 499.99, -4],
  ['wechat_native', null, 0, -4],
  ['wechat_native', -4, 500, -1],
  ['wechat_native', -1, 100, -1],
  ['wechat_native', null, null, -1],
  ['alipay_native', -4, 100, -8],
  ['jd_pay_native', -4, 100, -7],
  [undefined, -4, 100, -1],
])('%s with a contract, the override %s and %s yuan is %i', (type, override, price, id) => {
  expect(getPaymentId(type, -4, override, price)).toBe(id);
});

const alipay = (authorization_details = '{"alipay_sdk_url":"signed"}') => ({
  payment: { gateway: 'alipay_native', authorization_details },
});
const weChat = (more = {}) => ({ payment: { ...WECHAT_PAYMENT, ...more } });
const NOT_CALLED = Symbol('the SDK is not called');

test.each<[string, object | null, unknown, boolean]>([
  ['WeChat paid', weChat(), { errCode: 0 }, true],
  ['WeChat cancelled', weChat(), { errCode: -2 }, false],
  ['no WeChat SDK', weChat(), null, false],
  ['Alipay paid', alipay(), { resultStatus: '9000' }, true],
  ['Alipay with a number', alipay(), { resultStatus: 9000, errCode: 0 }, false],
  ['no Alipay SDK', alipay(), null, false],
  ['a broken text', weChat({ authorization_details: '{' }), NOT_CALLED, false],
  ['a text of null', weChat({ authorization_details: 'null' }), NOT_CALLED, false],
  ['no address', alipay('{}'), NOT_CALLED, false],
  ['JD Pay', weChat({ gateway: 'jd_pay_native' }), NOT_CALLED, false],
  ['no answer', null, NOT_CALLED, false],
])('outcome: %s', async (_case, answer, sdkAnswer, isPaid) => {
  standIns.reset();
  for (const sdk of ['weChat', 'alipay']) standIns.answerNext(sdk, 'pay', sdkAnswer);
  expect((await sendPayRequest(answer))?.errCode === 0).toBe(isPaid);
  expect(standIns.calls.some(({ method }) => method === 'pay')).toBe(sdkAnswer !== NOT_CALLED);
});

test("a payment that Alipay itself isn't sure of may have been made", async () => {
  standIns.reset();
  standIns.answerNext('alipay', 'pay', { resultStatus: '8000' });
  expect(await sendPayRequest(alipay())).toMatchObject({ errCode: -1, isUnclear: true });
});

test.each<[string, () => Promise<unknown>, object]>([
  [
    'a plan, whose extra input wins',
    () => purchaseSubscription('2', 'alipay_native', { payment_method_id: -4 }),
    {
      payment_method_id: -4,
      subscription_type_id: '2',
      marketing_attribution: { utm_source: 'mivora' },
      unlock_tote_inventory: true,
      has_extend_member_redivurav: false,
    },
  ],
  [
    'an order, with an empty code',
    () => payOrder('7', '', 'alipay_native'),
    { order_id: '7', enable_tiered_percent: false, payment_method_id: -8 },
  ],
  ['a debt', () => purchaseOverdraft(null), { payment_method_id: -1 }],
])('the request for %s, whose lost answer is no refusal', async (_case, pay, input) => {
  const service = fakeService();
  const paying = pay();
  const request = await service.request();
  expect(Object.values(request.variables)).toEqual([input]);
  request.fail();
  await expect(paying).rejects.toBe(NETWORK_MESSAGE);
});

test('a contract completes also when its request fails', async () => {
  const service = fakeService();
  const signing = enableCustomerContract(true);
  const request = await service.request();
  expect(Object.values(request.variables)).toEqual([
    { payment_method_id: -4, open_free_service: true, is_charge_after_entrust: false },
  ]);
  await request.answer({ errors: [{ message: '' }] });
  expect(await signing).toEqual({ errCode: -1, message: '签约异常' });
});

test('signing without a charge forgets the last one and goes on to WeChat', async () => {
  const service = fakeService();
  rootStores.subscriptionStore.charge_after_entrust_id = 'old';
  standIns.answerNext('weChat', 'signContract', 'WeChat_GOBACK');
  const signing = enableCustomerContract();
  await service.answer('enableCustomerContract', {
    EnableCustomerContract: { contract_attributes: { sign: 's' } },
  });
  expect(await signing).toBe('WeChat_GOBACK');
  expect(rootStores.subscriptionStore.charge_after_entrust_id).toBeNull();
});
