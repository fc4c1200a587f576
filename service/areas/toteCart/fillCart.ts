import sortBy from 'lodash/sortBy';
import { productsOf } from '../catalogue/sampleProducts';
import { totesOf } from '../totes/totesOf';
import { type Cart, kindOf, slotsOf } from './Cart';
import { isRefused } from './isRefused';
import { recommendSize } from './recommendSize';
import { breaksDressRule, isInStock } from './stock';

/** Fills the free slots with popular pieces in her sizes that are new to her, no two of one category. */
export function fillCart(cart: Cart): void {
  const known = totesOf(cart.world, cart.customer).flatMap((tote) =>
    tote.tote_products.map(({ product }) => product.id),
  );
  const categories = new Set(cart.items.map(({ product }) => product.category?.id));

  for (const product of sortBy(productsOf(cart.world), ({ popularity }) => -popularity)) {
    const item = { product, product_size: recommendSize(cart.customer, product) };
    const fits = slotsOf(item) <= cart.freeOf(kindOf(product));
    if (!fits || categories.has(product.category?.id) || known.includes(product.id)) continue;
    if (isRefused(product, cart.customer) || !isInStock(cart.world, item.product_size)) continue;
    if (breaksDressRule([...cart.items, item])) continue;
    cart.items.push(item);
    categories.add(product.category?.id);
  }
}
