/*
 * Runs a table of styles through `getNumberSize` and compares the five sizes that come back. Each
 * case puts its style in the customer store first, because the sizes are read from there; the last
 * two also pass measures that replace the stored height and weight.
 */
import { rootStores } from '@/stores';
import { getNumberSize } from './getNumberSize';

/**
 * 46 kg are 92 jin, which at 160 cm is a row of S.
 */
const SMALL = { height_inches: 160, weight: 46 };
const MEDIUM = { height_inches: 165, weight: 52 };
/**
 * Jeans of 23 lie below the range of 25 to 32, so this also shows that a stored size is not
 * clamped.
 */
const STORED = { top_size: 'Large', pant_size: 12, jean_size: 23, dress_size: 10, skirt_size: 14 };
const NONE = [undefined, undefined, undefined, undefined, undefined];

// biome-ignore format: a table
test.each([
  ['S', SMALL, undefined, ['Small', 4, 26, 4, 4]],
  ['M, whose trousers have a number of their own', MEDIUM, undefined, ['Medium', 8, 28, 6, 6]],
  ['stored sizes', { ...SMALL, ...STORED }, undefined, ['Large', 12, 23, 10, 14]],
  ['a waist but no weight', { height_inches: 160, waist_size: 66 }, undefined, NONE],
  ['a waist, rounded up when she is light', { ...SMALL, waist_size: 68 }, undefined, ['Small', 4, 27, 4, 4]],
  ['a waist, rounded down from 48 kg', { ...SMALL, weight: 48, waist_size: 66 }, undefined, ['Small', 4, 25, 4, 4]],
  ['a waist below the jeans', { ...SMALL, waist_size: 60 }, undefined, ['Small', 4, 25, 4, 4]],
  ['a waist above the jeans', { ...MEDIUM, waist_size: 90 }, undefined, ['Medium', 8, 32, 6, 6]],
  ['trousers that have no jeans', { ...SMALL, pant_size: 18 }, undefined, ['Small', 18, undefined, 4, 4]],
  ['given measures', SMALL, MEDIUM, ['Medium', 8, 28, 6, 6]],
  ['given measures that lack one', SMALL, { weight: 52 }, NONE],
])('her sizes from %s', (_name, style, measures, sizes) => {
  rootStores.currentCustomerStore.style = style;
  const { topSize, pantSize, jeanSize, dressSize, skirtSize } = getNumberSize(measures);
  expect([topSize, pantSize, jeanSize, dressSize, skirtSize]).toEqual(sizes);
});
