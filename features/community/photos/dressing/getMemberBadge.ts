/*
 * Picks one short label for a member. The first match wins: first tote, then first month, then
 * days since joining.
 */
import type { Dayjs } from 'dayjs';
import type { QUERY_MEMBER_DRESSING } from '@/api/groups/memberDressing';
import { readDate } from '@/platform/clocks';
import type { Answer, Known } from '@/stores/records';
import { wholeDaysSince } from '../../wholeDaysSince';

export type DressingPost = Answer<typeof QUERY_MEMBER_DRESSING, 'customer_photos_v2'>;

/** How long the author has been a member. */
export function getMemberBadge({ customer, tote }: Known<DressingPost>, now?: Dayjs) {
  if (!customer) return null;
  if (tote?.customer_nth_tote === 1) return '首次使用';
  if (customer.in_first_month_and_monthly_subscriber) return '首月会员';
  // Counting from the start of the day makes the hour of joining irrelevant. A null count gives no
  // label.
  const days = wholeDaysSince(readDate(customer.first_subscribed_at)?.startOf('day'), now);
  return days === null ? null : `加入米沃${days}天`;
}
