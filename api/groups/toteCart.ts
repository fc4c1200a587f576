import { graphql } from '../graphql';

export const QUERY_ME_TOTECART = graphql(`
  {
    me {
      id
      tote_cart {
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
        subscription_type_express_type {
          express_title
          express_upgrade_text
          original_express_title
          tips
        }
        subscription_type_express_types {
          express_code
        }
        nth_tote
        has_replaced_product
        accessory_items {
          ...toteCartItemFields
        }
        clothing_items {
          ...toteCartItemFields
        }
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
        place_order_remind(category_rule_flag: true, need_category_rule_verify: true) {
          type
          message
        }
        tote_cart_top_tips {
          code
          message
        }
        tote_cart_bottom_tips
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
        popup {
          height
          url
          width
        }
      }
    }
  }

  fragment toteCartItemFields on ToteCartItem {
    id
    product {
      id
      type
      disabled
      swappable
      title
      tote_slot
      category {
        id
        name
        accessory
      }
      category_rule {
        slug
      }
      brand {
        id
        name
      }
      catalogue_photos(limit: 1) {
        medium_url
        giant_url
      }
    }
    product_size {
      id
      size_abbreviation
      size {
        id
        name
        abbreviation
      }
      swappable
    }
    slot
  }
`);

export const QUERY_ME_TOTECART_BANNER = graphql(`
  query ToteCartBanner($group: String) {
    me {
      id
      tote_cart {
        banner(group: $group) {
          height
          url
          width
        }
      }
    }
  }
`);

/** The delivery choices for an address. */
export const QUERY_EXPRESS = graphql(`
  query express($shipping_address: ShippingAddressInput!) {
    me {
      id
      tote_cart {
        id
        deliver_express_data(shipping_address: $shipping_address) {
          default_select_id
          show_express_group_title
          express_groups {
            title
            subscription_type_express_types {
              id
              disabled
              tips
              express_code
              express_title
              original_express_title
              express_type {
                id
                name
                express_company {
                  id
                }
              }
              btn_tags {
                title
                title_color
                bg_color
                border_color
              }
            }
          }
        }
      }
    }
  }
`);

export const QUERY_EXPRESS_DURATION = graphql(`
  query expressDuration($express_company_id: ID!, $shipping_address: ShippingAddressInput!) {
    predict_express_duration(
      express_company_id: $express_company_id
      shipping_address: $shipping_address
    ) {
      id
      name
      predict_duration
      predict_date_time
      title
      shipping_way
    }
  }
`);

export const QUERY_ME_TOTECART_STATE = graphql(`
  {
    me {
      id
      display_cart_entry
      subscription {
        tote_entry_state
        id
      }
      tote_cart {
        id
        state
      }
    }
  }
`);

export const QUERY_PREVIEW_TOTE_PREMIUM_SERVICE_FEE = graphql(`
  query preview($subscription_type_express_type_id: ID, $shipping_address: ShippingAddressInput) {
    me {
      credit_account {
        balance
      }
      tote_cart {
        id
        express_fulfillment_center_config {
          open_change_express
          popup_change_express_banner_url
          tips
        }
      }
    }
    preview_tote_premium_service_fee_v1(
      subscription_type_express_type_id: $subscription_type_express_type_id
      shipping_address: $shipping_address
    ) {
      clothing_slot_count
      clothing_slot_price
      accessory_slot_count
      accessory_slot_price
      cash_price
      final_price
      shipping_fee
    }
    needs_payment_tote_premium_service_fee {
      id
      summary {
        total_amount
        purchase_credit
        shipping_cost
      }
      shipping_vendor
      expected_cancel_at
      transaction_premium_service {
        clothing_slot_count
        clothing_slot_price
        accessory_slot_count
        accessory_slot_price
      }
      subscription_type_express_type {
        id
        disabled
        tips
        express_code
        express_title
        original_express_title
        express_type {
          id
          name
          express_company {
            id
          }
        }
        btn_tags {
          title
          title_color
          bg_color
          border_color
        }
      }
    }
  }
`);

