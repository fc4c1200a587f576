/*
 * Checks which status wins when several apply: a disabled product comes before a coming one, and
 * the product's own stock before that of the size.
 */
import { getProductAbnormalStatus } from './getProductAbnormalStatus';

const soldOut = { swappable: false, size_abbreviation: 'small' };

test.each([
  [{ disabled: true, state: 'future_active' }, null, '已下架'],
  [{ state: 'future_active', swappable: false }, null, '即将上新'],
  [{ swappable: false }, soldOut, '待返架'],
  [{ swappable: true }, soldOut, 'S码无货'],
  [{ swappable: true }, { swappable: true }, null],
  [{ swappable: true }, null, null],
  [{ swappable: null }, soldOut, null],
])('%j in size %j', (product, size, status) => {
  expect(getProductAbnormalStatus(product, size)).toBe(status);
});
