/*
 * Reads and changes the signed-in customer, from sign-in and profile to plan, credit, referrals
 * and closing the account. QUERY_ME loads the broad record, and many smaller queries read one part
 * of it again after a change. Selections come in two forms: bare field lists are pasted inside
 * braces, while named fragments are appended after the operation and spread by name. GraphQL
 * rejects a document that spreads an undefined fragment or defines an unused one, so the spread
 * and the appended text must be added and removed together.
 */
import { settings } from '@/platform/settings';
import { graphql } from '../graphql';
import { COUPON_FIELDS } from '../selections/COUPON_FIELDS';
import { MALL_CART_FIELDS } from '../selections/MALL_CART_FIELDS';
import { PORTRAIT_FIELDS } from '../selections/PORTRAIT_FIELDS';
import { PROMO_CODE_FIELDS } from '../selections/PROMO_CODE_FIELDS';
import { RECALL_FIELDS } from '../selections/RECALL_FIELDS';
import { SALESMAN_ACCOUNT_FIELDS } from '../selections/SALESMAN_ACCOUNT_FIELDS';
import { SCHEDULED_RETURN_FIELDS } from '../selections/SCHEDULED_RETURN_FIELDS';
import { SHIPPING_ADDRESS_FIELDS } from '../selections/SHIPPING_ADDRESS_FIELDS';
import { SUBSCRIPTION_FIELDS } from '../selections/SUBSCRIPTION_FIELDS';
import { TOTE_CART_BASE_FIELDS } from '../selections/TOTE_CART_BASE_FIELDS';
import { TOTE_CART_ITEM_FRAGMENT } from '../selections/TOTE_CART_ITEM_FRAGMENT';
import { TOTE_FREE_PURCHASE_FRAGMENT } from '../selections/TOTE_FREE_PURCHASE_FRAGMENT';
import { TOTE_FREE_SERVICE_FRAGMENT } from '../selections/TOTE_FREE_SERVICE_FRAGMENT';

/**
 * Pasted under `free_service(with_contract: true)` wherever it is used here, so the results stay
 * comparable between queries. `can_apply_refund` is an object, not a flag: test its `success`,
 * since the object itself is truthy even when a refund is refused.
 */
const FREE_SERVICE_FIELDS = `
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
  free_service_type {
    id
    name
    clothing_count
  }
` as const;

/**
 * Part of QUERY_ME directly, and of QUERY_MY_STYLE and MUTAITON_UPDATE_STYLE through
 * FULL_STYLE_FIELDS, so a field added here reaches all three. MUTATION_SIGNIN has its own shorter
 * list and does not follow.
 */
const STYLE_FIELDS = `
  id
  age_range
  updated_at
  height_inches
  weight
  waist_size
  hip_size_inches
  inseam
  shoulder_size
  bra_size
  cup_size
  top_size
  dress_size
  pant_size
  occupation
  marital_status
  mom
  birthday
  shape
  jean_size
  skirt_size
  bust_size_number
  waist_shape
  belly_shape
  shoulder_shape
  skirt_habit
  jean_prefer
  jean_waist_fit
  jean_size_unknow
` as const;

/**
 * A complete named fragment, not a bare field list. It has to stand outside the operation's
 * braces, with `...meSubscriptionType` at the place where the fields are wanted. Pasting it inside
 * a selection would be a syntax error. The plan has the same shape in each query that spreads it.
 */
const SUBSCRIPTION_TYPE_FRAGMENT = `
  fragment meSubscriptionType on SubscriptionType {
    id
    base_price
    display_name_v2
    interval
    original_price
    accessory_count
    clothing_count
    max_totes
    internal_name
    sub_display_name
    auto_renew_price_per_month
    is_accessory_slot_giveaway
    operation_plan {
      name
    }
    preview {
      auto_renew_discount
    }
    free_service_type {
      id
      name
      clothing_count
      free_service_type_config {
        popup_content {
          img_url
        }
      }
      invite_trial_free_service_banners {
        image_url
        extra
      }
    }
    occasion
    occasion_display
  }
` as const;

/**
 * Adds nine fields to STYLE_FIELDS, among them `hip_size`, which is distinct from the
 * `hip_size_inches` already there. `as const` keeps the combined text in the type; with an
 * insertion, the type would otherwise widen to `string`.
 */
const FULL_STYLE_FIELDS = `
  ${STYLE_FIELDS}
  brand
  created_at
  from
  hip_size
  social_focus
  top_fit
  weekend_focus
  work
  work_focus
` as const;

