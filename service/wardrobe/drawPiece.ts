/*
 * Chooses the cloths for a garment and draws its parts as separate layers. They are returned apart
 * so that a caller can slip a hanger or a body between them; `defs` has to go along wherever the
 * garment's own cloths are used.
 */
import { type Cloth, clothOf } from './cloth/Cloth';
import { DYES } from './cloth/dyes';
import type { Cut } from './cuts/Cut';
import { drawBodice } from './cuts/drawBodice';
import { drawSkirt } from './cuts/drawSkirt';
import { drawTrousers } from './cuts/drawTrousers';
import type { Pose } from './figure/proportions';
import type { Piece } from './Piece';
import { mix, PAPER } from './palette';

export type Garment = Pick<Piece, 'dye' | 'pattern' | 'cut'>;

function clothsOf({ dye, pattern, cut }: Garment): [upper: Cloth, lower: Cloth] {
  const [, color, accent] = DYES[dye];
  const own = clothOf(color, accent, pattern);
  // A pale bodice has no pattern and takes the garment's colour as its accent. Otherwise both
  // halves share one cloth object, and `drawPiece` relies on that identity to write its `defs`
  // once.
  return [cut.paleBodice ? clothOf(mix(PAPER, color, 0.07), color) : own, own];
}

/** The layers of a piece, from the back to the front. `pen` replaces its own cloth. */
export function drawPiece(garment: Garment, pose: Pose, pen?: Cloth) {
  const [upper, lower] = pen ? [pen, pen] : clothsOf(garment);
  const { bodice, skirt, trousers, outer = false }: Cut = garment.cut;
  const alone = outer || !bodice;
  const {
    back = '',
    body = '',
    sleeves = '',
  } = bodice ? drawBodice(upper, bodice, pose, outer) : {};
  return {
    defs: `<defs>${upper.defs}${lower === upper ? '' : lower.defs}</defs>`,
    back,
    lower:
      (skirt ? drawSkirt(lower, skirt, alone) : '') +
      (trousers ? drawTrousers(lower, trousers, pose, alone) : ''),
    body,
    sleeves,
  };
}
