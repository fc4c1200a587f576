/*
 * Works out the windows in which the staff may call, in whole seconds, and words the chosen one.
 * `getCallbackDays` builds today and tomorrow from one `now` and drops a day without slots;
 * `describeCallback` needs that same `now`, or its text may not match the slots.
 */
import type { Dayjs } from 'dayjs';
import range from 'lodash/range';
import { toMoment } from '@/platform/clocks';
import type { CallbackTime } from '../CustomerCardAnswer';

/** The staff calls between these hours. */
const FIRST_HOUR = 9;
const CLOSING_HOUR = 22;
const AT_ONCE_MINUTES = 10;

export const AT_ONCE = `${AT_ONCE_MINUTES}分钟内`;
export const ONCE_STAFFED = '工作时间内立即';

export interface Slot {
  label: string;
  time: CallbackTime;
}

export interface CallbackDay {
  name: string;
  slots: Slot[];
}

export const isStaffed = (now: Dayjs) => now.hour() >= FIRST_HOUR && now.hour() < CLOSING_HOUR;

/**
 * Rounds down: 14:35:20.900 counts as 14:35:20.
 */
const toSeconds = (time: Dayjs) => Math.floor(toMoment(time) / 1000);

export const callAtOnce = (now: Dayjs): CallbackTime => ({
  start_time: toSeconds(now),
  end_time: toSeconds(now.add(AT_ONCE_MINUTES, 'minute')),
});

function hourSlots(day: Dayjs, from: number): Slot[] {
  const at = (hour: number) => toSeconds(day.hour(hour).startOf('hour'));
  // The step of 1 is needed: at 22:00 the range starts at 23 and must be empty, while lodash
  // without a step would count down and give 23.
  return range(from, CLOSING_HOUR, 1).map((hour) => ({
    label: `${hour}:00-${hour + 1}:00`,
    time: { start_time: at(hour), end_time: at(hour + 1) },
  }));
}

function todaysSlots(now: Dayjs): Slot[] {
  if (now.hour() < FIRST_HOUR) return hourSlots(now, FIRST_HOUR);
  // From 22:00:00 to 22:00:59 today still offers the ten minutes, though `isStaffed` is already
  // false.
  const isClosingMinute = now.hour() === CLOSING_HOUR && now.minute() === 0;
  if (!isStaffed(now) && !isClosingMinute) return [];
  return [{ label: AT_ONCE, time: callAtOnce(now) }, ...hourSlots(now, now.hour() + 1)];
}

/** Tomorrow is always among them. */
export const getCallbackDays = (now: Dayjs): CallbackDay[] =>
  [
    { name: '今天', slots: todaysSlots(now) },
    { name: '明天', slots: hourSlots(now.add(1, 'day'), FIRST_HOUR) },
  ].filter(({ slots }) => slots.length > 0);

/**
 * During staffed hours this reads, say, 今天15:00-16:00; outside them day and slot stay out of the
 * sentence.
 */
export const describeCallback = (now: Dayjs, day: CallbackDay, slot: Slot) =>
  `客服专员将在${isStaffed(now) ? day.name + slot.label : ONCE_STAFFED}\n联系你，了解具体情况`;