/** Cancels mall orders too. It has no `errors`: `success` alone tells the outcome. */
export const MUTATION_CANCEL_ORDER = graphql(`
  mutation cancelOrder($input: CancelOrderInput!) {
    CancelOrder(input: $input) {
      order {
        id
      }
      success
    }
  }
`);

export const MUTATION_ADD_TO_TOTE_CART_SLOT = graphql(`
  mutation addToteCartSlot($input: AddToteCartSlotInput!) {
    AddToteCartSlot(input: $input) {
      errors {
        error_code
        message
      }
      tote_cart {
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
        subscription_type_express_type {
          express_title
          express_upgrade_text
          original_express_title
          tips
        }
        nth_tote
        has_replaced_product
        accessory_items {
          ...toteCartItemFields
        }
        clothing_items {
          ...toteCartItemFields
        }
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
        popup {
          height
          url
          width
        }
      }
    }
  }

  fragment toteCartItemFields on ToteCartItem {
    id
    product {
      id
      type
      disabled
      swappable
      title
      tote_slot
      category {
        id
        name
        accessory
      }
      category_rule {
        slug
      }
      brand {
        id
        name
      }
      catalogue_photos(limit: 1) {
        medium_url
        giant_url
      }
    }
    product_size {
      id
      size_abbreviation
      size {
        id
        name
        abbreviation
      }
      swappable
    }
    slot
  }
`);

export const MUTATION_REMOVE_TOTE_CART_SLOT = graphql(`
  mutation removeToteCartSlot($input: RemoveToteCartSlotInput!) {
    RemoveToteCartSlot(input: $input) {
      errors {
        error_code
        message
      }
      tote_cart {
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
        subscription_type_express_type {
          express_title
          express_upgrade_text
          original_express_title
          tips
        }
        nth_tote
        has_replaced_product
        accessory_items {
          ...toteCartItemFields
        }
        clothing_items {
          ...toteCartItemFields
        }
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
        popup {
          height
          url
          width
        }
      }
    }
  }

  fragment toteCartItemFields on ToteCartItem {
    id
    product {
      id
      type
      disabled
      swappable
      title
      tote_slot
      category {
        id
        name
        accessory
      }
      category_rule {
        slug
      }
      brand {
        id
        name
      }
      catalogue_photos(limit: 1) {
        medium_url
        giant_url
      }
    }
    product_size {
      id
      size_abbreviation
      size {
        id
        name
        abbreviation
      }
      swappable
    }
    slot
  }
`);

export const MUTATION_ADD_TO_TOTE_CART = graphql(`
  mutation addToToteCart($input: AddToToteCartInput!) {
    AddToToteCart(input: $input) {
      clientMutationId
      errors {
        error_code
        message
      }
      success
      recommend_styling_service {
        id
        recommend_stylist {
          avatar_url
        }
      }
      tote_cart {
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
        subscription_type_express_type {
          express_title
          express_upgrade_text
          original_express_title
          tips
        }
        nth_tote
        has_replaced_product
        accessory_items {
          ...toteCartItemFields
        }
        clothing_items {
          ...toteCartItemFields
        }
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
        popup {
          height
          url
          width
        }
      }
    }
  }

  fragment toteCartItemFields on ToteCartItem {
    id
    product {
      id
      type
      disabled
      swappable
      title
      tote_slot
      category {
        id
        name
        accessory
      }
      category_rule {
        slug
      }
      brand {
        id
        name
      }
      catalogue_photos(limit: 1) {
        medium_url
        giant_url
      }
    }
    product_size {
      id
      size_abbreviation
      size {
        id
        name
        abbreviation
      }
      swappable
    }
    slot
  }
`);

