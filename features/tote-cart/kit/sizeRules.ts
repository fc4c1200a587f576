/*
 * Decides what the add-to-tote button says and which size counts as chosen. The button's state
 * goes through a chain of early returns, from the product as a whole down to the single size. The
 * finders look a plain size up among a product's sizes and return it only if it passes their stock
 * test. No function here changes the cart or the product.
 */
import type { KnownProduct } from '@/stores/product/CardProduct';
import { getDisplaySizeName } from '@/stores/product/sizeNames';
import type { Maybe, Some } from '@/stores/records';
import type { CartItem, CartProduct, ProductSize, Size } from './CartProduct';
import { kindOf } from './slotPools';

type Sized = Pick<CartProduct, 'product_sizes'>;

/** Title and state of every add-to-tote button. `held` is the product's item in the cart. */
export function getStatusWithAddToToteCartButton(
  chosen: Maybe<ProductSize>,
  held: Maybe<CartItem>,
  product: Pick<KnownProduct, 'type' | 'state' | 'disabled' | 'category'> & Some<Sized>,
  defaultTitle?: Maybe<string>,
): { disabled: boolean; buttonTitle: string } {
  const off = (buttonTitle: string) => ({ disabled: true, buttonTitle });
  const on = (buttonTitle: string) => ({ disabled: false, buttonTitle });
  const sizes = product.product_sizes;
  if (product.state === 'future_active') return off('即将上新');
  if (product.disabled) return off('该商品已下架');
  // An empty list also ends here, while missing sizes pass, as nothing is known of their stock.
  if (sizes && !sizes.some(({ swappable }) => swappable)) return off('暂无库存');

  const isClothing = kindOf(product) === 'clothing';
  // Without a choice the held size counts, so an untouched button speaks of the item in the cart.
  const size = chosen ?? held?.product_size;
  const sizeName = isClothing ? getDisplaySizeName(size?.size?.abbreviation) : '';
  if (held && size?.size?.name === held.product_size?.size?.name) {
    // A size that the list lacks counts as in stock. If she holds M, only a listed M with
    // `swappable` false turns the title to 无货.
    const stock = sizes?.find((known) => known.size_abbreviation === size?.size_abbreviation);
    return off(sizeName + (!stock || stock.swappable ? '已在衣箱' : '无货'));
  }
  // An accessory never gets a size title, even with a size chosen. It falls through to the
  // default.
  if (isClothing && chosen) return on((held ? '换入' : '加入') + sizeName);
  return on(defaultTitle || '加入衣箱');
}

const findIf =
  (isInStock: (productSize: ProductSize) => unknown) =>
  <Found extends ProductSize>(size: Maybe<Size>, sizes: Maybe<readonly Found[]>) => {
    // Sizes are matched by name, so the given size may come from another product.
    const found = size ? sizes?.find((known) => known.size?.name === size.name) : undefined;
    return found && isInStock(found) ? found : undefined;
  };

/** The product size of that name, if she can rent it now. */
export const initSelectedSize = findIf(({ swappable }) => swappable);

/** The product size of that name, if one is left to give away. */
export const initGiveAwaySelectedSize = findIf((size) => (size.giveaway_swappable_count ?? 0) > 0);

/** The size with which the size panel opens. */
export function getFirstChosenSize(
  product: Sized & Pick<KnownProduct, 'type'>,
  held: Maybe<CartItem>,
  recommended: Maybe<Size>,
): Maybe<ProductSize> {
  // The held size is returned even when it is out of stock.
  if (held) return held.product_size;
  const sizes = product.product_sizes ?? [];
  const onlySize = product.type === 'Accessory' ? sizes[0] : undefined;
  // A recommendation that matches nothing gives no size, even for an accessory: its first size
  // serves only where none is recommended.
  const first = recommended ? sizes.find(({ size }) => size?.id === recommended.id) : onlySize;
  return first?.swappable ? first : undefined;
}
