import { chinaNow, type DateValue, readDate } from '@/platform/clocks';

/** The days until the end of the given one; a started day counts. 0 without a date ("N/A"). */
export function leftSubscriptionDays(date: DateValue): number {
  const hours = readDate(date)?.endOf('day').diff(chinaNow(), 'hour') ?? 0;
  return hours > 0 ? Math.ceil(hours / 24) : 0;
}
