/*
 * Pairs the size names that a customer picks with the values kept for them, one list per kind of
 * garment, and converts dress or trouser numbers to jean sizes. The same name can stand for
 * different values: M is 6 for a dress, 8 for trousers and 'Medium' for a top. A stored value
 * therefore has to be read against the list it came from.
 */
import range from 'lodash/range';

export interface SizeChoice<Value = number> {
  name: string;
  /** What the profile stores. */
  type: Value;
}

export const DRESS_SIZES: readonly SizeChoice[] = [
  { name: 'XS', type: 2 },
  { name: 'S', type: 4 },
  { name: 'M', type: 6 },
  { name: 'L', type: 10 },
  { name: 'XL', type: 14 },
  { name: 'XXL', type: 16 },
  { name: 'XXXL', type: 18 },
];

/**
 * The same array, not a copy, so an edit to the dress sizes also changes the skirts.
 */
export const SKIRT_SIZES = DRESS_SIZES;

/** M and L are not the numbers of the dresses. */
export const PANT_SIZES: readonly SizeChoice[] = [
  { name: 'XS', type: 2 },
  { name: 'S', type: 4 },
  { name: 'M', type: 8 },
  { name: 'L', type: 12 },
  { name: 'XL', type: 14 },
  { name: 'XXL', type: 16 },
  { name: 'XXXL', type: 18 },
];

export const TOP_SIZES_ABBR: readonly SizeChoice<string>[] = [
  { name: 'XS', type: 'X-Small' },
  { name: 'S', type: 'Small' },
  { name: 'M', type: 'Medium' },
  { name: 'L', type: 'Large' },
  { name: 'XL', type: 'X-Large' },
  { name: 'XXL', type: 'XX-Large' },
  { name: 'XXXL', type: 'XXX-Large' },
];

/**
 * `range` leaves out its end, so this runs from 23 to 32.
 */
export const JEAN_SIZES: readonly SizeChoice[] = range(23, 33).map((size) => ({
  name: String(size),
  type: size,
}));

/**
 * The measures are optional because the 'Unknow' row has none, and sizes 23 and 24 lack a
 * `standard`. Check for 'Unknow' before calculating with `type`.
 */
interface JeanSize extends SizeChoice<number | 'Unknow'> {
  size?: string;
  /** In centimetres, like `hip`. */
  waist?: string;
  hip?: string;
  /** The size by the national standard. */
  standard?: string;
}

export const JEAN_SIZES_WITH_UNKNOW: readonly JeanSize[] = [
  { name: '23', type: 23, size: 'XS', waist: '57', hip: '80' },
  { name: '24', type: 24, size: 'XS', waist: '60', hip: '83' },
  { name: '25', type: 25, size: 'S', waist: '62', hip: '85', standard: '155/62A' },
  { name: '26', type: 26, size: 'S', waist: '65', hip: '88', standard: '159/64A' },
  { name: '27', type: 27, size: 'M', waist: '67', hip: '90', standard: '160/66A' },
  { name: '28', type: 28, size: 'M', waist: '70', hip: '93', standard: '164/68A' },
  { name: '29', type: 29, size: 'L', waist: '72', hip: '95', standard: '165/70A' },
  { name: '30', type: 30, size: 'L', waist: '75', hip: '98', standard: '169/72A' },
  { name: '31', type: 31, size: 'XL', waist: '77', hip: '100', standard: '170/74A' },
  { name: '32', type: 32, size: 'XL', waist: '80', hip: '103', standard: '170/76A' },
  { name: '不知道', type: 'Unknow' },
];

/** The jean size for a dress or trouser size. Only the even sizes from 0 to 16 have one. */
export function calJeanSize(size: number | null | undefined): string | undefined {
  // The remainder test also turns away fractions and NaN, and 0 passes because only null and
  // undefined count as missing.
  if (size == null || size < 0 || size > 16 || size % 2 !== 0) return undefined;
  // Each step of 2 adds one jean size: 6 gives 24 + 3, so '27'. The result is text, matching a
  // `name` in the jean lists rather than a numeric `type`.
  return String(24 + size / 2);
}
