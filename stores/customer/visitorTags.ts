import { chinaNow } from '@/platform/clocks';

/** The push tags of somebody who isn't signed in: one for the day and one for the week. */
export function visitorTags(): string[] {
  const day = chinaNow();
  const week = String(day.isoWeek()).padStart(2, '0');
  // The calendar year, even on the days whose ISO week belongs to the neighbouring year.
  return [`anon_${day.format('YYYYMMDD')}`, `anon_${day.year()}${week}`];
}
