/*
 * Reads and changes the tote cart, finds delivery choices and previews the fee. Each mutation that
 * changes the cart returns it in one shared selection, so its answer can replace the cart on
 * screen. That selection spreads a named fragment, whose definition is appended once after the
 * operation: GraphQL rejects a document that spreads an undefined fragment, and equally one that
 * defines a fragment it does not use. For delivery, an address yields the choices, and a choice's
 * ids then feed the duration and fee queries.
 */
import { graphql } from '../graphql';
import { PLACED_TOTE_FIELDS } from '../selections/PLACED_TOTE_FIELDS';
import { SHIPPING_ADDRESS_FIELDS } from '../selections/SHIPPING_ADDRESS_FIELDS';
import { TOTE_CART_BASE_FIELDS } from '../selections/TOTE_CART_BASE_FIELDS';
import { TOTE_CART_ITEM_FRAGMENT } from '../selections/TOTE_CART_ITEM_FRAGMENT';

/** What every change of the cart answers. Needs TOTE_CART_ITEM_FRAGMENT beside it. */
const TOTE_CART_FIELDS = `
  ${TOTE_CART_BASE_FIELDS}
  subscription_type_express_type {
    express_title
    express_upgrade_text
    original_express_title
    tips
  }
  popup {
    height
    url
    width
  }
` as const;

/**
 * Used for the choices on offer and for the choice stored on an unpaid tote, so both can be drawn
 * alike. The outer `id` is what the fee preview takes as `$subscription_type_express_type_id`; the
 * id under `express_company` goes to the duration query. Mixing them up would ask about the wrong
 * object.
 */
const EXPRESS_CHOICE_FIELDS = `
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
` as const;

/**
 * `subscription_type_express_types` and `place_order_remind` are asked for here on top of the
 * shared selection. Do not count on a mutation's answer to refresh them; run this query again when
 * the reminder has to match the changed cart.
 */
export const QUERY_ME_TOTECART = graphql(`
  {
    me {
      id
      tote_cart {
        ${TOTE_CART_FIELDS}
        subscription_type_express_types {
          express_code
        }
        place_order_remind(category_rule_flag: true, need_category_rule_verify: true) {
          type
          message
        }
      }
    }
  }

  ${TOTE_CART_ITEM_FRAGMENT}
`);

/**
 * Loads the banner by itself, so it can be fetched for a given group without the cart's items.
 * `$group` may be left out.
 */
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
              ${EXPRESS_CHOICE_FIELDS}
            }
          }
        }
      }
    }
  }
`);

/**
 * `$express_company_id` comes from `express_type.express_company.id` of a delivery choice. The
 * estimate depends on the address as well, so ask again when either changes.
 */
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

/**
 * Reads just enough to decide how to show the way into the cart. With no items selected it needs
 * no fragment, which keeps it cheap to repeat.
 */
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

/** Her newest tote, and which one her cart is for, tell whether an order has been placed. */
export const QUERY_PREVIEW_TOTE_PREMIUM_SERVICE_FEE = graphql(`
  query preview($subscription_type_express_type_id: ID, $shipping_address: ShippingAddressInput) {
    me {
      credit_account {
        balance
      }
      tote_cart {
        id
        nth_tote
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
      shipping_address {
        ${SHIPPING_ADDRESS_FIELDS}
      }
      expected_cancel_at
      transaction_premium_service {
        clothing_slot_count
        clothing_slot_price
        accessory_slot_count
        accessory_slot_price
      }
      subscription_type_express_type {
        ${EXPRESS_CHOICE_FIELDS}
      }
    }
    latest_rental_tote {
      ${PLACED_TOTE_FIELDS}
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

/**
 * The slot mutations select no `success`, so an empty or missing `errors` is the only sign in the
 * payload that the change was accepted.
 */
export const MUTATION_ADD_TO_TOTE_CART_SLOT = graphql(`
  mutation addToteCartSlot($input: AddToteCartSlotInput!) {
    AddToteCartSlot(input: $input) {
      errors {
        error_code
        message
      }
      tote_cart {
        ${TOTE_CART_FIELDS}
      }
    }
  }

  ${TOTE_CART_ITEM_FRAGMENT}
`);

/**
 * Has the same payload as adding a slot. Use the returned cart instead of lowering a slot count by
 * hand, since the server may have changed more than that.
 */
export const MUTATION_REMOVE_TOTE_CART_SLOT = graphql(`
  mutation removeToteCartSlot($input: RemoveToteCartSlotInput!) {
    RemoveToteCartSlot(input: $input) {
      errors {
        error_code
        message
      }
      tote_cart {
        ${TOTE_CART_FIELDS}
      }
    }
  }

  ${TOTE_CART_ITEM_FRAGMENT}
`);

/**
 * Besides the cart, the answer brings a styling service with its stylist's avatar, which the other
 * cart mutations do not select. Allow for it being null. Branch on `error_code` and keep `message`
 * for display, as the wording can change.
 */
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
        ${TOTE_CART_FIELDS}
      }
    }
  }

  ${TOTE_CART_ITEM_FRAGMENT}
`);

/**
 * Take the remaining items from the returned cart; the answer does not say separately which
 * garment was removed.
 */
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
        ${TOTE_CART_FIELDS}
      }
    }
  }

  ${TOTE_CART_ITEM_FRAGMENT}
`);

/**
 * Swaps within one request, so the client never has to show a cart between a removal and an
 * addition, or undo the first when the second fails.
 */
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
        ${TOTE_CART_FIELDS}
      }
    }
  }

  ${TOTE_CART_ITEM_FRAGMENT}
`);

/**
 * Returns the whole cart because anything in it that depends on the coupon has to be shown afresh.
 */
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
        ${TOTE_CART_FIELDS}
      }
    }
  }

  ${TOTE_CART_ITEM_FRAGMENT}
`);

/**
 * Counterpart of the removal above, with the same payload, so both can share a handler. Check
 * `success` before showing the coupon as applied.
 */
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
        ${TOTE_CART_FIELDS}
      }
    }
  }

  ${TOTE_CART_ITEM_FRAGMENT}
`);

/**
 * Unlike the coupon mutations, this pair selects no `clientMutationId`, so a caller cannot match
 * an answer to its request by that value.
 */
export const MUTATION_APPLY_FREE_SERVICE_TOTOTE_CART = graphql(`
  mutation applyFreeServiceToToteCart($input: ApplyFreeServiceToToteCartInput!) {
    ApplyFreeServiceToToteCart(input: $input) {
      success
      errors {
        error_code
        message
      }
      tote_cart {
        ${TOTE_CART_FIELDS}
      }
    }
  }

  ${TOTE_CART_ITEM_FRAGMENT}
`);

/**
 * Mirrors the apply mutation field for field; a change to one payload belongs in the other too.
 */
export const MUTATION_REMOVE_FREE_SERVICE_TOTOTE_CART = graphql(`
  mutation removeFreeServiceFromToteCart($input: RemoveFreeServiceFromToteCartInput!) {
    RemoveFreeServiceFromToteCart(input: $input) {
      success
      errors {
        error_code
        message
      }
      tote_cart {
        ${TOTE_CART_FIELDS}
      }
    }
  }

  ${TOTE_CART_ITEM_FRAGMENT}
`);

/**
 * The caller learns what was put in only from the returned cart, so compare it with the cart held
 * before if the additions are to be pointed out.
 */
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
        ${TOTE_CART_FIELDS}
      }
    }
  }

  ${TOTE_CART_ITEM_FRAGMENT}
`);
