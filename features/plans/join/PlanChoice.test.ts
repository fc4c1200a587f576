import { fakeService, pass } from '@/testing/fakeService';
import type { Plan } from '../Plan';
import { PlanChoice } from './PlanChoice';

jest.useFakeTimers();

const PREVIEW = 'SubscriptionType';
const PLANS = 'ExtendableSubscriptionTypesV3';
const plan = (id: string) => ({ id, preview: { final_price: 1 } }) as Plan;
const wait = () => {};
const priced = (final_price: number) => ({ subscription_type: { preview: { final_price } } });

test('a price counts only for the plan, code and renewal that are still chosen', async () => {
  const service = fakeService();
  const choice = new PlanChoice();
  const changes = [
    () => choice.choosePlan(plan('2')),
    () => choice.chooseCode({ __typename: 'PromoCode', code: 'A' }),
    choice.toggleAutoRenew,
  ];
  choice.choosePlan(plan('1'));
  for (const change of changes) {
    await service.answer(PREVIEW, priced(100));
    expect(choice.nowPlan?.preview?.final_price).toBe(100);
    change();
    expect(choice.nowPlan?.preview?.final_price).toBeNull();
  }
  await service.fail(PREVIEW);
  await pass(1000);
  await service.answer(PREVIEW, priced(50));
  expect(choice.nowPlan).toMatchObject({ id: '2', preview: { final_price: 50 } });
  expect((await service.request(PREVIEW)).variables).toEqual({
    id: '2',
    promo_code: 'A',
    is_charge_after_entrust: true,
  });
});

test.each([
  ['the plan that she came for', undefined, { ids: ['2'] }, '1'],
  ['the plan that she has changed to', '1', {}, '2'],
])('asking again before the plans come keeps %s', async (_, held, wanted, hers) => {
  const service = fakeService();
  const choice = new PlanChoice();
  if (held) choice.choosePlan(plan(held));
  choice.load(wait, wanted);
  choice.load(wait);
  await service.answer(PLANS, offer(hers, [plan('1'), plan('2')]));
  expect(choice.nowPlan?.id).toBe('2');
  choice.close();
});

const offering = (id: string, ...codes: string[]): Plan => {
  const available_promo_codes = codes.map((code) => ({ __typename: 'PromoCode', code }));
  return Object.assign(plan(id), { preview: { final_price: 1, available_promo_codes } });
};
const offer = (defaultId: string, plans: Plan[]) => ({
  extendable_subscription_types_v3: {
    default_select_subscription_type_id: defaultId,
    subscription_groups: [{ subscription_types: plans }],
  },
});
const choose = (id: string) => (choice: PlanChoice) => choice.choosePlan(offering(id, 'A'));
const pick = (code: string) => (choice: PlanChoice) =>
  choice.chooseCode({ __typename: 'PromoCode', code });

test.each([
  ['nothing: her own plan comes, with its code', wait, wait, '2', 'S'],
  ['a plan', choose('3'), wait, '3', 'S'],
  ['a code', pick('A'), wait, '1', 'A'],
  ['automatic renewal', (choice: PlanChoice) => choice.toggleAutoRenew(), wait, '1', 'S'],
  ['a code meanwhile', wait, pick('B'), '1', 'B'],
  ['a code, then another plan meanwhile', pick('B'), choose('3'), '3', 'S'],
  ["a plan that isn't sold to her", choose('4'), wait, '2', 'S'],
])('asked anew, what she has chosen stays: %s', async (_, before, meanwhile, id, code) => {
  const service = fakeService();
  const choice = new PlanChoice();
  choice.load(wait);
  await service.answer(PLANS, offer('1', ['1', '2', '3', '4'].map(plan)));
  before(choice);
  choice.load(wait);
  meanwhile(choice);
  const hers = ['1', '2', '3'].map((offered) => offering(offered, 'S', 'A', 'B'));
  await service.answer(PLANS, offer('2', hers));
  expect([choice.nowPlan?.id, choice.nowCoupon?.code]).toEqual([id, code]);
  choice.close();
});

test.each([
  ['before', [PREVIEW, PLANS]],
  ['after', [PLANS, PREVIEW]],
])("a code that she has used elsewhere doesn't stay, its price %s the plans", async (_, order) => {
  const service = fakeService();
  const choice = new PlanChoice();
  choice.choosePlan(offering('1', 'A', 'B'));
  pick('B')(choice);
  await service.answer(PREVIEW, { subscription_type: offering('1', 'A', 'B') });
  choice.load(wait);
  const left = offering('1', 'A');
  const answer = { subscription_type: left, ...offer('1', [left]) };
  for (const question of order) await service.answer(question, answer);
  expect(choice.nowCoupon?.code).toBe('A');
  choice.close();
});

test('what she pays for stays until that has ended, also where it is being asked anew', async () => {
  const service = fakeService();
  const choice = new PlanChoice();
  choice.choosePlan(offering('1', 'A'));
  await service.answer(PREVIEW, { subscription_type: offering('1', 'A') });
  choice.load(wait);
  choice.rest();
  await service.answer(PLANS, offer('1', [offering('1', 'B')]));
  expect(choice.nowCoupon?.code).toBe('A');
  choice.refreshPreview();
  await service.answer(PREVIEW, { subscription_type: offering('1', 'B') });
  expect([choice.nowCoupon?.code, choice.getPrice(false).price]).toEqual(['B', 1]);
  choice.close();
});

test('a price that was on its way as she paid is asked again with the plans', async () => {
  const service = fakeService();
  const choice = new PlanChoice();
  choice.choosePlan(offering('1', 'A'));
  choice.rest();
  choice.load(wait);
  await service.answer(PLANS, offer('1', [offering('1', 'A')]));
  await service.answer(PREVIEW, { subscription_type: offering('1', 'A') });
  expect(choice.getPrice(false).price).toBe(1);
  choice.close();
});

test('what one plan holds never stands beside another', async () => {
  const service = fakeService();
  const choice = new PlanChoice();
  const answer = (banner_url: string) =>
    service.answer(PREVIEW, {
      subscription_type: { preview: { final_price: 1 }, info_banner_config: { banner_url } },
    });
  choice.choosePlan(plan('1'));
  await answer('six garments');
  choice.chooseCode(null);
  expect(choice.infoBannerUrl).toBe('six garments');
  await answer('six garments');
  choice.choosePlan(plan('2'));
  expect(choice.infoBannerUrl).toBeUndefined();
  await answer('three garments');
  expect(choice.infoBannerUrl).toBe('three garments');
});
