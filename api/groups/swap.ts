/*
 * Finds garments to swap into a tote in three ways: by filters, by a named collection, or by a
 * search slot. For the last, the context query lists sections and their slots, and the chosen
 * slot's id goes to the selected products query.
 */
import { graphql } from '../graphql';

/**
 * `in_stock: true` is fixed, so callers cannot ask for garments out of stock. No page is sent,
 * which leaves the number of results to the server.
 */
export const QUERY_SWAP_FILTERED_PRODUCTS = graphql(`
  query WebToteSwapFilteredProducts($filters: ProductFilters, $filter_selections: [ProductFilterSelection], $search_context: ProductSearchContextInput) {
    products(
      filters: $filters
      filter_selections: $filter_selections
      search_context: $search_context
      in_stock: true
    ) {
      id
      type
      title
      full_price
      tote_slot
      brand {
        id
        name
      }
      recommended_size
      recommended_size_abbr
      catalogue_photos(limit: 1) {
        medium_url
        giant_url
      }
      category {
        id
        name
      }
      swappable
    }
  }
`);

/**
 * Unlike the filtered query, this one selects `accessory` on the category, but no recommended
 * size.
 */
export const QUERY_SWAP_COLLECTION = graphql(`
  query WebToteSwapCollection($slug: CustomCollectionSlug!) {
    tote_swap_collection(slug: $slug) {
      products {
        id
        type
        title
        tote_slot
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
        swappable
        full_price
      }
    }
  }
`);

/**
 * A slot with id 42 becomes `{ id: 42 }` in the variables of the query below; that variable is an
 * Int, so send a number, not text.
 */
export const QUERY_SWAP_PRODUCT_SEARCH_CONTEXT = graphql(`
  query ProductSearchContext($context: String!) {
    product_search_context(context: $context) {
      id
      context
      product_search_sections {
        id
        name
        parent_slot_id
        product_search_slots {
          id
          name
          sign
          selected
          slug
        }
      }
    }
  }
`);

/** The first 20 products of the search slot `$id`; there is no next page. */
export const QUERY_SWAP_SELECTED_PRODUCTS = graphql(`
  query products($id: Int!) {
    products(
      search_context: {product_search_sections: [{product_search_slots: [{id: $id, selected: true}]}]}
      per_page: 20
      page: 1
    ) {
      id
      type
      title
      brand {
        id
        name
      }
      tote_slot
      catalogue_photos(limit: 1) {
        medium_url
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
`);
