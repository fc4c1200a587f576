/** Every hat sits on a head that is 84 wide at y = 0. */

import { times } from '../cloth/shapes';
import type { Accessory } from './Accessory';
import {
  at,
  cord,
  crease,
  darker,
  dot,
  GOLD,
  lighter,
  oval,
  patterned,
  shape,
  stitches,
  stroke,
  wash,
} from './pen';

/**
 * Painted from the brim up: the brim path closes with a straight line at y = -14, which the crown
 * covers. The ribbon band ends in the same lower curve as the crown, so a change to one needs the
 * same change in the other.
 */
export function sunHat(straw: string): Accessory {
  const ribbon = '#3a3636';
  // Short dashes suggest woven straw. The rings on the brim widen from 48 to 83 on each side, and
  // the crown rows run out to x = ±46, past its edge, so both need the clipping in `patterned`.
  const plait = (path: string) => stroke(path, darker(straw, 0.22), 0.9, '3 2');
  return {
    focus: [34, -8],
    alone: [
      patterned(
        'M-42-14C-70-10-90 4-88 14C-84 28-56 24-34 28S20 32 44 26S90 22 88 8C86-4 66-12 42-14Z',
        straw,
        plait(times(6, (index) => oval(0, -3 + index * 1.4, 48 + index * 7, 14 + index * 2.6))),
      ),
      patterned(
        'M-43-4C-44-42-30-56 0-56S44-42 43-4Q0 14-43-4Z',
        lighter(straw, 0.15),
        plait(
          times(6, (index) => `M-46 ${-58 + index * 7}Q0 ${-42 + index * 7} 46 ${-58 + index * 7}`),
        ),
      ),
      shape('M-42-18Q0-2 42-18L43-4Q0 14-43-4Z', ribbon),
      shape('M36-6Q50 14 48 44L55 39L61 45Q58 14 36-6Q62 2 72 30L75 22L82 24Q66 0 36-6Z', ribbon),
      shape('M36-7C16-28 12 6 36-7C58-30 64 2 36-7Z', lighter(ribbon, 0.12)),
      dot(36, -7, 3.6, ribbon),
    ].join(''),
  };
}

/**
 * The band goes in before the wool. In the middle the wool ends at y = -8 and the band at y = 0,
 * so a strip 8 high stays visible. The tilt is applied to the finished hat.
 */
export const beret = (wool: string): Accessory => ({
  focus: [22, -16],
  alone: at(
    0,
    2,
    [
      cord('M4-50L7-60', wool, 3.4),
      shape('M-44-8L-42 6Q0-6 42 6L44-8Z', darker(wool, 0.3)),
      shape('M-44-2C-76-8-70-44-10-51C50-57 84-26 68-8Q60 0 44-2Q0-14-44-2Z', wool),
      wash('M-58-10Q0-30 70-16Q66 0 44-3Q0-15-44-3Z', darker(wool, 0.13)),
      crease('M-44-3Q-50-10-50-17M44-3Q54-10 55-19M28-7Q34-13 34-19M-6-47Q4-44 16-48'),
      dot(40, -29, 5, GOLD) + dot(40, -29, 2.4, '#fff'),
    ].join(''),
    1,
    -6,
  ),
});

/**
 * The crown covers the inner edge of the brim, and the hat band ends in the same lower curve as
 * the crown. The feather comes after the band, and the gold dot goes over its pointed end at (28,
 * -9).
 */
export const fedora = (felt: string): Accessory => ({
  focus: [26, -18],
  alone: [
    shape('M-42-12C-62-14-80-10-78-2C-74 14-30 20 0 20S74 14 78-2C80-10 62-14 42-12Z', felt),
    stitches('M-72-3C-66 10-28 15 0 15S66 10 72-3', felt),
    shape('M-43-4L-36-50Q-32-64-18-62Q0-54 18-62Q32-64 36-50L43-4Q0 12-43-4Z', lighter(felt, 0.1)),
    wash('M-22-52Q-12-40-20-26Q-28-38-22-52ZM22-52Q12-40 20-26Q28-38 22-52Z', darker(felt, 0.12)),
    crease('M-18-60Q0-46 18-60'),
    shape('M-41-18Q0-4 41-18L43-4Q0 12-43-4Z', '#54392c'),
    shape('M28-9C26-30 40-48 54-52C54-34 44-16 28-9Z', '#f1e3c8'),
    crease('M28-9Q40-26 50-46'),
    dot(28, -7, 3.4, GOLD),
  ].join(''),
});

/**
 * Each row of brim stitches is 7 lower and 5 wider on each side than the last, from x = ±47 to
 * ±57, which keeps it inside the sloping brim. The six petals turn about one point in steps of
 * 60°, and the yellow centre is painted over the place where they meet.
 */
export const bucketHat = (cotton: string): Accessory => ({
  focus: [20, -10],
  alone: [
    shape('M-43-12L-64 16Q-34 22 0 20T64 16L43-12Z', cotton),
    stitches(
      times(
        3,
        (index) =>
          `M${-47 - index * 5} ${-4 + index * 7}Q0 ${9 + index * 5} ${47 + index * 5} ${-4 + index * 7}`,
      ),
      lighter(cotton),
    ),
    shape('M-43-12L-37-50Q0-64 37-50L43-12Q0 2-43-12Z', lighter(cotton, 0.12)),
    crease('M-37-50Q0-40 37-50M-42-20Q0-6 42-20'),
    stitches('M-37-46Q0-36 37-46', lighter(cotton)),
    dot(-28, -31, 2, '#e9ebee') + dot(-20, -29, 2, '#e9ebee'),
    at(
      17,
      -27,
      times(6, (index) => at(0, 0, wash(oval(0, -5, 2.2, 3.6), '#fff'), 1, index * 60)) +
        wash(oval(0, 0, 2.4, 2.4), '#e8bb4e'),
    ),
  ].join(''),
});
