/*
 * Completes her clothing sizes: stored ones are kept, and gaps are filled by way of a letter size
 * reckoned from height and weight. The letter picks a row in each size table, while jeans follow
 * from the waist or else from the trousers. `getNumberSize` takes the style from the store and
 * hands it to `completeSizes`.
 */
import clamp from 'lodash/clamp';
import { rootStores } from '@/stores';
import type { CustomerStyle } from '@/stores/customer/CustomerRecord';
import type { Maybe } from '@/stores/records';
import {
  calJeanSize,
  DRESS_SIZES,
  PANT_SIZES,
  type SizeChoice,
  SKIRT_SIZES,
  TOP_SIZES_ABBR,
} from '@/stores/style/clothingSizes';
import { calSize } from './sizeCalculators';

const CM_PER_INCH = 2.54;
const LIGHT_BELOW_KG = 48;

export interface UsualSizes {
  topSize?: string;
  pantSize?: number;
  jeanSize?: number;
  dressSize?: number;
  skirtSize?: number;
}

/**
 * Without the check, null would count as 0 and come out as `low`.
 */
export const fixSizeRange = (low: number, high: number, value: Maybe<number | string>) =>
  value == null ? undefined : clamp(Number(value), low, high);

/** The sizes that a style holds. Those that it lacks follow from height, weight and waist. */
export function completeSizes(style: CustomerStyle): UsualSizes {
  const { height_inches: height, weight, waist_size: waist } = style;
  // `calSize` takes jin, so 46 kg go in as 92. A missing or zero measure skips the call, and with
  // it the event sent for measures outside its table.
  const letter = height && weight ? calSize(height, weight * 2, 3) : undefined;
  const inTable = <Value>(table: readonly SizeChoice<Value>[]) =>
    table.find(({ name }) => name === letter)?.type;

  const pantSize = style.pant_size || inTable(PANT_SIZES);
  // A waist of 66 cm is 25.98 inches: jeans 26 below 48 kg, 25 from 48 kg on.
  const round = weight && weight < LIGHT_BELOW_KG ? Math.ceil : Math.floor;
  const jeans = waist ? round(waist / CM_PER_INCH) : calJeanSize(pantSize);
  return {
    topSize: style.top_size || inTable(TOP_SIZES_ABBR),
    pantSize,
    jeanSize: Number(style.jean_size) || (letter && fixSizeRange(25, 32, jeans)),
    dressSize: style.dress_size || inTable(DRESS_SIZES),
    skirtSize: style.skirt_size || inTable(SKIRT_SIZES),
  };
}

/** Her usual sizes. `measures` stand in for her stored ones, also where they lack one. */
export function getNumberSize(measures?: Pick<CustomerStyle, 'height_inches' | 'weight'>) {
  const { style } = rootStores.currentCustomerStore;
  const { height_inches, weight } = measures ?? style;
  return completeSizes({ ...style, height_inches, weight });
}
