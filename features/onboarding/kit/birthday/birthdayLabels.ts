import { formatDate } from '@/platform/clocks';
import type { PickerValue } from '@/stores/app/PickerConfig';
import type { Maybe } from '@/stores/records';

const UNITS = ['年', '月', '日'];

/** Where the wheel opens while she has no birthday. */
export const DEFAULT_BIRTHDAY_LABELS = ['1990年', '1月', '1日'];

/** The calendar day as "YYYY-MM-DD", empty for none. Midnight UTC, as we send it, is on that day. */
export const toBirthdayDay = (birthday: Maybe<string>): string =>
  formatDate(birthday, 'YYYY-MM-DD');

/** As the wheel shows it: 1990年, 5月, 3日. Empty for none. */
export function toBirthdayLabels(birthday: Maybe<string>): string[] {
  const day = toBirthdayDay(birthday);
  return day ? day.split('-').map((part, place) => `${Number(part)}${UNITS[place]}`) : [];
}

/** The wheel's three labels as the service takes them. */
export function fromBirthdayLabels(labels: readonly PickerValue[]): string {
  const parts = labels.map((label) => String(label).replace(/\D/g, '').padStart(2, '0'));
  return `${parts.join('-')}T00:00:00.000Z`;
}
