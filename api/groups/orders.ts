/*
 * Lists orders and reads single ones, for tote purchases as well as mall orders. The lists go
 * through `orders`, narrowed by `order_type`, while `order(id)` serves both the detail views and
 * the polling after a payment, which asks for little more than `successful`. Repeated selections
 * are plain strings pasted into the documents at load time, so editing one changes each document
 * that includes it.
 */
import { graphql } from '../graphql';
import { LISTED_PRODUCT_FIELDS } from '../selections/LISTED_PRODUCT_FIELDS';
import { MALL_ORDER_FIELDS } from '../selections/MALL_ORDER_FIELDS';
import { PLACED_TOTE_FIELDS } from '../selections/PLACED_TOTE_FIELDS';
import { SHIPPING_ADDRESS_FIELDS } from '../selections/SHIPPING_ADDRESS_FIELDS';

/**
 * Shared by the unpaid and the paid list of tote purchases, so both give an order the same basic
 * shape. It is bare text and not a GraphQL fragment, so it must be pasted inside the braces of an
 * order. `summary` is left to the two queries because they need different amounts. The line item
 * fields apply to ProductLineItem alone: an entry of another type arrives without them, so check
 * before reading `product`.
 */
const TOTE_PURCHASE_FIELDS = `
  id
  created_at
  tote {
    id
    state
    tote_products {
      id
      product {
        id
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
      }
      product_item {
        state
      }
    }
  }
  line_items {
    ... on ProductLineItem {
      amount
      is_gift
      product {
        id
        title
        full_price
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
      }
      size {
        id
        abbreviation
        name
      }
    }
  }
` as const;

/** Only the tote purchases that still await payment. */
export const QUERY_ORDERS = graphql(`
  query paymentOrders($needs_payment: Boolean = true) {
    me {
      id
      available_purchase_credit {
        amount
      }
    }
    orders(order_type: ToteTransaction, needs_payment: $needs_payment) {
      ${TOTE_PURCHASE_FIELDS}
      overdue_surcharge_tips
      summary {
        purchase_credit
      }
    }
  }
`);

/**
 * The full view of one order: parcel scans, items, price breakdown, payment, and address. `$id` is
 * nullable, so GraphQL does not reject a request that lacks it, and the caller has to make sure it
 * is set. `season_sample` is added beside LISTED_PRODUCT_FIELDS, as the product lists also do.
 */
export const QUERY_ORDER = graphql(`
  query Order($id: ID) {
    order(id: $id) {
      successful
      id
      overdue_surcharge_tips
      created_at
      paid_at
      order_state
      order_number
      outbound_shipping_code
      outbound_label_scans {
        id
        carrier_status
        carrier_updated_at
        carrier_message
      }
      line_items {
        ... on ProductLineItem {
          amount
          is_gift
          size {
            abbreviation
            id
            name
          }
          product {
            ${LISTED_PRODUCT_FIELDS}
            season_sample
          }
        }
      }
      summary {
        total_amount
        discount
        subtotal
        shipping_cost
        purchase_credit
        promo_code_discount
        tiered_percent_discount {
          display_name
          discount_amount
        }
        origin_total_amount
      }
      payment {
        id
        gateway
      }
      operation_plans {
        label_text
        display_title
      }
      shipping_address {
        ${SHIPPING_ADDRESS_FIELDS}
      }
    }
  }
`);

/** Polled for the result of paying for kept garments or an additional tote. */
export const QUERY_PRODUCT_ORDER = graphql(`
  query queryToteProductOrder($id: ID) {
    order(id: $id) {
      successful
      payment_failed
      payment_error_message
      free_service_fee_tip {
        content
        title
      }
    }
  }
`);

/** Polled for the result of a tote order or a plan change. */
export const QUERY_PLACE_ORDER = graphql(`
  query order($id: ID) {
    order(id: $id) {
      successful
      tote {
        ${PLACED_TOTE_FIELDS}
      }
    }
  }
`);

/**
 * The caller must choose `$order_type`, whereas the tote queries fix it to ToteTransaction in
 * their text. `$page` and `$per_page` are declared as ID, which accepts integers as well as
 * strings, so 2 and "2" are both valid. Leaving out `$uncancelled` omits the argument altogether,
 * which is not the same as sending false. Both `mall_order_state` and `order_state` are fetched,
 * so take care which of them a label is based on.
 */
export const QUERY_MALL_ORDERS = graphql(`
  query orders($per_page: ID, $page: ID, $order_type: OrderType!, $uncancelled: Boolean) {
    orders(
      page: $page
      per_page: $per_page
      order_type: $order_type
      uncancelled: $uncancelled
    ) {
      id
      overdue_surcharge_tips
      created_at
      summary {
        total_amount
      }
      outbound_shipping_code
      outbound_label_scans {
        id
        carrier_status
        carrier_updated_at
        carrier_message
      }
      order_number
      mall_order_state
      order_state
      line_items {
        ... on ProductLineItem {
          amount
          modified_price
          is_gift
          product {
            id
            title
            full_price
            charge_scope
            member_price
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
          }
          size {
            id
            abbreviation
            name
          }
        }
      }
    }
  }
`);

/**
 * Reads one order through the singular `order`, although its operation is named `orders` like that
 * of the list above. The whole selection lives in MALL_ORDER_FIELDS, so fields for the mall order
 * view are added there.
 */
export const QUERY_MALL_ORDER = graphql(`
  query orders($id: ID) {
    order(id: $id) {
      ${MALL_ORDER_FIELDS}
    }
  }
`);

/**
 * Fetches just the final price for a pending order. The variable is `order_id`, not `id` as in the
 * other single-order queries, and the amount sits two levels down, at
 * `multi_tote_transaction_preview.preview.final_price`.
 */
export const QUERY_PAYMENT_PENDING_PREVIEW = graphql(`
  query PaymentPendingPreview($order_id: ID) {
    multi_tote_transaction_preview(order_id: $order_id) {
      preview {
        final_price
      }
    }
  }
`);

/**
 * The counterpart of QUERY_ORDERS for purchases already settled. The conditions are fixed in the
 * text, so there are no variables: an order must both need no payment and have the payment state
 * `complete`. `paid_at` and the price breakdown are added here because the shared fields contain
 * neither. It has no page argument, so a caller cannot ask for a further page.
 */
export const QUERY_PURCHASED_TOTE_ORDERS = graphql(`
  query PurchasedToteOrders {
    orders(
      order_type: ToteTransaction
      needs_payment: false
      payment_states: [complete]
    ) {
      ${TOTE_PURCHASE_FIELDS}
      paid_at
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
    }
  }
`);
