import sortBy from 'lodash/sortBy';
import { productsOf } from '../catalogue/sampleProducts';
import { type Cart, kindOf, slotsOf } from './Cart';
import { recommendSize } from './recommendSize';
import { breaksDressRule, isInStock } from './stock';

/** Fills the free slots with popular pieces in her sizes, no two of one category. */
export function fillCart(cart: Cart): void {
  for (const product of sortBy(productsOf(cart.world), ({ popularity }) => -popularity)) {
    const item = { product, product_size: recommendSize(cart.customer, product) };
    const isRepeat = cart.items.some((held) => held.product.category?.id === product.category?.id);
    const fits = slotsOf(item) <= cart.freeOf(kindOf(product));
    if (isRepeat || !fits || !isInStock(cart.world, item.product_size)) continue;
    if (!breaksDressRule([...cart.items, item])) cart.items.push(item);
  }
}
