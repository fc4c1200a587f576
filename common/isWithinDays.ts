import { toMoment } from '@/platform/clocks';
import type { Maybe, SavedTime } from '@/stores/records';

const DAY_MS = 24 * 3_600_000;

/**
 * Whether a saved time is less than so many days away, in the past or in the future: her clock may
 * have been far ahead when it was saved.
 */
export const isWithinDays = (time: Maybe<SavedTime>, days: number) =>
  !!time && Math.abs(Date.now() - toMoment(time)) < days * DAY_MS;
