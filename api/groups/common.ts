/*
 * Gathers the account-wide requests: verification codes, subscription types and their prices, plan
 * changes and migration, configurable texts, and plain web addresses. The GraphQL documents are
 * self-contained, each carrying the fragments it spreads, while price fields common to several are
 * pasted in from one constant. The addresses are built from `settings.webOrigin` once, when the
 * module loads, so a later change of that setting would not reach them.
 */
import { settings } from '@/platform/settings';
import { graphql } from '../graphql';
import { PROMO_CODE_FIELDS } from '../selections/PROMO_CODE_FIELDS';

/**
 * A bare list of fields, to be pasted between the braces of a `preview`. A field added here
 * reaches the three documents that paste it. `as const` keeps the exact text as the type; without
 * it the constant would widen to `string`, and the answers' types could no longer be worked out
 * from the selection.
 */
const PRICE_PREVIEW_FIELDS = `
  cash_price
  expiration_date_tips
  final_price
  name
  promo_code_price
  auto_renew_discount
  referral_coupon_hint
  available_promo_codes {
    ${PROMO_CODE_FIELDS}
  }
  referral_code_v2 {
    applied
    title
    amount
    code
  }
  sales_code {
    applied
    title
    amount
    code
  }
` as const;

/** Sends the SMS code. It has no `errors`: a refusal reaches the failure callback. */
export const MUTATION_GET_PHONE_CODE = graphql(`
  mutation getPhoneCode($input: SendVerificationCodeInput!) {
    SendVerificationCode(input: $input) {
      telephone
      salt
      hashed_code
    }
  }
`);

/**
 * Four documents here define a fragment called `currentSubscription`, each with its own fields. A
 * spread resolves within its own document, so editing this one leaves the other three as they are.
 * `preview` takes no codes here, so the request names none to price with.
 */
export const QUERY_SUBSCRIPTION_TYPES = graphql(`
  query SubscriptionTypes($filter: SubscriptionTypesFilter!, $occasion_filter: SubscriptionTypesOccasionFilter) {
    subscription_types(filter: $filter, occasion_filter: $occasion_filter) {
      is_signupable
      days_interval
      ...currentSubscription
    }
  }

  fragment currentSubscription on SubscriptionType {
    id
    accessory_count
    clothing_count
    max_totes
    base_price
    display_name
    description
    interval
    original_price
    sub_display_name
    internal_name
    banner_height
    banner_url
    banner_width
    auto_renew_before_enable {
      is_display_v2
      discount_amount
      description
    }
    operation_plan {
      name
      banner_v4_url
      price_tips
    }
    info_banner_url
    preview {
      ${PRICE_PREVIEW_FIELDS}
    }
  }
`);

/**
 * Prices one type with the codes the caller passes. The fragment can use the operation's variables
 * because both stand in the same document; renaming a variable means changing it in both places.
 * Only `id` and the preview are in the fragment, so names and banners must come from
 * `QUERY_SUBSCRIPTION_TYPES`. The `me` part tells the state of the change button for the present
 * subscription.
 */
export const QUERY_SUBSCRIPTION_TYPE = graphql(`
  query SubscriptionType($id: ID, $promo_code: String, $sales_code: String, $referral_code: String, $is_charge_after_entrust: Boolean) {
    me {
      buy_subscription_page
      subscription {
        subscription_type {
          change_subscription_type_btn {
            state
            btn_tips
          }
        }
      }
    }
    subscription_type(id: $id) {
      is_signupable
      days_interval
      info_banner_config {
        banner_url
        tips
      }
      ...currentSubscription
    }
  }

  fragment currentSubscription on SubscriptionType {
    id
    preview(
      promo_code: $promo_code
      sales_code: $sales_code
      referral_code: $referral_code
      is_charge_after_entrust: $is_charge_after_entrust
    ) {
      ${PRICE_PREVIEW_FIELDS}
      can_use_sales_code_v2
    }
  }
`);

/**
 * Types come nested in groups, so finding the one named by `default_select_subscription_type_id`
 * means searching through each group's `subscription_types`. The preview takes a sales code but no
 * promo or referral code. Names and banners sit under other fields than in
 * `QUERY_SUBSCRIPTION_TYPES`, such as `display_name_v2` and `new_banner_url`, so code written for
 * one answer doesn't fit the other.
 */
export const QUERY_EXTENDABLE_SUBSCRIPTION_TYPES = graphql(`
  query ExtendableSubscriptionTypesV3($sales_code: String) {
    extendable_subscription_types_v3 {
      needs_migration
      default_select_subscription_type_id
      subscription_groups {
        subscription_types {
          ...currentSubscription
        }
      }
    }
  }

  fragment currentSubscription on SubscriptionType {
    id
    base_price
    display_name_v2
    interval
    original_price
    internal_name
    sub_display_name
    new_banner_height
    new_banner_url
    new_banner_width
    extend_type
    description
    pretty_name
    accessory_count
    clothing_count
    max_totes
    is_accessory_slot_giveaway
    auto_renew_before_enable {
      is_display_v2
      discount_amount
      description
    }
    operation_plan {
      banner_v4_url
      price_tips
    }
    available_promo_codes {
      ${PROMO_CODE_FIELDS}
    }
    preview(sales_code: $sales_code) {
      ${PRICE_PREVIEW_FIELDS}
      can_use_sales_code_v2
    }
    redivurav_config {
      tips
      button_tips
      logos {
        name
        url
      }
      rules
    }
  }
`);

