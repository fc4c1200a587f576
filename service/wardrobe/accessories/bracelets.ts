/** Every bracelet passes the sides of the wrist at (±62, 0). */

import { bothSides, times } from '../cloth/shapes';
import type { Accessory } from './Accessory';
import {
  at,
  box,
  chain,
  cord,
  crease,
  darker,
  lighter,
  pearl,
  shape,
  shine,
  star,
  stroke,
} from './pen';

/**
 * The near half, curving down to y = 34. Just the sweep flag sets it apart from BACK, which curves
 * up to y = -34.
 */
const FRONT = 'M-62 0A62 34 0 0 0 62 0';
const BACK = 'M-62 0A62 34 0 0 1 62 0';

/**
 * The back goes in first so that the front covers its ends. `worn` drops it, since the wrist would
 * hide that half.
 */
const bracelet = (back: string, ...front: string[]): Accessory => ({
  alone: at(0, 0, back + front.join(''), 1.08, -16),
  worn: front.join(''),
  focus: [22, 18],
});

export const cuff = (metal: string) =>
  bracelet(
    bothSides(
      shape('M62-18Q60-40 24-48Q16-48 16-40V-22Q16-14 24-13Q54-8 62 18Z', darker(metal, 0.22)),
    ),
    shape('M-62-18A62 30 0 0 0 62-18V18A62 30 0 0 1-62 18Z', metal),
    crease('M-62-13A62 30 0 0 0 62-13M-62 13A62 30 0 0 0 62 13'),
    crease(
      times(15, (index) => {
        // Fifteen ribs in steps of 10°, from -70° to 70° around the front of the cuff.
        const angle = ((index - 7) * Math.PI) / 18;
        // Follows the curve of the rims, so the ribs stay inside the band: index 7 runs from (0,
        // 20) to (0, 40), between the creases at y = 17 and 43.
        return `M${(62 * Math.sin(angle)).toFixed(1)} ${(30 * Math.cos(angle) - 10).toFixed(1)}v20`;
      }),
    ),
    shine('M-36 14V34M-26 18V36', 3.4),
  );

export function charmBracelet(metal: string) {
  // The link is 9 long and the star's top point lies at y = 7 whatever its size, so the two
  // overlap by 2. A size of 14 puts the star's centre at 21.
  const charm = (x: number, y: number, size: number) =>
    at(
      x,
      y,
      cord('M0 0V9', metal, 1.2) +
        at(0, 7 + size, shape(star(5, size, size * 0.48), lighter(metal))),
    );
  return bracelet(
    chain(BACK, darker(metal, 0.1), 4.4) + box(-8, -38, 16, 8, metal, 4),
    charm(-48, 22, 9) + charm(0, 35, 14) + charm(48, 22, 9),
    chain(FRONT, metal, 5),
    bothSides(pearl(26, 37.5, 4.5)),
  );
}

/**
 * Builds its own sketch instead of calling `bracelet`: two separate halves this thick would show
 * their rounded, inked ends at the sides, while one closed loop does not.
 */
export function jadeBangle(jade: string): Accessory {
  const whole = 'M-62 0A62 42 0 0 0 62 0A62 42 0 0 0-62 0';
  const polished = (path: string) =>
    cord(path, jade, 16) +
    `<g opacity=".45">${stroke(path, darker(jade, 0.3), 12, '26 70 8 50') + stroke(path, lighter(jade, 0.6), 9, '6 44 34 60')}</g>`;
  return {
    alone: at(
      0,
      0,
      polished(whole) + shine('M-52 18Q-38 35-12 38M30-40Q44-35 52-28', 2.6),
      1.04,
      18,
    ),
    worn: polished(FRONT) + shine('M-50 16Q-36 28-14 30', 2.6),
    focus: [-30, 12],
  };
}

export function stackedBangles(metal: string) {
  // Index 0 is the lowest bangle, at y = 15 and turned -5°; index 2 is the highest, at y = -15 and
  // turned 5°. Backs and fronts are stacked separately, so no back is painted over a front.
  const stack = (draw: (index: number) => string) =>
    times(3, (index) => at(0, 15 - index * 15, draw(index), 1, (index - 1) * 5));
  return bracelet(
    stack(() => cord(BACK, darker(metal, 0.15), 4)),
    stack((index) =>
      index === 1
        ? cord(FRONT, metal, 6.5) + stroke(FRONT, '#fff', 3.2, '.1 7')
        : cord(FRONT, metal, 4.6) + shine('M-46 22.5Q-34 30-18 32', 1.3),
    ),
  );
}
