/*
 * Draws trousers as SVG markup, one leg at a time along the limbs of the pose, so the cloth
 * follows the wearer's stance. girthsOf turns leg style and hem into widths at stations along the
 * limb, and drawLeg uses the same stations for the outline, creases and cuff. drawTrousers adds
 * the fly and waist fittings over both legs when there is no bodice.
 */
import { first, last } from '../../core/nth';
import type { Cloth } from '../cloth/Cloth';
import { lineOf, stripOf } from '../cloth/folds';
import { between, bothSides, type Point, through } from '../cloth/shapes';
import { besideLimb, eachLimb, edgesOf, type Girth, onLimb } from '../figure/limbs';
import type { Limb, Pose } from '../figure/proportions';
import { lighten } from '../palette';
import { belt, LEATHER, sash, waistband } from './fastenings';

/** Half a leg's width at the thigh, the knee and the hem. */
const LEGS = {
  wide: [11.8, 12.2, 13],
  straight: [10.6, 8.6, 8],
  tapered: [11, 8.2, 5.2],
  slim: [9.8, 6.4, 4.6],
  flared: [9.8, 6.2, 10],
  shorts: [11.6, 12, 12],
} satisfies Record<string, [number, number, number]>;

export interface Trousers {
  leg: keyof typeof LEGS;
  hem: number;
  trims: ('creases' | 'jeans' | 'cuffs' | 'belt' | 'sash')[];
}

function girthsOf({ leg, hem }: Trousers): Girth[] {
  const [thigh, knee, foot] = LEGS[leg];
  // Turns a hem's y into a position along the limb, where 1 is the knee: 201 gives 1, 268 about
  // 2.03 and the shorts' 162 gives 0.4.
  const end = (hem - 136) / 65;
  if (leg === 'shorts')
    return [
      [end / 2, thigh + 1, thigh - 1.6],
      [end, foot + 1.6, foot - 2],
    ];
  // A slim leg keeps more of its knee width at the calf, 6.04 between 6.4 and 4.6, and narrows
  // late.
  const calf = between(knee, foot, leg === 'slim' ? 0.2 : 0.42);
  // Stations must increase, so this branch needs a hem below the knee, at a y over 201. For 268
  // they are 0.3, 1, about 1.52 and 2.03.
  return [
    [0.3, thigh + 0.6, thigh - 0.8],
    [1, knee, knee * 0.86],
    [(1 + end) / 2, calf, calf * 0.86],
    [end, foot, foot * 0.86],
  ];
}

function drawLeg(cloth: Cloth, trousers: Trousers, limb: Limb) {
  const { trims, leg } = trousers;
  const girths = girthsOf(trousers);
  const [end, out, inward] = last(girths);
  const { outer, inner } = edgesOf(limb, girths);
  // Runs from the hem up the inside of the leg to the crotch. The reversal happens in place, so
  // `inner` must not be read afterwards as running downwards.
  const up: Point[] = [...inner.reverse(), [0, 146]];
  const path = `M0 107L${lineOf([[13, 106], [20.8, 130], ...outer]).slice(1)}Q${besideLimb(limb, end + 0.04, 0).join(' ')} ${first(up).join(' ')}${through(up)}Z`;

  // A line down the leg at a share of its half-width, 0 being the middle and negative the inner
  // side.
  const line = (across: number): Point[] => [
    [7 + across * 3, 112],
    ...girths.map(([along, half]) => besideLimb(limb, along, half * across)),
  ];
  // Entries whose condition fails are false and are filtered out before joining, or "false" would
  // end up in the markup. Knee creases need end > 1, so shorts get none.
  const marks = [
    cloth.shade(
      stripOf([[0, 140], ...line(-0.55).slice(1)], [[-3, 140], ...line(-1.3).slice(1)]),
      0.6,
    ),
    cloth.seam('M1 145Q5 143.5 8 140'),
    leg === 'wide' && cloth.shade(stripOf(line(0.4), line(0.62)), 0.7),
    trims.includes('creases') &&
      cloth.light(stripOf(line(0), line(0.35))) + cloth.seam(lineOf(line(0))),
    trims.includes('jeans')
      ? cloth.light(stripOf(line(-0.3), line(0.4))) +
        cloth.seam('M8 110Q9 120 18 120.5') +
        cloth.stitches(`M6.8 110Q8 121.4 18.6 122${lineOf(line(0.88).slice(1))}`)
      : cloth.seam('M11.5 110Q13.5 120 19.6 127'),
    end > 1 && leg !== 'wide' && onLimb(limb, 1, cloth.seam('M-6 1Q-3 3.5 1 3M-5 5Q-3 6.5 -1 6.4')),
  ];
  const cuffColor = trims.includes('jeans') ? lighten(cloth.color, 0.45) : undefined;
  // Drawn around the origin, then set on the limb at the hem. It is 0.3 wider than the leg on both
  // sides to cover the edge.
  const cuff = `M${-inward - 0.3} -4.4Q0 -2.4 ${out + 0.3} -4.4V.2Q0 2.8 ${-inward - 0.3} .2Z`;
  return (
    cloth.panel(path, marks.filter(Boolean).join('')) +
    (trims.includes('cuffs') ? onLimb(limb, end, cloth.patch(cuff, cuffColor)) : '')
  );
}

/** `alone`: not sewn to a bodice, so that they need a waistband and a fly. */
export function drawTrousers(cloth: Cloth, trousers: Trousers, pose: Pose, alone: boolean) {
  const legs = eachLimb(pose.legs, (limb) => drawLeg(cloth, trousers, limb));
  // Leaving here also skips the belt and sash trims, which a garment with a bodice does not get
  // from its trousers.
  if (!alone) return legs;
  const { trims } = trousers;
  // The belt is painted over the waistband and the two loops over the belt. Without a belt, a
  // button closes the waist.
  return (
    legs +
    cloth.stitches('M3.6 111V128Q3.6 132 0 133') +
    waistband(cloth, 13.2, 5) +
    (trims.includes('belt') ? belt(cloth, 13.4, 3, LEATHER) : cloth.button(0, 108.6, 1.05)) +
    bothSides(cloth.patch('M7.6 105.4h1.3v6h-1.3Z')) +
    (trims.includes('sash') ? sash(cloth, 13.4, 0) : '')
  );
}
