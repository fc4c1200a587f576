import type { DyeName } from './cloth/dyes';
import type { PatternName } from './cloth/patterns';
import type { Cut } from './cuts/Cut';
import type { Design } from './Design';

/** All that it takes to draw a piece of clothing. */
export interface Piece {
  dye: DyeName;
  pattern: PatternName;
  name: string;
  cut: Cut;
  /** Picks its ground and its wearer. */
  seed: number;
}

export interface ClothingDesign extends Design {
  piece: Piece;
}

export const isClothing = (design: Design): design is ClothingDesign => 'piece' in design;
