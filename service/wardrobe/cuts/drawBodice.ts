/*
 * Builds the SVG markup of a garment's upper part from a Bodice description. drawBodice cuts the
 * fit's side profile at the hem, traces half an outline from the neckline over shoulder and armpit
 * down to the hem, and mirrors it about x = 0. drapeOf chooses the shading inside that outline,
 * while hemPath and backPath shape the lower edge and the inner back. Points are half-widths from
 * the centre line paired with a y that grows downwards.
 */
import { first, last } from '../../core/nth';
import type { Cloth } from '../cloth/Cloth';
import { fold, gathers } from '../cloth/folds';
import { bothSides, cutAt, type Point, symmetric, through } from '../cloth/shapes';
import { eachLimb } from '../figure/limbs';
import { type Pose, WAIST } from '../figure/proportions';
import { type Neckline, type NeckName, necklineNamed } from './necklines';
import { drawSleeve, type SleeveName } from './sleeves';
import { drawBands, drawMarks, type TrimName } from './trims';

/** The right side, from the armpit down. */
// biome-ignore format: one line a fit
const FITS = {
  darted: [[17.2, 80], [17.2, 87], [13.3, 105], [13.2, 108]],
  fitted: [[17.4, 80], [17.5, 88], [15.4, 107], [21.4, 129], [23, 140]],
  tucked: [[18, 81], [18.2, 92], [16.6, 102], [13, 108]],
  tight: [[17, 80], [17, 87], [13, 107], [20.6, 131], [21.4, 146], [18, 184], [15.8, 210], [16, 235], [19, 262]],
  sheath: [[17.3, 80], [17.3, 87], [13.5, 107], [21, 131], [22.4, 148], [20.8, 180], [18.2, 210], [17.4, 235]],
  straight: [[17.6, 80], [18, 90], [18.6, 108], [23.4, 140], [27.5, 176]],
  easy: [[18.4, 82], [18.4, 92], [17.8, 108], [22, 129], [23.8, 146]],
  loose: [[20, 84], [21.2, 100], [22, 120], [23.2, 146]],
  tailored: [[18.6, 82], [18, 90], [15.2, 108], [22.2, 130], [24.6, 146]],
  belted: [[19, 83], [18.6, 92], [15, 108], [23.4, 133], [29.5, 176], [35, 232]],
  roomy: [[20, 84], [20.6, 105], [24.4, 138], [27.4, 180], [30, 232]],
  puffed: [[22, 85], [24.4, 105], [25.4, 124], [24, 140]],
} satisfies Record<string, Point[]>;

export type Fit = keyof typeof FITS;

/** Whatever hangs from the shoulders, from a camisole to a coat. */
export interface Bodice {
  neck: NeckName;
  sleeve: SleeveName;
  fit: Fit;
  /**
   * The y of the lower edge on the scale of FITS, not a length: 128 lies 20 below the darted fit's
   * last point at 108.
   */
  hem: number;
  edge?: 'shirttail' | 'points';
  trims: TrimName[];
}

/**
 * Continues the half outline from the side seam to the centre, so it must end at x = 0. With a hem
 * of 128, 'points' dips to 137 at x = 5.5 and rises to 129 in the middle.
 */
function hemPath({ hem, edge }: Bodice, half: number) {
  if (edge === 'points') return `Q12 ${hem + 2} 5.5 ${hem + 9}L0 ${hem + 1}`;
  const drop = edge === 'shirttail' ? 6 : 2.4;
  return `Q${half * 0.6} ${hem + drop} 0 ${hem + drop}`;
}

/** The inside of the back, which shows through the neck on a hanger. */
function backPath({ half, depth, bare, stand }: Neckline) {
  if (stand)
    return symmetric(
      `M0 ${stand - 0.6}Q4 ${stand - 0.6} ${half - 0.5} ${stand + 0.3}L${half + 1} 58L${half} ${depth}L0 ${depth + 2}`,
    );
  if (bare) return symmetric('M0 77Q10 77 15 78L15 84L0 84');
  // A wider neck starts lower on the shoulder slope: a half-width of 6 gives 55.2, and 16 gives
  // 59.5.
  const top = 55.2 + (half - 6) * 0.43;
  return symmetric(
    `M0 ${top + 2}Q${half / 2} ${top + 2} ${half} ${top}L${half + 1} ${depth + 1}L0 ${depth + 2}`,
  );
}

