/** Friends, team members and commissions as the lists show them. */
import { formatDate } from '@/platform/clocks';
import type { Answer } from '../../core/Answer';
import { hoursSince } from '../../core/dates';
import {
  amountOf,
  type Books,
  type Commission,
  type CrewMember,
  isSettled,
  LEVELS,
  sumOf,
} from './Books';
import type { Friend } from './friends';

const NEW_TAG: Answer<'LabelTag'> = {
  label_text: '新注册',
  label_text_color: '#e85c40',
  label_background_color: '#fdf3f0',
  label_border_color: '#f6c9bd',
};
const COUPON_TAG: Answer<'LabelTag'> = {
  label_text: '优惠待使用',
  label_text_color: '#9a7434',
  label_background_color: '#fdf8ee',
  label_border_color: '#ead7b0',
};

/**
 * Whole days, rounded down: 47 hours count as 1.
 */
const daysSince = (time?: string) => Math.floor(hoursSince(time) / 24);

export function toReferral({
  person,
  registeredAt,
  boughtAt,
  firstToteAt,
  rewardedAt,
}: Friend): Answer<'Referral'> {
  // Tests the last step first, because a friend keeps the times of her earlier steps. One who has
  // both bought and ordered a tote, but has no reward yet, is therefore 'ordered'.
  const [status, progress_text] = rewardedAt
    ? ['rewarded', '奖励金已到账']
    : firstToteAt
      ? ['ordered', '已下单，等待发放']
      : boughtAt
        ? ['subscribed', '等待下单衣箱']
        : ['registered', '已注册'];
  return {
    nickname: person.nickname,
    avatar_url: person.avatar,
    friend_registered_at: registeredAt,
    friend_subscription_started_on: boughtAt && formatDate(boughtAt, 'YYYY-MM-DD'),
    redeemed_at: rewardedAt,
    status,
    progress_text,
  };
}

export function toNewcomer({ person, registeredAt, hasLapsed = false }: Friend) {
  const days = daysSince(registeredAt);
  // Both tags show for days 0 to 6, the coupon alone for days 7 to 13, and none from day 14 on.
  const label_tags = [...(days < 7 ? [NEW_TAG] : []), ...(days < 14 ? [COUPON_TAG] : [])];
  return {
    customer: { ...person, registered_at: registeredAt, display_trial_label: false, label_tags },
    disabled: hasLapsed,
    disabled_reason: hasLapsed ? '已接受其他好友的邀请' : null,
  } satisfies Answer<'UnsuccessfulReferral'>;
}

export function toMember(friend: Friend): Answer<'SalesmanCustomer'> {
  // The latest step comes first. Steps that she hasn't taken have no time and are filtered out
  // below, so a friend who merely registered keeps one event.
  const events = [
    { detail: '下单首个衣箱', created_at: friend.firstToteAt },
    { detail: '购买会员', created_at: friend.boughtAt },
    { detail: '通过你的推荐注册', created_at: friend.registeredAt },
  ];
  // The days left are counted in rounds of 30 from the purchase, whatever plan she bought. Bought
  // 38 days ago gives 38 % 30 = 8, so 22 days are left; on day 30 the count starts again at 30.
  return {
    customer: friend.person,
    state: friend.hasLapsed ? 'inactive' : 'active',
    expiration_text: friend.hasLapsed
      ? '已过期'
      : `${30 - (daysSince(friend.boughtAt) % 30)}天后到期`,
    events: events.filter(({ created_at }) => created_at),
  };
}

export function toCrewMember(
  member: CrewMember,
  { commissions }: Books,
): Answer<'SalesmanCrewMember'> {
  // Compares by identity, so a commission must hold the very object that is in the crew list; a
  // copy would count for nothing. The number of sales includes unsettled ones, but the sum below
  // leaves them out.
  const sales = commissions.filter(({ seller }) => seller === member);
  return {
    other_customer: member.person,
    joined_at: member.joinedAt,
    state: member.isRemoved ? 'inactive' : 'active',
    subscribed_customer_num: sales.length,
    // Alone of the programme's amounts, in yuan.
    mentor_commission_sum: sumOf(sales.filter(isSettled)) / 100,
  };
}

export function toOrder(commission: Commission, books: Books): Answer<'SalesmanOrder'> {
  const { type, friend, seller, plan, ratio, paidAt, settledAt } = commission;
  const isFirst = type === 'FirstCharge';
  // A first purchase can't settle before the friend has ordered her first tote. Renewals have no
  // such step and wait for settlement at once. Once the commission is settled, neither state is
  // shown.
  const awaited = isFirst && !friend?.firstToteAt ? 'waiting_for_lock' : 'waiting_for_settle';
  return {
    type,
    type_display_text: isFirst ? '首购套餐' : '续费套餐',
    customer: friend?.person,
    child_salesman: seller && toCrewMember(seller, books),
    subscription_type: { internal_name: plan.name, interval: plan.months },
    nth_renew_order: plan.months > 1 ? 1 : null,
    amount: plan.paid,
    commission: amountOf(commission),
    expected_commission: amountOf(commission),
    share_ratio: ratio,
    expected_share_ratio: ratio,
    salesman_level_text: LEVELS[books.level].name,
    created_at: paidAt,
    first_charge_paid_at: isFirst ? paidAt : friend?.boughtAt,
    renewed_at: isFirst ? null : paidAt,
    first_tote_locked_at: friend?.firstToteAt,
    settled_at: settledAt,
    pending_state: settledAt ? null : awaited,
  };
}

/**
 * A sale in the outside shop has no order behind it, so it goes out as a bare amount.
 */
export const toCashFlow = (commission: Commission, books: Books): Answer<'SalesmanCashFlow'> => ({
  amount: amountOf(commission),
  ...(commission.type === 'youzan'
    ? { transaction_type: 'youzan_commission' }
    : { transaction_type: 'commission', salesman_order: toOrder(commission, books) }),
});
