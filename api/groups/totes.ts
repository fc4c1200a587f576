/*
 * Holds the GraphQL operations on totes: two paged lists, a tracker, checks of what may come next,
 * price previews, and the mutations that act on a tote. Nothing is sent when the module loads; a
 * caller hands a constant to the client along with its variables. Shared field lists are plain
 * strings spliced between the braces of a selection, whereas named fragments are appended after
 * the operation and reached by a `...Name` spread. Each mutation takes a single `$input`, but
 * refusals differ in form: plain `errors`, `errors` with a code and message, or no `errors` at
 * all.
 */
import { graphql } from '../graphql';
import { PLACED_TOTE_FIELDS } from '../selections/PLACED_TOTE_FIELDS';
import { PRODUCT_SIZE_FIELDS } from '../selections/PRODUCT_SIZE_FIELDS';
import { SCHEDULED_RETURN_FIELDS } from '../selections/SCHEDULED_RETURN_FIELDS';
import { SUBSCRIPTION_FIELDS } from '../selections/SUBSCRIPTION_FIELDS';
import { TOTE_FREE_PURCHASE_FRAGMENT } from '../selections/TOTE_FREE_PURCHASE_FRAGMENT';
import { TOTE_FREE_SERVICE_FRAGMENT } from '../selections/TOTE_FREE_SERVICE_FRAGMENT';

/**
 * Spliced into `orders` by the full list and the tracker, so a field added here is asked for in
 * both. A line item of a type other than `ProductLineItem` arrives without `product`, so a reader
 * has to test for it. The order's own `id` isn't selected; by Apollo's default keys such an order
 * is kept inside its tote and not as a record of its own.
 */
const TOTE_ORDER_FIELDS = `
  line_items {
    ... on ProductLineItem {
      product {
        id
      }
    }
  }
  summary {
    total_amount
    discount
    purchase_credit
  }
  payment {
    id
    gateway
  }
  promo_code {
    code
    charge_type
    description
    discount_amount
    expiration_date
    discount_percent
    type
    condition_display
    status
    title
    rules
  }
` as const;

/**
 * Shared by the tracker and `MUTATION_TOTE_MARK_DELIVERED`, which must ask for the same fields.
 * The status is selected without an `id`, so by default Apollo's cache replaces the old object
 * with the mutation's and doesn't merge them. Were `steps` missing from the mutation, the cached
 * tracker would be incomplete afterwards.
 */
const SHIPPING_STATUS_FIELDS = `
  title
  message
  steps {
    styling {
      header
      complete
    }
    styled {
      header
      complete
    }
    preparing {
      header
      complete
    }
    in_transit {
      header
      complete
    }
    delivered {
      header
      complete
    }
  }
` as const;

/**
 * Used for both valid and invalid codes in `QUERY_TOTE_CHECKOUT_PREVIEW`, so the same code can
 * draw either. `as const` makes the exact text the string's type, from which a typed document can
 * work out its result. The promo code in `TOTE_ORDER_FIELDS` is a separate selection, without
 * `diff_amount` and `product_scope`.
 */
const CHECKOUT_PROMO_CODE_FIELDS = `
  code
  charge_type
  diff_amount
  product_scope
  description
  discount_amount
  expiration_date
  discount_percent
  type
  condition_display
  status
  title
  rules
` as const;

/**
 * Fetches a page of totes in full. None of the variables is marked `!`, so each may be left out
 * and then counts as an argument that wasn't given. `exclude_tote_ids` takes numbers, unlike the
 * `ID` of the checkout preview. A null tote is dropped by `parseAnswer`: of 10 sent with one null
 * the list keeps 9, and `sentLength` still gives 9 + 1 = 10, so the page doesn't pass for a short
 * one.
 */
