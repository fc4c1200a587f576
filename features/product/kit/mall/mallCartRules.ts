import type { Known, ShownProduct } from '@/common/products/ShownProduct';
import type { ProductSize } from '@/features/tote-cart/kit/CartProduct';
import type { CartLine } from '@/stores/orders/MallStore';
import type { Maybe } from '@/stores/records';

export const findCartLine = <Line extends Known<CartLine>>(
  lines: readonly Line[],
  productId: Maybe<string>,
) => lines.find(({ product }) => product?.id === productId);

type MallBarState = 'unknown' | 'withdrawn' | 'soldOut' | 'add' | 'replaceSize' | 'inCart';

export function getMallBarState(
  { id, swappable, disabled }: ShownProduct,
  size: Maybe<ProductSize>,
  lines: readonly Known<CartLine>[],
): MallBarState {
  if (swappable === undefined) return 'unknown';
  if (!swappable) return disabled ? 'withdrawn' : 'soldOut';
  const line = findCartLine(lines, id);
  if (!line) return 'add';
  return size && size.id !== line.product_size?.id ? 'replaceSize' : 'inCart';
}
