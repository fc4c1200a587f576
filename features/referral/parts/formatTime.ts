import type { DateValue } from '@/platform/clocks';
import { formatDate } from '@/platform/clocks';

export const formatTime = (time: DateValue) => formatDate(time, 'YYYY-MM-DD HH:mm');

/** With two blanks before the hour. */
export const formatWideTime = (time: DateValue) => formatDate(time, 'YYYY-MM-DD  HH:mm');
