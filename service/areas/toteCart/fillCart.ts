import sortBy from 'lodash/sortBy';
import { productsOf } from '../catalogue/sampleProducts';
import { totesOf } from '../totes/totesOf';
import { type Cart, kindOf, slotsOf } from './Cart';
import { isRefused } from './isRefused';
import { recommendSize } from './recommendSize';
import { breaksDressRule, isInStock } from './stock';

/**
 * Fills the free slots with popular pieces in her sizes that are new to her, no two of one category.
 * Only a full tote can be ordered, so where these don't suffice, any follow that aren't with her.
 */
export function fillCart(cart: Cart): void {
  const { world, customer, items } = cart;
  const had = totesOf(world, customer).flatMap((tote) => tote.tote_products);
  const known = new Set(had.map(({ product }) => product.id));
  const kept = had.filter(({ transition_state }) => transition_state !== 'returned');
  const offered = productsOf(world).filter(
    (product) =>
      !isRefused(product, customer) && !kept.some((item) => item.product.id === product.id),
  );
  const newFirst = sortBy(
    offered,
    ({ id }) => known.has(id),
    ({ popularity }) => -popularity,
  );

  for (const takesAny of [false, true]) {
    for (const product of newFirst) {
      const item = { product, product_size: recommendSize(customer, product) };
      const fits = slotsOf(item) <= cart.freeOf(kindOf(product));
      if (!fits || !isInStock(world, item.product_size)) continue;
      const isRepeated = items.some((other) =>
        takesAny ? other.product === product : other.product.category?.id === product.category?.id,
      );
      if (isRepeated || (known.has(product.id) && !takesAny)) continue;
      if (!breaksDressRule([...items, item])) items.push(item);
    }
  }
}
