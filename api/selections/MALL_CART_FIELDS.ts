/*
 * Selects a cart's items, each with a full mall product and, beside it, a single size.
 */
import { MALL_PRODUCT_FIELDS } from './MALL_PRODUCT_FIELDS';
import { PRODUCT_SIZE_FIELDS } from './PRODUCT_SIZE_FIELDS';

export const MALL_CART_FIELDS = `
  cart_items {
    id
    origin_price
    product {
      ${MALL_PRODUCT_FIELDS}
    }
    product_size {
      ${PRODUCT_SIZE_FIELDS}
    }
  }
` as const;
