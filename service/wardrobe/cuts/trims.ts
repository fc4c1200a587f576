/*
 * Draws the details of a bodice, such as fastenings, pockets and belts, from a list of names.
 * Every trim is a function of the cloth and a frame of measures, and returns a piece of SVG. The
 * trims are split over two tables, and `drawMarks` and `drawBands` each take the same list and
 * pass over the names that belong to the other. Within a table the order of the names is the order
 * of painting, so a later trim covers an earlier one.
 */
import type { Cloth } from '../cloth/Cloth';
import { bandPath, gathers, grain, lineOf, ribs } from '../cloth/folds';
import { bothSides, dot, fill, type Point, place, stroke, times, widthAt } from '../cloth/shapes';
import { WAIST } from '../figure/proportions';
import { darken, mix } from '../palette';
import { belt, bow, buttonRow, LEATHER, sash, waistband, zip } from './fastenings';

/** What a trim needs to know of the bodice that it goes on. */
interface Frame {
  /**
   * The right-hand outline; `widthAt` reads half the bodice's width from it at a given height.
   */
  side: Point[];
  neckDepth: number;
  hem: number;
  outer: boolean;
}

type Trim = (cloth: Cloth, frame: Frame) => string;

/**
 * The extra 0.4 lets a band stand out a little beyond the bodice on both sides.
 */
const atWaist = ({ side }: Frame) => widthAt(side, WAIST) + 0.4;
/**
 * Keeps pockets 21 above the hem of a short bodice but no lower than 134 on a long one: a hem at
 * 130 gives 109, one at 170 gives 134.
 */
const pocketLine = ({ hem }: Frame) => Math.min(hem - 21, 134);
/**
 * Goes 3 beyond the hem, since the hem's curve hangs lower in the middle than at the sides.
 */
const opening = (cloth: Cloth, x: number, from: number, hem: number) =>
  cloth.shade(`M${x} ${from}V${hem + 3}h1.2V${from}Z`) + cloth.seam(`M${x} ${from}V${hem + 3}`);
const placket = (cloth: Cloth, from: number, to: number) =>
  cloth.patch(`M-1.7 ${from}H1.7V${to}H-1.7Z`) + buttonRow(cloth, 0, from + 4, to - 6, 10, 0.8);

const frog = ({ accent }: Cloth) => stroke('M-2.6 0H2.6', accent, 0.8) + dot(0, 0, 0.85, accent);

const tulip = (color: string) =>
  stroke('M0 0Q.6 8 0 15', '#6f9070', 0.6) +
  fill('M0 14Q.5 7 5 5Q4.5 12 0 14Z', '#8fae8b') +
  fill('M0 1C-4 1-3.8-4-3-6.4L-1.2-4.4L0-6.8L1.2-4.4L3-6.4C3.8-4 4 1 0 1Z', color);

