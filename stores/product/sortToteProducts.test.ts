/*
 * Checks the listing order on totes written as words, each word being both the item's name and its
 * key in CATEGORIES.
 */
import { sortToteProducts } from './sortToteProducts';

const garment = { accessory: false, name: 'dresses' };
const handbag = { accessory: true, name: 'handbags' };
const CATEGORIES: Record<string, typeof garment> = {
  dress: garment,
  top: garment,
  clutch: handbag,
  satchel: handbag,
  earrings: { accessory: true, name: 'earrings' },
};

test.each([
  // tote, accessories first, order
  ['earrings dress clutch top satchel', false, 'dress top clutch earrings satchel'],
  ['earrings dress clutch top satchel', true, 'clutch earrings satchel dress top'],
  ['earrings top', false, 'top earrings'],
  ['uncategorised earrings top', false, 'uncategorised earrings top'],
  ['earrings uncategorised top', false, 'top earrings'],
])('%s, accessories first: %s', (tote, accessoriesFirst, order) => {
  // "uncategorised" has no entry there, so its category is undefined: in first place it leaves the
  // tote as it came, further back the item is dropped.
  const items = tote.split(' ').map((name) => ({ name, product: { category: CATEGORIES[name] } }));
  // Frozen, so that sorting in place would throw.
  const sorted = sortToteProducts(Object.freeze(items), accessoriesFirst);
  expect(sorted.map(({ name }) => name).join(' ')).toBe(order);
});
