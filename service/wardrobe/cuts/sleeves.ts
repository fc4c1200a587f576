/*
 * Turns a sleeve's name into a drawing by way of its girths, a list of widths at places along the
 * arm. The limb helpers change those widths into edge points for a given arm, so one entry fits
 * any pose. `drawSleeve` joins the edges to the armhole, shades the panel and sets the cuff at the
 * end. The two hanger functions read the same girths on the spread arms, so the layout follows
 * when a sleeve changes.
 */
import { first, last } from '../../core/nth';
import type { Cloth } from '../cloth/Cloth';
import { gathers, lineOf, ribs, stripOf } from '../cloth/folds';
import { type Point, through } from '../cloth/shapes';
import { alongLimb, besideLimb, edgesOf, type Girth, onLimb } from '../figure/limbs';
import { ARMS, type Limb } from '../figure/proportions';

interface Sleeve {
  /**
   * Listed from the shoulder down, as the last one is taken for the sleeve's end. Each holds the
   * place along the arm (1 is the elbow, 2 the wrist), the width outwards and the width inwards.
   * An inward width of 0 means there is no inner edge yet at that height.
   */
  girths: Girth[];
  /** What finishes it, drawn from the middle of its end. */
  cuff?: (cloth: Cloth) => string;
  /** Loose enough to fall in folds. */
  full?: boolean;
  /** Where seams run round it. */
  rings?: number[];
}

/**
 * Its origin is the sleeve's end, with y growing towards the hand. For 3.5 and 6 the top is 3.5 to
 * each side and the bottom 3.2; starting at -.4 makes it overlap the sleeve.
 */
const cuffPath = (half: number, length: number) =>
  `M${-half} -.4Q0 .6 ${half} -.4L${half - 0.3} ${length}Q0 ${length + 1} ${0.3 - half} ${length}Z`;
const buttoned = (cloth: Cloth) =>
  gathers(cloth, 0, 3, -5, 3) + cloth.patch(cuffPath(3.5, 6)) + cloth.button(1.6, 3.2, 0.6);
const ribbed = (cloth: Cloth) =>
  gathers(cloth, 0, 3, -4, 3) + cloth.patch(cuffPath(3.5, 7), cloth.color, ribs(cloth, 4, -1, 9));
const bound = (cloth: Cloth) => gathers(cloth, 0, 4, -5, 4) + cloth.patch(cuffPath(4.9, 2));
const vented = (cloth: Cloth) => [-3, -5.2, -7.4].map((y) => cloth.button(2.8, y, 0.6)).join('');
const strap = (cloth: Cloth) => cloth.patch('M-5 -9H5.1V-6.2H-5Z') + cloth.button(2, -7.6, 0.8);
const hemmed = (half: number) => (cloth: Cloth) =>
  cloth.stitches(`M${-half} -1.6Q0 -.4 ${half} -1.6`);

const COAT: Girth[] = [
  [0.2, 6, 0],
  [0.6, 6, 5.2],
  [1, 5.7, 5.4],
  [1.5, 5.2, 5],
  [1.98, 4.6, 4.5],
];

// biome-ignore format: one line a sleeve
const SLEEVES = {
  cap: { girths: [[0.1, 5.6, 0], [0.28, 6.2, 2]] },
  short: { girths: [[0.18, 5.6, 0], [0.52, 6.2, 5.2]], cuff: hemmed(5) },
  puff: { girths: [[-0.02, 7, 0], [0.25, 9.8, 0], [0.46, 8, 5.4], [0.56, 4.8, 4.6]], cuff: bound },
  flutter: { girths: [[0.1, 6.4, 0], [0.35, 9.4, 0], [0.56, 12, 5.6]], full: true },
  elbow: { girths: [[0.2, 5, 0], [0.6, 5.2, 4.6], [1, 4.7, 4.5], [1.36, 4.4, 4.2]], cuff: hemmed(4) },
  long: { girths: [[0.2, 5, 0], [0.6, 4.8, 4.3], [1, 4.2, 4], [1.4, 4, 3.8], [1.98, 2.9, 2.8]], cuff: hemmed(2.6) },
  shirt: { girths: [[0.2, 5.6, 0], [0.6, 5.8, 5], [1, 5.6, 5.2], [1.6, 5.5, 5], [1.83, 3.6, 3.5]], cuff: buttoned },
  bishop: { girths: [[0.12, 6.2, 0], [0.6, 6.2, 4.8], [1, 6.6, 5.2], [1.5, 8.4, 6.4], [1.74, 7, 5.6], [1.83, 3.5, 3.5]], cuff: buttoned, full: true },
  bell: { girths: [[0.2, 5, 0], [0.6, 4.8, 4.3], [1, 4.3, 4.1], [1.4, 5.2, 4.8], [1.9, 9, 8]], full: true },
  knit: { girths: [[0.22, 6.4, 0], [0.6, 6.6, 5.4], [1, 6.6, 5.8], [1.6, 6.2, 5.4], [1.82, 3.6, 3.5]], cuff: ribbed },
  tailored: { girths: COAT, cuff: vented },
  strapped: { girths: COAT, cuff: strap },
  puffed: { girths: [[0.2, 8, 0], [0.6, 8.4, 6], [1, 8, 6.6], [1.6, 7, 6.2], [1.86, 4.4, 4.2]], cuff: ribbed, rings: [0.35, 0.68, 1, 1.3, 1.6] },
  pipa: { girths: [[0.2, 5.6, 0], [0.6, 6, 5.5], [1, 6.6, 8], [1.6, 7, 12], [1.9, 5.6, 9], [1.98, 4.4, 4.4]], full: true, cuff: (cloth) => cloth.patch(cuffPath(4.5, 2), cloth.accent) },
  wide: { girths: [[0.2, 5.6, 0], [0.6, 6.4, 5.5], [1, 7.6, 8], [1.5, 10, 11], [2.04, 13, 14]], full: true, rings: [1.9] },
} satisfies Record<string, Sleeve>;

