/**
 * Selects a recall offer: its charge, gifts and subscription type, and banners with their
 * measures.
 */
export const RECALL_FIELDS = `
  expires_on
  charge_amount
  customer_recall_gifts {
    name
    price
  }
  subscription_type {
    id
    original_price
    display_name_v2
    interval
  }
  banner_group {
    banners {
      extra
      image_url
      width
      height
      link
    }
  }
` as const;
