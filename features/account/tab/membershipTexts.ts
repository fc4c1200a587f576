/*
 * Turns a subscription into the short texts shown for a member, and answers whether it is a trial
 * and whether it can be renewed. The functions read no store, and an empty string means that there
 * is nothing to show.
 */
import { TRIAL_PROMO_CODES } from '@/common/TRIAL_PROMO_CODES';
import type { Subscription } from '@/stores/customer/CustomerRecord';
import type { Maybe } from '@/stores/records';

export interface Membership {
  subscription: Maybe<Subscription>;
  isValidSubscriber: boolean;
  subscriptionDate: string;
}

/**
 * A status without an entry, such as `active`, adds nothing to the totes line.
 */
const PAUSE_TEXTS: Record<string, string> = { on_hold: '会员已暂停', pending_hold: '已申请暂停' };

export const isTrial = (promoCode: Maybe<string>) => TRIAL_PROMO_CODES.includes(promoCode ?? '');

/** Nothing until her membership has a last day. */
export const describeTerm = (lastDay: string) => lastDay && `会员有效期至${lastDay}`;

/** The line under a member's name. */
export function getTotesLine(subscription: Maybe<Subscription>): string {
  if (!subscription?.totes_left_tips) return '';
  const suspendText = PAUSE_TEXTS[subscription.status ?? ''];
  return subscription.totes_left_tips + (suspendText ? `  |  ${suspendText}` : '');
}

export function getStatusLine({ subscription, isValidSubscriber, subscriptionDate }: Membership) {
  if (!subscription) return '';
  const { status, remain_additional_days: days, subscription_type, display_name } = subscription;
  // Checked first, so an active member with 7 extra days reads about those days and not about a
  // last day.
  if (subscription.billing_date_extending) {
    return status === 'on_hold' ? '' : `会员期从首个衣箱寄出或${days ?? 0}天后开始计算`;
  }
  // Must precede the cancelled texts: a cancelled membership that is still valid shows its last
  // day.
  if (isValidSubscriber || status === 'active') return describeTerm(subscriptionDate);
  if (status !== 'cancelled') return '';
  if (isTrial(subscription.promo_code)) return '7天体验会员已结束';
  return subscription_type?.occasion ? `${display_name ?? ''}已结束` : '会员已过期';
}

export const canRenew = (subscription: Maybe<Subscription>) =>
  !!subscription && !subscription.billing_date_extending;
