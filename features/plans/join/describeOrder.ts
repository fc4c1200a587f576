/*
 * Turns the choice on the plan page into the order that PlanPurchase pays.
 */
import { planReports } from '@/common/analytics/planReports';
import type { PlanChoice } from './PlanChoice';
import type { PlanOrder } from './PlanPurchase';
import { getUnionPrice, toCodeInput } from './planRules';

/** Null while its price isn't known. */
export function describeOrder(choice: PlanChoice, isUnion: boolean): PlanOrder | null {
  const { nowPlan: plan, nowCoupon: code, allAvailablePurchaseCredit: credit } = choice;
  const price = plan && (isUnion ? getUnionPrice(plan) : plan.preview?.final_price);
  // Compared with null, since 0 is a real price: such an order goes out without confirmation.
  if (!plan?.id || price == null) return null;
  return {
    planId: plan.id,
    price,
    isUnion,
    isAutoRenew: choice.isSelectedChargeAfterEntrust,
    codeInput: isUnion ? {} : toCodeInput(code),
    reports: {
      // The reports hold on to the code, credit and plan read above, so a later change of choice
      // doesn't alter them.
      beforePayment: () => planReports.beforePlans(code, credit, plan),
      payment: (payType) => planReports.payPlan(code, credit, plan, payType),
      success: (wasSubscriber, payType) =>
        planReports.paySuccess(code, credit, plan, wasSubscriber, payType),
    },
  };
}
