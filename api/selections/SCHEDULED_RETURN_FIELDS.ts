/**
 * Selects a scheduled return, with a field of its own for each way back, pickup or self delivery.
 * The fragments for free purchase and free service both embed it, and add only the field that
 * leads back to their own type.
 */
export const SCHEDULED_RETURN_FIELDS = `
  allowed_commands
  return_shipping_vendor
  scheduled_auto_pickup {
    address_1
    city
    district
    full_name
    id
    processing_status
    requested_pickup_at
    shipping_code
    state
    telephone
    order_state_code
    order_state_desc
    express_service_telephone
  }
  scheduled_self_delivery {
    id
    shipping_code
    latest_return_at
  }
  tote {
    id
    return_shipping_vendor
  }
  scheduled_tote_free_purchase_return {
    id
    scheduled_tote_free_purchase_return_items {
      id
      reason
      tote_product {
        id
        product {
          catalogue_photos {
            medium_url
          }
        }
        transition_state
      }
    }
    slot_count
  }
` as const;