export type SleeveName = keyof typeof SLEEVES | 'none';

/** The middle of a sleeve's end on a hanger. */
export function sleeveEnd(name: SleeveName): Point | undefined {
  if (name === 'none') return undefined;
  // A little short of the end, to stay on the cloth: `long` ends at 1.98, so the point is taken at
  // 1.94.
  const { x, y } = alongLimb(ARMS.spread, last<Girth>(SLEEVES[name].girths)[0] - 0.04);
  return [x, y];
}

/** How far from the middle a sleeve reaches on a hanger. */
export function sleeveReach(name: SleeveName) {
  const girths: Girth[] = name === 'none' ? [] : SLEEVES[name].girths;
  // Never less than 30, which leaves room for the bodice when the sleeve is short or there is
  // none.
  return Math.max(30, ...edgesOf(ARMS.spread, girths).outer.map(([x]) => x + 2));
}

/** Sewn into the armhole between `shoulder` and `armpit`. */
export function drawSleeve(
  cloth: Cloth,
  name: keyof typeof SLEEVES,
  arm: Limb,
  shoulder: Point,
  armpit: Point,
) {
  const { girths, cuff, full, rings = [] }: Sleeve = SLEEVES[name];
  const [end, outerEnd, innerEnd] = last(girths);
  const { outer } = edgesOf(arm, girths);
  // Reversed because the outline comes back up this side, from the end to the armpit. At least one
  // girth must have an inward width above 0, or there is no point for the hem's curve to land on.
  const inner = edgesOf(
    arm,
    girths.filter((girth) => girth[2] > 0),
  ).inner.reverse();
  const cap: Point[] = name === 'puff' ? [] : [[shoulder[0] + 2.5, shoulder[1] + 2.6]];
  // The control point of the curve that closes the end, midway between its edges: for `flutter`,
  // (12 - 5.6) / 2 is 3.2 outwards. Full sleeves without a cuff sag by 0.13 rather than 0.03.
  const hem = besideLimb(arm, end + (full && !cuff ? 0.13 : 0.03), (outerEnd - innerEnd) / 2);
  const path =
    `${lineOf([shoulder, ...cap, ...outer])}Q${hem.join(' ')} ${first(inner).join(' ')}` +
    `${through([...inner, armpit])}Q${armpit[0] - 1} 70 ${shoulder.join(' ')}Z`;

  // The same share of its width all the way down: 1 is the outer edge, -1 the inner one.
  const line = (across: number) =>
    girths.map(([along, out, inward]) =>
      besideLimb(arm, along, across * (across > 0 ? out : inward || 4)),
    );
  // The strip runs on to -1.4, past the inner edge, so that no light sliver is left beside it.
  // Where the inward width is 0, `line` takes 4, which carries the shade up into the armhole.
  const underside = cloth.shade(stripOf(line(-0.5), line(-1.4)), 0.7);
  const folds = full
    ? cloth.shade(stripOf(line(0.3), line(0.52)), 0.7) +
      cloth.seam(lineOf(line(0.3).slice(-3)) + lineOf(line(-0.4).slice(-2)))
    : '';
  // Creases need a sleeve that passes the elbow: `elbow`, ending at 1.36, has them and `short`, at
  // 0.52, does not.
  const elbow =
    end > 1.2 && !full ? onLimb(arm, 1, cloth.seam('M-5 -1Q-2 -1 .5 1M-5 1.5Q-3 2 -1.5 3.5')) : '';
  const crown =
    name === 'puff' ? cloth.seam(`M${shoulder.join(' ')}q4 2 5.5 7m-6.3 -4.5q3 3 3.4 7`) : '';
  // Drawn 16 to each side, more than the widest girth of 14, so a ring spans any sleeve in the
  // table.
  const seams = rings.map((along) =>
    onLimb(
      arm,
      along,
      cloth.shade('M-16 -4Q0 1 16 -4V-1Q0 3 -16 -1Z', 0.7) + cloth.seam('M-16 -1Q0 3 16 -1'),
    ),
  );
  // The cuff stays outside the panel because it can reach beyond the sleeve's end.
  return (
    cloth.panel(path, underside + folds + elbow + crown + seams.join('')) +
    (cuff ? onLimb(arm, end, cuff(cloth)) : '')
  );
}
