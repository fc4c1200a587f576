import { graphql } from '../graphql';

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
      id
      overdue_surcharge_tips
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
      summary {
        purchase_credit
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
    }
  }
`);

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
            id
            type
            title
            disabled
            season_sample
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
        id
        full_name
        telephone
        country
        district
        city
        state
        address_1
        address_2
        zip_code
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
        id
        is_first_tote
        first_locked_at
        tote_swap_questionnaire {
          options {
            key
            value
          }
          theme_question
          improvement_question
        }
        can_free_purchase
        free_purchase_type {
          abort_part_one
          abort_part_one_image_url
          abort_part_two
          abort_part_two_image_url
          clothing_slot_count
          accessory_slot_count
          play_description_text
        }
      }
    }
  }
`);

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

export const QUERY_MALL_ORDER = graphql(`
  query orders($id: ID) {
    order(id: $id) {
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
              id
              size_abbreviation
              size {
                id
                name
                abbreviation
              }
              swappable
            }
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
        id
        full_name
        telephone
        country
        district
        city
        state
        address_1
        address_2
        zip_code
      }
      line_items {
        ... on ProductLineItem {
          amount
          modified_price
          is_gift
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
    }
  }
`);

export const QUERY_PAYMENT_PENDING_PREVIEW = graphql(`
  query PaymentPendingPreview($order_id: ID) {
    multi_tote_transaction_preview(order_id: $order_id) {
      preview {
        final_price
      }
    }
  }
`);

export const QUERY_PURCHASED_TOTE_ORDERS = graphql(`
  query PurchasedToteOrders {
    orders(
      order_type: ToteTransaction
      needs_payment: false
      payment_states: [complete]
    ) {
      id
      created_at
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
    }
  }
`);
