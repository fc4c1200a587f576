/*
 * Plays the loss of the answer to a redeem request, after which `Redeeming` must tell from her
 * holdings what happened. `holding` sets what the fake service knows and `redeem` starts a try
 * through a new `Sender`. Each test lets the first holdings be read, then changes them and fails
 * the mutation; changed any earlier, they would show no difference.
 */
import { Sender } from '@/common/requests/Sender';
import { rootStores } from '@/stores';
import { fakeService, pass } from '@/testing/fakeService';
import { Redeeming } from './Redeeming';

jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'] });
rootStores.currentCustomerStore.id = '5';

const REDEEM = 'redeemYouzanCode';

/** The service as it stands: her codes, and her last day as a member. */
function holding(service: ReturnType<typeof fakeService>, codes: string[], billing_date: string) {
  const valid_promo_codes = codes.map((code) => ({ code }));
  service.answers.ValidPromoCodes = { me: { valid_promo_codes } };
  service.answers.me = { me: { subscription: { billing_date } } };
}

function redeem(code: string) {
  const redeeming = new Redeeming(code);
  const ends: string[] = [];
  new Sender().send<object>((answer, fail) => redeeming.send().then(answer, fail), {
    isDone: redeeming.isDone,
    onDone: () => ends.push('done'),
    onFailure: () => ends.push('failed'),
  });
  return { redeeming, ends };
}

test.each([
  ['brought a coupon', ['A', 'B'], '2030-01-01', 'done', { promo_code: { code: 'B' } }],
  ['brought a membership', ['A'], '2030-04-01', 'done', { exchange_name: '会员卡' }],
  ['never arrived', ['A'], '2030-01-01', 'failed', undefined],
])('a code whose answer got lost %s', async (_case, codes, lastDay, end, found) => {
  const service = fakeService();
  holding(service, ['A'], '2030-01-01');
  // Tries in doubt stay in a map of the module, which outlives a test. So each row needs its own
  // code: `CODEdone2`, `CODEdone1` and `CODEfailed1`.
  const { redeeming, ends } = redeem(`CODE${end}${codes.length}`);
  await pass();
  holding(service, codes, lastDay);
  await service.fail(REDEEM);
  await pass();
  expect(ends).toEqual([end]);
  expect(redeeming.found).toEqual(found && { success: true, ...found });
});

test('a second try with a code that was in doubt knows what the first one brought', async () => {
  const service = fakeService();
  holding(service, ['A'], '2030-01-01');
  redeem('TWICE');
  await pass();
  // With the holdings out of reach too, the first try can't be resolved and its `['A']` stays
  // remembered.
  Object.assign(service.answers, { ValidPromoCodes: new Error(), me: new Error() });
  await service.fail(REDEEM);
  await pass(20_000);

  // Asked afresh, her codes would already include B and nothing would look new. The second try
  // finds B because it compares with the remembered `['A']`.
  holding(service, ['A', 'B'], '2030-01-01');
  const second = redeem('TWICE');
  await pass();
  await service.fail(REDEEM);
  await pass();
  expect(second.redeeming.found).toMatchObject({ promo_code: { code: 'B' } });
});
