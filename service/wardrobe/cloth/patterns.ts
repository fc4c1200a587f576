/*
 * Holds the prints, weaves and knits that a cloth can have, each with its word for the title and,
 * where it has one, a small drawing that repeats. clothOf looks a pattern up with patternNamed,
 * calls its tile with the two colours of the cloth, and wraps the result in an SVG pattern that it
 * paints over the plain colour. The larger prints are put together from motifs that are drawn
 * around (0, 0) and then placed, scaled and turned.
 */
import { brightness, darken, GOLD, lighten, mix, PAPER } from '../palette';
import { dot, fill, place, stroke, times } from './shapes';

/**
 * Without a tile the cloth is painted in its colour alone. SVG cuts a repeat off at its edges, so
 * whatever crosses an edge has to be drawn again on the opposite side. Lace does this with its
 * knots: it puts one on each corner of its 10 by 10 tile, and four quarters from neighbouring
 * tiles make a whole one.
 */
interface Pattern {
  /** What a title calls it. */
  word: string;
  /** One repeat: its width, its height and its drawing, over the cloth's colour. */
  tile?: (color: string, accent: string) => [width: number, height: number, content: string];
  /**
   * Strengthens the highlights only, not the colour: clothOf raises the factor from 0.16 to 0.4 in
   * the gradient and from 0.13 to 0.3 in its light strokes.
   */
  shiny?: boolean;
  /** Printed askew, so that its repeats don't line up in rows. */
  tossed?: boolean;
}

/** A thread that shows on this cloth without being another colour. */
const tone = (color: string, share: number) =>
  brightness(color) < 0.35 ? lighten(color, share) : darken(color, share);
/**
 * Leaves stay green whatever the accent is. Cloth with a brightness below 0.6 gets the paler green
 * and lighter cloth the deeper one, so that they stand out on both.
 */
const foliage = (color: string) => (brightness(color) < 0.6 ? '#a9bf9c' : '#7f9f7e');

/**
 * Grows from (0, 0) to the right and is 4.6 long, so the turn given to place is the direction in
 * which it points from its stem.
 */
const leaf = (color: string) => fill('M0 0Q2-1.7 4.6 0Q2 1.7 0 0Z', color);
/**
 * Five petals, 72 degrees apart, that reach 2.3 from the centre. The heart is drawn after them to
 * cover the point where they join.
 */
const flower = (petals: string, heart: string) =>
  times(5, (at) =>
    place(0, 0, 1, at * 72, fill('M0 0C-1.6-.9-1.1-2.3 0-2.3S1.6-.9 0 0Z', petals)),
  ) + dot(0, 0, 0.5, heart);

/**
 * A double flower on three leaves, from back to front. After scaling, the leaves reach 1.75 * 4.6
 * = 8.05, the outer petals 2.1 * 2.3 = 4.83 and the inner ones 1.25 * 2.3 = 2.88, so each layer
 * shows beyond the next.
 */
function sprig(color: string, accent: string) {
  const leaves = [20, 150, 255].map((turn) => place(0, 0, 1.75, turn, leaf(foliage(color))));
  const outer = place(0, 0, 2.1, 0, flower(mix(accent, color, 0.3), accent));
  // The turn of 36 is half the angle between two petals, which puts the inner petals over the gaps
  // of the outer ones.
  return leaves.join('') + outer + place(0, 0, 1.25, 36, flower(accent, GOLD));
}

/**
 * A stem with one leaf at its tip and three pairs below, at y = -2, 1.2 and 4.4. A turn of -90
 * points straight up, since y runs downwards; -40 and -140 mirror each other to the right and left
 * of it.
 */
const frond = (color: string) =>
  stroke('M0 7V-5', color, 0.3) +
  place(0, -4, 0.9, -90, leaf(color)) +
  times(3, (at) =>
    [-40, -140].map((turn) => place(0, at * 3.2 - 2, 1, turn, leaf(color))).join(''),
  );