/** These lie on the cloth and end at its edge. */
// biome-ignore format: one entry a trim
const MARKS = {
  // The point at height 88 is written twice, as the end of the curve from the armhole and as the
  // start of the line down to the hem. Both must stay the same or the seam breaks there.
  seams: (cloth, { side, hem }) => bothSides(cloth.seam(`M17 72Q9.5 77 ${widthAt(side, 88) * 0.5} 88${lineOf([[widthAt(side, 88) * 0.5, 88], ...grain(side, 0.5, 106, hem + 3)])}`)),
  // A long bodice that is not outerwear gets its buttons without an opening down the front. Past a
  // hem of 150 the row stops at 104; otherwise it stops 6 above the hem, so at 124 for a hem of
  // 130.
  buttons: (cloth, { neckDepth, hem, outer }) =>
    (hem > 150 && !outer ? '' : opening(cloth, 1.9, neckDepth, hem)) + buttonRow(cloth, 0, neckDepth + 4, hem > 150 ? 104 : hem - 6, outer ? 12 : 9, outer ? 1.25 : 0.9),
  placket: (cloth, { neckDepth, hem }) => placket(cloth, neckDepth, hem + 3),
  shortPlacket: (cloth, { neckDepth }) => placket(cloth, neckDepth, neckDepth + 18),
  oneButton: (cloth, { neckDepth, hem }) =>
    opening(cloth, 0, neckDepth, hem) + cloth.inside(`M0 ${hem - 20}Q.5 ${hem} 7 ${hem + 3}H-7Q-.5 ${hem} 0 ${hem - 20}Z`) + buttonRow(cloth, -1.6, neckDepth + 6, neckDepth + 16, 10, 1.2),
  // The front closes off-centre at -8, while the two rows stay even about the middle. They start
  // no higher than 95: a neck depth of 84 would give 91 and is moved down, one of 96 gives 103.
  double: (cloth, { neckDepth, hem }) =>
    cloth.seam(`M0 ${neckDepth}L-8 ${neckDepth + 7}`) + opening(cloth, -8, neckDepth + 7, hem) + bothSides(buttonRow(cloth, 5.2, Math.max(neckDepth + 7, 95), hem > 150 ? 134 : 122, hem > 150 ? 19 : 15, 1.25)),
  // The four heights are fixed at 78, 93, 108 and 123, whatever the neck or hem, so this suits a
  // bodice that reaches below the last one.
  toggles: (cloth, { neckDepth, hem }) => opening(cloth, 0, neckDepth, hem) + times(4, (at) =>
    place(0, 78 + at * 15, 1, 0, bothSides(stroke('M0 0H6', cloth.accent, 0.5) + cloth.patch('M5 0L8.5 -1.8V1.8Z', LEATHER)) + cloth.patch('M-.4 -2.6Q1.8 0 .2 2.8Q-1.4 0 -.4 -2.6Z', '#ead6b0'))),
  zip: (_, { hem }) => zip(`M0 58V${hem + 3}`),
  bikerZips: (_, { hem }) => zip(`M0 86L-6 93V${hem}M8 104L13 96M-10 104L-14.5 97M8 87L14 84.5`),
  frogs: (cloth) => stroke('M0 59Q-3 68 -10 68.5T-17.5 80', cloth.accent, 0.7) +
    place(0, 60.5, 1, 0, frog(cloth)) + place(-6.5, 67.4, 1, 65, frog(cloth)) + place(-14, 71, 1, 40, frog(cloth)),
  edging: (cloth, { side, neckDepth, hem }) => {
    // One path with three parts, for neck, front and hem. The neck's part is fixed and fits a
    // round opening: it dips to 64.2 for a depth of 63, and the front then starts at 64.5.
    const path = `M-9.2 56.4Q-8.4 64.2 0 64.2T9.2 56.4M0 ${neckDepth + 1.5}V${hem + 2}M${-widthAt(side, hem)} ${hem - 1}Q0 ${hem + 3.6} ${widthAt(side, hem)} ${hem - 1}`;
    return stroke(path, cloth.accent, 2);
  },
  chestPockets: (cloth) => bothSides(cloth.patch('M6 78H14V86L10 87.6L6 86Z') + cloth.patch('M5.7 77H14.3V79.6L10 81L5.7 79.6Z') + cloth.button(10, 79.2, 0.65)),
  flapPockets: (cloth, frame) => bothSides(place(9, Math.min(pocketLine(frame), 128), 1, -4, cloth.shade('M0 1H10.4V5H.4Z') + cloth.patch('M0 0H10L10.3 3.8H.8Q0 3.8 0 3Z'))),
  patchPockets: (cloth, frame) => bothSides(place(7.5, pocketLine(frame), 1, -2, cloth.patch('M0 0H11V10Q11 12 9 12H2Q0 12 0 10Z') + cloth.stitches('M.6 2.4H10.6'))),
  // On a long bodice they slant at a fixed height; on a short one they lie nearly level and follow
  // the hem.
  weltPockets: (cloth, frame) => bothSides(frame.hem > 150 ? cloth.patch('M15 124L17 123.5L20.4 138L18.4 138.5Z') : cloth.patch(`M7 ${frame.hem - 16}l8.5 -1.2l.3 1.8l-8.5 1.2Z`)),
  kangaroo: (cloth) => cloth.patch('M-9 109H9Q10 118 15 121V129H-15V121Q-10 118 -9 109Z') + cloth.stitches('M-7.5 110.4H7.5'),
  epaulettes: (cloth) => bothSides(cloth.patch('M11 58.4L20.4 62.2L19.6 64.2L10.4 60.4Z') + cloth.button(18, 62.3, 0.6)),
  tucks: (cloth) => bothSides(cloth.seam('M4.4 66V94M6.4 66V92M8.4 64V90')),
  // Built from the bottom up, from 92 to 60, so that each tier falls over the one below. They grow
  // from 0.8 to 1.15 on the way.
  ruffles: (cloth) => bothSides(times(6, (at) => place(1.5, 92 - at * 6.4, 0.8 + at * 0.07, 0, cloth.patch('M0 0Q5 0 5.6 5Q4.6 8.4 2.6 7.4Q1 9 0 8Z') + cloth.seam('M.6 2L2.6 7')))),
  smocking: (cloth) => cloth.stitches(times(6, (at) => `M-18 ${78 + at * 4.4}q18 3 36 0`)) + gathers(cloth, 73.5, 10, 3.5),
  drape: (cloth) => cloth.light('M-15 108Q0 132 20 137Q0 139 -15 108Z') + cloth.shade('M-14 104Q2 118 19 119Q0 123 -14 104ZM-15 114Q-4 146 19 164Q-8 152 -15 114Z') + cloth.seam('M-11 74Q0 92 11 74M-12 80Q0 99 12 80M-14 104Q-2 119 12 120'),
  slit: (cloth, { hem }) => cloth.inside(`M9 ${hem - 30}L12.4 ${hem + 3}H7.6Z`),
  // The links are 7 apart but 10.2 long, so each overlaps the one before. Eleven of them run from
  // 58 to about 138.
  cables: (cloth, { hem }) => [-10.5, 0, 10.5].map((x) =>
    place(x, 58, 1, 0, cloth.shade(`M-3.6 0h7.2V${hem}h-7.2Z`, 0.45) + times(11, (at) => cloth.patch(`M-2.2 ${at * 7}c0 4 4.4 3 4.4 8q-1 2 -2.2 2.2c0 -5 -4 -5 -2.2 -10.2Z`, cloth.color)))).join(''),
  // As many as fit above the hem: for 130, 64 / 12.5 rounds down to 5, placed from 72 to 122.
  baffles: (cloth, { hem }) => times(Math.floor((hem - 66) / 12.5), (at) =>
    place(0, 72 + at * 12.5, 1, 0, cloth.shade('M-40 -4Q0 2 40 -4V-1Q0 5 -40 -1Z') + cloth.light('M-40 1Q0 7 40 1V5Q0 11 -40 5Z') + cloth.seam('M-40 -1Q0 5 40 -1'))),
  tulips: (cloth) => place(-5.5, 84, 0.85, -16, tulip('#e9b455')) + place(5.5, 84.5, 0.8, 16, tulip(mix(cloth.accent, '#f6d3c8', 0.6))) + place(0, 81, 1.05, 0, tulip(cloth.accent)),
} satisfies Record<string, Trim>;

