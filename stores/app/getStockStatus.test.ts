/*
 * Runs a table of argument lists through `getStockStatus`, each row with its name and the expected
 * code. Most rows spread the shared product and override a field or two. The withdrawn one is also
 * `future_active`, which pins that `disabled` is checked first.
 */
import { getStockStatus } from './getStockStatus';

/**
 * Size M is out though the product isn't: in a list that still gives 1, by itself -1.
 */
const product = {
  swappable: true,
  product_sizes: [
    { size: { id: 'S' }, swappable: true },
    { size: { id: 'M' }, swappable: false },
  ],
};

test.each<[string, Parameters<typeof getStockStatus>, number | null]>([
  ['a look', ['Look', product, true], null],
  ['no product', [null, null, true], null],
  [
    'a withdrawn product',
    [null, { ...product, disabled: true, state: 'future_active' }, true],
    -100,
  ],
  ['a coming product', [null, { ...product, state: 'future_active' }, true], -10],
  ['a product that is out', [null, { ...product, swappable: false }, false, { id: 'S' }], 0],
  ['a product in a list', ['Product', product, true, { id: 'M' }], 1],
  ['a size in stock', [null, product, false, { id: 'S' }], 2],
  ['a size that is out', [null, product, false, { id: 'M' }], -1],
  ['a size that it lacks', [null, product, false, { id: 'L' }], null],
  ['no size', [null, product, false], -2],
])('%s', (_, args, code) => {
  expect(getStockStatus(...args)).toBe(code);
});
