import { chinaNow, readDate } from '@/platform/clocks';
import type { Maybe } from '@/stores/records';

const FRESH_FOR_HOURS = 48;

/** A date up to an hour ahead counts too: the phone's clock may be behind the service's. */
export function isFresh(date: Maybe<string>): boolean {
  const since = readDate(date);
  if (!since) return false;
  const hours = chinaNow().diff(since, 'hour');
  return hours > -1 && hours < FRESH_FOR_HOURS;
}
