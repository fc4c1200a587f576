/** Each change answers the reason for its refusal, or nothing when it was made. */
import { records, type World } from '../../core/World';
import { customerRecords, worldOf } from '../customers';
import type { Customer } from '../sampleCustomers';
import { inSampleSize } from '../sampleProducts';
import type { CartItem } from '../toteCart/Cart';
import { findItem, isInStock } from '../toteCart/stock';

/** `origin_price` is what the product cost when she added it. */
export type MallLine = CartItem & { id: string; origin_price?: number | null };

export const MALL_REFUSALS = {
  error_not_for_sale: '该商品已下架',
  error_sold_out: '该尺码已售罄',
  error_already_in_cart: '该商品已在购物车中',
  error_not_in_cart: '购物车中没有该商品',
};

export type MallRefusal = keyof typeof MALL_REFUSALS | undefined;

const lineIdsOf = records(() => ({ last: 9000 }));

const toLine = (world: World, item: CartItem): MallLine => ({
  ...item,
  id: String(++lineIdsOf(world).last),
  origin_price: item.product.member_price,
});

/** The latest line first. */
export const mallCartOf = customerRecords(({ kind }, world) => ({
  cart_items: (kind === 'member' ? ['105'] : []).map((id) => toLine(world, inSampleSize(id))),
}));

const placeOf = (lines: MallLine[], sizeId: unknown) =>
  lines.findIndex(({ product_size }) => product_size?.id === sizeId);

/** The cart holds one line for a product. `replaced` is the place of a line that makes way. */
function putIn(customer: Customer, sizeId: unknown, replaced?: number): MallRefusal {
  const world = worldOf(customer);
  const lines = mallCartOf(customer).cart_items;
  const item = findItem(world, sizeId);
  if (!item || item.product.disabled) return 'error_not_for_sale';
  if (!isInStock(world, item.product_size)) return 'error_sold_out';
  const isHeld = lines.some(({ product }, place) => product === item.product && place !== replaced);
  if (isHeld) return 'error_already_in_cart';
  lines.splice(replaced ?? 0, replaced === undefined ? 0 : 1, toLine(world, item));
}

export const addLine = (customer: Customer, sizeId: unknown) => putIn(customer, sizeId);

/** The new line stands where the old one stood, under an id of its own. */
export function replaceLine(customer: Customer, oldId: unknown, newId: unknown): MallRefusal {
  const place = placeOf(mallCartOf(customer).cart_items, oldId);
  return place < 0 ? 'error_not_in_cart' : putIn(customer, newId, place);
}

export function removeLines(customer: Customer, sizeIds: unknown[]): MallRefusal {
  const cart = mallCartOf(customer);
  if (sizeIds.some((id) => placeOf(cart.cart_items, id) < 0)) return 'error_not_in_cart';
  cart.cart_items = cart.cart_items.filter((line) => !sizeIds.includes(line.product_size?.id));
}
