import { fakeService } from '@/testing/fakeService';
import type { Plan } from '../Plan';
import { PlanChoice } from './PlanChoice';

const plan = (id: string) => ({ id, preview: { final_price: 1 } }) as Plan;

test('a preview counts only for the plan, code and renewal that are still chosen', async () => {
  const service = fakeService();
  const choice = new PlanChoice();
  const answer = async (place: number, final_price: number) =>
    (await service.request(place)).answer({
      data: { subscription_type: { preview: { final_price } } },
    });
  choice.choosePlan(plan('1'));
  choice.choosePlan(plan('2'));
  choice.chooseCode({ __typename: 'PromoCode', code: 'A' });
  choice.toggleAutoRenew();

  for (const overtaken of [0, 1, 2]) await answer(overtaken, 100);
  expect(choice.nowPlan).toMatchObject({ id: '2', preview: { final_price: null } });
  await answer(3, 50);
  await answer(0, 100);
  expect(choice.nowPlan).toMatchObject({ id: '2', preview: { final_price: 50 } });
});