export const MUTATION_REMOVE_FROM_TOTE_CART = graphql(`
  mutation removeFromToteCart($input: RemoveFromToteCartInput!) {
    RemoveFromToteCart(input: $input) {
      clientMutationId
      errors {
        error_code
        message
      }
      success
      tote_cart {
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
        subscription_type_express_type {
          express_title
          express_upgrade_text
          original_express_title
          tips
        }
        nth_tote
        has_replaced_product
        accessory_items {
          ...toteCartItemFields
        }
        clothing_items {
          ...toteCartItemFields
        }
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
        popup {
          height
          url
          width
        }
      }
    }
  }

  fragment toteCartItemFields on ToteCartItem {
    id
    product {
      id
      type
      disabled
      swappable
      title
      tote_slot
      category {
        id
        name
        accessory
      }
      category_rule {
        slug
      }
      brand {
        id
        name
      }
      catalogue_photos(limit: 1) {
        medium_url
        giant_url
      }
    }
    product_size {
      id
      size_abbreviation
      size {
        id
        name
        abbreviation
      }
      swappable
    }
    slot
  }
`);

export const MUTATION_REPLACE_FOR_TOTE_CART = graphql(`
  mutation replaceForToteCart($input: ReplaceForToteCartInput!) {
    ReplaceForToteCart(input: $input) {
      clientMutationId
      errors {
        error_code
        message
      }
      success
      tote_cart {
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
        subscription_type_express_type {
          express_title
          express_upgrade_text
          original_express_title
          tips
        }
        nth_tote
        has_replaced_product
        accessory_items {
          ...toteCartItemFields
        }
        clothing_items {
          ...toteCartItemFields
        }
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
        popup {
          height
          url
          width
        }
      }
    }
  }

  fragment toteCartItemFields on ToteCartItem {
    id
    product {
      id
      type
      disabled
      swappable
      title
      tote_slot
      category {
        id
        name
        accessory
      }
      category_rule {
        slug
      }
      brand {
        id
        name
      }
      catalogue_photos(limit: 1) {
        medium_url
        giant_url
      }
    }
    product_size {
      id
      size_abbreviation
      size {
        id
        name
        abbreviation
      }
      swappable
    }
    slot
  }
`);

export const MUTATION_REMOVE_COUPON_FROM_TOTE = graphql(`
  mutation removeCouponFromToteCart($input: RemoveCouponFromToteCartInput!) {
    RemoveCouponFromToteCart(input: $input) {
      clientMutationId
      errors {
        error_code
        message
      }
      success
      tote_cart {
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
        subscription_type_express_type {
          express_title
          express_upgrade_text
          original_express_title
          tips
        }
        nth_tote
        has_replaced_product
        accessory_items {
          ...toteCartItemFields
        }
        clothing_items {
          ...toteCartItemFields
        }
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
        popup {
          height
          url
          width
        }
        with_free_service
        disable_free_service
        used_free_service
      }
    }
  }

  fragment toteCartItemFields on ToteCartItem {
    id
    product {
      id
      type
      disabled
      swappable
      title
      tote_slot
      category {
        id
        name
        accessory
      }
      category_rule {
        slug
      }
      brand {
        id
        name
      }
      catalogue_photos(limit: 1) {
        medium_url
        giant_url
      }
    }
    product_size {
      id
      size_abbreviation
      size {
        id
        name
        abbreviation
      }
      swappable
    }
    slot
  }
`);

export const MUTATION_APPLY_COUPON_TO_TOTE = graphql(`
  mutation applyCouponToToteCart($input: ApplyCouponToToteCartInput!) {
    ApplyCouponToToteCart(input: $input) {
      clientMutationId
      errors {
        error_code
        message
      }
      success
      tote_cart {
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
        subscription_type_express_type {
          express_title
          express_upgrade_text
          original_express_title
          tips
        }
        nth_tote
        has_replaced_product
        accessory_items {
          ...toteCartItemFields
        }
        clothing_items {
          ...toteCartItemFields
        }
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
        popup {
          height
          url
          width
        }
      }
    }
  }

  fragment toteCartItemFields on ToteCartItem {
    id
    product {
      id
      type
      disabled
      swappable
      title
      tote_slot
      category {
        id
        name
        accessory
      }
      category_rule {
        slug
      }
      brand {
        id
        name
      }
      catalogue_photos(limit: 1) {
        medium_url
        giant_url
      }
    }
    product_size {
      id
      size_abbreviation
      size {
        id
        name
        abbreviation
      }
      swappable
    }
    slot
  }
`);

