/*
 * Checks the small rules around coupons with tables of cases: the order within a wallet tab, the
 * form of an exchange code, the line about a redemption and the plans offered with a coupon.
 */
import { CouponStore } from '@/stores/customer/CouponStore';
import type { Subscription } from '@/stores/customer/CustomerRecord';
import { answered } from '@/testing/answered';
import { describeRedemption, findCodeMistake, getPlanIds, type Redemption } from './redemption';
import { getWalletList } from './walletTabs';

test.each(['valid', 'used', 'expired'] as const)('the tab %s lists its codes first', (tab) => {
  const store = new CouponStore();
  store.updateCoupon(
    answered({ [`${tab}_coupons`]: ['coupon'], [`${tab}_promo_codes`]: ['code'] }),
  );
  expect(getWalletList(store, tab)).toEqual(['code', 'coupon']);
});

// The check doesn't trim, so `AB12` with a space after it is a mistake. An empty code has a
// message of its own.
test.each([
  ['', '请输入兑换码'],
  ['AB12 ', '请输入正确的兑换码'],
  ['AB-12', '请输入正确的兑换码'],
  ['码12', '请输入正确的兑换码'],
  ['ab12CD', null],
])('the exchange code "%s": %s', (code, mistake) => {
  expect(findCodeMistake(code)).toBe(mistake);
});

// biome-ignore format: a table
test.each([
  [{ exchange_name: '季卡', promo_code: { title: '券' } }, '兑换季卡成功'],
  [{ promo_code: { title: '券', expiration_date: '2030-01-05' } }, '券已放入你的账户\n有效期至2030年01月05日'],
  [{ promo_code: { title: '券' } }, '券已放入你的账户'],
  [{}, ''],
])('a success with %j', (answer, line) => {
  expect(describeRedemption({ success: true, ...answer } as Redemption)).toBe(line);
});

const member = { subscription_type: { id: '2' } } as Subscription;

// An empty list and null differ: `[]` stays `[]` although she holds plan 2, while null falls back
// to `['2']`, or to undefined without a plan.
test.each([
  [[], member, []],
  [null, member, ['2']],
  [null, null, undefined],
])('a coupon for the plans %j, held with %j, offers %j', (subscription_type_ids, held, ids) => {
  expect(getPlanIds({ subscription_type_ids }, held)).toEqual(ids);
});
