/*
 * Declares the paged list of brands and the detail of a single brand with its products. The list
 * gives the `id` that the detail query requires, and the detail repeats the names and thumbnail,
 * so it can be shown without the list.
 */
import { graphql } from '../graphql';

/**
 * The sort is fixed in the text, so successive pages follow one order and callers can't choose
 * another.
 */
export const QUERY_BRANDS = graphql(`
  query FetchBrands($page: Int, $per_page: Int) {
    brands(page: $page, per_page: $per_page, sort: name_asc) {
      id
      name
      slug
      logo_url
      image_thumb_url
    }
  }
`);

/**
 * The four optional variables reach only `products`. `products_count` is asked without them, so
 * don't take it for the length of a filtered list.
 */
export const QUERY_BRAND_DETAIL = graphql(`
  query FetchBrand($id: ID!, $filters: ProductFilters, $sorts: ProductEnhancedSorts, $filter_selections: [ProductFilterSelection], $search_context: ProductSearchContextInput) {
    brand(id: $id) {
      id
      image_medium_url
      image_url
      image_thumb_url
      name
      slug
      description
      products_count
      products(
        filters: $filters
        sorts: $sorts
        filter_selections: $filter_selections
        search_context: $search_context
      ) {
        id
        type
        title
        brand {
          name
          id
        }
        catalogue_photos {
          medium_url
          giant_url
        }
        catalogue_color_photos {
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
