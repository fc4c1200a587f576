/*
 * Decides what the purchase bar offers for a product, by its stock first and then by whether the
 * cart holds it.
 */
import type { ProductSize } from '@/features/tote-cart/kit/CartProduct';
import type { KnownProduct } from '@/stores/product/CardProduct';
import type { Maybe } from '@/stores/records';

interface CartLine {
  product: Maybe<{ id: string | null }>;
  product_size: Maybe<{ id: string | null }>;
}

export const findCartLine = <Line extends CartLine>(
  lines: readonly Line[],
  productId: Maybe<string>,
) => lines.find(({ product }) => product?.id === productId);

type MallBarState = 'unknown' | 'withdrawn' | 'soldOut' | 'add' | 'replaceSize' | 'inCart';

export function getMallBarState(
  { id, swappable, disabled }: KnownProduct,
  size: Maybe<Pick<ProductSize, 'id'>>,
  lines: readonly CartLine[],
): MallBarState {
  // Undefined means that the stock isn't known yet, so it must be told apart before the falsy
  // check, which would call it sold out.
  if (swappable === undefined) return 'unknown';
  if (!swappable) return disabled ? 'withdrawn' : 'soldOut';
  const line = findCartLine(lines, id);
  if (!line) return 'add';
  // Without a chosen size there is nothing to replace, so the product counts as in the cart.
  return size && size.id !== line.product_size?.id ? 'replaceSize' : 'inCart';
}