/**
 * Both arguments are enum values written into the query, so callers cannot ask for another kind or
 * order. `mini_purchase_amount` and `product_scope` are there because a valid code may still not
 * fit a given purchase.
 */
export const QUERY_ME_TOTE_TRANSACTION_VALID_PROMOCODES = graphql(`
  {
    me {
      valid_promo_codes(type: ToteTransaction, sort: purchase_product) {
        code
        product_scope
        discount_amount
        mini_purchase_amount
      }
    }
  }
`);

/** The whole customer record. Without a valid session `me` is null and there is no error. */
export const QUERY_ME = graphql(`
  {
    me {
      encrypt_customer
      rpmetric
      display_cart_entry
      first_delivered_tote
      first_subscribed_at
      identity_verified
      portrait {
        ${PORTRAIT_FIELDS}
      }
      customer_onboarding_attributes {
        name
        value
      }
      customer_portrait_styles {
        portrait_option_id
      }
      customer_photo_incentive_detail {
        incentive_hint
        link_url
      }
      recommend_service {
        state
        recommend_service_type {
          invite_v1_url
          opened_v1_url
          completed_v1_url
        }
      }
      customer_follow_stats {
        followers_count
        following_count
      }
      locked_tote_count
      registered_at
      can_fill_sales_code
      customer_bind_salesman {
        id
        salesman {
          raw_sales_code
        }
      }
      unread_customer_photo_review
      in_first_month_and_monthly_subscriber
      customer_photo {
        customer_photo_count
        featured_count
        liked_count
      }
      role {
        type
      }
      attribute_preferences {
        name
      }
      available_purchase_credit {
        amount
      }
      active_referral_program {
        sender_amount
      }
      tote_cart {
        ${TOTE_CART_BASE_FIELDS}
        subscription_type_express_type {
          express_title
          express_upgrade_text
          original_express_title
          tips
        }
      }
      referral_url
      referral_banner {
        referral_banner_height
        referral_banner_width
        referral_entry_banner_height
        referral_entry_banner_width
        referral_program_banner_url
        referral_program_jump_url
        referred_program_entry_banner_url
      }
      free_service(with_contract: true) {
        ${FREE_SERVICE_FIELDS}
      }
      credit_account {
        balance
      }
      current_weather_city {
        name
      }
      forecast {
        temp_day
        temp_night
        condition_day
        predict_date
      }
      finished_onboarding_questions_v2
      activities
      id
      email
      nickname
      telephone
      simple_telephone
      avatar_url
      enable_payment_contract {
        id
        can_disable
        payment_method_gateway
      }
      is_reminded_with_size_filter
      products_size_filter
      can_view_newest_products
      valid_promo_codes(type: All) {
        ${PROMO_CODE_FIELDS}
      }
      valid_coupons {
        ${COUPON_FIELDS}
      }
      subscription_fees_count
      subscription {
        ${SUBSCRIPTION_FIELDS}
        greetings {
          id
          content
          start_at
          end_at
        }
        auto_charge_management_page {
          new_subscription_type
          configuration_file_url_v3
        }
        subscription_type {
          ...meSubscriptionType
        }
        next_tote_status {
          can_create_tote
          message
          code
          final_code
        }
      }
      closet(filters: {per_page: 20000, sort: closet}) {
        id
      }
      credit_scores {
        id
        score
        telephone
      }
      customer_product_filters {
        accessory_categories
        accessory_colors
        clothing_categories
        clothing_colors
        prints
      }
      shipping_address {
        ${SHIPPING_ADDRESS_FIELDS}
      }
      style {
        ${STYLE_FIELDS}
        MEASUREMENT_KEYS
        shoulder_size_skip
        inseam_skip
      }
    }
    mall_cart {
      ${MALL_CART_FIELDS}
    }
    salesman {
      ${SALESMAN_ACCOUNT_FIELDS}
    }
  }

  ${TOTE_CART_ITEM_FRAGMENT}

  ${SUBSCRIPTION_TYPE_FRAGMENT}
`);

/**
 * A light alternative to QUERY_ME for identity and contact data. Its `subscription` holds just the
 * two hold flags, so merge it into a fuller record; putting it in place of one would drop the rest
 * of the plan.
 */
export const QUERY_ME_TERSE = graphql(`
  {
    me {
      id
      email
      nickname
      telephone
      simple_telephone
      avatar_url
      credit_scores {
        id
        score
        telephone
      }
      subscription {
        on_hold
        can_hold_subscription
      }
    }
  }
`);

