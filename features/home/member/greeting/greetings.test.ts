/*
 * Checks the salutation and time-window rules as plain functions, then drives a Greeter through
 * two days with a faked gateway and clock.
 */
import { Mutate, QNetwork } from '@/api/gateway';
import { DEFAULT_GRETTINGS } from '@/stores/customer/greetings';
import { settle } from '@/testing/fakeService';
import { Greeter } from './Greeter';
import { getCandidates, getSalutation } from './greetingRules';

jest.mock('@/api/gateway');
jest.useFakeTimers();

// The hours sit on the boundaries: a part of the day ends before its hour, so 5 is already
// morning. Null and an empty nickname both leave the name out.
test.each<[number, string | null, string]>([
  [4, null, '晚上好'],
  [5, '晚晴', '早上好，晚晴'],
  [8, '', '上午好'],
  [11, null, '中午好'],
  [13, null, '下午好'],
  [18, null, '晚上好'],
])('at %d o’clock, %s is greeted with %s', (hour, nickname, text) => {
  expect(getSalutation(hour, nickname)).toBe(text);
});

// A window leaves out its start and includes its end, so at 08:00:00 the earlier greeting is still
// the one due.
test.each([
  ['08:00:00', ['06:00:00']],
  ['08:00:01', ['08:00:00']],
  ['23:59:59', ['23:00:00']],
  ['00:00:00', []],
])('at %s the built-in greetings from %j are due', (time, starts) => {
  // A date and time without an offset is read as local time, which the rules use too, so the zone
  // of the machine doesn't matter.
  const candidates = getCandidates(DEFAULT_GRETTINGS, new Date(`2025-03-01T${time}`));
  expect(candidates.map(({ start_at }) => start_at)).toEqual(starts);
});

test('asks once a day, and picks another greeting after more than half an hour', async () => {
  const greetings = ['1', '2'].map((id) => ({ id, content: id }));
  jest.mocked(QNetwork).mockImplementation((_document, _variables, answer) => {
    answer?.({ data: { me: { subscription: { greetings } } }, idCounter: 0 });
    return 0;
  });
  const greeter = new Greeter();
  // Returns the greeting's id, then the running totals of queries and mutations.
  const focusAt = async (time: string) => {
    jest.setSystemTime(new Date(time));
    greeter.greet();
    await settle();
    await jest.advanceTimersByTimeAsync(200);
    const counts = [QNetwork, Mutate].map((send) => jest.mocked(send).mock.calls.length);
    return [greeter.greeting?.id, ...counts];
  };

  const [first] = await focusAt('2025-03-01T10:00:00');
  const other = first === '1' ? '2' : '1';
  // 30 minutes 59 seconds is short of the 31 minutes a greeting is kept.
  expect(await focusAt('2025-03-01T10:30:59')).toEqual([first, 1, 1]);
  expect(await focusAt('2025-03-01T10:31:01')).toEqual([other, 1, 2]);
  // A new day asks again. The shown greeting is left out, so of two the first must return.
  expect(await focusAt('2025-03-02T00:00:01')).toEqual([first, 2, 3]);
});
