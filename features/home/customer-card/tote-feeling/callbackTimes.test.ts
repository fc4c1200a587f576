/*
 * Checks the days and slots offered at times around opening and closing, with the window of the
 * first slot and the sentence that describes it. The times sit on both sides of each limit, as
 * 22:00:30 and 22:01 do for the last minute that still offers a call today.
 */
import type { Dayjs } from 'dayjs';
import { formatDate, readDate } from '@/platform/clocks';
import { describeCallback, getCallbackDays } from './callbackTimes';

const at = (time: string) => readDate(`2025-03-31 ${time}`) as Dayjs;
const readable = (seconds: number) => formatDate(seconds * 1000, 'M/D HH:mm:ss');

// biome-ignore format: one line a case
test.each<[string, string, number, string[], string, string]>([
  ['08:10', '今天', 13, ['9:00-10:00', '10:00-11:00'], '3/31 09:00:00 to 3/31 10:00:00', '工作时间内立即'],
  ['09:00', '今天', 13, ['10分钟内', '10:00-11:00'], '3/31 09:00:00 to 3/31 09:10:00', '今天10分钟内'],
  ['14:35:20.900', '今天', 8, ['10分钟内', '15:00-16:00'], '3/31 14:35:20 to 3/31 14:45:20', '今天10分钟内'],
  ['21:40', '今天', 1, ['10分钟内'], '3/31 21:40:00 to 3/31 21:50:00', '今天10分钟内'],
  ['22:00:30', '今天', 1, ['10分钟内'], '3/31 22:00:30 to 3/31 22:10:30', '工作时间内立即'],
  ['22:01', '明天', 13, ['9:00-10:00', '10:00-11:00'], '4/1 09:00:00 to 4/1 10:00:00', '工作时间内立即'],
])('at %s the picker opens on %s with %i slots', (time, name, count, firstLabels, firstWindow, when) => {
  // The counts follow from the hours left: at 14:35 the ten minutes and the hours 15 to 21 make 1
  // + 7 = 8.
  const days = getCallbackDays(at(time));
  const [day] = days;
  const slot = day?.slots[0];
  if (!day || !slot) throw new Error('No slot');

  expect([day.name, day.slots.length]).toEqual([name, count]);
  expect(day.slots.slice(0, 2).map(({ label }) => label)).toEqual(firstLabels);
  expect(Object.values(slot.time).map(readable).join(' to ')).toBe(firstWindow);
  expect(describeCallback(at(time), day, slot)).toBe(`客服专员将在${when}\n联系你，了解具体情况`);
  // Tomorrow comes last and is full, 9 to 21, whatever the time.
  expect(days.at(-1)?.slots).toHaveLength(13);
});
