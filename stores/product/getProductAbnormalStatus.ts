import type { Maybe } from '../records';
import { getDisplaySizeName } from './sizeNames';

interface Product {
  disabled?: Maybe<boolean>;
  state?: Maybe<string>;
  swappable?: Maybe<boolean>;
}

interface ProductSize {
  swappable?: Maybe<boolean>;
  size_abbreviation?: Maybe<string>;
}

/** Why the product, or this size of it, can't be had now; null when nothing speaks against it. */
export function getProductAbnormalStatus(
  product: Product,
  productSize?: Maybe<ProductSize>,
): string | null {
  if (product.disabled) return '已下架';
  if (product.state === 'future_active') return '即将上新';
  // Not every document asks for `swappable`, and its absence says nothing.
  if (product.swappable === false) return '待返架';
  if (product.swappable && productSize && !productSize.swappable) {
    return `${getDisplaySizeName(productSize.size_abbreviation)}无货`;
  }
  return null;
}
