/*
 * Checks the status against a clock that stands at 23:30, so that a comparison by hours instead of
 * calendar days would show.
 */
import { toMoment } from '@/platform/clocks';
import { computeSubscriptionStatus } from './computeSubscriptionStatus';

beforeAll(() => jest.useFakeTimers({ now: toMoment('2024-03-15 23:30') }));

// The billing date of 14 March 23:50 is less than a day ago, yet both sides are cut to the start
// of their day, which makes it 1 day over. Without an id she is no subscriber, though a paid day
// may still be valid.
test.each([
  // subscription, subscriber, valid, expired, days, date
  [{ id: '1', billing_date: '2024-03-16' }, true, true, false, -1, '2024年03月16日'],
  [{ id: '1', billing_date: '2024-03-15' }, true, true, false, -1, '2024年03月15日'],
  [{ id: '1', billing_date: '2024-03-14T23:50:00' }, true, false, true, 1, '2024年03月14日'],
  [{ id: '1', billing_date: '2024-03-05' }, true, false, true, 10, '2024年03月05日'],
  [{ id: '1', billing_date: 'N/A' }, true, false, true, -1, ''],
  [{ id: '1' }, true, false, true, -1, ''],
  [{ billing_date: '2024-03-16' }, false, true, false, -1, '2024年03月16日'],
  [null, false, false, false, 1, ''],
])('%j', (subscription, isSubscriber, isValid, isExpired, expiresInDays, subscriptionDate) => {
  expect(computeSubscriptionStatus({ subscription })).toEqual({
    isSubscriber,
    isValidSubscriber: isValid,
    isExpiredSubscriber: isExpired,
    expiresInDays,
    subscriptionDate,
  });
});
