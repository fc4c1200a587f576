/*
 * Checks which garments `listLeaving` gives up when the clothing pool shrinks.
 */
import { garment, storeCart } from './sampleCart';
import { listLeaving } from './slotPools';

// With 5 slots one is free, so a loss of 2 lacks 1, and the two-slot coat covers it.
test.each([
  [2, 6, []],
  [2, 5, ['coat']],
  [2, 4, ['coat']],
  [3, 4, ['skirt', 'coat']],
])('of four filled slots, a loss of %d out of %d costs %j', (lost, max_clothing_count, leaving) => {
  const cart = storeCart([garment('shirt'), garment('skirt'), garment('coat', 2)], {
    max_clothing_count,
  });
  expect(listLeaving(cart, 'clothing', lost).map(({ product }) => product?.id)).toEqual(leaving);
});