function drapeOf(cloth: Cloth, { hem, fit }: Bodice, side: Point[]) {
  const underBust = bothSides(cloth.shade('M18 82Q11.5 94 14 116Q15 98 18 82Z', 0.6));
  // The order of these tests matters. A tucked bodice leaves here with gathers alone, and a tight
  // one with a hem under 150 takes the short folds below, never reaching the hip creases.
  if (fit === 'tucked') return gathers(cloth, WAIST - 2, 12, -9, 6);
  if (hem <= WAIST) return underBust + bothSides(cloth.seam('M7 107L8.4 92'));
  if (hem < 150)
    return (
      underBust +
      (fit === 'puffed'
        ? ''
        : fold(cloth, side, -0.66, 102, hem + 4, 2) + fold(cloth, side, 0.6, 110, hem + 4, 2.4))
    );
  if (fit === 'tight' || fit === 'sheath') {
    const hipCreases = cloth.shade(
      'M-21 136Q-8 146 8 145Q-8 149 -21 136ZM21 150Q10 160 -4 161Q11 163 21 150Z',
      0.7,
    );
    return underBust + hipCreases + fold(cloth, side, -0.4, hem - 40, hem + 4, 2.5);
  }
  return (
    underBust +
    fold(cloth, side, -0.62, 116, hem + 4, 4.5) +
    fold(cloth, side, 0.2, 140, hem + 4, 3) +
    fold(cloth, side, 0.62, 118, hem + 4, 4.5)
  );
}

/** In three layers, since the wearer stands between them. */
export function drawBodice(cloth: Cloth, bodice: Bodice, pose: Pose, outer: boolean) {
  const { sleeve, hem, trims } = bodice;
  const neck = necklineNamed(bodice.neck);
  const side = cutAt(FITS[bodice.fit], hem);
  const armpit = first(side);
  // Fits that begin wider than 19.5 at the armpit (loose, roomy, puffed) push the shoulder point
  // out too. Without a sleeve it moves in to 17.6.
  const shoulder: Point = sleeve === 'none' ? [17.6, 60.2] : [armpit[0] > 19.5 ? 20.6 : 19.4, 61.2];
  // A bare neck has no shoulder to go round, so the line runs straight from the neckline to the
  // armpit.
  const armhole = neck.bare ? 'L' : `L${shoulder.join(' ')}Q${sleeve === 'none' ? 14 : 17} 73 `;
  const outline = symmetric(
    `M0 ${neck.depth}${neck.edge}${armhole}${armpit.join(' ')}${through(side)}${hemPath(bodice, last(side)[0])}`,
  );
  // Trims get the uncut profile and the hem separately, unlike the outline, which uses the cut
  // side.
  const frame = { side: FITS[bodice.fit], neckDepth: neck.depth, hem, outer };
  // Wide fits are capped here, so a puffed armpit at 22 still gives the sleeve an underarm at
  // 18.6.
  const underarm: Point = [Math.min(armpit[0], 18.6), armpit[1]];
  const sleeves =
    sleeve === 'none'
      ? ''
      : eachLimb(pose.arms, (arm) => drawSleeve(cloth, sleeve, arm, shoulder, underarm));
  // Later markup paints over earlier: marks lie within the panel, then comes the collar, then the
  // bands. The empty-string fallback keeps "undefined" out of the markup when a neckline has no
  // collar.
  return {
    back: cloth.inside(backPath(neck)),
    body:
      cloth.panel(outline, drapeOf(cloth, bodice, side) + drawMarks(cloth, frame, trims)) +
      (neck.collar?.(cloth) ?? '') +
      drawBands(cloth, frame, trims),
    sleeves,
  };
}
