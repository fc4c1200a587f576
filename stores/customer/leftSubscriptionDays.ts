import dayjs from 'dayjs';
import type { Maybe } from '../records';

/** The days until the end of the given one; a started day counts. 0 without a date ("N/A"). */
export function leftSubscriptionDays(date: Maybe<Date | string>): number {
  const hours = dayjs(date ?? null)
    .endOf('day')
    .diff(dayjs(), 'hour');
  return hours > 0 ? Math.ceil(hours / 24) : 0;
}
