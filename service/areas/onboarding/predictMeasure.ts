import type { Answer } from '../../core/Answer';

const USUAL = { height: 165, weight: 54 };
const SPREAD = 5;

interface Arguments {
  style_input?: { height_inches?: number | null; weight?: number | null } | null;
}

/** `usualGirth` is that of the usual figure. It grows with her weight and shrinks with her height. */
export const predictMeasure =
  (type: string, usualGirth: number) =>
  (_root: unknown, { style_input }: Arguments): Answer<'SizePrediction'> => {
    const { height_inches: height, weight } = style_input ?? {};
    if (!height || !weight) return { type, available: false };
    const girth = Math.round(
      usualGirth + 0.8 * (weight - USUAL.weight) - 0.2 * (height - USUAL.height),
    );
    return { type, available: true, min_value: girth - SPREAD, max_value: girth + SPREAD };
  };