/**
 * Collects coupons and promo codes as used, valid and expired in one request. The used and expired
 * lists are narrowed to `expired_recently`, so they are not a full history. `$type` filters the
 * three promo code lists but not the coupons, and `$subscription_type_id` applies to the valid
 * promo codes alone. Passing a plan id therefore leaves five of the six lists as they were. Each
 * fragment is spread three times, which keeps the lists of a kind alike.
 */
export const QUERY_ME_ALL_COUPON = graphql(`
  query AllPromoCodesAndCoupon($subscription_type_id: ID, $type: PromoCodeTypes) {
    me {
      id
      used_coupons(filter: expired_recently) {
        ...currentCoupon
      }
      valid_coupons {
        ...currentCoupon
      }
      expired_coupons(filter: expired_recently) {
        ...currentCoupon
      }
      used_promo_codes(filter: expired_recently, type: $type) {
        ...currentPromoCode
      }
      valid_promo_codes(subscription_type_id: $subscription_type_id, type: $type) {
        ...currentPromoCode
      }
      expired_promo_codes(filter: expired_recently, type: $type) {
        ...currentPromoCode
      }
    }
  }

  fragment currentCoupon on Coupon {
    customer_coupon_id
    slot_count
    expired_at
    applied_at
    rules
    sub_title
    title
    type
    valid_days
    status
  }

  fragment currentPromoCode on PromoCode {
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
    subscription_type_ids
    used_at
  }
`);

/**
 * Uses the same COUPON_FIELDS as QUERY_ME, so the result can take the place of `valid_coupons`
 * there.
 */
export const QUERY_ME_VALID_COUPON = graphql(`
  query ValidCoupon {
    me {
      id
      valid_coupons {
        ${COUPON_FIELDS}
      }
    }
  }
`);

/**
 * Gives codes the same fields as QUERY_ME, but QUERY_ME asks for `type: All` while this list is
 * narrowed by the caller. A result for one plan or type is therefore not a replacement for the
 * full list. A variable left out counts as an argument not given, and the server's default
 * applies.
 */
export const QUERY_ME_VALID_PROMOCODES = graphql(`
  query ValidPromoCodes($subscription_type_id: ID, $type: PromoCodeTypes) {
    me {
      id
      valid_promo_codes(subscription_type_id: $subscription_type_id, type: $type) {
        ${PROMO_CODE_FIELDS}
      }
    }
  }
`);

/**
 * Asks for the credit in several forms, where QUERY_ME takes `amount` alone. Use `formatted` for
 * display and the numeric fields for sums, so that no amount has to be parsed back from text.
 */
export const QUERY_AVAILABLE_PURCHASE_CREDIT = graphql(`
  {
    me {
      id
      available_purchase_credit {
        amount
        cents
        currency
        formatted
      }
    }
  }
`);

/**
 * Gathers the balance, the three credit totals and the transactions for one view. The transactions
 * take no paging arguments here; QUERY_ME_CREDIT_ACCOUNT is the paged way to read them.
 */
export const QUERY_ME_PURCHASE_CREDIT = graphql(`
  {
    me {
      id
      credit_account {
        balance
      }
      available_purchase_credit {
        amount
        cents
        currency
        formatted
      }
      expired_purchase_credit {
        amount
        cents
        currency
        formatted
      }
      spent_purchase_credit {
        amount
        cents
        currency
        formatted
      }
      time_cash_transactions {
        amount
        created_at
        transaction_type
        income
      }
    }
  }
`);

/**
 * Rereads the plan and the values that change with it, without the rest of QUERY_ME. QUERY_ME adds
 * `greetings`, `auto_charge_management_page` and `next_tote_status` beside SUBSCRIPTION_FIELDS,
 * and they are not added here, so merge the result into the stored plan instead of replacing it.
 */
export const QUERY_ME_SUBSCRIPTION = graphql(`
  {
    me {
      id
      display_cart_entry
      first_delivered_tote
      customer_photo_incentive_detail {
        incentive_hint
        link_url
      }
      credit_account {
        balance
      }
      locked_tote_count
      registered_at
      unread_customer_photo_review
      in_first_month_and_monthly_subscriber
      free_service(with_contract: true) {
        ${FREE_SERVICE_FIELDS}
      }
      subscription {
        ${SUBSCRIPTION_FIELDS}
        subscription_type {
          ...meSubscriptionType
        }
      }
    }
  }

  ${SUBSCRIPTION_TYPE_FRAGMENT}
`);

