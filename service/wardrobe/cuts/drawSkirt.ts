/*
 * Draws a skirt as SVG markup by cutting the shape's side profile at the hem and handing it to the
 * painter for that shape. The painters share outlineOf, which mirrors the side and bows the hem,
 * and differ in the folds, pleats or layers they put inside. drawSkirt then adds a waistband where
 * needed and the trims on top. Lists of positions across the skirt run from 1 at the right edge to
 * -1 at the left, and outlineOf relies on that order.
 */
import { first, last, nth } from '../../core/nth';
import type { Cloth } from '../cloth/Cloth';
import { fold, gathers, grain, lineOf, stripOf } from '../cloth/folds';
import {
  between,
  bothSides,
  cutAt,
  dot,
  type Point,
  place,
  stroke,
  through,
  times,
  widthAt,
} from '../cloth/shapes';
import { GOLD } from '../palette';
import { belt, bow, buttonRow, LEATHER, sash, waistband } from './fastenings';

/**
 * Shared by the side profiles, the pleats, the tier seams and the wrap's edge, so they all meet at
 * the same waist height.
 */
const TOP = 106;

/** The right side, from the waist down. */
// biome-ignore format: one line a shape
const SIDES = {
  flared: [[13, TOP], [23, 126], [34, 162], [44, 208], [53, 268]],
  aLine: [[13, TOP], [21.6, 130], [27.4, 168], [35, 232]],
  pleated: [[13, TOP], [21.8, 130], [31, 170], [45, 268]],
  horseFace: [[13, TOP], [22, 130], [31, 175], [46, 268]],
  tiered: [[13, TOP], [22.4, 128], [31, 168], [45, 264]],
  wrap: [[13, TOP], [21.6, 130], [27, 170], [38, 264]],
  pencil: [[13, TOP], [20.8, 129], [22.2, 148], [20.4, 180], [18, 210], [18, 268]],
  mermaid: [[13, TOP], [20.8, 129], [21.6, 148], [17.6, 184], [18.4, 202], [27, 232], [39, 264]],
} satisfies Record<string, Point[]>;

export interface Skirt {
  shape: keyof typeof SIDES;
  hem: number;
  /**
   * The names come from the keys of TRIMS, so adding a function there is enough to allow a new
   * trim.
   */
  trims: (keyof typeof TRIMS)[];
}

/** Where the folds reach the hem, from right to left; uneven, as cloth falls. */
const FLUTES = [1, 0.76, 0.47, 0.13, -0.2, -0.52, -0.79, -1];

/**
 * Gives count + 1 stops, both edges included: evenly(4) is 1, 0.5, 0, -0.5, -1.
 */
const evenly = (count: number) =>
  Array.from({ length: count + 1 }, (_, at) => 1 - (2 * at) / count);

/** A length of skirt whose hem swings out by `swing` between the `stops`. */
function outlineOf(side: Point[], stops: number[], swing: number) {
  const [half, hem] = last(side);
  // The hem hangs lowest in the middle and meets the side seams at their own height. With half 40
  // and hem 200, the centre sits at 205.2 and the edges at 200.
  const at = (across: number, lower = 0) =>
    `${half * across} ${hem + half * 0.13 * (1 - across ** 2) + lower}`;
  // Mapping makes a new array, so reversing it leaves the caller's side in order. The reversed
  // copy climbs from hem to waist, which lets the outline go on round without a jump.
  const left = side.map(([x, y]): Point => [-x, y]).reverse();
  // One curve for each gap between stops, its control point halfway and lower by `swing`. The
  // first stop must be 1, because the path arrives here from the right hem corner.
  const lobes = times(
    stops.length - 1,
    (index) =>
      `Q${at((nth(stops, index) + nth(stops, index + 1)) / 2, swing)} ${at(nth(stops, index + 1))}`,
  );
  return `${lineOf(side)}${lobes}${through(left)}Q0 ${first(side)[1] + 2} ${first(side).join(' ')}Z`;
}

