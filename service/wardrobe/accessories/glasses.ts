/** Every pair is about 156 wide, with the eyes at y = 0. */

import { bothSides, times } from '../cloth/shapes';
import type { Accessory } from './Accessory';
import { at, cord, darker, dot, oval, patterned, shape, shine, stroke, wash } from './pen';

/**
 * Added after the front in `glasses`, so that they lie over the lenses.
 */
const GLINTS = shine('M-52 4L-40-10M-45 8L-37-1M28 4L40-10M35 8L43-1', 1.6);

function glasses(temple: string, width: number, ...front: string[]): Accessory {
  const worn = front.join('') + GLINTS;
  // The arms go behind the front of the loose pair; `worn` leaves them out.
  const temples = bothSides(cord('M73-14L44-52Q38-60 28-52', temple, width));
  return { alone: at(0, 12, temples + worn, 1.04, -8), worn, focus: [34, 0] };
}

export function catEyeGlasses(shell: string) {
  // The remainders scatter the flecks without chance, so they fall in the same places each time:
  // index 5 gives x = -80 + 25 = -55, y = -28 + 3 = -25 and a half-width of 6. Flecks that cross
  // the edge are clipped by `patterned`.
  const flecks = times(44, (index) =>
    wash(
      oval(-80 + ((index * 37) % 160), -28 + ((index * 23) % 56), 4 + (index % 3), 3),
      darker(shell, 0.62),
      0.85,
    ),
  );
  const frame =
    'M0-12Q10-12 20-18Q46-26 80-27C76-4 70 26 40 26Q14 26 8 2Q0-4-8 2Q-14 26-40 26C-70 26-76-4-80-27Q-46-26-20-18Q-10-12 0-12Z';
  // The frame path has no holes. The lenses are opaque shapes painted over it, so they must come
  // after it.
  return glasses(
    darker(shell, 0.3),
    4.5,
    patterned(frame, shell, flecks),
    bothSides(
      shape('M15-4Q24-18 67-17C67 4 60 20 40 20Q17 20 15-4Z', '#5b4841') +
        dot(73, -21, 1.7, '#f0d48c'),
    ),
  );
}

/**
 * The lenses are washed in at 0.45 opacity, which lets the face show through, and the wire is
 * drawn afterwards over their edge.
 */
export const roundGlasses = (metal: string) =>
  glasses(
    metal,
    1.8,
    cord('M-11-6Q0-16 11-6', metal, 2),
    bothSides(
      wash(oval(39, 2, 29, 27), '#e6f0f4', 0.45) +
        cord('M66-9L74-13', metal, 3) +
        cord(oval(39, 2, 29, 27), metal, 2.2) +
        stroke('M8 2L7 9', '#b9b4ac', 2.4),
    ),
  );

/**
 * The lighter wash starts at y = 6 and stays inside the lens outline, which gives the lens two
 * tones.
 */
export const squareGlasses = (acetate: string) =>
  glasses(
    darker(acetate, 0.1),
    7,
    shape(
      'M0-17L18-24H70Q78-24 78-16L74 16Q72 28 60 28H24Q12 28 10 16L7 0Q0-5-7 0L-10 16Q-12 28-24 28H-60Q-72 28-74 16L-78-16Q-78-24-70-24H-18Z',
      acetate,
    ),
    bothSides(
      shape('M23-16H62Q68-16 68-10L66 13Q65 21 57 21H27Q19 21 18 13L16-9Q16-16 23-16Z', '#8a6552') +
        wash('M18 6H66L65 14Q64 20 57 20H27Q20 20 19 13Z', '#b08a72') +
        dot(73, -17, 1.6, '#e2bf6e'),
    ),
  );
