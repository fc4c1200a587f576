import { type DateValue, readDate } from '@/platform/clocks';

/** The two hours in which the courier comes. Empty without a time. */
export function returnTimeString(pickupAt: DateValue): string {
  const start = readDate(pickupAt);
  if (!start) return '';
  return `${start.format('YYYY年MM月DD日 HH:mm')} - ${start.add(2, 'hour').format('HH:mm')}`;
}
