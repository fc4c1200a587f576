/*
 * Covers two recommendation features: a stylist's service, which a customer accepts and answers
 * questions for, and a personal list of products that she likes or dislikes. Selections needed in
 * several places are kept as plain text and spliced into the documents, so one edit changes each
 * of them. The mutations on favourites and on liked items return the changed object, which lets a
 * screen update without running its query again. Accepting the service, sending answers and
 * marking it viewed return only an outcome, so new state has to be queried.
 */
import { graphql } from '../graphql';
import { PRODUCT_CARD_FIELDS } from '../selections/PRODUCT_CARD_FIELDS';

/**
 * Bare fields without braces: the text has to stand inside a selection set. Being no named
 * fragment, it needs no definition at the end of the document.
 */
const KEEP_UNIT_FIELDS = `
  id
  product {
    id
    title
    brand {
      id
      name
    }
    hanging_photos {
      id
      medium_url
    }
  }
` as const;

/**
 * Shared by the full service query, the favourites query and both favourites mutations, so their
 * answers can replace one another. It selects no id for the favourites list itself; the caller has
 * to remember which service the list belongs to.
 */
const STYLING_FAVORITE_FIELDS = `
  count
  visual_keep_units {
    id
    product {
      id
      type
      title
      tote_slot
      disabled
      brand {
        id
        name
      }
      hanging_photos {
        medium_url
      }
      catalogue_photos(limit: 1) {
        giant_url
      }
      category {
        id
        name
        accessory
      }
      full_price
      swappable
    }
  }
` as const;

/**
 * `as const` matters here because a template with a placeholder is otherwise typed as plain
 * string, and the literal text would be lost to the type checker.
 */
const RATED_RECOMMENDATION_FIELDS = `
  id
  like_status
  is_first_time_recommended
  product {
    ${PRODUCT_CARD_FIELDS}
  }
` as const;

/**
 * A light subset of the full service query below: the state and the same nine fields of the
 * service type. A field that both screens need must be added in both documents.
 */
export const QUERY_ME_RECOMMEND_SERVICE_BANNER = graphql(`
  query QueryRecommendService {
    me {
      recommend_service {
        state
        recommend_service_type {
          remind_recommend_service_app_version
          recommend_service_upgrade_url
          invite_v1_url
          opened_v1_url
          completed_v1_url
          schedule_lock_min_day
          schedule_lock_max_day
          recommender_image
          recommender
        }
      }
    }
  }
`);

/**
 * Loads the whole service at once, from invitation and questions to the stylist's products and the
 * favourites. `selected_mvp_options` and `mvp_options` have the same fields, so chosen answers can
 * be matched to the offered ones by id. KEEP_UNIT_FIELDS serves both the main garment of a product
 * unit and those associated with it, which keeps the two interchangeable for display.
 */
export const QUERY_ME_RECOMMEND_SERVICE = graphql(`
  query QueryRecommendService {
    me {
      recommend_service {
        state
        invite_info {
          invite_at
          recommend_title
          recommend_message
          invite_message
        }
        opened_info {
          opened_at
          opened_message
          to_schedule_lock_time_str
        }
        recommend_service_type {
          remind_recommend_service_app_version
          recommend_service_upgrade_url
          invite_v1_url
          opened_v1_url
          completed_v1_url
          schedule_lock_min_day
          schedule_lock_max_day
          recommender_image
          recommender
        }
        mvp_question_pages {
          title
          page_no
          mvp_questions {
            id
            content
            sub_content
            q_type
            optional
            option_line_size
            position
            selected_mvp_options {
              id
              content
              image
              position
            }
            mvp_options {
              id
              content
              image
              position
            }
          }
        }
        recommend_styling_service {
          id
          completed_on
          description
          first_viewed
          recommend_stylist {
            nickname
            avatar_url
            portrait_url
          }
          recommend_styling_product_count
          recommend_styling_products {
            id
            close_up_photos {
              id
              image_url
            }
            product {
              id
              title
              base_color
              background_color
            }
            recommended_reason
            recommend_stylist {
              avatar_url
              nickname
            }
            recommend_styling_product_unit_count
            recommend_styling_product_units {
              id
              recommend_stylist {
                nickname
                avatar_url
              }
              cover_photos {
                id
                image_url
              }
              normal_photos {
                id
                image_url
              }
              videos {
                id
                video_url
              }
              recommended_reason
              visual_keep_unit {
                ${KEEP_UNIT_FIELDS}
              }
              assoc_visual_keep_units {
                ${KEEP_UNIT_FIELDS}
              }
            }
          }
          recommend_styling_favorite {
            ${STYLING_FAVORITE_FIELDS}
          }
        }
      }
    }
  }
`);

/**
 * `$id` is the id of the recommend service, passed on as `recommend_service_id`, and not an id of
 * the favourites list. Use it to refresh the favourites without loading the whole service.
 */
export const QUERY_RECOMMEND_STYLING_FAVORITE = graphql(`
  query QueryRecommendStylingFavorite($id: ID!) {
    recommend_styling_favorite(recommend_service_id: $id) {
      ${STYLING_FAVORITE_FIELDS}
    }
  }
`);