/** What a plan changes. */
export const QUERY_BILLING_DATE = graphql(`
  {
    me {
      id
      subscription_fees_count
      subscription {
        billing_date
      }
    }
  }
`);

/**
 * Reads from the root and not from `me`: these are other customers' rewards, not the caller's own
 * referrals.
 */
export const QUERY_OTHER_CUSTOMERS_SUCCESS_REFERRALS = graphql(`
  query FetchSuccessReferrals {
    success_referrals {
      customer_avatar
      time_cash_amount
      referral_count
      customer_name
    }
  }
`);

/**
 * `referrals(per_page: 1)` fetches at most one friend, so its length says whether there is a
 * referral, not how many. Take the numbers from `referral_stats`: with 12 successes the list still
 * holds one entry.
 */
export const QUERY_ME_REFERRAL_INFOMATION = graphql(`
  query QueryMeReferralInfomation {
    me {
      id
      active_referral_program {
        sender_amount
      }
      referral_url
      referral_stats {
        recommender_landing_page_url
        success_referral_count
        unsuccessful_referral_count
        referral_time_cash
      }
      referrals(per_page: 1) {
        nickname
      }
    }
  }
`);

/**
 * Selects the same `referral_stats` as QUERY_ME_REFERRAL_INFOMATION, but the referrals have no
 * page limit in the query and carry the details of each friend, including contact data. That makes
 * it the heavier of the two.
 */
export const QUERY_ME_SUCCESSFUL_REFERRALS = graphql(`
  {
    me {
      id
      referral_stats {
        recommender_landing_page_url
        success_referral_count
        unsuccessful_referral_count
        referral_time_cash
      }
      referrals {
        progress_text
        avatar_url
        email
        first_name
        friend_registered_at
        friend_subscription_started_on
        last_name
        nickname
        redeemed_at
        status
        telephone
      }
    }
  }
`);

/**
 * Paged, and read from the root instead of `me.referrals`, so its entries have another shape: the
 * person sits under `customer`, next to the `disabled` flag and its reason. The label colours come
 * from the server together with the text.
 */
export const QUERY_UNSUCCESSFUL_REFERRALS = graphql(`
  query QueryUnsuccessfulReferrals($page: Int, $per_page: Int) {
    unsuccessful_referrals(page: $page, per_page: $per_page) {
      disabled_reason
      disabled
      customer {
        avatar
        nickname
        display_trial_label
        registered_at
        label_tags {
          label_text
          label_border_color
          label_text_color
          label_background_color
        }
      }
    }
  }
`);

/**
 * Reads what is needed to show and manage automatic payment. `can_disable` has to be read together
 * with the contract's `id`, because a contract can exist without the customer being allowed to end
 * it.
 */
export const QUERY_ME_CONTRACT = graphql(`
  {
    me {
      id
      free_service(with_contract: true) {
        ${FREE_SERVICE_FIELDS}
      }
      enable_payment_contract {
        id
        can_disable
        payment_method_gateway
      }
      subscription {
        id
        contract_display {
          menu_display
          tote_display
          order_display
        }
        subscription_type {
          ...meSubscriptionType
        }
        auto_charge_management_page {
          new_subscription_type
          configuration_file_url_v3
        }
      }
    }
  }

  ${SUBSCRIPTION_TYPE_FRAGMENT}
`);

/**
 * A narrower read than QUERY_ME_CONTRACT: the payment contract is reduced to its `id`, enough to
 * tell that there is one, and the free service is left out. It adds `fast_shipping`, where the
 * object and the field inside it share a name, so the value is at
 * `subscription.fast_shipping.fast_shipping`.
 */
export const QUERY_ME_CONTRACT_DISPLAY = graphql(`
  {
    me {
      id
      enable_payment_contract {
        id
      }
      subscription {
        id
        contract_display {
          menu_display
          tote_display
          order_display
        }
        fast_shipping {
          fast_shipping
        }
        subscription_type {
          ...meSubscriptionType
        }
        auto_charge_management_page {
          new_subscription_type
          configuration_file_url_v3
        }
      }
    }
  }

  ${SUBSCRIPTION_TYPE_FRAGMENT}
`);

/**
 * Selects the same seven banner fields as QUERY_ME, so the banner can be refreshed alone. The
 * heights and widths come with the image addresses, which lets a view reserve the right space
 * before an image has loaded.
 */