export const MUTATION_APPLY_FREE_SERVICE_TOTOTE_CART = graphql(`
  mutation applyFreeServiceToToteCart($input: ApplyFreeServiceToToteCartInput!) {
    ApplyFreeServiceToToteCart(input: $input) {
      success
      errors {
        error_code
        message
      }
      tote_cart {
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
        subscription_type_express_type {
          express_title
          express_upgrade_text
          original_express_title
          tips
        }
        nth_tote
        has_replaced_product
        accessory_items {
          ...toteCartItemFields
        }
        clothing_items {
          ...toteCartItemFields
        }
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
        popup {
          height
          url
          width
        }
      }
    }
  }

  fragment toteCartItemFields on ToteCartItem {
    id
    product {
      id
      type
      disabled
      swappable
      title
      tote_slot
      category {
        id
        name
        accessory
      }
      category_rule {
        slug
      }
      brand {
        id
        name
      }
      catalogue_photos(limit: 1) {
        medium_url
        giant_url
      }
    }
    product_size {
      id
      size_abbreviation
      size {
        id
        name
        abbreviation
      }
      swappable
    }
    slot
  }
`);

export const MUTATION_REMOVE_FREE_SERVICE_TOTOTE_CART = graphql(`
  mutation removeFreeServiceFromToteCart($input: RemoveFreeServiceFromToteCartInput!) {
    RemoveFreeServiceFromToteCart(input: $input) {
      success
      errors {
        error_code
        message
      }
      tote_cart {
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
        subscription_type_express_type {
          express_title
          express_upgrade_text
          original_express_title
          tips
        }
        nth_tote
        has_replaced_product
        accessory_items {
          ...toteCartItemFields
        }
        clothing_items {
          ...toteCartItemFields
        }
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
        popup {
          height
          url
          width
        }
      }
    }
  }

  fragment toteCartItemFields on ToteCartItem {
    id
    product {
      id
      type
      disabled
      swappable
      title
      tote_slot
      category {
        id
        name
        accessory
      }
      category_rule {
        slug
      }
      brand {
        id
        name
      }
      catalogue_photos(limit: 1) {
        medium_url
        giant_url
      }
    }
    product_size {
      id
      size_abbreviation
      size {
        id
        name
        abbreviation
      }
      swappable
    }
    slot
  }
`);

export const MUTATION_AUTO_FULL_TOTE_CART = graphql(`
  mutation autoFullToteCart($input: AutoFullToteCartInput!) {
    AutoFullToteCart(input: $input) {
      clientMutationId
      errors {
        error_code
        message
      }
      success
      tote_cart {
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
        subscription_type_express_type {
          express_title
          express_upgrade_text
          original_express_title
          tips
        }
        nth_tote
        has_replaced_product
        accessory_items {
          ...toteCartItemFields
        }
        clothing_items {
          ...toteCartItemFields
        }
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
        popup {
          height
          url
          width
        }
      }
    }
  }

  fragment toteCartItemFields on ToteCartItem {
    id
    product {
      id
      type
      disabled
      swappable
      title
      tote_slot
      category {
        id
        name
        accessory
      }
      category_rule {
        slug
      }
      brand {
        id
        name
      }
      catalogue_photos(limit: 1) {
        medium_url
        giant_url
      }
    }
    product_size {
      id
      size_abbreviation
      size {
        id
        name
        abbreviation
      }
      swappable
    }
    slot
  }
`);
