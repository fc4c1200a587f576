import { Dimensions } from 'react-native';
import { getScaledSide } from './getScaledSide';

/** Every length of the layouts is meant for a window this wide. */
export const DESIGN_WIDTH = 375;

interface Options {
  /** The length never grows. */
  maxLock?: boolean;
  /** The length never shrinks. Ignored with `maxLock`. */
  minLock?: boolean;
  /** A cap on the scaled length; 0 is none. */
  max?: number;
  /** Added unscaled, after a lock or the cap. */
  additional?: number;
}

// Read once: style tables keep the lengths, and later ones must fit them.
let scaledSide: number | undefined;

/** Turns a length of the design into points of this window. */
export function scaleSize(length: number, options: Options = {}): number {
  const { maxLock, minLock, max, additional = 0 } = options;
  scaledSide ??= getScaledSide(Dimensions.get('window'));
  const scaled = (length * scaledSide) / DESIGN_WIDTH;

  const isLocked = maxLock ? scaled > length : minLock && scaled < length;
  if (isLocked) return length + additional;
  return (max ? Math.min(scaled, max) : scaled) + additional;
}
