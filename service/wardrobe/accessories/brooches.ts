/*
 * Draws two brooches as SVG strings around (0, 0), with the parts listed from back to front.
 * Neither sketch has a `worn` version, so the same drawing serves for the loose piece and on a
 * wearer.
 */
import { bothSides, times } from '../cloth/shapes';
import type { Accessory } from './Accessory';
import { at, cord, crease, darker, dot, lighter, pearl, SILVER, shape, shine, wash } from './pen';

export function ginkgoBrooch(metal: string): Accessory {
  // The leaf grows up from its stalk end at (0, 0), the point that is set on a stem. Nine veins
  // fan out in steps of 11°, from -44° to 44°. The middle one is shorter and stops at y = -48,
  // just before the notch at y = -52.
  const leaf = (fill: string) =>
    shape(
      'M0 0Q-8-22-48-34Q-50-48-38-54Q-34-68-18-68Q-8-76-2-68L0-52L4-69Q12-76 22-67Q36-66 39-53Q50-46 47-33Q8-22 0 0Z',
      fill,
    ) +
    times(9, (index) => at(0, -6, crease(`M0-10V${index === 4 ? -42 : -54}`), 1, (index - 4) * 11));
  return {
    focus: [6, -8],
    alone: [
      cord('M-30 72Q-8 50 12 6M-14 52Q-14 40-24 30', metal, 3.4),
      at(-23, 31, leaf(darker(metal, 0.12)), 0.66, -48),
      at(11, 8, leaf(metal) + shine('M-38-42Q-32-56-20-61'), 1.12, 16),
      pearl(-8, 46, 9) + pearl(6, 38, 5),
    ].join(''),
  };
}

/**
 * One half is drawn, lower wing before upper, and mirrored. The body comes after both halves to
 * cover the seam, and the tilt is applied to the finished whole so that the wings stay
 * symmetrical.
 */
export const butterflyBrooch = (metal: string): Accessory => ({
  focus: [20, -12],
  alone: at(
    0,
    0,
    [
      bothSides(
        [
          cord('M2-22Q6-42 18-48', metal, 1.2) + pearl(19, -49, 3.4),
          shape('M3 2C34-2 58 12 50 34Q44 54 26 48Q8 40 3 2Z', metal),
          shape('M11 10C32 8 48 17 43 32Q39 45 28 41Q15 35 11 10Z', '#dfe9f3'),
          shape('M3-4C16-40 52-62 70-50C80-36 62 10 3 4Z', metal),
          shape('M13-5C24-34 52-52 64-45C70-34 54-2 13-5Z', '#eef3f8'),
          wash('M14-6C22-22 32-31 40-36Q46-22 40-11Q28-6 14-6Z', '#bcd0e4'),
          crease('M13-5L58-42M13-5L56-23M11 10L37 36'),
          dot(55, -34, 3.4, '#fff') + dot(35, 25, 3, '#fff'),
        ].join(''),
      ),
      shape('M0-16Q9 4 0 36Q-9 4 0-16Z', lighter(SILVER)),
      pearl(0, -18, 6),
    ].join(''),
    1,
    -14,
  ),
});
