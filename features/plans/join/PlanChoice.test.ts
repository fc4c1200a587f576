import { fakeService, pass } from '@/testing/fakeService';
import type { Plan } from '../Plan';
import { PlanChoice } from './PlanChoice';

jest.useFakeTimers();

const PREVIEW = 'SubscriptionType';
const PLANS = 'ExtendableSubscriptionTypesV3';
const plan = (id: string) => ({ id, preview: { final_price: 1 } }) as Plan;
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
  choice.load(wanted, () => {});
  choice.load('same', () => {});
  await service.answer(PLANS, {
    extendable_subscription_types_v3: {
      default_select_subscription_type_id: hers,
      subscription_groups: [{ subscription_types: [plan('1'), plan('2')] }],
    },
  });
  expect(choice.nowPlan?.id).toBe('2');
  choice.close();
});

const offering = (id: string, ...codes: string[]): Plan => {
  const available_promo_codes = codes.map((code) => ({ __typename: 'PromoCode', code }));
  return Object.assign(plan(id), { preview: { final_price: 1, available_promo_codes } });
};
const pick = (code: string) => (choice: PlanChoice) =>
  choice.chooseCode({ __typename: 'PromoCode', code });
const wait = () => {};

test.each([
  ["the plan's own code gives way to a new one", wait, wait, '2', 'S'],
  ['a code that she has picked stays', pick('A'), wait, '2', 'A'],
  ['so does one that she picks meanwhile', wait, pick('B'), '2', 'B'],
  [
    'another plan that she chooses meanwhile has them too',
    pick('B'),
    (choice: PlanChoice) => choice.choosePlan(offering('3', 'A')),
    '3',
    'S',
  ],
])('at new terms %s', async (_, before, meanwhile, id, code) => {
  const service = fakeService();
  const choice = new PlanChoice();
  choice.choosePlan(offering('2', 'A', 'B'));
  before(choice);
  choice.load('anew', () => {});
  meanwhile(choice);
  const subscription_types = ['1', '2', '3'].map((offered) => offering(offered, 'S', 'A', 'B'));
  await service.answer(PLANS, {
    extendable_subscription_types_v3: { subscription_groups: [{ subscription_types }] },
  });
  expect([choice.nowPlan?.id, choice.nowCoupon?.code]).toEqual([id, code]);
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
