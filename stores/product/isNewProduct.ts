/*
 * Counts a date as new until it lies more than seven days back; a date still ahead gives a
 * negative difference and passes too.
 */
import { chinaNow, type DateValue, readDate } from '@/platform/clocks';

const NEW_FOR_DAYS = 7;

export function isNewProduct(date: DateValue): boolean {
  const since = readDate(date);
  return !!since && chinaNow().diff(since, 'day') <= NEW_FOR_DAYS;
}
