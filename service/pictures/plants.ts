/*
 * Draws plants, clouds and gulls as strings of SVG shapes in the colors passed in. Larger plants
 * reuse smaller ones, scaled and turned.
 */
import { at, oval, shape, stroke, wash } from '../wardrobe/accessories/pen';
import { times } from '../wardrobe/cloth/shapes';
import { darken, lighten } from '../wardrobe/palette';

// Each grows upwards from (0, 0) and is about 100 high.

export const sprig = (color: string) =>
  stroke('M0 0Q5-50 0-96', color, 1.1) +
  times(9, (index) =>
    at(
      2.4 - Math.abs(index - 3.5) * 0.45,
      -18 - index * 9.7,
      wash('M0 0Q11-7.5 26 0Q11 6.5 0 0Z', color),
      1 - index * 0.04,
      index % 2 ? -132 : -44,
    ),
  );

export const frond = (color: string) =>
  stroke('M0 0V-92', color, 1) +
  times(24, (index) => {
    // Two leaves share a row, so 24 make 12 rows.
    const row = index >> 1;
    // Even leaves lean one way and odd ones the other, from 62 degrees in the lowest row to 12.5
    // in the highest.
    const spread = (index % 2 ? -1 : 1) * (62 - row * 4.5);
    return at(
      0,
      -22 - row * 6,
      wash('M0 0Q4-16 0-38Q-3-16 0 0Z', color),
      1 - Math.abs(row - 4) * 0.06,
      spread,
    );
  });

/**
 * The pot comes last: its rim at -32 hides the stems, which start at -24.
 */
export const pottedPlant = (leaves: string, pot: string) =>
  at(-2, -24, sprig(darken(leaves, 0.1)), 0.7, -22) +
  at(2, -24, sprig(lighten(leaves, 0.2)), 0.62, 24) +
  at(0, -24, sprig(leaves), 0.9) +
  shape('M-9-32H9Q8-26 13-20Q18-8 9 0H-9Q-18-8-13-20Q-8-26-9-32Z', pot);

/**
 * The trunk follows the crown, so its branches show over the leaves.
 */
export const tree = (leaves: string, bark: string) =>
  wash(oval(-14, -62, 20, 19), darken(leaves, 0.05)) +
  wash(oval(15, -60, 19, 17), darken(leaves, 0.03)) +
  wash(oval(0, -78, 23, 22), leaves) +
  stroke('M0 0V-70M0-40L-12-56M0-48L11-62', bark, 1.6);

export const cloud = (color: string) =>
  wash('M-30 0Q-30-8-20-8Q-16-19-3-16Q6-22 14-11Q30-12 30 0Z', color);

export const gulls = (color: string) =>
  stroke('M0 0q4-4 7 1q3-5 7-2M18-11q3-3 5 1q2-4 5-2', color, 0.8);
