import type { TellOffset } from './tellOffset.types';

/** A phone's list never loses its place. */
export const tellOffset: TellOffset = () => {};
