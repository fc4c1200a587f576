/*
 * Checks, against a fixed present, how whole days since a moment are counted and which badge a
 * post gets.
 */
import type { Dayjs } from 'dayjs';
import { readDate } from '@/platform/clocks';
import { getMemberBadge } from './photos/dressing/getMemberBadge';
import { wholeDaysSince } from './wholeDaysSince';

const NOW = readDate('2025-03-02 08:00') as Dayjs;
/**
 * Twelve hours before `NOW`: no whole day has passed, while the badge for the same moment expects
 * 1天.
 */
const EVE = '2025-03-01 20:00:00';

test.each([
  [EVE, 0],
  ['2025-03-01 08:00:00', 1],
  [null, null],
])('at eight on 2 March, the whole days since %s are %s', (moment, days) => {
  expect(wholeDaysSince(moment, NOW)).toBe(days);
});

/**
 * The flag alone gives 首月会员, and 首次使用 once the tote is her first; a first tote without the flag
 * gives no badge.
 */
const inFirstMonth = { in_first_month_and_monthly_subscriber: true };

test.each([
  [{ tote: { customer_nth_tote: 1 } }, null],
  [{ customer: inFirstMonth, tote: { customer_nth_tote: 1 } }, '首次使用'],
  [{ customer: inFirstMonth }, '首月会员'],
  [{ customer: { first_subscribed_at: EVE } }, '加入米沃1天'],
  [{ customer: {} }, null],
])('the badge of %j is %s', (post, badge) => {
  expect(getMemberBadge(post, NOW)).toBe(badge);
});
