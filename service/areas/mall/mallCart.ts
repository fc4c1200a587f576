/** Each change answers the reason for its refusal, or nothing when it was made. */
import { records, seedFlag, type World } from '../../core/World';
import type { Product } from '../catalogue/sampleProducts';
import { customerRecords, worldOf } from '../customers/customers';
import type { Customer } from '../customers/sampleCustomers';
import type { CartItem } from '../toteCart/Cart';
import { findItem, isInStock } from '../toteCart/stock';

/** `origin_price` is what the product cost when she added it. */
type MallLine = CartItem & { id: string; origin_price?: number | null };

export const MALL_REFUSALS = {
  error_not_for_sale: '该商品已下架',
  error_sold_out: '该尺码已售罄',
  error_already_in_cart: '该商品已在购物车中',
  error_not_in_cart: '购物车中没有该商品',
  error_no_address: '请填写收货地址',
  error_promo_code: '优惠券不可用',
  product_item_gift_not_found: '赠品已领完，请重新选择',
};

export type MallRefusal = keyof typeof MALL_REFUSALS | undefined;

const lineIdsOf = records(() => ({ last: 9000 }));

const toLine = (world: World, item: CartItem): MallLine => ({
  ...item,
  id: String(++lineIdsOf(world).last),
  origin_price: item.product.member_price,
});

/** The ids of the products that were taken off sale since the seed. */
export const offSaleOf = records(() => new Set<string>());

export const isOffSale = (world: World, product: Product) =>
  !!product.disabled || offSaleOf(world).has(product.id);

export const mallCartSeed = seedFlag('mallCart', ['one', 'empty', 'full', 'invalid']);

/** By size id. Of a full cart the last three are a sold-out size, a sold-out garment, one off sale. */
const SAMPLE_LINES = {
  one: ['1053'],
  empty: [],
  full: ['1013', '1083', '1149', '1172', '1183', '1273'],
  invalid: ['1273', '1823'],
};

function sampleLines(world: World) {
  const lines = SAMPLE_LINES[mallCartSeed.of(world)]
    .flatMap((id) => findItem(world, id) ?? [])
    .map((item) => toLine(world, item));
  // The second has become cheaper since.
  if (lines[1]?.origin_price) lines[1].origin_price += 45.5;
  return lines;
}

/** The latest line first. */
export const mallCartOf = customerRecords(({ kind }, world) => ({
  cart_items: kind === 'member' ? sampleLines(world) : [],
}));

const placeOf = (lines: MallLine[], sizeId: unknown) =>
  lines.findIndex(({ product_size }) => product_size?.id === sizeId);

/** The cart holds one line for a product. `replaced` is the place of a line that makes way. */
function putIn(customer: Customer, sizeId: unknown, replaced?: number): MallRefusal {
  const world = worldOf(customer);
  const lines = mallCartOf(customer).cart_items;
  const item = findItem(world, sizeId);
  if (!item || isOffSale(world, item.product)) return 'error_not_for_sale';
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
