/*
 * Holds the neck openings as data: one half of the opening's outline as a path fragment, and for
 * some a function that draws the collar. An edge has no starting point of its own, so the pen must
 * already stand in the middle at `depth`. The helpers above the table return collar functions,
 * which draw nothing until they are given a cloth. Openings and collars share one set of
 * coordinates, so moving an edge means moving its collar too.
 */
import type { Cloth } from '../cloth/Cloth';
import { ribs } from '../cloth/folds';
import { bothSides, flipped, place, stroke, symmetric } from '../cloth/shapes';
import { darken, PAPER } from '../palette';
import { bow } from './fastenings';

/**
 * For `v` the edge leaves 0 79 and curves to 9 56.5. Where there are shoulders, the edge's last x
 * equals `half`, so the two must change together; `bare` entries end farther out instead.
 */
export interface Neckline {
  /** How far down the opening reaches, in the middle. */
  depth: number;
  /** From there up to the right shoulder's seam. */
  edge: string;
  /** Half the opening's width, at the shoulder. */
  half: number;
  /** There are no shoulders: the edge runs on to the armpit. */
  bare?: boolean;
  /** The top of a collar that stands behind the neck. */
  stand?: number;
  collar?: (cloth: Cloth) => string;
}

/** A collar's piece, with the shadow that lifts it off the body. */
const raised = (cloth: Cloth, path: string, color?: string) =>
  place(0.2, 1.1, 1, 0, cloth.shade(path)) + cloth.patch(path, color);
const pair = (path: string) => (cloth: Cloth) => bothSides(raised(cloth, path));

const straps = (x: number, y: number) => (cloth: Cloth) =>
  bothSides(cloth.patch(`M${x} ${y}L11.2 57.4L12.3 57.8L${x + 1.1} ${y}Z`, cloth.color));

/**
 * The ribs have a fixed range, 44 to 100, not one taken from `half`. It covers the three bands in
 * use, from the turtle's top at 48 to the ribbed V's tip at 81.5.
 */
const ribbedBand = (half: string) => (cloth: Cloth) =>
  cloth.patch(symmetric(half), cloth.color, ribs(cloth, 12, 44, 100));

const round = { depth: 63, half: 8, edge: 'Q7.5 63 8 56' };
const close = { depth: 59, half: 6, edge: 'Q5 59 6 55' };
const lapelled = (depth: number) => ({ depth, half: 6.5, edge: 'L6.5 55', stand: 52 });

/**
 * The lapel is painted second, over the edge the two pieces share. The notch is the gap between
 * their outer corners, such as 13.4 65 and 14.6 68.4. Lapels end at x -.3, just across the middle,
 * so the two sides overlap there.
 */
const lapels = (collar: string, lapel: string) => (cloth: Cloth) =>
  bothSides(raised(cloth, collar) + raised(cloth, lapel));

