/*
 * Turns the choice on the plan page into a wish for the plan flow, noting whether she is a
 * subscriber now, before the purchase changes it.
 */
import { rootStores } from '@/stores';
import type { PlanChoice } from './PlanChoice';
import type { PlanWish } from './planFlows';
import { toCodeInput } from './planRules';

/** What is chosen on the plan page. A purchase with memberships of partners carries no code. */
export function describeWish(choice: PlanChoice, isUnion: boolean): PlanWish | null {
  const { nowPlan: plan, nowCoupon: code, allAvailablePurchaseCredit: credit } = choice;
  // Unlike an order, a wish needs no price, only a plan.
  if (!plan?.id) return null;
  const { id, interval, preview } = plan;
  const { final_price, cash_price } = preview ?? {};
  // Without a code both fields are undefined, and the report carries the missing code itself.
  const { __typename, discount_amount } = code ?? {};
  return {
    planId: id,
    wasSubscriber: !!rootStores.currentCustomerStore.isSubscriber,
    isUnion,
    codeInput: isUnion ? {} : toCodeInput(code),
    report: [
      code && { __typename, discount_amount },
      credit,
      { id, interval, preview: { final_price, cash_price } },
    ],
  };
}
