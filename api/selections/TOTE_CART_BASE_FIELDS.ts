/** A document that holds this needs TOTE_CART_ITEM_FRAGMENT as well. */
export const TOTE_CART_BASE_FIELDS = `
  can_auto_full
  premium_clothing_slot_count
  premium_accessory_slot_count
  premium_service {
    switch_express
    max_purchase_clothing_slot
    max_purchase_accessory_slot
    clothing_slot_price
    accessory_slot_price
    origin_clothing_slot_price
    origin_accessory_slot_price
  }
  accessory_items {
    ...toteCartItemFields
  }
  clothing_items {
    ...toteCartItemFields
  }
  nth_tote
  has_replaced_product
  accessory_customer_coupon {
    customer_coupon_id
    slot_count
  }
  clothing_customer_coupon {
    customer_coupon_id
    slot_count
  }
  tote_cart_top_tips {
    code
    message
  }
  tote_cart_bottom_tips
  disable_coupon
  display_more_product_entry
  display_free_service_banner
  id
  max_accessory_count
  max_clothing_count
  clothing_bonus_slots_sum
  accessory_bonus_slots_sum
  onboarding
  validate_result_v1(category_rule_flag: true, need_category_rule_verify: true) {
    errors {
      error_code
      message
    }
    success
  }
  with_free_service
  disable_free_service
  used_free_service
` as const;
