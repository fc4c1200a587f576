import type { PatternName } from '../../wardrobe/cloth/patterns';
import { isClothing } from '../../wardrobe/Piece';
import type { Product } from '../catalogue/sampleProducts';
import { slotName } from '../catalogue/searchSlots';
import type { Customer } from '../customers/sampleCustomers';

/** What the app calls the prints. Any other cloth is plain to her. */
const PRINTS: Partial<Record<PatternName, string>> = {
  stripes: 'stripes',
  pinstripe: 'stripes',
  dots: 'polka_dots',
  gingham: 'plaid',
  plaid: 'plaid',
  houndstooth: 'plaid',
  argyle: 'plaid',
  floral: 'floral',
  blossom: 'floral',
  leaves: 'other',
  fairIsle: 'abstract__geometric',
};

/** She has said that she never wears such pieces. */
export function isRefused({ design, title, category, slotIds }: Product, customer: Customer) {
  const { accessory_categories, clothing_colors, prints } = customer.customer_product_filters ?? {};
  if (!isClothing(design)) return !!accessory_categories?.includes(category?.name ?? '');
  // Each is a category, or a style within one.
  const refused =
    customer.customer_product_and_category_filter?.customer_category_filters
      ?.clothing_category_values ?? [];
  return (
    slotIds.some((id) => refused.includes(String(id))) ||
    // A suit belongs to neither of its parts, but is named after them.
    refused.some((id) => title.includes(slotName(Number(id)) ?? id)) ||
    !!clothing_colors?.includes(design.colorFamily) ||
    !!prints?.includes(PRINTS[design.piece.pattern] ?? 'solid_color')
  );
}
