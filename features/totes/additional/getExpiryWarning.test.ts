/*
 * Checks on which billing dates the expiry warning appears, and the number of days that it names.
 */
import { toMoment } from '@/platform/clocks';
import { getExpiryWarning } from './getExpiryWarning';

// The day count depends on today, so the clock is fixed. From 6 May, 8 May counts as 3 days and
// still warns, while 9 May is past the limit.
jest.useFakeTimers({ now: toMoment('2024-05-06 12:00') });

test.each([
  ['2024-05-08', false, '3'],
  ['2024-05-01', false, '0'],
  ['2024-05-09', false, undefined],
  ['2024-05-08', true, undefined],
  ['N/A', false, undefined],
])('billed until %s, with a contract %s: warns of %s days', (date, hasContract, days) => {
  // The first digits in the message are the days; a null result gives undefined.
  expect(getExpiryWarning(date, hasContract)?.match(/\d+/)?.[0]).toBe(days);
});
