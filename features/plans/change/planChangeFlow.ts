import { SERVICE_TYPES } from '@/api';
import { ask } from '@/common/requests/ask';
import { mutate } from '@/common/requests/mutate';
import type { Flow } from '@/features/payments/kit/Flow';
import { findOrder, NOT_CHARGED } from '@/features/payments/kit/findOrder';
import { parsePaymentId } from '@/features/payments/kit/paymentIds';
import { payOrder } from '@/features/payments/kit/paymentService';
import type { Maybe } from '@/stores/records';
import { announcePlanChange } from './announcePlanChange';

interface What {
  ruleId: Maybe<string>;
  /** The plan that she changes to. */
  planId: Maybe<string>;
}

/** Changes her plan by a rule. */
export const planChangeFlow: Flow<What> = {
  name: 'planChange',
  success: () => '更换套餐成功',

  async request({ order, what, type }) {
    if (order) return payOrder(order.id, null, type);
    const input = {
      subscription_type_change_rule_id: Number.parseInt(what.ruleId ?? '', 10),
      payment_method_id: parsePaymentId(type),
    };
    const data = await mutate(SERVICE_TYPES.common.MUTATION_SUBSCRIPTION_CHANGE, { input });
    return data.CustomerSubscriptionTypeChange;
  },

  async find(attempt) {
    if (attempt.order) return findOrder(attempt);
    if (attempt.price > 0) return NOT_CHARGED;
    const { me } = await ask(SERVICE_TYPES.common.QUERY_SUBSCRIPTION_CHANGE_RULES, {});
    const { planId } = attempt.what;
    const isChanged = !!planId && me?.subscription?.subscription_type?.id === planId;
    return isChanged ? { isPaid: true } : null;
  },

  onPaid: announcePlanChange,
};
