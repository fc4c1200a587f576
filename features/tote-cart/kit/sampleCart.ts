/** For tests: the smallest products and carts. */
import { answerAge } from '@/api/answerAge';
import { rootStores } from '@/stores';
import type { ToteCart } from '@/stores/orders/ToteCartStore';
import type { CartItem, CartProduct, CartSlots } from './CartProduct';

/**
 * One name fills every id, name and abbreviation, so code that matches sizes by any of these finds
 * the same one. Two calls with the same name give equal sizes, not the same object.
 */
export const size = (name: string, swappable = true) => ({
  id: name,
  size: { id: name, name, abbreviation: name },
  size_abbreviation: name,
  swappable,
});

/**
 * Type and category agree here, so `kindOf` and `kindByType` put it in the same pool.
 */
export const garment = (id: string, tote_slot = 1): CartProduct => ({
  id,
  tote_slot,
  type: 'Clothing',
  title: null,
  brand: null,
  catalogue_photos: null,
  swappable: true,
  category: { accessory: false },
  category_rule: null,
  product_sizes: null,
});

/**
 * The overrides must follow the spread, or the garment's type and category would win.
 */
export const accessory = (id: string, tote_slot = 1): CartProduct => ({
  ...garment(id, tote_slot),
  type: 'Accessory',
  category: { accessory: true },
});

/**
 * An explicit null stays null, since the default of 2 only replaces undefined.
 */
export const dress = (id: string, slots = 1, swap_ban_threshold: number | null = 2) => ({
  ...garment(id, slots),
  category_rule: { slug: 'dresses', swap_ban_threshold, error_msg: null },
});

/**
 * The item takes as many slots as its product, which is what `listLeaving` counts down.
 */
export const inCart = (product: CartProduct): CartItem => ({
  id: product.id,
  product,
  product_size: size('M'),
  slot: product.tote_slot,
});

export const OFFER = {
  premium_service: { max_purchase_clothing_slot: 3, max_purchase_accessory_slot: 3 },
};

/** Four clothing slots and one for an accessory, unless told otherwise. */
export function storeCart(products: CartProduct[], fields?: Partial<CartSlots>) {
  // Filtering keeps the given order, so the product passed last is also the last item of its pool.
  const itemsOf = (type: string) => products.filter((held) => held.type === type).map(inCart);
  const cart = {
    clothing_items: itemsOf('Clothing'),
    accessory_items: itemsOf('Accessory'),
    max_clothing_count: 4,
    max_accessory_count: 1,
    ...fields,
  } as ToteCart;
  // The cart is noted under the next age before the store receives it.
  answerAge.note(cart, answerAge.next());
  rootStores.toteCartStore.updateToteCart(cart);
  return rootStores.toteCartStore;
}
