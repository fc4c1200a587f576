/*
 * Puts wishes through the closet store and checks which page getProductRoute names for each.
 */
import { rootStores } from '@/stores';
import { getProductRoute } from './openListItem';

test.each([
  [{ swappable: true }, 'Details'],
  [{ swappable: false }, 'ProductOutstock'],
  [{ swappable: false, disabled: true }, 'Details'],
  // A look doesn't tell whether its products are in stock.
  [{}, 'Details'],
])('a wish with %j opens %s', (fields, route) => {
  // The store is shared by all cases, so it is emptied before each wish.
  const { closetStore } = rootStores;
  closetStore.cleanProducts();
  closetStore.addToCloset({ id: '7', ...fields });
  expect(closetStore.products.map(getProductRoute)).toEqual([route]);
});
