/**
 * The outer `id` is the product size's, the inner one the size's.
 */
export const PRODUCT_SIZE_FIELDS = `
  id
  size_abbreviation
  size {
    id
    name
    abbreviation
  }
  swappable
` as const;
