import { inked, place } from './cloth/shapes';
import type { Design } from './Design';
import { drawDressed } from './figure/drawDressed';
import { isClothing } from './Piece';

/**
 * Where things are on her, on the sheet of 200 × 300; left and right as the viewer sees them.
 * With an odd `look` her left hand rests on her hip, away from its anchors; all else never moves.
 */
export const FIGURE = {
  /** The middle of the skull; her hair stands about 2.5 above and beside it. */
  head: { x: 100, y: 33, width: 20, height: 27 },
  eyes: { x: 100, y: 34, apart: 8.6 },
  /** The lobes. */
  ears: { left: { x: 90, y: 38 }, right: { x: 110, y: 38 } },
  /** Where the neck meets the shoulders. */
  neck: { x: 100, y: 56, width: 11 },
  shoulders: { left: { x: 79, y: 62 }, right: { x: 121, y: 62 } },
  waist: { x: 100, y: 108, width: 27 },
  wrists: { left: { x: 67, y: 144 }, right: { x: 133, y: 144 } },
  hands: { left: { x: 65.5, y: 153 }, right: { x: 134.5, y: 153 } },
  floor: 284,
};

/** A woman in these clothes, without a ground. `look` picks her hair, skin and stance. */
export function drawFigure({ wearing, look }: { wearing: Design[]; look: number }) {
  const pieces = wearing.filter(isClothing).map((design) => design.piece);
  return place(100, 0, 1, 0, inked(0.6, drawDressed(pieces, look)));
}
