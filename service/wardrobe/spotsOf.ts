/*
 * Lists the details of a design that deserve a close-up. Clothing spots are worked out in the
 * space of the clothes and converted by `onFrontView`, while an accessory gets one spot around the
 * focus of its sketch. Other designs get an empty list.
 */
import compact from 'lodash/compact';
import { isAccessory } from './accessories/Accessory';
import type { Point } from './cloth/shapes';
import { sleeveEnd } from './cuts/sleeves';
import type { Design } from './Design';
import { onFrontView } from './drawClothing';
import { WAIST } from './figure/proportions';
import { isClothing, type Piece } from './Piece';

export type SpotName = 'collar' | 'cuff' | 'seam' | 'fabric' | 'hem' | 'craft';

/** A place on the front view that is worth a close look. */
export interface Spot {
  name: SpotName;
  at: Point;
  /** The side of the square around it that shows it well. */
  side: number;
}

function clothingSpots(piece: Piece): Spot[] {
  const { bodice, skirt, trousers } = piece.cut;
  const lower = skirt ?? trousers;
  // y grows downwards, so the larger hem is the lower one. A skirt with hem 200 puts the fabric
  // spot at y 154 and the hem spot at 196.
  const hem = Math.max(bodice?.hem ?? 0, lower?.hem ?? 0);
  const cuff = bodice && sleeveEnd(bodice.sleeve);
  const spot = (name: SpotName, point: Point, side: number): Spot => {
    const { at, scale } = onFrontView(piece, point);
    return { name, at, side: side * scale };
  };

  // Absent parts leave undefined entries, which `compact` drops.
  return compact([
    bodice && spot('collar', bodice.neck === 'sweetheart' ? [6, 80] : [5, 64], 44),
    cuff && spot('cuff', cuff, 30),
    lower && spot('seam', [-7, WAIST + 1], 38),
    spot('fabric', lower ? [11, (WAIST + hem) / 2] : [-9, 96], 20),
    spot('hem', [-11, hem - 4], 40),
  ]);
}

export function spotsOf(design: Design): Spot[] {
  if (isClothing(design)) return clothingSpots(design.piece);
  if (!isAccessory(design)) return [];
  const [x, y] = design.sketch().focus;
  return [{ name: 'craft', at: [100 + x, 150 + y], side: 90 }];
}
