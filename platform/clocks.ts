/**
 * Her phone may be minutes wrong, and stand in any zone. So there are three clocks:
 * - `Date.now()`, the phone's, for how long something takes or has been on the screen.
 * - `serviceNow()` for whatever ends, or may still be done. Both are moments, in milliseconds.
 * - `chinaNow()` for each day and hour that she reads, picks or sends.
 *
 * A `Dayjs` always shows what a clock on a wall in China does, wherever she is. It is compared with
 * another one only, and `toMoment` alone leads back: its own `valueOf`, `unix`, `toDate` and
 * `toISOString` are eight hours off.
 */
import dayjs, { type Dayjs } from 'dayjs';
import isoWeek from 'dayjs/plugin/isoWeek';
import utc from 'dayjs/plugin/utc';

dayjs.extend(isoWeek);
// Its other way, an offset, counts in the phone's zone, and errs when clocks change there.
dayjs.extend(utc);

const CHINA_AHEAD_MS = 8 * 3_600_000;
const MONTHS = 'JanFebMarAprMayJunJulAugSepOctNovDec';
/** A smaller difference may come from the answer's way. */
const LEAST_DIFFERENCE_MS = 20_000;

/** How far the phone's own clock is ahead. */
let ahead = 0;

/** The service's time. */
export const serviceNow = () => Date.now() - ahead;

/** Takes an answer's date, such as "Tue, 15 Nov 2033 08:12:31 GMT", which not every engine reads. */
export function readServiceTime(date: string | null): void {
  const [, day, month = '', year, ...time] =
    /(\d+) (\w+) (\d+) (\d+):(\d+):(\d+) GMT/.exec(date ?? '') ?? [];
  const [hours, minutes, seconds] = time.map(Number);
  const place = MONTHS.indexOf(month) / 3;
  const difference =
    Date.now() - Date.UTC(Number(year), place, Number(day), hours, minutes, seconds);
  if (Number.isNaN(difference)) return;
  ahead = Math.abs(difference) < LEAST_DIFFERENCE_MS ? 0 : difference;
}

const onChinasWall = (moment: number) => dayjs.utc(moment + CHINA_AHEAD_MS);

export const chinaNow = () => onChinasWall(serviceNow());

/** The phone's time, for what is saved or reported: JSON writes it as UTC. */
export const phoneTime = () => new Date(Date.now());

/** A text without a zone is China's time; a number or a `Date` is a moment. */
export type DateValue = string | number | Date | Dayjs | null | undefined;

const DATE_TEXT = /^(\d{4})[-/](\d\d?)[-/](\d\d?)(?:[T ](\d\d?)(:[\d:.]+) ?(Z|[+-]\d\d:?\d\d)?)?$/;

/** A browser reads many spellings of a date, the phones' engine only this one. */
function readText(text: string): number {
  const match = DATE_TEXT.exec(text.trim());
  if (!match) return Number.NaN;
  const [, year, month = '', day = '', hour = '0', rest = ':00', zone = '+08:00'] = match;
  const pad = (digits: string) => digits.padStart(2, '0');
  const offset = zone.replace(/(\d\d)(\d\d)/, '$1:$2');
  return Date.parse(`${year}-${pad(month)}-${pad(day)}T${pad(hour)}${rest}${offset}`);
}

/** In milliseconds. NaN for a missing or unreadable date. */
export function toMoment(value: DateValue): number {
  if (dayjs.isDayjs(value)) return value.valueOf() - CHINA_AHEAD_MS;
  return typeof value === 'string' ? readText(value) : Number(value ?? Number.NaN);
}

/** Null for a missing or unreadable date. */
export function readDate(value: DateValue): Dayjs | null {
  const moment = toMoment(value);
  return Number.isNaN(moment) ? null : onChinasWall(moment);
}

/** Empty for a missing or unreadable date. */
export const formatDate = (value: DateValue, pattern: string): string =>
  readDate(value)?.format(pattern) ?? '';
