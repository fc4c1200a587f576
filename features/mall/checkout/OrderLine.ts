import type { MallOrderPreview } from '@/stores/orders/MallStore';
import { getDisplaySizeName } from '@/stores/product/sizeNames';
import type { Maybe, Some } from '@/stores/records';
import { getEstimatePrice } from '../cart/cartRules';
import type { Pictured } from '../LinePhoto';

/** A line of her cart, a product that she buys at once, a line of an order, or a refunded one. */
export type OrderLine = Some<{
  product: Pictured &
    Some<{ id: string; title: string; brand: Some<{ name: string }>; member_price: number }>;
  product_size: Some<{ id: string; size_abbreviation: string }>;
  size: Some<{ abbreviation: string }>;
  amount: number;
  modified_price: number;
  paid_price: number;
  is_gift: boolean;
  state_text: string;
}>;

export const getSizeName = ({ product_size, size }: OrderLine) =>
  getDisplaySizeName(product_size ? product_size.size_abbreviation : size?.abbreviation);

export function getPaidPrice(line: OrderLine, preview: Maybe<MallOrderPreview>) {
  if (line.is_gift) return 0;
  return (
    line.paid_price ?? line.modified_price ?? getEstimatePrice(line.product?.member_price, preview)
  );
}
