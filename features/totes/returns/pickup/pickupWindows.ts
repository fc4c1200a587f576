import type { Dayjs } from 'dayjs';
import range from 'lodash/range';
import { asRecord, asText } from '@/common/looseJson';
import type { LocalShippingAddress } from '@/stores/customer/ShippingAddressRecord';
import type { Maybe } from '@/stores/records';

const DEFAULT_CUT_OFF = '17:00';
const FIRST_HOUR = 9;
const DAY_LABEL = 'MM月DD日';

/** What the three wheels show: "05月06日", "9:00", "11:00". */
type WindowPick = readonly [day: string, start: string, end: string];

function isFoundIn(pattern: string, names: Maybe<string>[]) {
  try {
    const expression = new RegExp(pattern);
    return names.some((name) => name && expression.test(name));
  } catch {
    // One misspelt place must not cost the others their times.
    return false;
  }
}

/** The latest start of a window at this address. The last place of the table that fits wins. */
export function getCityDeadLine(address: Maybe<LocalShippingAddress>, table: unknown): string {
  const names = [address?.state, address?.city, address?.district];
  const fitting = Object.entries(asRecord(table)).filter(([place]) => isFoundIn(place, names));
  return asText(fitting.at(-1)?.[1]) || DEFAULT_CUT_OFF;
}

function readCutOff(text: string): { hour: number; minute: number } {
  const [hour = 0, minute = 0] = /^(\d\d?):(\d\d?)/.exec(text.trim())?.slice(1).map(Number) ?? [];
  return hour >= FIRST_HOUR && hour <= 24 ? { hour, minute } : readCutOff(DEFAULT_CUT_OFF);
}

/** The wheels' data: today while the courier still has an hour's notice, and tomorrow. */
export function getBookingDate(cutOffText: string, now: Dayjs) {
  const cutOff = readCutOff(cutOffText);
  const dayFrom = (day: Dayjs, firstStart: number) => ({
    [day.format(DAY_LABEL)]: range(firstStart, cutOff.hour + 1, 2).map((start) => ({
      [`${start}:00`]: [`${start + (start === cutOff.hour ? 1 : 2)}:00`],
    })),
  });
  const tomorrow = dayFrom(now.add(1, 'day'), FIRST_HOUR);

  const nextHour = now.hour() + 1;
  if (nextHour * 60 + now.minute() >= cutOff.hour * 60 + cutOff.minute) return [tomorrow];
  const earliest = Math.max(FIRST_HOUR, nextHour);
  // Windows start at odd hours, but for a last one at the cut-off.
  const waitsAnHour = earliest % 2 === 0 && earliest !== cutOff.hour;
  return [dayFrom(now, earliest + (waitsAnHour ? 1 : 0)), tomorrow];
}

function dateOf([day]: WindowPick, today: Dayjs) {
  const isNextYear = today.format('MM-DD') === '12-31' && day !== today.format(DAY_LABEL);
  return `${today.year() + (isNextYear ? 1 : 0)}-${day.replace('月', '-').replace('日', '')}`;
}

/** For the service, which takes the hour without a leading zero. */
export const getReturnTime = (pick: WindowPick, today: Dayjs) =>
  `${dateOf(pick, today)} ${pick[1]}`;

/** For the time card. */
export const getBookingInformation = (pick: WindowPick, today: Dayjs) =>
  `${dateOf(pick, today)}   ${pick[1]}-${pick[2]}`;
