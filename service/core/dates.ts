import { chinaNow, type DateValue, formatDate, toMoment } from '@/platform/clocks';

/** As the service tells a time. */
export const writeTime = (time: DateValue) => formatDate(time, 'YYYY-MM-DDTHH:mm:ss[+08:00]');

// Records count their dates from today, so that a membership never runs out by itself.
export const dateIn = (days: number) => chinaNow().add(days, 'day').format('YYYY-MM-DD');
export const timeIn = (days: number) => writeTime(chinaNow().add(days, 'day'));
export const hoursAgo = (hours: number) => writeTime(chinaNow().subtract(hours, 'hour'));

/** Exactly, as a countdown runs to it. */
export const secondsFromNow = (seconds: number) =>
  new Date(Date.now() + seconds * 1000).toISOString();

/** With fractions. NaN without a time. */
export const hoursSince = (time: DateValue) => (Date.now() - toMoment(time)) / 3_600_000;
