/** The fields that the size screens save. */

import type { CustomerStyle } from '@/stores/customer/CustomerRecord';
import {
  DRESS_SIZES,
  PANT_SIZES,
  type SizeChoice,
  SKIRT_SIZES,
  TOP_SIZES_ABBR,
} from '@/stores/style/clothingSizes';
import type { UsualSizes } from '../kit/getNumberSize';
import type { StyleInput } from '../kit/profileService';
import { calSize } from '../kit/sizeCalculators';
import type { HeightAndWeight } from '../routes';

interface WholeMeasures {
  height_inches: number;
  weight: number;
}

/** Nothing while she lacks one of the two. */
export function toWholeMeasures({
  height_inches,
  weight,
}: HeightAndWeight): WholeMeasures | undefined {
  if (!height_inches || !weight) return undefined;
  return { height_inches: Math.trunc(height_inches), weight: Math.trunc(weight) };
}

const typeOf = <Value>(table: readonly SizeChoice<Value>[], letters: unknown) =>
  table.find(({ name }) => name === letters)?.type;

/** Estimates for the top and dress sizes that her profile lacks. Her own are never replaced. */
export function estimateMissingSizes(style: CustomerStyle, measures: WholeMeasures): StyleInput {
  const letters = calSize(measures.height_inches, 2 * measures.weight, 3);
  return {
    ...(!style.top_size && { top_size: typeOf(TOP_SIZES_ABBR, letters) }),
    ...(!style.dress_size && { dress_size: typeOf(DRESS_SIZES, letters) }),
  };
}

/** A size that her profile holds by its letters is saved by its value. */
export function toServiceSizes(sizes: UsualSizes): StyleInput {
  const { topSize, pantSize, dressSize, skirtSize, jeanSize } = sizes;
  return {
    top_size: typeOf(TOP_SIZES_ABBR, topSize) ?? topSize,
    pant_size: typeOf(PANT_SIZES, pantSize) ?? pantSize,
    dress_size: typeOf(DRESS_SIZES, dressSize) ?? dressSize,
    skirt_size: typeOf(SKIRT_SIZES, skirtSize) ?? skirtSize,
    jean_size: jeanSize && Math.trunc(jeanSize),
  };
}

/** What `BasicSize` saves. Nothing when all is as stored. */
export function basicSizeFields(
  style: CustomerStyle,
  measures: WholeMeasures,
  bra: { bra_size: number; cup_size: string },
): StyleInput | undefined {
  const stored = toWholeMeasures(style);
  const isAsStored =
    stored?.height_inches === measures.height_inches &&
    stored.weight === measures.weight &&
    style.bra_size === bra.bra_size &&
    style.cup_size === bra.cup_size;
  return isAsStored ? undefined : { ...measures, ...bra, ...estimateMissingSizes(style, measures) };
}
