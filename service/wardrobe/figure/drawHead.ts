/*
 * Draws a head as two SVG strings, because the body and clothes are painted between them: `back`
 * is the hair behind the neck, `front` the ears, face, features and front hair. `look` picks the
 * hairstyle and the hair colour, and the outlines and shades are mixed from the hair and skin
 * colours.
 */
import { nth } from '../../core/nth';
import { bothSides, dot, fill, stroke, symmetric } from '../cloth/shapes';
import { darken, lighten, mix, outlineOf } from '../palette';

interface Hairstyle {
  /** Behind her neck and shoulders. */
  back: string;
  /** Over her forehead. */
  front: string;
  /**
   * Open lines in a lighter tint, stroked last of all, including those that run down over the back
   * hair.
   */
  strands: string;
}

/**
 * Left open on purpose: it ends at (10.2, 34), and the fronts append their hairline from there
 * back to the left side.
 */
const CROWN = 'M-10.2 34C-14 22-7 17 0 17S14 22 10.2 34';
const CENTRE_PARTING = `${CROWN}Q8.6 26.5 0 23Q-8.6 26.5-10.2 34Z`;
/**
 * The parting sits at x 4.4 instead of 0, and `Z` closes the gap from (-8.6, 30.6) to the start.
 */
const SIDE_PARTING = `${CROWN}Q9.4 27 4.4 23.4Q-1 30-8.6 30.6Z`;
const CENTRE_STRANDS = 'M-1.5 20.4Q-8 22-10 28M1.5 20.4Q8 22 10 28';
const SIDE_STRANDS = 'M3 20.4Q-3 26-9.4 27M1 19Q-5 21-8.6 24M6 21Q9.6 24 10.4 28';

// biome-ignore format: one entry a style
const HAIRSTYLES: Hairstyle[] = [
  // Long waves
  { back: 'M0 17C11 17 13.4 26 13.4 34C13.4 41 18 45 16.4 52C15.4 57 20 61 17 68H-17C-20 61-15.4 57-16.4 52C-18 45-13.4 41-13.4 34C-13.4 26-11 17 0 17Z', front: SIDE_PARTING, strands: `${SIDE_STRANDS}M12 39Q15 46 13.4 53M-12 39Q-15 46-13.4 53` },
  // A high bun
  { back: 'M-5.4 19C-9 8.5 9 8.5 5.4 19Z', front: CENTRE_PARTING, strands: `${CENTRE_STRANDS}M-3.4 15.6Q0 11.6 3.6 15` },
  // A bob with a fringe
  { back: symmetric('M0 17C12 17 13.4 28 13.8 37Q14.4 47.5 8 48.5L0 48'), front: `${CROWN}L8.4 29Q0 27.4-8.4 29Z`, strands: 'M-3 20Q-5.4 23-5.4 27M2 20Q3.6 23 3.6 26.6M12 33Q13 42 10 46M-12 33Q-13 42-10 46' },
  // A low chignon
  { back: 'M4 38C16 32 19 49 8 49Q3 48 4 38Z', front: SIDE_PARTING, strands: `${SIDE_STRANDS}M11 40Q14.4 43 11 46.6` },
  // Long and straight
  { back: symmetric('M0 17C12 17 13 28 13.2 38Q13.6 54 15.6 72L0 72'), front: CENTRE_PARTING, strands: `${CENTRE_STRANDS}M11.6 38L12.4 56M-11.6 38L-12.4 56` },
  // A ponytail
  { back: 'M3 19C12 10 19 20 16.4 33C15 42 20 49 15 58C14 50 9 46 9.6 34Z', front: SIDE_PARTING, strands: `${SIDE_STRANDS}M13 20Q15.4 26 13.6 36Q13 43 15.4 50` },
  // Shoulder length, flicked out
  { back: symmetric('M0 17C12 17 13.4 28 13.2 38Q13 49 17 53Q12 57 5 55L0 55'), front: SIDE_PARTING, strands: `${SIDE_STRANDS}M11.6 39Q11.4 49 14 53M-11.6 39Q-11.4 49-14 53` },
];

const HAIR_COLORS = ['#3a2c2a', '#5d3f31', '#2b2629', '#86583a', '#45302b'];
const FACE = symmetric('M0 19.5C7 19.5 9.8 25 9.6 33C9.4 40 4.6 46.5 0 46.5');

/**
 * For '#f8dfcd' the red channel goes from 248 to 159 by darkening, then to 151 by the mix.
 */
export const skinLine = (skin: string) => mix(darken(skin, 0.42), '#8a4a38', 0.4);

function drawFeatures(skin: string, hair: string) {
  // Brow, eye and blush for positive x; `bothSides` supplies the pair. The lid line comes after
  // the iris, so that it covers the upper rim.
  const eye =
    stroke('M2.4 30.9Q4.8 29.8 7 31.2', hair, 0.36) +
    fill('M2.6 34.4Q4.3 32.2 6.5 34Q4.6 35.8 2.6 34.4Z', '#fffaf5') +
    dot(4.4, 34.1, 1.05, '#43302e') +
    stroke('M2.6 34.2Q4.2 32.1 6.5 33.8L7.1 33.6', '#2b2024', 0.48) +
    `<ellipse cx="5.7" cy="38.2" rx="2.2" ry="1.4" fill="#e8806f" opacity=".25"/>`;
  return (
    bothSides(eye) +
    stroke('M-.7 38.5Q.1 39.1 .9 38.4', skinLine(skin), 0.34) +
    fill('M-2.4 41.1Q-.9 40.5 0 41Q.9 40.5 2.4 41.1Q0 44.2-2.4 41.1Z', '#c9554f') +
    stroke('M-2.5 41.1Q0 42.5 2.5 41.1', '#93383a', 0.2)
  );
}

export function drawHead(skin: string, look: number) {
  const { back, front, strands } = nth(HAIRSTYLES, look);
  const color = nth(HAIR_COLORS, look);
  // The outline follows `color` and not `tint`, so back and front hair share one line although the
  // back is filled darker.
  const hair = (path: string, tint: string) =>
    `<path d="${path}" fill="${tint}" stroke="${outlineOf(color)}" stroke-width=".4"/>`;
  const flesh = (path: string) =>
    `<path d="${path}" fill="${skin}" stroke="${skinLine(skin)}" stroke-width=".4"/>`;
  return {
    back: hair(back, darken(color, 0.12)),
    front:
      bothSides(flesh('M9 33C11.8 31.6 11.6 37.6 9.6 38.6L8 38Z')) +
      flesh(FACE) +
      drawFeatures(skin, color) +
      hair(front, color) +
      stroke(strands, lighten(color, 0.24), 0.36),
  };
}