/** These go round the bodice or hang from it. */
// biome-ignore format: one entry a trim
const BANDS = {
  // The ribs start 1 above the band and end 4 below it, so none stops short inside it.
  ribHem: (cloth, { side, hem }) => cloth.patch(bandPath(hem - 5, 7, widthAt(side, hem - 5), widthAt(side, hem)), cloth.color, ribs(cloth, 26, hem - 6, hem + 6)),
  hemBand: (cloth, { side, hem }) => cloth.patch(bandPath(hem - 3, 4.4, widthAt(side, hem))) + cloth.button(0, hem + 0.4, 1.05) + bothSides(cloth.stitches(`M8.5 89L7.5 ${hem - 3}M12 89L11.5 ${hem - 3}`)),
  band: (cloth, frame) => waistband(cloth, atWaist(frame), 5, mix(darken(cloth.color, 0.1), cloth.accent, 0.12)),
  girdle: (cloth, frame) => waistband(cloth, atWaist(frame) + 0.3, 7, cloth.accent),
  // Outerwear passes no colour and leaves the choice to `belt`.
  belt: (cloth, frame) => belt(cloth, atWaist(frame), 4.2, frame.outer ? undefined : LEATHER),
  slimBelt: (cloth, frame) => belt(cloth, atWaist(frame), 2.2, '#b98a5e'),
  sash: (cloth, frame) => sash(cloth, atWaist(frame), 4.5),
  sideTie: (cloth, frame) => waistband(cloth, atWaist(frame), 3) + place(-11, 108.5, 0.9, 8, bow(cloth, 28)),
  ribbons: (cloth) => place(0, 109, 1.1, 0, bow(cloth, 84, cloth.color)),
} satisfies Record<string, Trim>;

export type TrimName = keyof typeof MARKS | keyof typeof BANDS;

/**
 * A name the table lacks gives an empty string. With `buttons` and `belt`, `drawMarks` draws just
 * the first and `drawBands` just the second, which is why the record is partial.
 */
const drawFrom =
  (table: Partial<Record<TrimName, Trim>>) => (cloth: Cloth, frame: Frame, names: TrimName[]) =>
    names.map((name) => table[name]?.(cloth, frame) ?? '').join('');

export const drawMarks = drawFrom(MARKS);
export const drawBands = drawFrom(BANDS);
