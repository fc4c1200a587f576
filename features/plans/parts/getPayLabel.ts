/*
 * Words the pay label: a renewal reads the same for any plan, otherwise the plan's name is
 * followed by 月卡 for an interval of 1 and 季卡 for every other.
 */
import type { Maybe } from '@/stores/records';
import type { Plan } from '../Plan';

export function getPayLabel(plan: Plan, buySubscriptionPage: Maybe<string>): string {
  if (buySubscriptionPage === 'renew_subscription') return '立即续费';
  return `${plan.display_name_v2 ?? ''}${plan.interval === 1 ? '月卡' : '季卡'}`;
}
