import clamp from 'lodash/clamp';

/** Follows the finger between the limits, and only reluctantly past them. */
export function resistBeyond(value: number, min: number, max: number): number {
  const within = clamp(value, min, max);
  return within + (value - within) / 3;
}