// biome-ignore format: one entry a pattern
export const PATTERNS = {
  plain: { word: '' },
  silk: { word: '真丝', shiny: true },
  satin: { word: '缎面', shiny: true },
  leather: { word: '皮质', shiny: true },
  stripes: { word: '条纹', tile: (_, accent) => [6, 6, fill('M0 2H6V3.9H0Z', accent)] },
  pinstripe: { word: '细条纹', tile: (_, accent) => [3, 6, fill('M1.3 0H1.7V6H1.3Z', accent, 0.6)] },
  dots: { word: '波点', tile: (_, accent) => [8, 8, dot(2, 2, 0.9, accent) + dot(6, 6, 0.9, accent)] },
  gingham: { word: '小方格', tile: (color, accent) => [5, 5,
    ['M0 0H2.5V5H0Z', 'M0 0H5V2.5H0Z'].map((bar) => brightness(color) > 0.86 ? fill(bar, accent, 0.3) : fill(bar, PAPER, 0.55)).join('')] },
  plaid: { word: '格纹', tile: (color, accent) => [12, 12,
    fill('M1 0H5.5V12H1Z', darken(color, 0.6), 0.25) + fill('M0 1H12V5.5H0Z', darken(color, 0.6), 0.25) +
    stroke('M8.8 0V12M0 8.8H12', accent, 0.4, 0.7) + stroke('M3.2 0V12M0 3.2H12', PAPER, 0.25, 0.4)] },
  houndstooth: { word: '千鸟格', tile: (_, accent) => [4, 4,
    fill('M0 0H2V2H0ZM2 0H3L2 1ZM4 0V1L3 2H2ZM0 2H1L0 3ZM2 2V3L1 4H0Z', accent, 0.8)] },
  floral: { word: '碎花', tossed: true, tile: (color, accent) => [16, 18,
    place(4, 4, 0.85, 40, leaf(foliage(color))) + place(4, 4, 0.85, 0, flower(accent, GOLD)) +
    place(12, 13, 0.8, 200, leaf(foliage(color))) + place(12, 13, 0.75, 30, flower(mix(accent, '#e98f86', 0.7), PAPER)) +
    place(12.5, 4.5, 0.42, 10, flower(PAPER, GOLD)) + place(3.5, 13.5, 0.45, 50, flower(accent, GOLD)) + dot(8, 9, 0.4, accent) + dot(7.5, 16.5, 0.35, accent)] },
  blossom: { word: '印花', tossed: true, tile: (color, accent) => [32, 38,
    place(9, 9, 1, 0, sprig(color, accent)) + place(23.5, 28, 0.9, 70, sprig(color, accent)) +
    place(25, 9, 0.8, 20, flower(accent, GOLD)) + place(7, 28, 0.7, 0, flower(accent, GOLD)) + place(14, 21, 0.7, 130, leaf(foliage(color))) + dot(29, 17, 0.5, accent) + dot(13, 35, 0.5, accent)] },
  leaves: { word: '叶纹', tossed: true, tile: (_, accent) => [22, 28, place(6, 8, 0.85, 25, frond(accent)) + place(16.5, 20.5, 0.8, -150, frond(accent))] },
  lace: { word: '蕾丝', tile: (color) => [10, 10,
    stroke('M0 5L5 0L10 5L5 10Z', tone(color, 0.2), 0.2) + place(5, 5, 1.2, 0, flower(tone(color, 0.13), color)) +
    times(4, (at) => place((at % 2) * 10, at < 2 ? 0 : 10, 1, 0, dot(0, 0, 1.3, tone(color, 0.14)) + dot(0, 0, 0.7, color)))] },
  tweed: { word: '粗花呢', tile: (_, accent) => [5, 5,
    stroke('M.4.7h1.4M3 3.2h1.4M3.7.4v1.2M1.2 2.9v1.3', PAPER, 0.5, 0.7) + stroke('M2.3 1.9h1M.3 4.7h1.1M2.4 3.9v.8M.3 1.6v.7', accent, 0.35, 0.55)] },
  denim: { word: '牛仔', tile: () => [1.5, 1.5, stroke('M0 1.5L1.5 0', PAPER, 0.3, 0.3)] },
  quilted: { word: '菱格', tile: (color) => [9, 11,
    fill('M4.5 1L8 5.5L4.5 4L1 5.5Z', PAPER, 0.12) + stroke('M0 5.5L4.5 0L9 5.5L4.5 11Z', tone(color, 0.28), 0.3)] },
  wool: { word: '羊毛', tile: (color) => [2, 2, stroke('M.4.5L1 1.4L1.6.5', tone(color, 0.1), 0.22)] },
  rib: { word: '坑条', tile: (color) => [2, 4, fill('M.7 0H1.2V4H.7Z', tone(color, 0.15))] },
  cable: { word: '绞花', tile: (color) => [10, 7,
    stroke('M3 0C3 3 7 4 7 7M7 0Q7 1.8 5.8 2.8M4.2 4.2Q3 5.2 3 7M.8 0V7M9.2 0V7', tone(color, 0.24), 0.4) +
    stroke('M4 0C4 2 5 2.5 6 3.6M0 0V7M10 0V7', lighten(color, 0.3), 0.5, 0.6)] },
  argyle: { word: '菱形格', tile: (color, accent) => [12, 17,
    fill('M6 0L12 8.5L6 17L0 8.5Z', mix(color, accent, 0.42)) + stroke('M0 0L12 17M12 0L0 17', accent, 0.3, 0.9)] },
  fairIsle: { word: '提花', tile: (_, accent) => [8, 20,
    stroke('M0 3L2 1L4 3L6 1L8 3M0 13H8', accent, 0.6) + fill('M4 5L5 7L7 8L5 9L4 11L3 9L1 8L3 7Z', accent) + dot(2, 16.5, 0.55, accent) + dot(6, 16.5, 0.55, accent)] },
} satisfies Record<string, Pattern>;

/**
 * Follows the table, so a clothing row can name no pattern that has no entry.
 */
export type PatternName = keyof typeof PATTERNS;
/**
 * The return type matters: the entries keep their own narrow types, and many lack tile, shiny or
 * tossed. Seen as a Pattern, each of them can be asked for all three.
 */
export const patternNamed = (name: PatternName): Pattern => PATTERNS[name];
