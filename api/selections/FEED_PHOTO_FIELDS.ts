/**
 * Selects a photo entry; each of its `products` wraps the real one in `product`.
 */
export const FEED_PHOTO_FIELDS = `
  id
  photos {
    mobile_url
    url
  }
  customer {
    id
    role {
      type
    }
  }
  products {
    product {
      id
      title
      brand {
        id
        name
      }
    }
  }
` as const;
