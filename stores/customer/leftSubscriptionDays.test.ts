/*
 * Checks how started days are counted at two times of 15 March.
 */
import { toMoment } from '@/platform/clocks';
import { leftSubscriptionDays } from './leftSubscriptionDays';

// From 10:00 until the end of 16 March are 37 full hours, so 2 days; from 23:30 only 24, so 1.
test.each([
  // time on 15 March, last day, days left
  ['10:00', '2024-03-15', 1],
  ['23:30', '2024-03-15', 0],
  ['10:00', '2024-03-16', 2],
  ['23:30', '2024-03-16', 1],
  ['10:00', '2024-03-12', 0],
  ['10:00', 'N/A', 0],
  ['10:00', undefined, 0],
])('at %s, until %s', (time, date, days) => {
  jest.useFakeTimers({ now: toMoment(`2024-03-15 ${time}`) });
  expect(leftSubscriptionDays(date)).toBe(days);
});
