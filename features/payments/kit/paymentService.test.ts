import { standIns } from '@/platform/sdk/standIns';
import { rootStores } from '@/stores';
import { fakeService } from '@/testing/fakeService';
import { WECHAT_PAYMENT } from '@/testing/holdWeChat';
import { enableCustomerContract } from './customerContract';
import { getPaymentId } from './paymentIds';
import { payOrder, purchaseOverdraft, purchaseSubscription, sendRequest } from './paymentService';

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
  ['a successful order', { order: { successful: true }, errors: ['no'] }, NOT_CALLED, true],
  ['a refusal', { ...weChat(), errors: ['no'] }, NOT_CALLED, false],
  ['WeChat paid', { ...weChat(), errors: [] }, { errCode: 0 }, true],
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
  expect((await sendRequest(answer))?.errCode === 0).toBe(isPaid);
  expect(standIns.calls.some(({ method }) => method === 'pay')).toBe(sdkAnswer !== NOT_CALLED);
});

test.each<[string, () => Promise<unknown>, object, object]>([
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
    { errCode: -1, error: '' },
  ],
  [
    'an order, with an empty code',
    () => payOrder('7', '', 'alipay_native'),
    { order_id: '7', enable_tiered_percent: false, payment_method_id: -8 },
    { errCode: -1 },
  ],
  ['a debt', () => purchaseOverdraft(null), { payment_method_id: -1 }, { errCode: -1, error: '' }],
  [
    'a contract',
    () => enableCustomerContract(true),
    { payment_method_id: -4, open_free_service: true, is_charge_after_entrust: false },
    { errCode: -1, message: '签约异常' },
  ],
])('%s completes also when its request fails mutely', async (_case, pay, input, outcome) => {
  const service = fakeService();
  const paying = pay();
  const request = await service.request();
  expect(Object.values(request.variables)).toEqual([input]);
  await request.answer({ errors: [{ message: '' }] });
  expect(await paying).toEqual(outcome);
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
