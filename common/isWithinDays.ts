import dayjs from 'dayjs';
import type { Maybe, SavedTime } from '@/stores/records';

/**
 * Whether a saved time is less than so many days away, in the past or in the future: her clock may
 * have been far ahead when it was saved.
 */
export const isWithinDays = (time: Maybe<SavedTime>, days: number) =>
  !!time && Math.abs(dayjs().diff(time, 'day')) < days;
