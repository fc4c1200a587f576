import dayjs, { type Dayjs } from 'dayjs';
import type { Maybe } from '@/stores/records';

export type DateValue = Maybe<string | number | Date | Dayjs>;

const DATE_TEXT = /^(\d{4})[-/](\d\d?)[-/](\d\d?)(?:[T ](\d\d?)(:[\d:.]+) ?(Z|[+-]\d\d:?\d\d)?)?$/;

/** A browser reads many spellings of a date, the phones' engine only this one. */
function toIsoText(text: string): string | null {
  const match = DATE_TEXT.exec(text.trim());
  if (!match) return null;
  const [, year, month = '', day = '', hour = '0', rest = ':00', zone = ''] = match;
  const pad = (digits: string) => digits.padStart(2, '0');
  const offset = zone.replace(/(\d\d)(\d\d)/, '$1:$2');
  return `${year}-${pad(month)}-${pad(day)}T${pad(hour)}${rest}${offset}`;
}

/** Null for a missing or unreadable date. A text without a zone is local time, a number is ms. */
export function readDate(value: DateValue): Dayjs | null {
  const date = dayjs(typeof value === 'string' ? toIsoText(value) : (value ?? null));
  return date.isValid() ? date : null;
}

/** Empty for a missing or unreadable date. */
export const formatDate = (value: DateValue, pattern: string): string =>
  readDate(value)?.format(pattern) ?? '';
