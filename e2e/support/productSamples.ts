/** Route parameters for the product area, as its openers would pass them. */

import { inSampleSize, type Product } from '@/service/areas/catalogue/sampleProducts';
import { giftPlansFor } from '@/service/areas/mall/giftPlans';

/** A link knows nothing but the id. */
export const linked = (id: string) => ({ id, category: { accessory: false } });

const asListed = ({ id, title, brand, category, design, ...product }: Product) => ({
  id,
  title,
  category,
  brand: { id: brand.id, name: brand.name },
  state: product.state,
  swappable: product.swappable,
  colors: [design.colorFamily],
  product_sizes: product.product_sizes,
  catalogue_photos: product.catalogue_photos?.map(({ medium_url, giant_url }) => ({
    medium_url,
    giant_url,
  })),
});

export const listed = (id: string) => asListed(inSampleSize(id).product);

export function sizeChartParams(id: string) {
  const { product_sizes, category } = listed(id);
  return { id, productSizes: product_sizes, category };
}

/** For an order of 600 yuan, which earns the gift 601 and no other. */
export function giftParams(giftId: string) {
  for (const { id, join_state, incentives } of giftPlansFor(600)) {
    const gift = incentives.find(({ incentive_item }) => incentive_item.id === giftId);
    if (!gift) continue;
    const products = gift.incentive_item.products.map(asListed);
    const incentive_item = { ...gift.incentive_item, products };
    return { id, join_state, item: products[0], incentives: [{ incentive_item }] };
  }
  throw new Error(`There is no gift ${giftId}.`);
}
