/*
 * Names the types of a change rule and her current plan, and words the texts that depend on a
 * rule.
 */
import type { QUERY_SUBSCRIPTION_CHANGE_RULES } from '@/api/groups/common';
import { readYuan, sumYuan, toFen } from '@/common/yuan';
import type { Answer, Member } from '@/stores/records';

export type ChangeRule = Answer<
  typeof QUERY_SUBSCRIPTION_CHANGE_RULES,
  'subscription_type_change_rules'
>;

export type CurrentPlan = Member<
  Answer<typeof QUERY_SUBSCRIPTION_CHANGE_RULES, 'me'>,
  'subscription'
>;

export const getTargetName = (rule: ChangeRule) => rule.to_subscription_type?.display_name_v2 ?? '';

/**
 * The difference is what she pays plus the credit: 69.9 and 49.9 give 119.8. No difference, or an
 * unreadable final price, gives no tip.
 */
export function getChangeTip({ patch_customer_price, preview }: ChangeRule): string {
  if (!toFen(patch_customer_price) || readYuan(preview?.final_price) === null) return '';
  const credit = toFen(preview?.cash_price) ? `，奖励金可减${preview?.cash_price}元` : '';
  return `需补${sumYuan(preview?.final_price, preview?.cash_price)}元差价${credit}`;
}

/**
 * Empty when the rule brings no totes.
 */
export const getConfirmation = (rule: ChangeRule) =>
  rule.patch_customer_tote
    ? `切换后你将获得${rule.patch_customer_tote}个${getTargetName(rule)}衣箱，且不支持回退操作，请确认是否切换`
    : '';
