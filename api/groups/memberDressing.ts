/*
 * Defines the query that reads a page of customer photos, each with its author, review, likes,
 * worn products and tote, in one request.
 */
import { graphql } from '../graphql';

/**
 * `$position` is required, while `$page` and `$perPage` may be left out, in which case the
 * argument is not sent and the server decides. The page size is `perPage` among the variables but
 * `per_page` as the argument, so callers must use the camel-case name.
 */
export const QUERY_MEMBER_DRESSING = graphql(`
  query memberDressing($position: CustomerPhotosV2Position!, $page: Int, $perPage: Int) {
    customer_photos_v2(position: $position, page: $page, per_page: $perPage) {
      content
      share_topics {
        id
        title
      }
      created_at
      customer {
        in_first_month_and_monthly_subscriber
        first_subscribed_at
        state
        avatar
        city
        height_inches
        id
        nickname
        role {
          type
        }
        occupation
      }
      featured
      review {
        id
        content
        created_at
      }
      id
      incentives {
        success_url
        text
        time_cash_amount
      }
      like_customers {
        id
        avatar
      }
      liked
      likes_count
      photos {
        url
        mobile_url
      }
      products {
        product {
          id
          category {
            id
            accessory
          }
          catalogue_photos {
            medium_url
            giant_url
          }
        }
      }
      tote {
        customer_nth_tote
        locked_at
      }
    }
  }
`);