function fluted(cloth: Cloth, side: Point[], from: number, swing: number) {
  const [half, hem] = last(side);
  // The two outermost flutes are the side seams themselves, so they get no fold. Starts are
  // staggered: from 110 to a hem of 200, the first three begin at 111.8, 128 and 115.4. Folds run
  // beyond the side's end because the hem bows down between the seams.
  const folds = FLUTES.slice(1, -1).map((across, index) =>
    fold(
      cloth,
      side,
      across,
      between(from, hem, nth([0.02, 0.2, 0.06], index)),
      hem + 8,
      half * 0.13,
    ),
  );
  // Of the shapes drawn this way, only flared (110, 4.4) passes both tests and gets gathers at the
  // waist.
  return cloth.panel(
    outlineOf(side, FLUTES, swing),
    folds.join('') + (from < 120 && swing > 3 ? gathers(cloth, 110, 12, 9) : ''),
  );
}

function pleated(cloth: Cloth, side: Point[], count: number, over = '') {
  const [, hem] = last(side);
  const line = (across: number) => grain(side, across, TOP, hem + 8);
  // Pleats stand 2 / count apart and each shadow is 0.8 / count wide, so it covers two fifths of a
  // pleat. For 16 pleats that is 0.05 out of 0.125.
  const pleats = evenly(count).map(
    (across) =>
      cloth.shade(stripOf(line(across), line(across + 0.8 / count))) +
      cloth.seam(lineOf(line(across))),
  );
  // `over` comes first in the markup, so the pleats' shadows and seams fall across it.
  return cloth.panel(outlineOf(side, evenly(count), 1.2), over + pleats.join(''));
}

function tiered(cloth: Cloth, { hem }: Skirt) {
  // A hem of 262 puts the seams at about 106, 159, 210.5 and 262.
  const seams = [0, 0.34, 0.67, 1].map((share) => between(TOP, hem, share));
  return times(3, (index) => {
    // Index 0 is the bottom tier and 2 the top, so each upper tier is painted over the one below.
    // The lower two start 3 higher than their seam to tuck under it.
    const [from, to] = [nth(seams, 2 - index), nth(seams, 3 - index)];
    const top = index === 2 ? from : from - 3;
    const side = grain(SIDES.tiered, 1, top, to).map(
      ([x, y], at): Point => [x + at * 0.5 - (index === 2 ? 0 : 0.6), y],
    );
    const folds = evenly(9)
      .slice(1, -1)
      .map((across, at) => fold(cloth, side, across, from + (at % 2) * 9, to + 7, 2.4));
    const overhang =
      index === 2
        ? ''
        : cloth.shade(`M-50 ${from - 4}H50V${from}Q0 ${from + 14} -50 ${from}Z`, 0.8);
    return cloth.panel(outlineOf(side, evenly(9), 2.2), folds.join('') + overhang);
  });
}

function wrapped(cloth: Cloth, side: Point[]) {
  const [half, hem] = last(side);
  // The flap's free edge, from the right hem corner up to the left of the waist. It begins with a
  // curve command and no starting point, so whatever precedes it must end at that corner.
  const edge = `C${half * 0.2} ${hem + 4} -14 ${hem - 40} -12.6 ${TOP}`;
  const flap = `${lineOf(side)}${edge}Z`;
  const pulls = `M-10 112Q4 126 16 156M-11 114Q2 150 ${half * 0.55} ${hem - 22}`;
  // Order makes the overlap: the skirt beneath, then the flap's shadow shifted by (-1.4, 1), then
  // the flap, which leaves just a rim of shadow showing.
  return (
    fluted(cloth, side, 130, 2.5) +
    place(-1.4, 1, 1, 0, cloth.shade(`M${half * 0.9} ${hem}${edge}Z`)) +
    cloth.panel(
      flap,
      cloth.seam(pulls) +
        cloth.shade(`M-11 114Q2 150 ${half * 0.55} ${hem - 22}Q6 146 -11 114Z`) +
        fold(cloth, side, 0.76, 140, hem + 4, 4),
    )
  );
}