export const QUERY_TOTES = graphql(`
  query Totes($page: Int, $exclude_tote_ids: [Int], $per_page: Int, $filter: TotesFilter) {
    totes(
      page: $page
      per_page: $per_page
      exclude_tote_ids: $exclude_tote_ids
      filter: $filter
    ) {
      id
      shipped_at
      locked_at
      state
      display_rate_incentive_guide
      scheduled_self_shunfeng_tips
      scheduled_self_description
      perfect_closets {
        id
      }
      skip_perfect_closet
      other_product_feedback
      product_parts {
        product_title
        parts {
          title
        }
      }
      styled_at
      delivered_at
      scheduled_at
      rateable
      outbound_shipping_code
      customer_nth_tote
      eligiable_operation_plans {
        id
        new_banner_url
        new_banner_height
        new_banner_width
        landing_page_url
      }
      orders {
        ${TOTE_ORDER_FIELDS}
      }
      fc_address
      hive_box_scheduled_pickup {
        tracking_number
        latest_return_at
        status
      }
      tote_rating {
        id
        rating
        max_rating
        calculated_rating
        arrived_slowly
        wrong_style
        didnt_fit
        wasnt_customized
        poor_condition
        reason
      }
      tote_products {
        id
        charge_scope
        is_perfect
        order {
          id
        }
        tote_specific_price
        overdue_total_amount
        service_feedback {
          quality_issues_human_names
          quality_photo_urls
          question_description
        }
        product_item {
          state
        }
        transition_info {
          modified_price
        }
        transition_state
        reason_in_tote
        product_size {
          ${PRODUCT_SIZE_FIELDS}
        }
        rating {
          id
          fit
          bust
          waist
          hips
          length
          shoulder
          inseam
          size_rating
          style_rating
          quality_rating
          rating_answers
          quality_photo_urls
          style
          quality
          smelled
          comment
        }
        product {
          closet_count
          charge_scope
          parts {
            title
          }
          category {
            id
            name
            accessory
            clothing
          }
          categories {
            id
            name
          }
          category_rule {
            slug
          }
          brand {
            id
            name
          }
          catalogue_photos {
            medium_url
            giant_url
          }
          id
          full_price
          title
          type
          member_price
          tote_slot
        }
      }
      rating_incentive {
        app_image_url
        has_incentived
        has_incentived_amount
        link
      }
      progress_status {
        delivered_at
        description
        locked_at
        schedule_returned_at
        shipped_at
        status
        title
        hide_delivered_btn
      }
      tote_free_service {
        ...ToteFreeServiceFields
      }
      tote_free_purchase {
        ...ToteFreePurchaseFields
      }
      scheduled_return {
        ...ScheduledReturnFields
      }
      return_shipping_vendor
      pull_tote_tip
    }
  }

  ${TOTE_FREE_SERVICE_FRAGMENT}

  ${TOTE_FREE_PURCHASE_FRAGMENT}

  fragment ScheduledReturnFields on ScheduledReturn {
    ${SCHEDULED_RETURN_FIELDS}
    tote_free_service {
      id
      return_slot_count
      hint {
        schedule_page_keep
        schedule_page_return
        state
        tote_page_return_remind {
          message
          type
        }
      }
      purchase_slots
      state
      free_service_type {
        id
        name
        clothing_count
      }
    }
    tote_free_purchase {
      id
      state
      return_slot_count
      hint {
        state
        tote_page_return_remind {
          type
          message
        }
      }
    }
  }
`);

/**
 * A lighter list from the same `totes` field. Of a product's `rating` it has the `id` alone, which
 * tells that a rating exists but not what it says. It also has fields that the full list lacks,
 * such as `return_shipping_summary` and `forecast_price`, so neither can stand in for the other.
 * Both operations are named `Totes`, so whatever picks a query by name, like Apollo's
 * `refetchQueries` given a string, can't tell them apart.
 */
export const QUERY_HISTORY_TOTES = graphql(`
  query Totes($page: Int, $exclude_tote_ids: [Int], $per_page: Int, $filter: TotesFilter) {
    totes(
      page: $page
      per_page: $per_page
      exclude_tote_ids: $exclude_tote_ids
      filter: $filter
    ) {
      id
      state
      delivered_at
      locked_at
      display_rate_incentive_guide
      rating_incentive {
        has_incentived_amount
      }
      tote_rating {
        id
        rating
        max_rating
      }
      return_shipping_summary {
        shipping_code
        placeholder
      }
      tote_products {
        id
        order {
          id
        }
        product_item {
          state
        }
        transition_info {
          modified_price
        }
        transition_state
        reason_in_tote
        product_size {
          ${PRODUCT_SIZE_FIELDS}
        }
        rating {
          id
        }
        product {
          disabled
          closet_count
          charge_scope
          category {
            id
            name
            accessory
            clothing
          }
          categories {
            id
            name
          }
          category_rule {
            slug
          }
          brand {
            id
            name
          }
          catalogue_photos {
            medium_url
            giant_url
          }
          id
          full_price
          title
          type
          member_price
          tote_slot
          forecast_price
        }
      }
    }
  }
`);

