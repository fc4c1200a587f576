import type { Answer } from '../../core/Answer';
import type { Design } from '../../wardrobe/Design';
import { isClothing } from '../../wardrobe/Piece';

/** Centimetres from one size to the next, around her. */
export const GRADE = 4;
const SHOULDER_Y = 58;
const CROTCH_Y = 136;
const CENTIMETRES_PER_UNIT = 0.6;

/** What a garment measures in one size. `step` counts from XS, as do the sizes that it fits. */
export function measureSize(
  design: Design,
  step: number,
  [from, to] = [step, step],
): Answer<'ProductSize'> {
  if (!isClothing(design)) return {};
  const { bodice, skirt, trousers } = design.piece.cut;
  const lower = skirt ?? trousers;
  const girth = (smallest: number, steps = step) => smallest + GRADE * steps;
  const lengthFrom = (y: number) =>
    Math.round((Math.max(bodice?.hem ?? 0, lower?.hem ?? 0) - y) * CENTIMETRES_PER_UNIT) + step;

  return {
    ...(bodice && {
      shoulder: 36 + step,
      bust: girth(84),
      bust_min_tolerance: girth(77, from),
      bust_max_tolerance: girth(80, to),
    }),
    waist: girth(64),
    waist_min_tolerance: girth(59, from),
    waist_max_tolerance: girth(62, to),
    ...(lower && {
      hip: girth(90),
      hips_min_tolerance: girth(83, from),
      hips_max_tolerance: girth(86, to),
    }),
    ...(trousers
      ? { inseam: lengthFrom(CROTCH_Y) }
      : { front_length: lengthFrom(bodice ? SHOULDER_Y : 104) + 8 }),
  };
}
