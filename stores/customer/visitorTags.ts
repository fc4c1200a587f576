import dayjs from 'dayjs';
import isoWeek from 'dayjs/plugin/isoWeek';

dayjs.extend(isoWeek);

/** The push tags of somebody who isn't signed in: one for the day and one for the week. */
export function visitorTags(date = new Date()): string[] {
  const day = dayjs(date);
  const week = String(day.isoWeek()).padStart(2, '0');
  // The calendar year, even on the days whose ISO week belongs to the neighbouring year.
  return [`anon_${day.format('YYYYMMDD')}`, `anon_${day.year()}${week}`];
}
