import type { TimeToFinish } from './timeToFinish.types';

/** A browser's page goes on. */
export const timeToFinish: TimeToFinish = (work) => work;
