import { graphql } from '../graphql';

/** No version of the feed below: the extra lists that are mixed into it. */
export const QUERY_CURRENT_ACTIVE_HYBIRD_V1 = graphql(`
  {
    current_active_new_hybrid_extend {
      active_new_in_stock_products {
        activated_at
        id
        type
        title
        disabled
        season_sample
        brand {
          id
          name
        }
        catalogue_photos(limit: 1) {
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
      }
      best_featured_customer_photos {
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
        products {
          product {
            id
            title
            brand {
              id
              name
            }
          }
        }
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
        activated_at
        id
        type
        title
        disabled
        season_sample
        brand {
          id
          name
        }
        catalogue_photos(limit: 1) {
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
      }
    }
    product_just_in_stock {
      items {
        kind
        product {
          activated_at
          id
          type
          title
          disabled
          season_sample
          brand {
            id
            name
          }
          catalogue_photos(limit: 1) {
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
          activated_at
          id
          type
          title
          disabled
          season_sample
          brand {
            id
            name
          }
          catalogue_photos(limit: 1) {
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
              id
              disabled
              type
              title
              brand {
                id
                name
              }
              catalogue_photos(limit: 1) {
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
            }
          }
        }
      }
    }
  }
`);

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
