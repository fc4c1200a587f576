import { QNetwork } from '@/api/gateway';
import type { Plan } from '../Plan';
import { PlanChoice } from './PlanChoice';

jest.mock('@/api/gateway');

const plan = (id: string) => ({ id, preview: { final_price: 1 } }) as Plan;

test('a preview counts only for the plan, code and renewal that are still chosen', () => {
  const choice = new PlanChoice();
  const answer = (place: number, final_price: number) =>
    jest.mocked(QNetwork).mock.calls[place]?.[2]?.({
      data: { subscription_type: { preview: { final_price } } },
      idCounter: place,
    });
  choice.choosePlan(plan('1'));
  choice.choosePlan(plan('2'));
  choice.chooseCode({ __typename: 'PromoCode', code: 'A' });
  choice.toggleAutoRenew();

  for (const overtaken of [0, 1, 2]) answer(overtaken, 100);
  expect(choice.nowPlan).toMatchObject({ id: '2', preview: { final_price: null } });
  answer(3, 50);
  answer(0, 100);
  expect(choice.nowPlan).toMatchObject({ id: '2', preview: { final_price: 50 } });
});
