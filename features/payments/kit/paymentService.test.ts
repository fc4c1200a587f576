/*
 * Follows a payment from the choice of its id, through the request to the service, to the word
 * that the payment app gives back. The SDKs and the service are replaced by fakes: an answer is
 * queued before the SDK is called, while a request is caught first, inspected, and then answered
 * or failed. The SDK fakes are shared between tests, so each test that uses them resets them
 * first.
 */
import { NETWORK_MESSAGE } from '@/api/failures';
import { standIns } from '@/platform/sdk/standIns';
import { fakeService } from '@/testing/fakeService';
import { enableCustomerContract } from './customerContract';
import { getPaymentId } from './paymentIds';
import {
  type AppWord,
  openPaymentApp,
  type PaymentAnswer,
  payOrder,
  purchaseOverdraft,
  purchaseSubscription,
  SIGNING,
} from './paymentService';

// The contract's id -4 comes back only for WeChat, below 500 yuan and without the override -1. A
// price of 0 is a price, but null is not, so that row falls back to -1.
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

const WECHAT = { gateway: 'wechat_native', authorization_details: '{"sign":"s"}' };
const ALIPAY = { gateway: 'alipay_native', authorization_details: '{"alipay_sdk_url":"signed"}' };
const CONTRACT = { gateway: SIGNING, authorization_details: '{}' };
/**
 * A symbol equals no real answer. Null couldn't serve, as it stands for a missing SDK.
 */
const NOT_CALLED = Symbol('the SDK is not called');

// The third column is what the SDK answers, and also tells whether it may be called at all. The
// last four rows must fail before that: "{" doesn't parse, "null" parses to no object, "{}" lacks
// `alipay_sdk_url`, and JD Pay has no branch in `openPaymentApp`.
test.each<[string, PaymentAnswer['payment'], unknown, AppWord]>([
  ['WeChat paid', WECHAT, { errCode: 0 }, 'paid'],
  ['WeChat left', WECHAT, { errCode: -2 }, 'cancelled'],
  ['a WeChat error', WECHAT, { errCode: -1 }, 'failed'],
  ['no WeChat SDK', WECHAT, null, 'failed'],
  ['Alipay paid', ALIPAY, { resultStatus: '9000' }, 'paid'],
  ['Alipay left', ALIPAY, { resultStatus: '6001' }, 'cancelled'],
  ['Alipay is not sure itself', ALIPAY, { resultStatus: '8000' }, 'unclear'],
  ['no Alipay SDK', ALIPAY, null, 'failed'],
  ['a signature', CONTRACT, 'WeChat_GOBACK', 'away'],
  ['a broken text', { ...WECHAT, authorization_details: '{' }, NOT_CALLED, 'failed'],
  ['a text of null', { ...WECHAT, authorization_details: 'null' }, NOT_CALLED, 'failed'],
  ['no address', { ...ALIPAY, authorization_details: '{}' }, NOT_CALLED, 'failed'],
  ['JD Pay', { ...WECHAT, gateway: 'jd_pay_native' }, NOT_CALLED, 'failed'],
])("the payment app's word: %s", async (_case, payment, sdkAnswer, word) => {
  standIns.reset();
  // Signing and paying are different WeChat methods, so the answer must be queued for the one that
  // this gateway reaches.
  standIns.answerNext('weChat', payment?.gateway === SIGNING ? 'signContract' : 'pay', sdkAnswer);
  standIns.answerNext('alipay', 'pay', sdkAnswer);
  expect(await openPaymentApp({ payment })).toBe(word);
  // Alipay's return scheme is set before its `pay`, so only the two methods that open an app are
  // looked for.
  const wasCalled = standIns.calls.some(({ method }) => ['pay', 'signContract'].includes(method));
  expect(wasCalled).toBe(sdkAnswer !== NOT_CALLED);
});

// `openPaymentApp` passes the parsed object on whole, so `__typename` and the null `version` are
// dropped behind `weChat.signContract`.
test('WeChat gets of a contract only what its signature covers', async () => {
  standIns.reset();
  standIns.answerNext('weChat', 'signContract', 'WeChat_GOBACK');
  const contract = { __typename: 'ContractAttributes', sign: 's', version: null };
  const authorization_details = JSON.stringify(contract);
  await openPaymentApp({ payment: { gateway: SIGNING, authorization_details } });
  expect(standIns.calls[0]?.args).toEqual([{ sign: 's' }]);
});

// Alipay alone would give -8, but the extra input is spread last and leaves -4. An empty promo
// code is omitted from the input, not sent as an empty text.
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
  // Not awaited yet: it settles only once the request below has been failed.
  const paying = pay();
  const request = await service.request();
  // The name of the variable differs between the three mutations, so only its value is compared.
  expect(Object.values(request.variables)).toEqual([input]);
  request.fail();
  await expect(paying).rejects.toBe(NETWORK_MESSAGE);
});

// The promise resolves with `errCode` -1 where others reject. An empty message is no use to her,
// so `notSigned` puts its own text in place.
test('a contract completes also when its request fails', async () => {
  const service = fakeService();
  const signing = enableCustomerContract(true, () => true);
  const request = await service.request();
  expect(Object.values(request.variables)).toEqual([
    { payment_method_id: -4, open_free_service: true, is_charge_after_entrust: false },
  ]);
  await request.answer({ errors: [{ message: '' }] });
  expect(await signing).toEqual({ errCode: -1, message: '签约异常' });
});
