import { readYuan, type Sum, subtractYuan, sumYuan } from '@/common/yuan';
import type { CartLine, MallOrderPreview } from '@/stores/orders/MallStore';
import { getDisplaySizeName } from '@/stores/product/sizeNames';
import type { Maybe } from '@/stores/records';

export const getCountText = (count: number, hasGift: boolean) =>
  count > 0 ? ` (${count + Number(hasGift)})` : '';

export function getStockLabel({ product, product_size: size }: CartLine): string | null {
  if (!product?.swappable) return '无货';
  return size && !size.swappable ? `${getDisplaySizeName(size.size_abbreviation)}无货` : null;
}

/** How far the price has fallen since she added the product. 0 when it has not. */
export function getPriceDrop(line: CartLine) {
  const price = line.product?.member_price;
  if (line.product?.disabled || price == null) return 0;
  return Math.max(0, subtractYuan(line.origin_price, price));
}

export const getDiscountAmount = (preview: Maybe<MallOrderPreview>) =>
  sumYuan(preview?.tiered_discount?.discount_amount, preview?.promo_code_discount?.discount_amount);

/** A price less its share of the preview's discounts. */
export function getEstimatePrice(memberPrice: Sum, preview: Maybe<MallOrderPreview>): string {
  const price = readYuan(memberPrice);
  if (!preview || price === null) return '';
  const total = readYuan(preview.origin_total_amount);
  return (price - getDiscountAmount(preview) * (total ? price / total : 0)).toFixed(2);
}

/** Of a line that she is about to buy. Empty without a discount. */
export const getRowEstimate = ({ product }: CartLine, preview: Maybe<MallOrderPreview>) =>
  getDiscountAmount(preview) === 0 ? '' : getEstimatePrice(product?.member_price, preview);
