/*
 * Describes a plan change to the payment kit: its price, its request and how to find out whether
 * it took place. `getPrice` and `holdsPlan` ask for the change rules afresh, so they don't rest on
 * what a screen loaded earlier.
 */
import { SERVICE_TYPES } from '@/api';
import { NETWORK_MESSAGE } from '@/api/failures';
import { planChanged } from '@/common/events/facts';
import { ask } from '@/common/requests/ask';
import { mutate } from '@/common/requests/mutate';
import type { Flow } from '@/features/payments/kit/Flow';
import { parsePaymentId } from '@/features/payments/kit/paymentIds';
import type { Maybe } from '@/stores/records';

interface What {
  ruleId: Maybe<string>;
  /** The plan that she changes to. */
  planId: Maybe<string>;
}

const askRules = () => ask(SERVICE_TYPES.common.QUERY_SUBSCRIPTION_CHANGE_RULES, {});

/** Whether she has this plan by now. */
export async function holdsPlan(planId: Maybe<string>): Promise<boolean> {
  const { me } = await askRules();
  if (!me) throw NETWORK_MESSAGE;
  // Without the first test two missing ids could count as the same plan.
  return !!planId && me.subscription?.subscription_type?.id === planId;
}

/** Changes her plan by a rule. */
export const planChangeFlow: Flow<What> = {
  name: 'planChange',
  success: () => '更换套餐成功',

  async getPrice({ what }) {
    const { subscription_type_change_rules: rules } = await askRules();
    if (!rules) throw NETWORK_MESSAGE;
    // A rule that is no longer offered stops the change with a text, while a rule without a price
    // counts as 0.
    const rule = rules.find(({ id }) => id === what.ruleId);
    if (!rule) throw '当前套餐已更换';
    return rule.preview?.final_price ?? 0;
  },

  async request({ what, type }) {
    const input = {
      subscription_type_change_rule_id: Number.parseInt(what.ruleId ?? '', 10),
      payment_method_id: parsePaymentId(type),
    };
    const data = await mutate(SERVICE_TYPES.common.MUTATION_SUBSCRIPTION_CHANGE, { input });
    return data.CustomerSubscriptionTypeChange;
  },

  // No order is looked up here: her plan is the proof. If she was to get plan '19', then having
  // '19' means 'paid' and still having '2' means 'unmade'.
  async findNew({ what }) {
    return { standing: (await holdsPlan(what.planId)) ? 'paid' : 'unmade' };
  },

  onPaid: planChanged,
};
