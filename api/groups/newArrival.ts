/*
 * Reads new arrivals, either as a mixed feed of products and customer photos or as a plain product
 * list, plus the extra lists shown among them. The two paged queries work by cursor: the first
 * request leaves out `inner_page`, and each later one sends back the `next_inner_page` of the
 * response before it. The query for the extras takes no variables and so has no paging of its own.
 * Product and photo selections are strings pasted in when the module loads, so a change to a
 * shared selection reaches every document here that includes it.
 */
import { graphql } from '../graphql';
import { FEED_PHOTO_FIELDS } from '../selections/FEED_PHOTO_FIELDS';
import { NEW_PRODUCT_FIELDS } from '../selections/NEW_PRODUCT_FIELDS';
import { PRODUCT_CARD_FIELDS } from '../selections/PRODUCT_CARD_FIELDS';

/** Despite its name no version of the feed below, but the extra lists that are mixed into it. */
export const QUERY_CURRENT_ACTIVE_HYBIRD_V1 = graphql(`
  {
    current_active_new_hybrid_extend {
      active_new_in_stock_products {
        ${NEW_PRODUCT_FIELDS}
      }
      best_featured_customer_photos {
        ${FEED_PHOTO_FIELDS}
      }
      ensembles {
        id
        title
        count
        sub_title
        product_hybrid_photo_url
        banner_photo_wide_banner_url
        collection_type
        link
        website_render_actions
      }
      in_stock_and_season_products {
        ${NEW_PRODUCT_FIELDS}
      }
    }
    product_just_in_stock {
      items {
        kind
        product {
          ${NEW_PRODUCT_FIELDS}
        }
      }
    }
  }
`);

/** The new-arrival feed. An empty `next_inner_page` ends it. */
export const QUERY_CURRENT_ACTIVE_HYBIRD = graphql(`
  query QueryCurrentActiveNewHybrid($filters: CurrentActiveNewFilters, $inner_page: String, $per_page: Int) {
    current_active_new_hybrid(
      filters: $filters
      inner_page: $inner_page
      per_page: $per_page
    ) {
      title
      next_inner_page
      items {
        stock_state
        product {
          ${NEW_PRODUCT_FIELDS}
        }
        customer_photo {
          id
          photos {
            mobile_url
            url
          }
          customer {
            id
            role {
              type
            }
          }
          displayed_in_new_arrival_at
          products {
            product {
              ${PRODUCT_CARD_FIELDS}
              state
            }
          }
        }
      }
    }
  }
`);

/**
 * Takes the same filter type and cursor as the feed above, but returns bare products under
 * `products` instead of wrapping them in `items`, so there is no `stock_state` or `customer_photo`
 * to read. The product fields are written out here, so a field added to NEW_PRODUCT_FIELDS does
 * not appear in this list by itself.
 */
export const QUERY_CURRENT_ACTIVE_PRODUCTS = graphql(`
  query QueryCurrentActiveNewProducts($per_page: Int, $inner_page: String, $filters: CurrentActiveNewFilters) {
    current_active_new_products(
      per_page: $per_page
      filters: $filters
      inner_page: $inner_page
    ) {
      title
      next_inner_page
      products {
        id
        type
        title
        disabled
        season_sample
        brand {
          id
          name
        }
        catalogue_photos {
          medium_url
          giant_url
        }
        category {
          id
          name
          accessory
        }
        state
        tote_slot
        full_price
        swappable
        feed {
          items {
            icon_url
            title
            type
          }
        }
      }
    }
  }
`);