export const QUERY_ME_REFERRAL_BANNER = graphql(`
  {
    me {
      id
      referral_banner {
        referral_banner_height
        referral_banner_width
        referral_entry_banner_height
        referral_entry_banner_width
        referral_program_banner_url
        referral_program_jump_url
        referred_program_entry_banner_url
      }
    }
  }
`);

/**
 * The paging arguments belong to `credit_account`, not to `transactions`. The balance and the
 * referral amount therefore come back with each page; when pages are joined, append the
 * transactions and overwrite the two amounts instead of adding them up.
 */
export const QUERY_ME_CREDIT_ACCOUNT = graphql(`
  query creditAccount($page: Int, $per_page: Int) {
    me {
      id
      credit_account(page: $page, per_page: $per_page) {
        balance
        referral_amount
        transactions {
          amount
          created_at
          income
          transaction_type
        }
      }
    }
  }
`);

/**
 * The smallest read of the balance, at the same path as in QUERY_ME.
 */
export const QUERY_ME_BALANCE = graphql(`
  {
    me {
      id
      credit_account {
        balance
      }
    }
  }
`);

/** Its tote cart has `popup` but, unlike QUERY_ME's, no `subscription_type_express_type`. */
export const QUERY_FREESERVICE = graphql(`
  {
    me {
      id
      free_service(with_contract: true) {
        ${FREE_SERVICE_FIELDS}
      }
      tote_cart {
        ${TOTE_CART_BASE_FIELDS}
        popup {
          height
          url
          width
        }
      }
    }
  }

  ${TOTE_CART_ITEM_FRAGMENT}
`);

/**
 * Reads from the root, so the result is not under `me`. `$channel` is optional and selects whose
 * contact details are returned. The images are nested in `json_config`, and each offers a `url`
 * and a separate `wechat_url`.
 */
export const QUERY_ME_ADVISOR_CONTACT_INFO = graphql(`
  query advisorContactInfo($channel: AdvisorContactInfoChannel) {
    advisor_contact_info(channel: $channel) {
      id
      json_config {
        title
        images {
          url
          wechat_url
        }
      }
    }
  }
`);

/**
 * Selects no ids, neither for the customer nor for the plan, so the result has to be matched to
 * the current customer by the caller.
 */
export const QUERY_ME_STATE_TIPS = graphql(`
  {
    me {
      subscription {
        state_for_me
        state_tips {
          type
          description
        }
      }
    }
  }
`);

/**
 * Fetches the pending task with enough of its tote to act on it without another request. The
 * fragments for the tote's free service and free purchase come from the imported strings.
 * ScheduledReturnFields is defined in place because SCHEDULED_RETURN_FIELDS is a bare list, which
 * cannot be spread by name, and because this view adds two objects to it. Free service data can
 * thus appear twice, on the tote and under its scheduled return, with separate selections: a field
 * added to one does not show up in the other.
 */
export const QUERY_ME_TODO_ITEM = graphql(`
  {
    me {
      subscription {
        todo_item {
          type
          description
          title
          tote {
            id
            fc_address
            skip_perfect_closet
            outbound_shipping_code
            styled_at
            customer_nth_tote
            display_rate_incentive_guide
            scheduled_self_shunfeng_tips
            scheduled_self_description
            return_shipping_vendor
            tote_products {
              id
              rating {
                id
              }
              charge_scope
              transition_state
              product {
                id
                category {
                  id
                  accessory
                }
                catalogue_photos(limit: 1) {
                  medium_url
                }
              }
            }
            tote_rating {
              id
            }
            perfect_closets {
              id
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
          }
        }
      }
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
          message
          type
        }
      }
    }
  }
`);

/**
 * Reads `birthday_summary`, an object with a state of its own, where STYLE_FIELDS takes the plain
 * `birthday`. The customer's entry and `id_birthday` are kept apart, so compare them instead of
 * assuming that they agree.
 */
export const QUERY_MY_BIRTHDAY_SUMMARY = graphql(`
  {
    me {
      id
      style {
        birthday_summary {
          state
          birthday
          id_birthday
          dot_hinted
        }
      }
    }
  }
`);

/**
 * Returns the full style, but without `shoulder_size_skip` and `inseam_skip`, which QUERY_ME and
 * MUTAITON_UPDATE_STYLE add. Replacing a stored style with this result would lose those two flags.
 */
export const QUERY_MY_STYLE = graphql(`
  {
    me {
      id
      style {
        ${FULL_STYLE_FIELDS}
      }
    }
  }
`);

/**
 * Takes four of the five lists that QUERY_ME reads; `accessory_colors` is not among them. Merge
 * the result into stored filters, or that list disappears.
 */
