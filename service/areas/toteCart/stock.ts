/*
 * Tells whether a size can still be had, finds an item by its size and limits the dresses in a
 * tote. Sold-out ids are kept for each world as strings, so isInStock converts before it looks
 * them up.
 */
import type { Answer } from '../../core/Answer';
import { records, type World } from '../../core/World';
import { type Product, productsOf } from '../catalogue/sampleProducts';
import type { CartItem } from './Cart';

/** The ids of the product sizes whose last piece has gone since the seed. */
export const soldOutOf = records(() => new Set<string>());

export const isInStock = (world: World, size: Answer<'ProductSize'> | undefined) =>
  !!size?.swappable && !soldOutOf(world).has(String(size.id));

export function findItem(world: World, productSizeId: unknown): CartItem | undefined {
  for (const product of productsOf(world)) {
    const product_size = product.product_sizes.find(({ id }) => id === productSizeId);
    if (product_size) return { product, product_size };
  }
}

export const DRESS_RULE = {
  slug: 'dresses',
  swap_ban_threshold: 2,
  error_msg: '每个衣箱最多可选2件连衣裙',
} satisfies Answer<'CategoryRule'>;

export const isDress = (product: Product) => product.category?.name === DRESS_RULE.slug;

/**
 * Expects the list with the new piece already in it: two dresses pass, a third breaks the rule.
 */
export const breaksDressRule = (items: CartItem[]) =>
  items.filter(({ product }) => isDress(product)).length > DRESS_RULE.swap_ban_threshold;