// biome-ignore format: one entry a neckline
const NECKLINES = {
  round: { ...round, collar: (cloth) => cloth.stitches('M-9.4 56.8Q-8.6 64.4 0 64.4T9.4 56.8') },
  boat: { depth: 62, half: 13, edge: 'Q9 62 13 58.2' },
  v: { depth: 79, half: 9, edge: 'Q6.5 69 9 56.5' },
  square: { depth: 73, half: 11.5, edge: 'L9 72.6Q10.4 72.5 10.5 71L11.5 57.6' },
  sweetheart: { depth: 79, half: 15, bare: true, edge: 'C3 73 12 70.5 16.6 76' },
  cami: { depth: 78, half: 11, bare: true, edge: 'Q7 76 11 70Q13 77 16.5 79', collar: straps(10.5, 70.6) },
  halter: { depth: 57, half: 5, bare: true, edge: 'Q4 57 5.6 55Q9 73 16.6 79',
    collar: (cloth) => cloth.patch(symmetric('M0 55Q3.5 55 5.2 53L5.9 55.8Q4 58.2 0 58.2')) },
  crew: { ...round, collar: ribbedBand('M0 61Q6 61 6.6 54.8L9.2 56.2Q8.4 64 0 64') },
  ribbedV: { depth: 79, half: 8, edge: 'L8 56', collar: ribbedBand('M0 76Q5 66 6.8 55L9.8 56.4Q7.6 70 0 81.5') },
  deepV: { depth: 90, half: 8, edge: 'L8 56',
    collar: (cloth) => bothSides(cloth.patch('M0 87Q5 72 6.8 55L9.6 56.4Q7.6 75 0 93Z')) },
  turtle: { ...close, stand: 47.5,
    // The shadow goes under the band and shows only below it: in the middle its curve reaches 61,
    // the band 59.4.
    collar: (cloth) => cloth.shade('M-7 57Q0 65 7 57Z') + ribbedBand('M0 50Q4 50 5.8 48L7 56.4Q4 59.4 0 59.4')(cloth) },
  funnel: { ...close, stand: 46.5, collar: pair('M0 50.5Q5 50 7.6 47.4Q9.8 52 9.4 57Q5 61 0 61Z') },
  mandarin: { ...close, stand: 50,
    collar: (cloth) => bothSides(cloth.patch('M0 58.8Q.4 53.4 5.2 50.4L6.4 55.4Q4 58.6 0 58.8Z') + stroke('M.3 58.2Q.8 53.6 5.2 50.8', cloth.accent, 0.6)) },
  shirt: { depth: 65, half: 6, edge: 'L6 55', stand: 51.5, collar: pair('M0 65Q4.8 58.5 5.4 51.8Q8.4 54 10 57.4L8.2 69Q4.4 65 2.2 62.4Z') },
  peterPan: { depth: 61, half: 6.5, edge: 'Q6 60 6.5 55',
    collar: (cloth) => bothSides(raised(cloth, 'M0 61Q5.6 60 6.2 54.6L10.6 56.6C14 66 3 72.5 0 61Z', PAPER)) },
  bow: { ...close, stand: 51.5,
    collar: (cloth) => cloth.patch(symmetric('M0 55Q4 54.6 5.4 52L6.6 55.6Q4 59.4 0 59.4')) + place(0, 59.5, 1.1, 0, bow(cloth, 24)) },
  sailor: { depth: 76, half: 7, edge: 'L7 55.5',
    collar: (cloth) => bothSides(raised(cloth, 'M0 76L6.6 54.8L17.6 60Q13 72 0 79Z', cloth.accent) + stroke('M15.4 60Q11.4 70 2 76', PAPER, 0.5)) + place(0, 78.5, 0.75, 0, bow(cloth, 18, '#c9504a')) },
  wrap: { depth: 81, half: 8.5, edge: 'Q6.4 70 8.5 56.2',
    collar: (cloth) => cloth.shade('M0 81Q-5 95 -13 106L-13 109Q-3 98 1.5 80Z') + cloth.seam('M0 81Q-5 95 -13 106M-9 105Q2 98 9 86M-7 106.5Q4 103 12 96') },
  cross: { depth: 66, half: 6, edge: 'L6 55', stand: 51.5,
    // Not mirrored with `bothSides`, as one band must lie over the other. The flipped one comes
    // first and stops short near 1 72, where the long one then covers its end.
    collar: (cloth) => flipped(cloth.patch('M5.2 52L9 56Q5 66 -1 72L-3 67Q3.5 61 5.2 52Z', cloth.accent)) + raised(cloth, 'M5.2 52L9 56Q4 73 -15.6 92L-16.4 86.6Q2 69 5.2 52Z', cloth.accent) },
  lapel: { ...lapelled(96), collar: lapels('M5.6 52Q9.4 54.5 11 58L13.4 65L9.4 67.4L5.4 64Z', 'M5.4 63L9.4 67.4L14.6 68.4Q10 84 -.3 97Q3.8 80 5.4 63Z') },
  trench: { ...lapelled(84), collar: lapels('M5.6 51.5Q10.4 53.5 12.6 58L16.4 66L10 66.6L5 62.5Z', 'M5.2 62L10 66.6L17 70.4Q10 80 -.3 87Q3.4 74 5.2 62Z') },
  shawl: { ...lapelled(98), collar: pair('M5.6 52C12 55 16 66 14 74Q10 88 -.3 100Q5.4 78 5.6 52Z') },
  hood: { depth: 63, half: 7, edge: 'L7 55', stand: 45,
    collar: (cloth) => pair('M-.3 66Q7.4 58 7 45.5C13 46 18 53 16.6 59Q11 66.5 -.3 66Z')(cloth) + bothSides(cloth.seam('M3 64.4Q11 59 10.4 48') + stroke('M3.4 66Q4.6 74 3.8 82', darken(cloth.color, 0.35), 0.7)) },
} satisfies Record<string, Neckline>;

export type NeckName = keyof typeof NECKLINES;
/**
 * The return type widens the entry to `Neckline`, so callers can read `stand`, `bare` or `collar`
 * on entries that leave them out.
 */
export const necklineNamed = (name: NeckName): Neckline => NECKLINES[name];