/** Pleats at the sides, a flat panel in front, and a border woven in gold. */
function horseFace(cloth: Cloth, side: Point[]) {
  const [, hem] = last(side);
  const row = (lift: number) => `M-48 ${hem - lift}Q0 ${hem - lift + 12} 48 ${hem - lift}`;
  const cloud =
    stroke('M-3.6 2Q-5.4-1.4-2-1.4Q0-5 2-1.4Q5.4-1.4 3.6 2Q0 0-3.6 2ZM0 3V6', GOLD, 0.7) +
    dot(0, -6, 0.7, GOLD);
  // The squared term bends the line of clouds like the gold rows. The middle cloud sits at hem -
  // 13 and the outer ones about 5 higher, as a row is at x = 44.
  const border =
    stroke(row(6) + row(30), GOLD, 2.2) +
    stroke(row(9.5) + row(33.5) + row(62) + row(65), GOLD, 0.6) +
    times(9, (at) => place(at * 11 - 44, hem - 13 - (at - 4) ** 2 * 0.32, 1, 0, cloud));
  return (
    pleated(cloth, side, 20, border) +
    cloth.panel(
      stripOf(grain(side, -0.36, TOP, hem + 5.4), grain(side, 0.36, TOP, hem + 5.4)),
      border,
    )
  );
}

function drawShape(cloth: Cloth, skirt: Skirt) {
  const { shape, hem } = skirt;
  // Tiered takes the whole skirt instead of this cut side, since it samples its profile tier by
  // tier. There is no default case, so a shape without one here would return undefined.
  const side = cutAt(SIDES[shape], hem);
  switch (shape) {
    case 'flared':
      return fluted(cloth, side, 110, 4.4);
    case 'mermaid':
      return fluted(cloth, side, 180, 4);
    case 'aLine':
      return hem > 190 ? fluted(cloth, side, 122, 1.8) : plain(cloth, side);
    case 'pencil':
      return plain(cloth, side);
    case 'pleated':
      return pleated(cloth, side, hem > 190 ? 16 : 9);
    case 'tiered':
      return tiered(cloth, skirt);
    case 'wrap':
      return wrapped(cloth, side);
    case 'horseFace':
      return horseFace(cloth, side);
  }
}

function plain(cloth: Cloth, side: Point[]) {
  const [half, hem] = last(side);
  const darts = bothSides(cloth.seam('M7 110L9.6 124'));
  // The control point carries twice the hem's drop because a quadratic curve goes halfway to it.
  // That keeps the stitching 2.5 above the hem in the middle as well as at the sides.
  const stitches = cloth.stitches(
    `M${-half} ${hem - 2.5}Q0 ${hem + half * 0.26 - 2.5} ${half} ${hem - 2.5}`,
  );
  return cloth.panel(
    outlineOf(side, evenly(6), 0.1),
    darts +
      stitches +
      fold(cloth, side, -0.55, 134, hem + 5, 3) +
      fold(cloth, side, 0.6, 142, hem + 5, 3),
  );
}

const TRIMS = {
  buttons: (cloth, hem) =>
    cloth.seam(`M1.9 110V${hem + 3.5}`) + buttonRow(cloth, 0, 116, hem - 8, 13, 1.05),
  pockets: (cloth) =>
    bothSides(cloth.seam('M9 111Q10 122 19 123') + cloth.stitches('M7.8 111Q9 123.4 19.4 124.4')),
  slit: (cloth, hem) => cloth.inside(`M9 ${hem - 26}L11.4 ${hem + 1.5}L7.6 ${hem + 2}Z`),
  belt: (cloth) => belt(cloth, 13.4, 3, LEATHER),
  sash: (cloth) => sash(cloth, 13.4, 4.5),
  sideTie: (cloth) => place(-11, 108.5, 0.9, 8, bow(cloth, 28)),
} satisfies Record<string, (cloth: Cloth, hem: number) => string>;

/**
 * Half the width at the hem, from the profile alone, without the swing between folds.
 */
export const skirtReach = ({ shape, hem }: Skirt) => widthAt(SIDES[shape], hem);

/** `alone`: not sewn to a bodice, so that it needs a waistband. */
export const drawSkirt = (cloth: Cloth, skirt: Skirt, alone: boolean) =>
  drawShape(cloth, skirt) +
  (alone ? waistband(cloth, 13.2, 5) : '') +
  skirt.trims.map((trim) => TRIMS[trim](cloth, skirt.hem)).join('');
