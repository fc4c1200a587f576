/*
 * Runs gateway names and amounts through the lookup, with both sides of the 2000 yuan limit for
 * 京东支付.
 */
import { getPaidMethod } from './getPaidMethod';

test.each([
  ['alipay_native', 10, '支付宝支付'],
  ['wechat_contract', 10, '微信支付'],
  ['alipay_wechat', 10, '微信支付'],
  ['jd_pay_native', 2000, '京东支付'],
  ['jd_pay_native', 2000.01, undefined],
  [null, 0, undefined],
])('%s for %d yuan is named %s', (gateway, amount, name) => {
  expect(getPaidMethod(gateway, amount)?.name).toBe(name);
});
