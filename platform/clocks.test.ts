import { inZones } from '@/testing/inZones';
import { chinaNow, formatDate, readDate, readServiceTime, serviceNow, toMoment } from './clocks';

const SERVICE_TIME = '2033-11-15T08:12:31.000Z';

test.each([
  ['is four minutes fast', '2033-11-15T08:16:31.000Z', SERVICE_TIME],
  ['lies a day behind', '2033-11-14T08:12:31.000Z', SERVICE_TIME],
  ['hears of it five seconds late', '2033-11-15T08:12:36.000Z', '2033-11-15T08:12:36.000Z'],
])('the time left goes by the service where the phone %s', (_, phoneTime, now) => {
  jest.useFakeTimers({ now: new Date(phoneTime) });
  readServiceTime('Tue, 15 Nov 2033 08:12:31 GMT');
  readServiceTime(null);
  expect(new Date(serviceNow()).toISOString()).toBe(now);
  expect(toMoment(chinaNow())).toBe(serviceNow());
});

inZones(() => {
  test.each([
    ['2024-03-15', '2024.03.15 00:00'],
    ['2024/3/5 9:30', '2024.03.05 09:30'],
    // An hour that some clocks skip.
    ['2024-03-10 02:30', '2024.03.10 02:30'],
    ['2024-03-15T04:00:00.000Z', '2024.03.15 12:00'],
    ['2024-03-15T12:00:00+08:00', '2024.03.15 12:00'],
    ['2024/03/15 05:00:00 +0100', '2024.03.15 12:00'],
    [Date.UTC(2024, 2, 15, 16), '2024.03.16 00:00'],
    [new Date('2024-03-15T16:00Z'), '2024.03.16 00:00'],
    ['N/A', ''],
    ['March 15', ''],
    ['', ''],
    [null, ''],
    [undefined, ''],
  ])('%j reads %j', (value, text) => {
    expect(formatDate(value, 'YYYY.MM.DD HH:mm')).toBe(text);
    expect(toMoment(readDate(value))).toBe(toMoment(value));
  });
});