/** Polled until the tote that onboarding prepares is there. */
export const QUERY_TRACKER_TOTE = graphql(`
  query ToteTrackerTotes {
    latest_rental_tote {
      ...toteTrackerFields
      rating_incentive {
        app_image_url
        has_incentived
        has_incentived_amount
        link
      }
      onboarding_tips
      stock_locked_at
      product_parts {
        product_title
        parts {
          title
        }
      }
    }
    latest_active_try_on_tote {
      ...toteTrackerFields
    }
  }

  fragment toteTrackerFields on Tote {
    id
    bonus
    state
    scheduled_pickups {
      shipping_code
      id
      address_1
      address_2
      city
      processing_status
      requested_pickup_at
      state
      tote_id
      zip_code
      telephone
      full_name
      district
    }
    fc_address
    hive_box_scheduled_pickup {
      tracking_number
      latest_return_at
      status
    }
    orders {
      ${TOTE_ORDER_FIELDS}
    }
    outbound_shipping_code
    styled_at
    delivered_at
    scheduled_at
    rental
    rateable
    swapped
    is_first_tote
    tote_products {
      id
      product_item {
        state
      }
      tote_specific_price
      reason_in_tote
      product_size {
        ${PRODUCT_SIZE_FIELDS}
      }
      rating {
        id
        fit
        bust
        waist
        hips
        length
        shoulder
        inseam
        size_rating
        style_rating
        quality_rating
        style
        quality
        smelled
        comment
      }
      product {
        closet_count
        swappable
        category {
          id
          name
          accessory
          clothing
        }
        category_rule {
          slug
        }
        categories {
          id
          name
        }
        brand {
          id
          name
        }
        catalogue_photos {
          medium_url
          giant_url
        }
        id
        full_price
        title
        type
      }
    }
    shipping_status {
      ${SHIPPING_STATUS_FIELDS}
    }
    tote_rating {
      id
      rating
      arrived_slowly
      wrong_style
      didnt_fit
      wasnt_customized
      poor_condition
      reason
    }
  }
`);

/**
 * Tells whether another tote can be made, with a message and codes to go with it. The status has
 * no `id` selected and so belongs to the subscription around it, which Apollo's cache can match by
 * its own `id`.
 */
export const QUERY_NEXT_TOTE_STATUS = graphql(`
  query NextToteStatus {
    me {
      id
      subscription {
        id
        next_tote_status {
          can_create_tote
          message
          code
          final_code
        }
      }
    }
  }
`);

/**
 * Prices chosen garments of one tote without buying them. `{ tote_id: '7', tote_product_ids: ['1',
 * '2'] }` is enough, as the other variables may be left out. The type `[ID!]!` rejects a missing
 * list and a null entry but lets an empty list through, so a caller who wants no empty preview has
 * to check that first.
 */
export const QUERY_TOTE_CHECKOUT_PREVIEW = graphql(`
  query ToteCheckoutPreview($promo_code: String, $tote_id: ID!, $tote_product_ids: [ID!]!, $order_id: ID, $disable_promo_code: Boolean) {
    tote_checkout_preview(
      promo_code: $promo_code
      tote_id: $tote_id
      tote_product_ids: $tote_product_ids
      order_id: $order_id
      disable_promo_code: $disable_promo_code
    ) {
      invalid_promo_codes {
        ${CHECKOUT_PROMO_CODE_FIELDS}
      }
      next_promo_code_hint
      preview {
        cash_price
        final_price
        promo_code_price
      }
      valid_promo_codes {
        ${CHECKOUT_PROMO_CODE_FIELDS}
      }
      operation_plans {
        label_text
        display_title
      }
    }
  }
`);

/**
 * Takes tote product ids without a `tote_id`, so nothing in the request ties the garments to a
 * single tote. It adds the tiered discount and its hint to what the single preview returns.
 * `promoCodeFields` differs from `CHECKOUT_PROMO_CODE_FIELDS`: it has `used_at` and
 * `mini_purchase_amount` but neither `description` nor `discount_percent`, so code that serves
 * both previews can't count on these four.
 */
