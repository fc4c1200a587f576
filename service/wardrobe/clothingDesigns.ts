import { nth } from '../core/nth';
import { DYES, type DyeName } from './cloth/dyes';
import { PATTERNS, type PatternName } from './cloth/patterns';
import { type ClothingRow, clothingRows } from './clothingRows';
import type { Design } from './Design';
import { drawClothing } from './drawClothing';
import { type ClothingDesign, isClothing } from './Piece';

function designOf([dye, pattern, name, price, cut]: ClothingRow, seed: number): ClothingDesign {
  const piece = { dye, pattern, name, cut, seed };
  return {
    title: `${dye}${PATTERNS[pattern].word}${name}`,
    slotId: cut.slotId,
    styleSlotIds: cut.styleSlotIds,
    colorFamily: DYES[dye][0],
    temperatures: cut.temperatures,
    price,
    piece,
    draw: (view) => drawClothing(piece, view),
  };
}

export const clothingDesigns: Design[] = clothingRows.map(designOf);

const DYE_NAMES = Object.keys(DYES) as DyeName[];
// Long enough to leave the colour family; no multiple below 40 comes back to the same dye.
const DYE_STEP = 7;
const PRINTS: PatternName[] = ['floral', 'dots', 'leaves', 'gingham', 'blossom'];

/** The same cut in its n-th other colour. A print changes too; a weave or a knit stays. */
export function restyle(design: Design, n: number): Design {
  if (!isClothing(design)) throw new Error(`${design.title} is not clothing.`);
  const { dye, pattern, name, cut, seed } = design.piece;
  const otherDye = nth(DYE_NAMES, DYE_NAMES.indexOf(dye) + n * DYE_STEP);
  const print = PRINTS.indexOf(pattern);
  const otherPattern = print < 0 ? pattern : nth(PRINTS, print + n);
  return designOf([otherDye, otherPattern, name, design.price, cut], seed + n);
}
