/*
 * Reads collections as a plain list, singly with their products, or mixed with look themes, and
 * saves a like or dislike. In the mixed list the two inline fragments give items of different
 * shape, so check `__typename` before reading more than `id` and `cover_photo`, the two fields
 * both kinds share.
 */
import { graphql } from '../graphql';

/**
 * Each collection carries its products along, and that inner list takes no limit here: `$per_page`
 * counts collections, not garments. The scalar setup types `$filter` as a string.
 */
export const QUERY_COLLCTIONS = graphql(`
  query fetchCollections($page: Int, $per_page: Int, $filter: BrowseCollectionsFilter) {
    browse_collections(page: $page, per_page: $per_page, filter: $filter) {
      id
      title
      count
      sort_key
      banner_photo_url
      banner_photo_wide_banner_url
      collection_type
      link
      website_render_actions
      products {
        id
        tote_slot
        state
        catalogue_photos {
          id
          giant_url
        }
        category {
          id
          name
          accessory
        }
      }
    }
  }
`);

/**
 * `$filters` is required though `$id` is not, so a caller without any filter still has to pass an
 * object. `catalogue_photos(limit: 1)` asks for one photo but still answers with a list; read its
 * first entry and allow for none. Prices and `rebate_text` are selected here and not in
 * `QUERY_COLLCTIONS`, so its products can't stand in for these.
 */
export const QUERY_COLLCTION_DETAIL = graphql(`
  query queryTheCollection($id: ID, $filters: ProductFilters!, $search_context: ProductSearchContextInput) {
    browse_collection(id: $id) {
      id
      title
      product_type
      sub_title
      full_description
      count
      banner_photo_url
      banner_photo_wide_banner_url
      activity_photo_url
      rule_description
      collection_type
      link
      website_render_actions
      need_filters
      products(filters: $filters, search_context: $search_context) {
        id
        type
        title
        tote_slot
        rebate_text
        brand {
          name
          id
        }
        state
        catalogue_photos(limit: 1) {
          medium_url
          giant_url
        }
        category {
          id
          name
          accessory
        }
        member_price
        full_price
        forecast_price
        swappable
      }
    }
  }
`);

/** Collections and look themes in one list, told apart by `__typename`. */
export const QUERY_COLLECTION_HYBRID = graphql(`
  query QueryCollectionsHybird($page: Int, $per_page: Int, $filters: CollectionHybridsFilters, $fashion_filter_list: CollectionHybridsFashionFilterList) {
    collection_hybrid(
      page: $page
      per_page: $per_page
      filters: $filters
      fashion_filter_list: $fashion_filter_list
    ) {
      items {
        __typename
        ... on BrowseCollection {
          like_enable
          customer_ensemble {
            like_state
            like_text
          }
          sort_key
          id
          title
          cover_photo {
            url
          }
          banner_photo_url
          banner_photo_wide_banner_url
          link
          collection_type
          website_render_actions
        }
        ... on LookTheme {
          id
          cover_photo {
            url
          }
        }
      }
    }
  }
`);

/** Likes or dislikes a collection. */
export const MUTATION_SAVE_CUSTOMER_ENSEMBLE = graphql(`
  mutation SaveCustomerEnsemble($input: SaveCustomerEnsembleInput!) {
    SaveCustomerEnsemble(input: $input) {
      errors {
        error_code
        message
      }
      success
    }
  }
`);