export const QUERY_ME_CUSTOMER_PRODUCT_FILTERS = graphql(`
  {
    me {
      id
      customer_product_filters {
        accessory_categories
        clothing_categories
        clothing_colors
        prints
      }
    }
  }
`);

/** The questions arrive as one JSON text. */
export const QUERY_ONBOARDING_QUESTIONS = graphql(`
  {
    subscriber_onboarding_questions(version_tag: v3)
    me {
      customer_onboarding_attributes {
        name
        question_id
        value
      }
      customer_product_and_category_filter {
        customer_category_filters {
          accessory_category_values
          clothing_category_values
        }
      }
    }
  }
`);

/**
 * The quiz answers travel with the request, so the result is computed for the answers given and is
 * not read from `me`. Its collections come in two shapes. `style_collection_list` and
 * `dress_code_collection` are groups that hold `collections` inside them, while the must-have and
 * occasion lists hold the collections directly. Code that walks one shape cannot be used on the
 * other.
 */
export const QUERY_PROTRAIT_CLOSET = graphql(`
  query QueryPortraitCloset($portrait_answers: [PortraitResultInput]) {
    portrait_closet_v1(portrait_answers: $portrait_answers) {
      product_overview
      age_range {
        display_name
        key
      }
      dress_code {
        display_name
        key
      }
      portrait_styles {
        display_name
        key
      }
      color_list {
        color
        font_color
        title
        name
        product_search_slot {
          id
          name
        }
      }
      style_collection_list {
        key
        display_name
        sub_display_name
        collections {
          id
          title
          portrait_photo_url
        }
      }
      dress_code_collection {
        key
        display_name
        sub_display_name
        collections {
          id
          title
          portrait_photo_url
        }
      }
      must_have_collection_list {
        id
        title
        sub_title
        portrait_photo_url
        banner_photo_wide_banner_url
      }
      occasion_collection_list {
        id
        title
        sub_title
        portrait_photo_url
        banner_photo_wide_banner_url
      }
    }
  }
`);

/**
 * Two independent root fields in one request: the switch gives its options and the one selected,
 * while the prompt carries an option of its own. Either can be absent without saying anything
 * about the other.
 */
export const QUERY_SEASON = graphql(`
  {
    season_sort_switch {
      options
      selected_option
    }
    season_change_prompt {
      option
    }
  }
`);

/** Not how the app signs in: see FETCH_TELEPHONE_LOGIN and FETCH_WECHAT_LOGIN. */
export const MUTATION_SIGNIN = graphql(`
  mutation SignInCustomer($customer: SignInCustomerInput!) {
    SignInCustomer(input: $customer) {
      customer {
        attribute_preferences {
          name
        }
        id
        email
        nickname
        telephone
        simple_telephone
        avatar_url
        subscription {
          id
          billing_date
          billing_date_extending
          remain_additional_days
          hold_date
          on_hold
          promo_code
          status
          tote_entry_state
          subscription_type {
            ...meSubscriptionType
          }
        }
        closet(filters: {per_page: 100}) {
          id
        }
        credit_scores {
          id
          score
          telephone
        }
        shipping_address {
          ${SHIPPING_ADDRESS_FIELDS}
        }
        style {
          id
          updated_at
          height_inches
          weight
          waist_size
          hip_size_inches
          inseam
          shoulder_size
          bra_size
          cup_size
          top_size
          dress_size
          pant_size
          waist_shape
          belly_shape
          shoulder_shape
          skirt_habit
          jean_prefer
          jean_waist_fit
          jean_size_unknow
        }
      }
    }
  }

  ${SUBSCRIPTION_TYPE_FRAGMENT}
`);

/**
 * GraphQL demands at least one field on an object, and `clientMutationId` fills that place. No
 * `errors` are selected, so the payload cannot explain a failure; it shows up as a request error
 * or not at all. Clearing local data is left to the caller.
 */
export const MUTATION_SIGNOUT = graphql(`
  mutation {
    SignOutCustomer(input: {}) {
      clientMutationId
    }
  }
`);

/**
 * The operation is named SubmitClassicCheckout, but it updates the address and nothing else. The
 * reply has the same SHIPPING_ADDRESS_FIELDS as QUERY_ME, so the saved address can be taken from
 * it. Check `errors` before doing so.
 */