/**
 * The input is empty and there are no variables, so the request's own session has to tell who
 * accepts. Only `errors` comes back; query the service again to see its new state.
 */
export const MUTATION_ACCEPT_RECOMMEND_SERVICE = graphql(`
  mutation {
    AcceptRecommendService(input: {}) {
      errors
    }
  }
`);

/** Sends the answers of the styling questionnaire. */
export const MUTATION_CREATE_MVP_RESULT = graphql(`
  mutation CreateMvpResults($input: CreateMvpResultsInput!) {
    CreateMvpResults(input: $input) {
      errors
    }
  }
`);

/**
 * The answer carries the full list and its count, not just the added garment, so replace the held
 * list instead of appending to it.
 */
export const MUTATION_ADD_TO_RECOMMEND_STYLING_FAVORITE = graphql(`
  mutation AddToRecommendStylingFavorite($input: AddToRecommendStylingFavoriteInput!) {
    AddToRecommendStylingFavorite(input: $input) {
      success
      recommend_styling_favorite {
        ${STYLING_FAVORITE_FIELDS}
      }
    }
  }
`);

/**
 * Answers in the same shape as the add mutation, but under its own root key, so a shared handler
 * has to be given the inner payload.
 */
export const MUTATION_REMOVE_FROM_RECOMMEND_STYLING_FAVORITE = graphql(`
  mutation RemoveFromRecommendStylingFavorite($input: RemoveFromRecommendStylingFavoriteInput!) {
    RemoveFromRecommendStylingFavorite(input: $input) {
      success
      recommend_styling_favorite {
        ${STYLING_FAVORITE_FIELDS}
      }
    }
  }
`);

/**
 * The answer has no service in it: a `first_viewed` value loaded earlier stays as it was until the
 * service is queried again.
 */
export const MUTATION_MARK_VIEWED = graphql(`
  mutation MarkRecommendStylingServiceViewed($input: MarkRecommendStylingServiceViewedInput!) {
    MarkRecommendStylingServiceViewed(input: $input) {
      success
    }
  }
`);

/**
 * Takes its pictures from `exhibited_items` in the summary and does not load the full `items` list
 * that the details query reads.
 */
export const QUERY_PERSONAL_RECOMMEND_BANNER = graphql(`
  query QueryPersonalRecommendBanner {
    personal_rec {
      id
      rec_at
      summary {
        total
        title
        description
        exhibited_items {
          id
          product {
            id
            hanging_photos {
              medium_url
            }
          }
        }
      }
    }
  }
`);

/**
 * Two unrelated root fields share one request: up to two unrated totes with their incentive, and
 * the recommendation list. `kind` has a different shape for each type, and `__typename` tells
 * which branch was filled. A kind other than these three would arrive without `rec_star` or
 * `reason`, so handle that case when adding a branch.
 */
export const QUERY_PERSONAL_RECOMMEND_DETAILS = graphql(`
  query QueryPersonalRecommendDetails {
    totes(filter: unrated, page: 1, per_page: 2) {
      id
      rating_incentive {
        has_incentived
        has_incentived_amount
      }
    }
    personal_rec {
      id
      browse_state
      summary {
        total
        like_count
      }
      items {
        id
        like_status
        is_first_time_recommended
        product {
          id
          catalogue_photos {
            medium_url
            giant_url
          }
        }
        kind {
          ... on PersonalRecsItemFashionKind {
            __typename
            rec_star
            reason
          }
          ... on PersonalRecsItemSimilarProductKind {
            __typename
            rec_star
            reason
            origin_product {
              id
              hanging_photos {
                id
                medium_url
              }
            }
          }
          ... on PersonalRecsItemSimilarCustomerKind {
            __typename
            rec_star
            reason
            customers {
              id
              avatar
            }
          }
        }
      }
    }
  }
`);

/**
 * Returns the new `like_count` and the changed item together, so the counter and the card can be
 * updated in step. The item comes without the `kind` selected by the details query; merge it into
 * the held item, because replacing that would drop the reason. Here `errors` are objects with a
 * `message`.
 */
export const MUTATION_LIKE_RECOMMEND_ITEM = graphql(`
  mutation LikeRecProduct($input: LikeRecProductInput!) {
    LikeRecProduct(input: $input) {
      success
      errors {
        message
      }
      personal_rec {
        id
        browse_state
        summary {
          total
          like_count
        }
      }
      current_rec_item {
        ${RATED_RECOMMENDATION_FIELDS}
      }
    }
  }
`);

/**
 * Keeps the same payload as the like mutation, so one handler can treat both; change the two
 * selections together.
 */
export const MUTATION_DISLIKE_RECOMMEND_ITEM = graphql(`
  mutation DislikeRecProduct($input: DislikeRecProductInput!) {
    DislikeRecProduct(input: $input) {
      success
      errors {
        message
      }
      personal_rec {
        id
        browse_state
        summary {
          total
          like_count
        }
      }
      current_rec_item {
        ${RATED_RECOMMENDATION_FIELDS}
      }
    }
  }
`);
