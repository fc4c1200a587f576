/*
 * Checks that the date of a POST's answer sets the service's clock only when the answer was
 * prompt. The faked fetch moves the phone's time on by `waitMs`, then dates its answer five
 * minutes ahead: after one second the date is taken, after ten minutes it is passed over.
 */
import { readServiceTime, serviceNow } from '@/platform/clocks';
import { requestText } from './requestText';

const MINUTE = 60_000;

test.each([
  ['a prompt answer sets the clock', 1_000, 5],
  ['one that waited while the phone slept does not', 10 * MINUTE, 0],
])('%s', async (_name, waitMs, minutesAhead) => {
  jest.useFakeTimers({ now: Date.UTC(2033, 10, 15, 8) });
  // The same instant as the faked phone time, so each case starts with no difference between the
  // clocks.
  readServiceTime('Tue, 15 Nov 2033 08:00:00 GMT');
  jest.spyOn(global, 'fetch').mockImplementation(async () => {
    jest.setSystemTime(Date.now() + waitMs);
    const date = new Date(Date.now() + 5 * MINUTE).toUTCString();
    return new Response('{}', { headers: { date } });
  });

  await requestText('https://shop.test/', { method: 'POST', headers: {} });
  expect(Math.round((serviceNow() - Date.now()) / MINUTE)).toBe(minutesAhead);
});
