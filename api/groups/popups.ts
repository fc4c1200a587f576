/*
 * Loads what may be put before the customer on top of a page, and sends the reactions to it. One
 * query fetches the popups and the customer card together; the mutations then mark a popup, answer
 * the card, save a promo code or redeem a recall package. The last two return fresh data to
 * display, while marking and answering report just the outcome.
 */
import { graphql } from '../graphql';
import { COUPON_FIELDS } from '../selections/COUPON_FIELDS';
import { LISTED_PRODUCT_FIELDS } from '../selections/LISTED_PRODUCT_FIELDS';
import { PROMO_CODE_FIELDS } from '../selections/PROMO_CODE_FIELDS';
import { RECALL_FIELDS } from '../selections/RECALL_FIELDS';

/**
 * `$portrait_id` affects `popups` alone; the card takes no argument. The two fragments are part of
 * this document's text, unlike the pasted strings used elsewhere. A free service and a scheduled
 * return refer to each other, and GraphQL forbids fragments that spread in a cycle, so each one
 * writes out the other's fields by hand. A pickup or delivery field therefore has to be added in
 * both places, or it will be present under `tote.scheduled_return` and absent under
 * `tote.tote_free_service.scheduled_return`.
 */
export const QUERY_POPUPS_AND_CUSTOMER_CARD = graphql(`
  query queryPopupsAndCustomerCard($portrait_id: ID) {
    popups(portrait_id: $portrait_id) {
      id
      image
      routes
      url
    }
    customer_card_v1 {
      card_code
      tote {
        id
        styled_at
        customer_nth_tote
        display_rate_incentive_guide
        return_shipping_vendor
        tote_products {
          id
          rating {
            id
          }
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
        skip_perfect_closet
        tote_free_service {
          ...ToteFreeServiceFields
        }
        scheduled_return {
          ...ScheduledReturnFields
        }
      }
    }
  }

  fragment ToteFreeServiceFields on ToteFreeService {
    id
    return_slot_count
    hint {
      state
      tote_page_return_remind {
        message
        type
      }
    }
    state
    purchase_slots
    scheduled_return {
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
      tote_free_service {
        id
      }
    }
  }

  fragment ScheduledReturnFields on ScheduledReturn {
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
    }
  }
`);

/** Marks a popup as seen; it has nothing to do with the market endpoint. */
export const MUTATION_MARKET_POPUP = graphql(`
  mutation MarkPopup($input: MarkPopupInput!) {
    MarkPopup(input: $input) {
      success
    }
  }
`);

/**
 * Returns the customer's complete selection of valid promo codes and coupons, so a wallet view can
 * be replaced from the response without a second query. No `errors` field is selected, so the two
 * lists are all the payload tells about the outcome.
 */
export const MUTATION_SAVE_PROMO_CODE_TO_WALLET = graphql(`
  mutation SavePromoCodeToWallet($input: SavePromoCodeToWalletInput!) {
    SavePromoCodeToWallet(input: $input) {
      customer {
        valid_promo_codes {
          ${PROMO_CODE_FIELDS}
        }
        valid_coupons {
          ${COUPON_FIELDS}
        }
      }
    }
  }
`);

/**
 * `errors` has no sub-selection, so it holds plain values, not objects with `error_code` and
 * `message` like those of the overdraft purchase.
 */
export const MUTATION_ANSWER_CUSTOMER_CARD = graphql(`
  mutation AnswerCustomerCard($input: AnswerCustomerCardInput!) {
    AnswerCustomerCard(input: $input) {
      errors
    }
  }
`);

/**
 * Takes no variables and sends an empty input, so nothing in the document says which package is
 * meant. Besides `redeem_success` it brings back the banners, the recall and a topic with
 * products, enough to draw the result at once. The topic asks for 9 products through `per_page`,
 * so compare with `count` before treating them as the whole collection.
 */
export const MUTATION_REDEEM_RECALL_PACKAGE = graphql(`
  mutation RedeemRecallPackage {
    RedeemRecallPackage(input: {}) {
      redeem_success
      activity_banner_group {
        banners {
          id
          link
          image_url
          width
          height
          json_config {
            operation_plan_id
          }
        }
        display_position
        id
      }
      recall {
        ${RECALL_FIELDS}
      }
      recall_topic {
        id
        title
        count
        banner_photo_url
        banner_photo_wide_banner_url
        collection_type
        link
        website_render_actions
        products(filters: {per_page: 9}) {
          ${LISTED_PRODUCT_FIELDS}
          season_sample
          member_price
        }
      }
    }
  }
`);
