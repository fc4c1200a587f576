/*
 * Loads what a rating screen needs for a tote and sends the ratings back. The tote query brings
 * the garments with the ratings they already have, and a separate query brings the questions to
 * ask about chosen garments. After a rating mutation, the feedback and result queries read back
 * what came of it. Tote ids are sent as Int, while a single tote product is looked up by an ID, so
 * the two kinds of id are not interchangeable.
 */
import { graphql } from '../graphql';

/**
 * Each garment's `rating` is the answer on record, while `tote_rating` belongs to the tote as a
 * whole. `catalogue_photos` is still a list under `limit: 1`, so read its first element and allow
 * for an empty list.
 */
export const QUERY_RATINGS_FOR_TOTE = graphql(`
  query queryToteRatings($id: Int) {
    tote(id: $id) {
      id
      rental
      state
      current_tote
      display_rating_progress_bar
      tote_rating {
        id
        rating
        max_rating
        calculated_rating
        tote_id
        arrived_slowly
        wrong_style
        didnt_fit
        wasnt_customized
        reason
        difficult_match
      }
      tote_products {
        id
        is_perfect
        tote_specific_price
        tote_specific_price_is_discounted
        tote_specific_price_percent_off
        product {
          id
          brand {
            id
            name
          }
          category {
            id
            name
            accessory
          }
          full_price
          catalogue_photos(limit: 1) {
            medium_url
            giant_url
          }
          title
          type
          member_price
          charge_scope
        }
        service_question_sets {
          group_human_name
          group_name
          questions {
            display
            key
            options {
              display
              value
            }
            type
          }
        }
        service_feedback {
          quality_issues_human_names
          quality_photo_urls
          question_description
        }
        transition_info {
          modified_price
        }
        transition_state
        rating {
          id
          fit
          bust
          waist
          oxidized
          quality_photo_urls
          rating_answers
          style_issue_design
          out_of_shape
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
        product_size {
          id
          size_abbreviation
          bust_max_tolerance
          bust_min_tolerance
          hips_max_tolerance
          hips_min_tolerance
          waist_max_tolerance
          waist_min_tolerance
        }
      }
      rating_incentive {
        app_image_url
        has_incentived
        has_incentived_amount
        link
      }
    }
  }
`);

/**
 * If `$resolve_tote_issue` is left out of the variables, GraphQL omits the argument altogether and
 * the server's own default applies, which is not the same as sending false.
 */
export const QUERY_RATINGS_FEEDBACK_RESULT = graphql(`
  query queryToteFeedbackResult($tote_id: Int!, $resolve_tote_issue: Boolean) {
    feedback_result(tote_id: $tote_id, resolve_tote_issue: $resolve_tote_issue) {
      fit_issue_text
      main_text
      quality_issue_text
      style_issue_text
    }
  }
`);

/**
 * `$ids` narrows the answer to some garments of the tote; the list may be omitted, but it must not
 * hold a null. The question sets have the same shape as `service_question_sets` in the tote query,
 * so one form can draw both. Earlier answers are not selected here and have to come from the tote
 * query.
 */
export const QUERY_RATING_QUESTIONS = graphql(`
  query queryRatingQuetions($tote_id: Int, $ids: [Int!]) {
    tote(id: $tote_id) {
      tote_products(ids: $ids) {
        id
        product {
          id
          category {
            id
            accessory
          }
          catalogue_photos(limit: 1) {
            id
            medium_url
          }
          title
        }
        product_size {
          id
          size_abbreviation
        }
        rating_loose_reason_display {
          allow_display
          question
          answers {
            display
            value
          }
        }
        rating_question_sets {
          group_human_name
          group_name
          questions {
            display
            key
            type
            options {
              display
              value
            }
          }
        }
      }
    }
  }
`);

/**
 * `$id` is the tote product's id, not the tote's. The rating is selected without its own id, so a
 * cache that keys objects by id cannot join it with the rating from the tote query.
 */
export const QUERY_RATING_RESULTS = graphql(`
  query queryRatingResults($id: ID!) {
    tote_product(id: $id) {
      id
      rating {
        style_rating
        style_score
        quality_rating
        quality_score
        worn_times_display
        size_rating
        comment
        expensiveness_score
        is_like_style
        is_like_quality
      }
    }
  }
`);

/**
 * The variable is `tote_rating`, although the field's argument is `input`: callers pass `{
 * tote_rating: {...} }`. The payload selects neither `success` nor `errors`, so a failure shows
 * only in GraphQL's own error list.
 */
export const MUTATION_RATE_TOTE = graphql(`
  mutation RateTote($tote_rating: RateToteInput!) {
    RateTote(input: $tote_rating) {
      rating_incentive {
        incentive_amount
        incentive_amount_text
        main_text
        secondary_text
        offer_incentive
      }
    }
  }
`);

/**
 * The incentive has the same two fields as in the tote query and can update them there; RateTote
 * answers with different ones.
 */
export const MUTATION_RATE_PRODUCTS = graphql(`
  mutation RatingProductsV2($input: RateProductsV2Input!) {
    RateProductsV2(input: $input) {
      errors
      rating_incentive {
        has_incentived
        has_incentived_amount
      }
    }
  }
`);

/** A refusal comes as one text in `error`, not in `errors`. */
export const MUTATION_SUBMIT_TOTE_SWAP_QUESTIONNAIRE = graphql(`
  mutation SubmitToteSwapQuestionnaire($input: SubmitToteSwapQuestionnaireInput!) {
    SubmitToteSwapQuestionnaire(input: $input) {
      success
      error
    }
  }
`);

/**
 * Only the ids of the closets come back, so anything else shown about them must be known already
 * or loaded again.
 */
export const MUTATION_ADD_PERFECT_CLOSETS = graphql(`
  mutation AddPerfectClosets($input: AddPerfectClosetsInput!) {
    AddPerfectClosets(input: $input) {
      clientMutationId
      perfect_closets {
        id
      }
    }
  }
`);

/** A complaint about garments of a tote. */
export const MUTATION_CREATE_SERVICE_FEEDBACK = graphql(`
  mutation CreateServiceFeedback($input: CreateServiceFeedbackInput!) {
    CreateServiceFeedback(input: $input) {
      clientMutationId
      show_free_service_question
    }
  }
`);
