import type { DateValue } from '@/common/dates';
import { formatDate } from '@/common/dates';

export const formatTime = (time: DateValue) => formatDate(time, 'YYYY-MM-DD HH:mm');

/** With two blanks before the hour. */
export const formatWideTime = (time: DateValue) => formatDate(time, 'YYYY-MM-DD  HH:mm');
