/*
 * Checks the edges of the return's small helpers: how the time left is rounded, a pickup window
 * that runs past midnight, and empty ratings or picks. Only the deadline cases need a fake clock.
 */
import { toMoment } from '@/platform/clocks';
import { getReturnRoute } from './getReturnRoute';
import { returnTimeString } from './returnTimeString';
import { getDeathLineText, inToteFreeProductsReturnTime } from './toteDeadline';

// Gives the real clock back, so that a faked time doesn't leak into the next case.
afterEach(() => jest.useRealTimers());

// The limit is the 7th at 09:00. At 07:59:30 there are 60.5 minutes left, cut to 60, so one hour;
// at 08:59:30 the half minute is cut to 0, and her time is over.
test.each([
  ['2026-03-05 09:01:00', '47小时', true],
  ['2026-03-07 07:59:30', '1小时', true],
  ['2026-03-07 08:00:01', '59分钟', true],
  ['2026-03-07 08:59:30', '0分钟', false],
  ['2026-03-08 00:00:00', '0分钟', false],
])('at %s, a tote delivered on the 5th at nine has %s left', (now, text, isInTime) => {
  jest.useFakeTimers({ now: toMoment(now) });
  expect(getDeathLineText('2026-03-05 09:00:00')).toBe(text);
  expect(inToteFreeProductsReturnTime('2026-03-05 09:00:00')).toBe(isInTime);
});

test('without a delivery there is no time to choose in', () => {
  expect(inToteFreeProductsReturnTime(null)).toBe(false);
});

test.each([
  ['2026-03-05 09:00', '2026年03月05日 09:00 - 11:00'],
  ['2026-03-05 23:00', '2026年03月05日 23:00 - 01:00'],
  [null, ''],
])('the pickup window from %s', (start, text) => {
  expect(returnTimeString(start)).toBe(text);
});

test.each([
  [{ tote_rating: null, skip_perfect_closet: true }, 'RateTote'],
  [{ tote_rating: {}, perfect_closets: [] }, 'SatisfiedProduct'],
  [{ tote_rating: {}, perfect_closets: null }, 'SatisfiedProduct'],
  [{ tote_rating: {}, perfect_closets: [{}] }, 'ToteReturn'],
  [{ tote_rating: {}, perfect_closets: [], skip_perfect_closet: true }, 'ToteReturn'],
])('the return of %j goes on at %s', (tote, route) => {
  expect(getReturnRoute(tote)).toBe(route);
});
