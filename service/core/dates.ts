import dayjs from 'dayjs';

// Records count their dates from today, so that a membership never runs out by itself.
export const dateIn = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DD');
export const timeIn = (days: number) => dayjs().add(days, 'day').format();
export const hoursAgo = (hours: number) => dayjs().subtract(hours, 'hour').format();
