/*
 * Paints the backdrop: a flat colour, then one of five patterns of light picked by the seed, in a
 * lighter and a darker shade of that same colour.
 */
import { nth } from '../core/nth';
import { fill, place, stroke, times } from './cloth/shapes';
import { darken, lighten } from './palette';

/**
 * Grows upwards from its origin, so `place` can root it at a corner of the sheet. Eight leaves
 * alternate sides from -14 to -91 and shrink from 1 to 0.72.
 */
const branch = (color: string) =>
  stroke('M0 0Q4 -45 0 -92', color, 0.9) +
  times(8, (at) =>
    place(
      1.8 - Math.abs(at - 3.5) * 0.4,
      -14 - at * 11,
      1 - at * 0.04,
      at % 2 ? -125 : -40,
      fill('M0 0Q11 -8 25 0Q11 7 0 0Z', color),
    ),
  );

/** Light on a studio wall: an arch, a disc, a window's beams, the shadow of a plant. */
const LIGHTS = [
  (light: string) => fill('M24 300V104A76 76 0 0 1 176 104V300Z', light),
  (light: string) => `<circle cx="100" cy="142" r="84" fill="${light}"/>`,
  (light: string) => fill('M70 0H140L30 300H-40ZM150 0H200V56L110 300H40Z', light),
  (light: string, shadow: string) =>
    `<circle cx="76" cy="112" r="92" fill="${light}"/>${place(194, 304, 1, -12, branch(shadow))}`,
  (light: string, shadow: string) =>
    fill('M0 0H200V246H0Z', light) + place(204, -6, 0.95, -140, branch(shadow)),
];

export const drawGround = (color: string, seed: number) =>
  fill('M0 0H200V300H0Z', color) + nth(LIGHTS, seed)(lighten(color, 0.42), darken(color, 0.05));
