/*
 * Joins a product's title with its size name, for clothing alone, and trims the gap a missing part
 * leaves.
 */
import { getDisplaySizeName } from '@/stores/product/sizeNames';
import type { RatedItem } from '../records';

export function getItemName({ product, product_size }: RatedItem): string {
  const size =
    product?.type === 'Clothing' ? getDisplaySizeName(product_size?.size_abbreviation) : '';
  return `${product?.title ?? ''} ${size}`.trim();
}
