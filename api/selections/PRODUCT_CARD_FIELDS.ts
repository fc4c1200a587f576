/** The least that a product's card is drawn from. */
export const PRODUCT_CARD_FIELDS = `
  id
  type
  title
  tote_slot
  disabled
  full_price
  swappable
  brand {
    id
    name
  }
  catalogue_photos(limit: 1) {
    medium_url
    giant_url
  }
  category {
    id
    name
    accessory
  }
` as const;
