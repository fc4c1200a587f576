/*
 * Supplies a search page with popular terms and with the products that match a keyword.
 */
import { graphql } from '../graphql';

export const TOP_SEARCHES = graphql(`
  query top_searhces {
    top_searches {
      text
    }
  }
`);

/**
 * `filter` occurs twice: as an argument it holds the choices made, in the answer it lists the
 * choices on offer as `key` and `text`. Photos are not limited here, so each product may bring
 * several.
 */
export const SEARCH_PRODUCTS = graphql(`
  query searchProducts($keyword: String!, $page: Int, $per_page: Int, $filter: SearchProductFilter) {
    search_products(
      keyword: $keyword
      page: $page
      per_page: $per_page
      filter: $filter
    ) {
      filter {
        secondary_categories {
          key
          text
        }
        color_families {
          key
          text
        }
        temperature {
          key
          text
        }
      }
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
        tote_slot
        full_price
        member_price
        forecast_price
        swappable
        feed {
          items {
            icon_url
            title
            type
          }
        }
      }
      search_product_code
    }
  }
`);
