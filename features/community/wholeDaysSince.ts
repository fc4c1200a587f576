import dayjs from 'dayjs';
import { type DateValue, readDate } from '@/common/dates';

/** A day is full when its hour has come round again. Null without a date. */
export function wholeDaysSince(moment: DateValue, now: DateValue = new Date()): number | null {
  const since = readDate(moment);
  return since && Math.max(0, dayjs(now).diff(since, 'day'));
}
