import dayjs from 'dayjs';
import type { Maybe, SavedTime } from '@/stores/records';

/** Either way round from now: her clock may have been far ahead when the time was saved. */
export const isWithinDays = (time: Maybe<SavedTime>, days: number) =>
  !!time && Math.abs(dayjs().diff(time, 'day')) < days;
