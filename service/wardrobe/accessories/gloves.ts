/*
 * Holds the outline of a raised hand and draws gloves on it. HAND is an open path from (-18, 52)
 * to (18, 52), so its users must finish it: the leather glove adds a flared cuff, while the
 * knitted one closes straight across. `pair` makes a loose pair with the second glove mirrored and
 * on top, and keeps a single upright one as `worn`.
 */
import { flipped, times } from '../cloth/shapes';
import type { Accessory } from './Accessory';
import {
  at,
  crease,
  darker,
  dot,
  GOLD,
  lighter,
  oval,
  shape,
  shine,
  stitches,
  stroke,
} from './pen';

/** The back of a hand with the fingers up, closed at the wrist, which is 36 wide at y = 50. */
export const HAND =
  'M-18 52C-20 36-30 24-36 8L-46-14C-48-22-39-25-35-17L-25 0L-25-28L-26-70C-26-79-15-79-14.5-70L-12-32L-10-80C-9.5-89 1.5-89 2-80L2-32L7-73C8-81 18.5-80 18-72L15-28L23-55C25.5-62 34-59 32.5-52L26-16C26 14 19 34 18 52';

function pair(...parts: string[]): Accessory {
  const one = parts.join('');
  return {
    alone: at(30, -6, one, 0.94, 12) + at(-30, 8, flipped(one), 0.94, -10),
    worn: one,
    focus: [-20, 30],
  };
}

export const leatherGloves = (hide: string) =>
  pair(
    shape(`${HAND}L23 82Q0 88-23 82Z`, hide),
    stitches('M-12-16L-8 20M1-18V22M13-15L9 20M-20 77Q0 82 20 77', hide),
    crease('M-25 0Q-22 12-17 20'),
    shine('M-21-66L-20-44M-5-76V-52', 1),
    shape('M-19 48Q0 52 19 48L20 58Q0 62-20 58Z', darker(hide, 0.2)),
    dot(8, 55, 3.4, GOLD),
  );

/**
 * The five ovals are 13 high and 13 apart, so they touch and read as one cable. The ribbed cuff is
 * painted later from y = 46 down and hides the glove's straight edge at y = 52.
 */
export const knittedGloves = (wool: string) =>
  pair(
    shape(`${HAND}Z`, wool),
    stroke(
      times(5, (index) => oval(0, -16 + index * 13, 4.5, 6.5)),
      darker(wool, 0.25),
      1.2,
    ),
    stroke('M-11-18L-9 42M11-18L9 42', darker(wool, 0.25), 1.6, '.1 4'),
    shape('M-22 46Q0 50 22 46L23 80Q0 86-23 80Z', lighter(wool)),
    stroke('M-21 68Q0 73 21 68M-21 74Q0 79 21 74', '#c98f76', 2.4),
    crease(times(8, (index) => `M${-17.5 + index * 5} 51V79`)),
  );