export const MUTATION_UPDATE_SHIPPING_ADDRESS = graphql(`
  mutation SubmitClassicCheckout($shipping: UpdateShippingAddressInput!) {
    UpdateShippingAddress(input: $shipping) {
      errors
      shipping_address {
        ${SHIPPING_ADDRESS_FIELDS}
      }
    }
  }
`);

/** Nickname, avatar or telephone, one at a time. `errors` is null on success. */
export const MUTATION_UPDATE_CUSTOMER = graphql(`
  mutation UpdateCustomer($customer: UpdateCustomerInput!) {
    UpdateCustomer(input: $customer) {
      clientMutationId
      errors
      customer {
        id
        avatar_url
        display_cart_entry
      }
      auto_redeem_exchange_card
      popup_sales_code_form
    }
  }
`);

/**
 * Returns the style as stored after the update, including the two skip flags, so it can be used in
 * place of a new read. `incentive_granted` and `incentive_url` report a reward for filling in the
 * style, and come with this reply alone among the style operations here.
 */
export const MUTAITON_UPDATE_STYLE = graphql(`
  mutation updateStyle($input: UpdateStyleInput!) {
    UpdateStyle(input: $input) {
      style {
        ${FULL_STYLE_FIELDS}
        shoulder_size_skip
        inseam_skip
      }
      incentive_url
      incentive_granted
    }
  }
`);

/**
 * A web address, not a GraphQL document. It ends in `?`, so the caller appends the parameters
 * directly: adding `a=1` gives `wechat_native?a=1`, while adding `?a=1` would double the mark.
 * `settings.webOrigin` is read once, when this module loads, so a later change of the setting has
 * no effect here.
 */
export const FETCH_WECHAT_LOGIN = `${settings.webOrigin}/authentications/wechat_native?`;

/**
 * Built at module load like FETCH_WECHAT_LOGIN, but without a closing `?`; a caller that needs
 * query parameters has to add the mark.
 */
export const FETCH_TELEPHONE_LOGIN = `${settings.webOrigin}/profile`;

/**
 * The reply holds `errors` and not the saved filters. To see what is stored, keep the values that
 * were sent or read QUERY_ME_CUSTOMER_PRODUCT_FILTERS again.
 */
export const MUTAITON_UPDATE_PRODUCT_FILTER = graphql(`
  mutation UpdateCustomerProductFilter($input: UpdateCustomerProductFiltersInput!) {
    UpdateCustomerProductFilters(input: $input) {
      errors
    }
  }
`);

/**
 * Like the filter update, it returns no saved data. The stored preferences are read through
 * `attribute_preferences` in QUERY_ME.
 */
export const MUTAITON_UPDATE_ATTRIBUTE_PREFERENCES = graphql(`
  mutation createCustomerAttributePreferences($input: CreateCustomerAttributePreferencesInput!) {
    CreateCustomerAttributePreferences(input: $input) {
      errors
    }
  }
`);

/**
 * Does not return the plan, so its status and hold date are out of date on the client after a
 * success until the plan is read again. MUTATION_REACTIVATE_SUBSCRIPTION differs in this.
 */
export const MUTATION_HOLD_SUBSCRIPTION = graphql(`
  mutation holdSubscription($input: HoldSubscriptionInput!) {
    HoldSubscription(input: $input) {
      clientMutationId
      errors
    }
  }
`);

/**
 * Takes no choices, hence the empty input. It returns the four plan fields that the client needs
 * to update, and these must be merged into the stored plan, because the rest of it is not in the
 * reply.
 */
export const MUTATION_REACTIVATE_SUBSCRIPTION = graphql(`
  mutation {
    ReactivateSubscription(input: {}) {
      subscription {
        status
        hold_date
        billing_date
        tote_entry_state
      }
      errors
    }
  }
`);

/** `errors` holds plain texts; their codes come apart, in `error_codes`. */
export const MUTAITON_IDENTITY_AUTHENTICATION = graphql(`
  mutation identityAuthentication($input: IdentityAuthenticationInput!) {
    IdentityAuthentication(input: $input) {
      errors
      error_codes
      verified
    }
  }
`);

/**
 * Saves the answers but does not send them back. QUERY_ONBOARDING_QUESTIONS reads them with their
 * `question_id`, QUERY_ME by name and value.
 */
export const MUTAITON_CREATE_CUSTOMER_ATTRIBUTES = graphql(`
  mutation createCustomerOnboardingAttributes($input: CreateCustomerOnboardingAttributesInput!) {
    CreateCustomerOnboardingAttributes(input: $input) {
      errors
      success
    }
  }
`);

