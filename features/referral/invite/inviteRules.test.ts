/*
 * Pins down two rules of the invitation screens: how names are shortened in the ticker, and when a
 * poster's link carries the referral code. The link cases work by writing a customer into the
 * shared store.
 */
import { REFERRAL } from '@/common/share/REFERRAL';
import { rootStores } from '@/stores';
import { getTickerName } from './blocks/getTickerName';
import { getPosterLink } from './posters/getPosterLink';

test.each([
  ['思雨', '思雨'],
  ['周小舟', '周小舟'],
  ['欧阳思雨', '欧阳思雨...'],
  ['周末想去看海', '周末想去...'],
  ['芋圆🍡', '芋圆*'],
  [null, ''],
])('the ticker calls %s %s', (name, shown) => {
  expect(getTickerName(name)).toBe(shown);
});

// The last column is the expected code parameter; an empty string means the link goes out without
// one.
test.each([
  ['a member', {}, 'referral_code=A+b&'],
  ['a member on one free trial', { subscription: { promo_code: 'BFNP_AGOG_XNJT' } }, ''],
  ['a member on the other', { subscription: { promo_code: 'AZGY_SHPW_BNMG_28' } }, ''],
  [
    'a member with another promotion',
    { subscription: { promo_code: 'SPRING' } },
    'referral_code=A+b&',
  ],
  ['a customer without a plan', { isSubscriber: false, subscription: null }, ''],
  ['a member without an address', { referralUrl: null }, ''],
])('the poster of %s', (_who, differences, code) => {
  const member = {
    id: '1',
    isSubscriber: true,
    subscription: {},
    referralUrl: 'https://x.example/invitation/A+b',
  };
  // The store is not reset between cases. Each case writes the same four fields anew, so no
  // difference leaks into the next one.
  Object.assign(rootStores.currentCustomerStore, member, differences);
  expect(getPosterLink()).toBe(`${REFERRAL.URL}?${code}utm_source=wechat&utm_campaign=referral`);
});
