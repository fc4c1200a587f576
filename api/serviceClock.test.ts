/*
 * Checks that the service's date corrects a phone that is minutes fast or a day behind, while five
 * seconds, below the limit of twenty, change nothing.
 */
import { readServiceTime, serviceNow } from './serviceClock';

const SERVICE_TIME = '2033-11-15T08:12:31.000Z';

test.each([
  ['is four minutes fast', '2033-11-15T08:16:31.000Z', SERVICE_TIME],
  ['lies a day behind', '2033-11-14T08:12:31.000Z', SERVICE_TIME],
  ['hears of it five seconds late', '2033-11-15T08:12:36.000Z', '2033-11-15T08:12:36.000Z'],
])('the time left goes by the service where the phone %s', (_, phoneTime, now) => {
  jest.useFakeTimers({ now: new Date(phoneTime) });
  readServiceTime('Tue, 15 Nov 2033 08:12:31 GMT');
  // An answer without a date must leave the difference as it was.
  readServiceTime(null);
  expect(new Date(serviceNow()).toISOString()).toBe(now);
});