export const QUERY_MULTI_TOTE_TRANSACTION_PREVIEW = graphql(`
  query MultiToteTransactionPreview($promo_code: String, $order_id: ID, $tote_product_ids: [ID!]!, $disable_promo_code: Boolean) {
    multi_tote_transaction_preview(
      promo_code: $promo_code
      order_id: $order_id
      tote_product_ids: $tote_product_ids
      disable_promo_code: $disable_promo_code
    ) {
      next_promo_code_hint
      tiered_percent_hint
      invalid_promo_codes {
        ...promoCodeFields
      }
      valid_promo_codes {
        ...promoCodeFields
      }
      operation_plans {
        label_text
        display_title
      }
      preview {
        cash_price
        final_price
        promo_code_price
        tiered_percent_discount {
          display_name
          discount_amount
        }
      }
    }
  }

  fragment promoCodeFields on PromoCode {
    code
    charge_type
    type
    title
    rules
    status
    used_at
    diff_amount
    product_scope
    discount_amount
    expiration_date
    condition_display
    mini_purchase_amount
  }
`);

/**
 * Gives two separate verdicts of the same shape, so one may succeed while the other fails, and a
 * caller has to read the one that concerns its next step. There are no variables: the request
 * can't name a tote.
 */
export const QUERY_TOTE_STATE_TIPS = graphql(`
  query queryToteStateTips {
    tote_state_tips {
      extra_validation {
        errors {
          error_code
          message
        }
        success
      }
      tote_return_validation {
        errors {
          error_code
          message
        }
        success
      }
    }
  }
`);

/**
 * Returns the tote with its `id`, so by Apollo's default keys the cached tote takes on the new
 * `state` and `delivered_at` without a second request. A field left out here keeps its old cached
 * value. `limitQueryTime` doesn't cut a mutation off, so the caller may wait longer than a minute.
 */
export const MUTATION_TOTE_MARK_DELIVERED = graphql(`
  mutation MarkToteDelivered($input: MarkToteDeliveredInput!) {
    MarkToteDelivered(input: $input) {
      tote {
        id
        bonus
        state
        rental
        rateable
        styled_at
        delivered_at
        scheduled_at
        tote_rating {
          id
          rating
          tote_id
        }
        shipping_status {
          ${SHIPPING_STATUS_FIELDS}
        }
        rating_incentive {
          app_image_url
          has_incentived
          has_incentived_amount
          link
        }
      }
      errors
    }
  }
`);

/**
 * Returns the tote product and not the whole tote. By Apollo's default keys its `id` decides which
 * cached entry receives the size and product. The tote's own list isn't in the answer, so an entry
 * with a new `id` would show up only once the tote is fetched again.
 */
export const MUTATION_TOTE_SWAP_PRODUCT = graphql(`
  mutation SwapToteProduct($input: SwapToteProductInput!) {
    SwapToteProduct(input: $input) {
      errors
      tote_product {
        id
        reason_in_tote
        product_size {
          ${PRODUCT_SIZE_FIELDS}
        }
        product {
          closet_count
          category {
            id
            name
            accessory
            clothing
          }
          categories {
            id
            name
          }
          category_rule {
            slug
          }
          brand {
            id
            name
          }
          catalogue_photos {
            medium_url
            giant_url
          }
          id
          title
          type
          swappable
        }
      }
    }
  }
`);

/**
 * `clientMutationId` by Relay's convention echoes the value sent in the input. No tote or product
 * comes back, so cached ones stay as they were until they're fetched again.
 */
export const MUTATION_TOTE_QUEUE_PRODUCT_SIZER = graphql(`
  mutation QueueProductSizer($input: QueueProductSizerInput!) {
    QueueProductSizer(input: $input) {
      clientMutationId
      errors
    }
  }
`);

/**
 * Selects no `errors`, so the outcome in the data has to be read from `order.successful` and
 * `payment.state`. The order comes without a `summary`; a caller that shows the sum must take it
 * from elsewhere, such as `QUERY_TOTE_CHECKOUT_PREVIEW`.
 */
export const MUTATION_TOTE_CHECKOUT_PRODUCT = graphql(`
  mutation CheckoutToteProducts($input: CheckoutToteProductsInput!) {
    CheckoutToteProducts(input: $input) {
      payment {
        id
        authorization_details
        state
        gateway
      }
      order {
        id
        successful
      }
    }
  }
`);

