import { chinaNow, type DateValue, readDate } from '@/platform/clocks';

/** A day is full when its hour has come round again. Null without a date. */
export function wholeDaysSince(moment: DateValue, now = chinaNow()): number | null {
  const since = readDate(moment);
  return since && Math.max(0, now.diff(since, 'day'));
}