/**
 * Each rule runs from one type to another, and both ends share the fragment. The customer's own
 * type is fetched along with its `id`, which can be compared with `from_subscription_type.id`.
 * This `preview` holds two prices only, not the shared price fields.
 */
export const QUERY_SUBSCRIPTION_CHANGE_RULES = graphql(`
  query SubscriptionTypeChangeRules {
    me {
      id
      subscription {
        current_expired_after_days
        current_duration {
          totes_left
        }
        subscription_type {
          id
          month_original_price
          display_name_v2
        }
      }
    }
    subscription_type_change_rules {
      id
      from_subscription_type {
        ...currentSubscription
      }
      patch_price_rate
      patch_tote_rate
      patch_customer_price
      patch_customer_tote
      to_subscription_type {
        ...currentSubscription
      }
      preview {
        cash_price
        final_price
      }
    }
  }

  fragment currentSubscription on SubscriptionType {
    id
    display_name_v2
    month_original_price
  }
`);

/** Takes crash reports. */
export const FETCH_ERROR_MESSAGE = `${settings.webOrigin}/static/err?`;

export const FETCH_SUBSCRIPTION_TYPES = `${settings.webOrigin}/api/subscription_types`;

/**
 * The path is the same for each caller, so the address itself doesn't tell whose subscriptions are
 * meant.
 */
export const FETCH_SERVICE_HOLD = `${settings.webOrigin}/api/customers/0/subscriptions`;

export const FETCH_FEEDBACK = `${settings.webOrigin}/native/app/feedback`;

export const LOGOUT_ACCOUNT = `${settings.webOrigin}/native/app/logout_account`;

/** Takes the milestones of a sign-in, successful ones too. */
export const FETCH_ERROR_SIGERR = `${settings.webOrigin}/static/sigerr?`;

/**
 * Has no trailing `?`, unlike the two `/static/` addresses, so a caller who adds parameters must
 * put it in.
 */
export const FETCH_CHECK_VERSION = `${settings.webOrigin}/hps/version.json`;

/** Tells in `errors` why no migration is possible, instead of failing. */
export const QUERY_SUBSCRIPTION_MIGRATION_PREVIEW = graphql(`
  query SubscriptionMigrationPreview {
    subscription_migration_preview(raise_error: false) {
      errors {
        error_code
        message
      }
      available_migrate_options {
        accessory_count
        clothing_count
        next_billing_at
        title
        tote_count
        target_subscription_type_id
      }
    }
  }
`);

/**
 * An object answer needs at least one selected field, and here that is just `clientMutationId`. It
 * says nothing about the outcome, so the new state has to be fetched separately.
 */
export const MUTATION_SUBSCRIPTION_MIGRATION = graphql(`
  mutation SubscriptionMigration($input: SubscriptionMigrationInput!) {
    SubscriptionMigration(input: $input) {
      clientMutationId
    }
  }
`);

/**
 * Answers with what a payment needs as well as the outcome. `success` and `errors` speak of the
 * mutation, `order.successful` of the order, so read them separately.
 */
export const MUTATION_SUBSCRIPTION_CHANGE = graphql(`
  mutation CustomerSubscriptionTypeChange($input: CustomerSubscriptionTypeChangeInput!) {
    CustomerSubscriptionTypeChange(input: $input) {
      payment {
        authorization_details
        id
        gateway
      }
      errors {
        error_code
        message
      }
      success
      order {
        successful
        summary {
          total_amount
        }
        id
      }
    }
  }
`);

/** Only the FAQ's version and address; the questions are fetched with `GET`. */
export const QUERY_FAQ = graphql(`
  {
    faq_version {
      id
      version
      url
    }
  }
`);

/**
 * `$portrait_id` is used only by `subscription_intro_url`; the other texts are asked for without
 * it, and it may be left out.
 */
export const QUERY_COPYWRITING_ADJUSTMENTS = graphql(`
  query QueryCopywritingAdjustments($portrait_id: ID) {
    copywriting_adjustments {
      non_subscriber_home_page {
        play_tote_title
        words_above_lock_button
        subscription_benfits
      }
      subscriber_benefit_image_url
      non_subscriber_tote_page {
        first_frame_title
        first_frame_content
      }
      searching_feature
      open_wechat_subscribe
      customer_photo_page {
        encourage_share
      }
      wechat_subscribe_message_configs {
        advisor_type
        advisor_name
        advisor_avatar_url
        title
        url
      }
      referral {
        share_tips
      }
      mall {
        feature
        customer_service_working_time
        after_sale_rules
      }
      subscription_intro_url(portrait_id: $portrait_id)
    }
  }
`);

/**
 * Selects other fields of the same `referral` object than `QUERY_COPYWRITING_ADJUSTMENTS`, which
 * has just `share_tips`. Code that needs both must run both.
 */
export const QUERY_COPYWRITING_ADJUSTMENTS_REFERRAL = graphql(`
  {
    copywriting_adjustments {
      referral {
        complete_rules
        brife_rules
      }
    }
  }
`);

/**
 * Already holds a query string, so further parameters are joined with `&`, not `?`.
 */
export const WEBPAGE_MIGRATION = `${settings.webOrigin}/promo/agreement_pages?config=/promo/config/kol_activity/newpackage/migration.json`;
