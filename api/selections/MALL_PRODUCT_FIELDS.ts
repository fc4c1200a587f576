/*
 * Selects a mall product with all its catalogue photos and sizes, for carts and refunds alike.
 */
import { PRODUCT_SIZE_FIELDS } from './PRODUCT_SIZE_FIELDS';

export const MALL_PRODUCT_FIELDS = `
  id
  title
  disabled
  brand {
    id
    name
  }
  catalogue_photos {
    medium_url
    giant_url
  }
  member_price
  swappable
  category {
    id
    name
    accessory
  }
  product_sizes {
    ${PRODUCT_SIZE_FIELDS}
  }
` as const;