/**
 * Estimates a range from the measurements passed in, so values that have not been saved yet can be
 * tried. Check `available` before using the two limits. The waist and hips queries return the same
 * fields, and one handler can serve all three.
 */
export const QUERY_BUST_PREDICT = graphql(`
  query bustPredict($input: StyleInput) {
    bust_predict(style_input: $input) {
      available
      max_value
      min_value
      type
    }
  }
`);

export const QUERY_WAIST_PREDICT = graphql(`
  query waistPredict($input: StyleInput) {
    waist_predict(style_input: $input) {
      available
      max_value
      min_value
      type
    }
  }
`);

/**
 * Like the bust and waist queries, this passes `$input` on as `style_input`; the result stands
 * under its own root name, here `hips_predict`.
 */
export const QUERY_HIPS_PREDICT = graphql(`
  query hipsPredict($input: StyleInput) {
    hips_predict(style_input: $input) {
      available
      max_value
      min_value
      type
    }
  }
`);

/**
 * Selects the same greeting fields as QUERY_ME. `start_at` and `end_at` bound the time in which a
 * greeting applies, so having one in the list does not by itself mean that it is due.
 */
export const QUERY_GREETINGS = graphql(`
  {
    me {
      subscription {
        greetings {
          id
          content
          start_at
          end_at
        }
      }
    }
  }
`);

/**
 * Reports `success` without the remaining greetings. Drop the viewed one locally or run
 * QUERY_GREETINGS again, or it stays in the client's list.
 */
export const MUTATION_MARK_GREETING_VIEWED = graphql(`
  mutation MarkGreetingViewed($input: MarkGreetingViewedInput!) {
    MarkGreetingViewed(input: $input) {
      success
    }
  }
`);

/**
 * Asks for fields on one kind of item. An item of another kind arrives without `order`, so having
 * a `must_do_item` is not enough: test for the order before reading its `id`.
 */
export const QUERY_MUST_DO_ITEM = graphql(`
  query QueryMustDoItem {
    must_do_item {
      ... on MustDoItemPayTotePremiumServiceFee {
        order {
          id
        }
      }
    }
  }
`);

/**
 * Rereads the two portrait parts of QUERY_ME with the same selections, so both can be replaced
 * together after the quiz has been taken again.
 */
export const QUERY_ME_PORTRAIT = graphql(`
  {
    me {
      portrait {
        ${PORTRAIT_FIELDS}
      }
      customer_portrait_styles {
        portrait_option_id
      }
    }
  }
`);

/** The offer that wins back a member whose plan has run out. */
export const QUERY_CUSTOMER_RECALL_INFOMATION = graphql(`
  query QueryCustomerRecallInfomation($filters: ProductFilters!) {
    recall_topic {
      id
      title
      sub_title
      full_description
      count
      banner_photo_url
      banner_photo_wide_banner_url
      collection_type
      link
      website_render_actions
      products(filters: $filters) {
        id
        type
        title
        tote_slot
        brand {
          name
          id
        }
        state
        catalogue_photos(limit: 1) {
          medium_url
          giant_url
        }
        category {
          id
          name
          accessory
        }
        member_price
        full_price
        swappable
      }
    }
    me {
      recall {
        ${RECALL_FIELDS}
      }
    }
  }
`);

/**
 * The centers are a root list, not a part of `me`. Texts, icons and links come from the server
 * with each entry, so a new benefit can be shown without new wording in the app.
 */
export const QUERY_CUSTOMER_BENEFIT_CENTERS = graphql(`
  query QueryCustomerBenefitCenters {
    customer_benefit_centers {
      id
      type
      state
      title
      detail
      link_url
      icon_url
      btn_text
      light_text
    }
  }
`);

/**
 * Closes the customer's account. A refusal comes back as `success` with `errors` inside a normal
 * reply, so a resolved request is not proof of deletion. Check `success` before signing out or
 * clearing local data, and use `error_code` to tell the reasons apart.
 */
export const MUTATION_DESTORY_ME = graphql(`
  mutation DestroyMe($input: DestroyMeInput!) {
    DestroyMe(input: $input) {
      success
      errors {
        error_code
        message
      }
    }
  }
`);

/**
 * Each entry carries its own page, image, rules and interval, so an activity can be shown from
 * this reply alone.
 */
export const QUERY_UNION_MEMBER_ACTIVITIES = graphql(`
  query QueryUnionMemberActivities {
    me {
      id
      extend_member_redivurav_list {
        web_url
        image_url
        rules
        interval
      }
    }
  }
`);