/**
 * The answer carries `errors` but no tote. An answer without errors therefore gives nothing to
 * show yet; the tote itself comes through `QUERY_TRACKER_TOTE`.
 */
export const MUTATION_CREATE_ONBOARDING_TOTE = graphql(`
  mutation CreateOnboardingTote($input: CreateOnboardingToteInput!) {
    CreateOnboardingTote(input: $input) {
      errors
    }
  }
`);

/** Places the tote order. An answer with an `order` goes on to payment. */
export const MUTATION_TOTE_CART_CHECKOUT = graphql(`
  mutation toteCartCheckout($input: ToteCartCheckoutV2Input!) {
    ToteCartCheckoutV2(input: $input) {
      errors {
        error_code
        message
      }
      payment {
        id
        state
        gateway
        authorization_details
      }
      order {
        id
        successful
        summary {
          total_amount
        }
      }
      success
      tote {
        ${PLACED_TOTE_FIELDS}
      }
      customer {
        id
        display_cart_entry
        first_delivered_tote
        customer_photo_incentive_detail {
          incentive_hint
          link_url
        }
        locked_tote_count
        unread_customer_photo_review
        in_first_month_and_monthly_subscriber
        free_service(with_contract: true) {
          state
          can_apply_refund {
            errors {
              error_code
              message
            }
            success
          }
          can_open_free_service
          can_subscribe
          account_entrance
          display_guide_in_product_page
        }
        subscription {
          ${SUBSCRIPTION_FIELDS}
          subscription_type {
            id
            base_price
            display_name
            interval
            original_price
            internal_name
            sub_display_name
            is_accessory_slot_giveaway
            operation_plan {
              name
            }
            preview {
              auto_renew_discount
            }
            occasion
            occasion_display
          }
        }
      }
    }
  }
`);

/**
 * `return_warn` is apart from `errors`, so it has to be read on its own. The booked return isn't
 * in the answer: a `scheduled_return` that `QUERY_TOTES` loaded stays as it was until that query
 * runs again.
 */
export const MUTATION_SCHEDULE_AUTO_PICKUP = graphql(`
  mutation ScheduleAutoPickup($input: ScheduleAutoPickupInput!) {
    ScheduleAutoPickup(input: $input) {
      errors {
        error_code
        message
      }
      return_warn
      success
    }
  }
`);

/**
 * Selects the same fields as `MUTATION_SCHEDULE_AUTO_PICKUP`, so one handler can read both answers
 * as long as the two selections stay alike. The input types are separate.
 */
export const MUTATION_SCHEDULE_SELF_DELIVERY = graphql(`
  mutation ScheduleSelfDelivery($input: ScheduleSelfDeliveryInput!) {
    ScheduleSelfDelivery(input: $input) {
      errors {
        error_code
        message
      }
      return_warn
      success
    }
  }
`);

/** Buys kept garments. It has no `errors`: a refusal reaches the failure callback. */
export const MUTATION_MULTI_TOTE_TRANSACTION = graphql(`
  mutation CreateMultiToteTransaction($input: CreateMultiToteTransactionInput!) {
    CreateMultiToteTransaction(input: $input) {
      order {
        id
        successful
        summary {
          total_amount
        }
        operation_plans {
          label_text
          display_title
        }
      }
      payment {
        id
        state
        gateway
        authorization_details
      }
    }
  }
`);

/**
 * `$tote_id` goes to `current` and not to the root field; `history` takes no argument and so isn't
 * narrowed to that tote. Here `part_titles` holds the titles directly, whereas `product_parts` in
 * `QUERY_TOTES` has `parts` with a `title` each, so the two need different readers.
 */
export const QUERY_UNRETURN_TOTE_PARTS = graphql(`
  query UnreturnToteParts($tote_id: ID!) {
    unreturn_tote_parts {
      current(tote_id: $tote_id) {
        product_parts {
          product_title
          part_titles
        }
        bag_tips
      }
      history {
        product_parts {
          product_title
          part_titles
        }
        bag_tips
      }
    }
  }
`);

/** Whether the service knows a tracking number already. */
export const QUERY_EXPRESS = graphql(`
  query Express($tracking_number: String!) {
    express(tracking_number: $tracking_number) {
      present
    }
  }
`);
