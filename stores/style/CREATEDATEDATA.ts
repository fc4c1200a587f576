import range from 'lodash/range';
import { chinaNow } from '@/platform/clocks';

const FIRST_YEAR = 1950;

function daysOf(year: number, month: number): string[] {
  // Date counts months from 0, so this is the day before the first of the next month.
  const lastDay = new Date(year, month, 0).getDate();
  return range(1, lastDay + 1).map((day) => `${day}日`);
}

/** Birthdays up to the end of last year, for three linked wheels: year, month and day. */
export function CREATEDATEDATA(): Record<string, Record<string, string[]>[]>[] {
  return range(FIRST_YEAR, chinaNow().year()).map((year) => ({
    [`${year}年`]: range(1, 13).map((month) => ({ [`${month}月`]: daysOf(year, month) })),
  }));
}
