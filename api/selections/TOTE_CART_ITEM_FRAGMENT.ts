/*
 * A whole fragment, which stands beside the operation and not inside a selection.
 * TOTE_CART_BASE_FIELDS spreads it by name for accessories and clothing, so a new name has to be
 * given in both.
 */
import { PRODUCT_SIZE_FIELDS } from './PRODUCT_SIZE_FIELDS';

export const TOTE_CART_ITEM_FRAGMENT = `
  fragment toteCartItemFields on ToteCartItem {
    id
    product {
      id
      type
      disabled
      swappable
      title
      tote_slot
      category {
        id
        name
        accessory
      }
      category_rule {
        slug
      }
      brand {
        id
        name
      }
      catalogue_photos(limit: 1) {
        medium_url
        giant_url
      }
    }
    product_size {
      ${PRODUCT_SIZE_FIELDS}
    }
    slot
  }
` as const;
