/*
 * Selects a mall order with its sums, payment, refund, parcels, address and items. Refunded items
 * share the product selection of the cart, while line items spell out their own, so a field added
 * to MALL_PRODUCT_FIELDS reaches the refund but not the line items.
 */
import { MALL_PRODUCT_FIELDS } from './MALL_PRODUCT_FIELDS';
import { SHIPPING_ADDRESS_FIELDS } from './SHIPPING_ADDRESS_FIELDS';

/**
 * Only a ProductLineItem has its fields asked for. A line item of another type comes back with no
 * more than the `__typename` that is added on sending.
 */
export const MALL_ORDER_FIELDS = `
  id
  successful
  overdue_surcharge_tips
  created_at
  summary {
    total_amount
    subtotal
    shipping_cost
    promo_code_discount
    tiered_percent_discount {
      discount_amount
    }
    origin_total_amount
  }
  expected_cancel_at
  order_number
  paid_at
  payment {
    id
    gateway
  }
  promo_code {
    code
  }
  mall_order_state
  mall_refund {
    items {
      paid_price
      product {
        ${MALL_PRODUCT_FIELDS}
      }
      size {
        abbreviation
      }
      state_text
    }
    no
    refund_price
  }
  outbound_label_scans {
    id
    carrier_status
    carrier_updated_at
    carrier_message
  }
  outbound_shipping_code
  shipping_address {
    ${SHIPPING_ADDRESS_FIELDS}
  }
  line_items {
    ... on ProductLineItem {
      amount
      is_gift
      modified_price
      product {
        id
        title
        full_price
        member_price
        charge_scope
        parts {
          title
        }
        dynamic_price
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
          accessory
        }
        swappable
      }
      size {
        id
        abbreviation
        name
      }
    }
  }
` as const;
