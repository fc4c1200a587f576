/** A product as the catalogue lists ask for it, with all its photos. */
export const LISTED_PRODUCT_FIELDS = `
  id
  type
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
  catalogue_color_photos {
    medium_url
    giant_url
  }
  category {
    id
    name
    accessory
  }
  tote_slot
  state
  full_price
  swappable
  feed {
    items {
      icon_url
      title
      type
    }
  }
` as const;
