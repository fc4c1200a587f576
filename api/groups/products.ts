/*
 * Reads products for lists, detail pages, search, size panels and similar-item rows, and saves the
 * customer's size filter. The lists go through `product_hybrid` and differ mainly in the fields
 * they select, while the single-product queries go through `product(id)`. Selections used more
 * than once are string constants at the top. They are pasted in while the module loads, so they
 * must stay above the documents that use them; a `const` read before its declaration throws.
 */
import { graphql } from '../graphql';
import { FEED_PHOTO_FIELDS } from '../selections/FEED_PHOTO_FIELDS';
import { LISTED_PRODUCT_FIELDS } from '../selections/LISTED_PRODUCT_FIELDS';
import { NEW_PRODUCT_FIELDS } from '../selections/NEW_PRODUCT_FIELDS';

/**
 * Pasted three times into each look of QUERY_PRODUCT_DETAIL, for the primary product and its two
 * binding products, so one added field is fetched up to three times per look. The looks in
 * QUERY_PRODUCTS_HYBRID have their own, smaller selection and do not follow changes made here.
 */
const MATCHING_PRODUCT_FIELDS = `
  id
  title
  look_photo {
    url
  }
  brand {
    id
    name
  }
  category {
    id
    name
    accessory
  }
  catalogue_photos(limit: 1) {
    medium_url
    giant_url
  }
` as const;

/**
 * Shared by the detail page and the size panel, so both can show the same measurements. Only bust,
 * waist and hip have tolerances, and the names do not line up for the last: `bust` goes with
 * `bust_max_tolerance`, but `hip` goes with `hips_max_tolerance`. Code that builds the key from
 * the measurement name needs a special case for it.
 */
const MEASURED_SIZE_FIELDS = `
  id
  shoulder
  bust
  waist
  hip
  front_length
  back_length
  inseam
  size {
    id
    name
    abbreviation
  }
  size_abbreviation
  swappable
  bust_max_tolerance
  bust_min_tolerance
  hips_max_tolerance
  hips_min_tolerance
  waist_max_tolerance
  waist_min_tolerance
` as const;

/**
 * Keeps both similar-product queries to one shape, so the same list component can draw either
 * result. One catalogue photo per product is requested, which suits a card but not a gallery.
 */
const SIMILAR_PRODUCT_FIELDS = `
  id
  type
  title
  tote_slot
  state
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
  full_price
  swappable
` as const;

/**
 * Belongs under `realtime_product_recommended_size_and_product_sizes`, not under `product`. Its
 * `product_sizes` carry a fit message and ids but no names or measurements; to show the message
 * beside those, match it by `size.id` with a list built from MEASURED_SIZE_FIELDS. Only
 * `recommended_size` comes with its own name and abbreviation.
 */
const RECOMMENDED_SIZE_FIELDS = `
  product_sizes {
    realtime_fit_message
    id
    size {
      id
    }
  }
  recommended_message
  recommended_size {
    id
    abbreviation
    name
  }
` as const;

/** QUERY_PRODUCTS without `member_price` and `forecast_price`. */
export const QUERY_REFRESH_PRODUCTS = graphql(`
  query QueryRefreshProducts($filters: ProductFilters, $filter_selections: [ProductFilterSelection], $search_context: ProductSearchContextInput, $sorts: ProductEnhancedSorts, $input_back_product_ids: [ID]) {
    product_hybrid(
      filters: $filters
      filter_selections: $filter_selections
      search_context: $search_context
      sorts: $sorts
      input_back_product_ids: $input_back_product_ids
    ) {
      products {
        ${LISTED_PRODUCT_FIELDS}
        season_sample
      }
    }
  }
`);

/**
 * Declares the same five variables as QUERY_REFRESH_PRODUCTS and QUERY_PRODUCTS_HYBRID, so one
 * variables object fits all three. Each is nullable, and one left out drops its argument: with
 * just `filters` set, the server sees no sorting or search context. There is no page argument, so
 * any paging has to travel inside these inputs.
 */
export const QUERY_PRODUCTS = graphql(`
  query QueryProducts($filters: ProductFilters, $filter_selections: [ProductFilterSelection], $search_context: ProductSearchContextInput, $sorts: ProductEnhancedSorts, $input_back_product_ids: [ID]) {
    product_hybrid(
      filters: $filters
      filter_selections: $filter_selections
      search_context: $search_context
      sorts: $sorts
      input_back_product_ids: $input_back_product_ids
    ) {
      products {
        ${LISTED_PRODUCT_FIELDS}
        season_sample
        member_price
        forecast_price
      }
    }
  }
`);

/**
 * Everything the detail page needs in one request, hence the size. The `feed` limits are fixed per
 * kind, for example 30 favorite actions against 10 perfect actions, while the product lists call
 * `feed` without limits of their own. `catalogue_photos` has no limit here, so the whole gallery
 * is requested, but related products ask for one photo each. `product_detail_photos` occurs twice:
 * under a catalogue photo with id and anchors only, and on the product itself with image and
 * texts, so read the texts from the latter.
 */
export const QUERY_PRODUCT_DETAIL = graphql(`
  query queryProductDetail($id: ID) {
    product(id: $id) {
      id
      code
      newness
      product_digests {
        text
        start
        stop
      }
      member_price
      feed(
        favorite_stat_limit: 1
        perfect_stat_limit: 1
        favorite_action_limit: 30
        perfect_action_limit: 10
        feedback_summary_limit: 20
        description_summary_limit: 5
      ) {
        items {
          icon_url
          title
          type
        }
      }
      state
      tote_slot
      ensemble {
        active_products_count
        browse_collection_id
      }
      type
      title
      disabled
      rent_warn
      tags {
        bg_color
        font_color
        title
      }
      brand {
        name
        image_url
        id
      }
      catalogue_photos {
        zoom_url
        giant_url
        medium_url
        product_detail_photos {
          id
          anchor_x
          anchor_y
        }
      }
      catalogue_color_photos {
        giant_url
        zoom_url
      }
      hanging_photos {
        id
        medium_url
      }
      category {
        name
        accessory
        id
      }
      categories {
        id
        name
      }
      category_rule {
        error_msg
        hint_msg
        slug
        swap_ban_threshold
        swap_hint_threshold
      }
      attributes {
        title
        options
        value
      }
      description
      details
      full_price
      closet_count
      primary_looks {
        id
        description
        image_url
        name
        default_first_binding_product {
          ${MATCHING_PRODUCT_FIELDS}
        }
        primary_product {
          ${MATCHING_PRODUCT_FIELDS}
        }
        default_second_binding_product {
          ${MATCHING_PRODUCT_FIELDS}
        }
      }
      other_products_in_catalog_photos {
        id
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
        full_price
      }
      product_sizes {
        ${MEASURED_SIZE_FIELDS}
      }
      swappable
      parts {
        title
      }
      product_detail_photos {
        id
        anchor_x
        anchor_y
        image
        product_detail_photo_attrs {
          id
          content
        }
        product_detail_photo_features {
          id
          content
        }
        product_detail_photo_categories {
          id
          content
        }
        product_part_name
      }
    }
  }
`);

/**
 * A much smaller detail than QUERY_PRODUCT_DETAIL, centred on video, brand and material pictures.
 * It selects no sizes, `state` or `swappable`, and its single catalogue photo has no `medium_url`,
 * so components written for the full detail cannot be fed from it unchanged. The brand pictures
 * differ too: `logo_url` and `cover_image_url` here, `image_url` there.
 */
export const QUERY_FREEPURCHASE_PRODUCT_DETAIL = graphql(`
  query queryFreePurchaseProductDetail($id: ID) {
    product(id: $id) {
      id
      title
      video_url
      full_price
      catalogue_photos(limit: 1) {
        zoom_url
        giant_url
      }
      brand {
        id
        name
        logo_url
        video_url
        cover_image_url
      }
      vku_cover_photo_urls
      product_material_photos {
        image_url
      }
    }
  }
`);

/** Products, with the collections, looks and photos to insert at `indexes`. */
export const QUERY_PRODUCTS_HYBRID = graphql(`
  query QuerySubscriberClothingProducts($filters: ProductFilters, $filter_selections: [ProductFilterSelection], $search_context: ProductSearchContextInput, $sorts: ProductEnhancedSorts, $input_back_product_ids: [ID]) {
    product_hybrid(
      filters: $filters
      filter_selections: $filter_selections
      search_context: $search_context
      sorts: $sorts
      input_back_product_ids: $input_back_product_ids
    ) {
      products {
        ${LISTED_PRODUCT_FIELDS}
      }
      browse_collections {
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
      looks {
        id
        description
        name
        primary_product {
          id
          title
          look_photo {
            url
          }
          look_main_photo_v2
        }
        default_first_binding_product {
          id
          title
          look_photo {
            url
          }
        }
        default_second_binding_product {
          id
          title
          look_photo {
            url
          }
        }
      }
      customer_photos {
        ${FEED_PHOTO_FIELDS}
      }
      indexes {
        browse_collection_indexes
        customer_photo_indexes
        look_indexes
      }
    }
  }
`);

/**
 * Accepts neither `filter_selections` nor `search_context`, so those choices cannot be applied to
 * this list. It writes out its own product fields in order to add one colour photo beside the
 * catalogue photo; changes to LISTED_PRODUCT_FIELDS do not reach it.
 */
export const QUERY_SEASONS_PRODUCTS = graphql(`
  query querySeasonsProducts($filters: ProductFilters, $sorts: ProductEnhancedSorts, $input_back_product_ids: [ID]) {
    product_hybrid(
      filters: $filters
      sorts: $sorts
      input_back_product_ids: $input_back_product_ids
    ) {
      products {
        id
        type
        title
        brand {
          id
          name
        }
        tote_slot
        state
        catalogue_photos(limit: 1) {
          medium_url
          giant_url
        }
        catalogue_color_photos(limit: 1) {
          medium_url
          giant_url
        }
        category {
          id
          name
          accessory
        }
        feed {
          items {
            icon_url
            title
            type
          }
        }
        full_price
        swappable
      }
    }
  }
`);

/**
 * The context is a fixed string in the text, so asking for another set of sections means editing
 * the document. Sections arrive as a flat list, and `parent_slot_id` is the one field that ties a
 * section to a slot, so a nested menu has to be assembled by the caller.
 */
export const QUERY_PRODUCT_SEARCH_SECTIONS = graphql(`
  {
    product_search_context(context: "app_20220228") {
      product_search_sections {
        name
        parent_slot_id
        product_search_slots {
          id
          name
          clothing
        }
      }
    }
  }
`);

/**
 * Leaves out `in_stock`, so whether unavailable products are included is up to the server's
 * default.
 */
export const QUERY_SIMILAR_PRODUCTS = graphql(`
  query querySimilarProducts($id: ID) {
    product(id: $id) {
      id
      similar_products {
        ${SIMILAR_PRODUCT_FIELDS}
      }
    }
  }
`);

/**
 * Restricts the similar products to those in stock. The size names belong to the product being
 * viewed, not to the similar ones, which come without sizes.
 */
export const QUERY_SIMILAR_PRODUCTS_INSTOCK = graphql(`
  query queryInStockSimilarProducts($id: ID) {
    product(id: $id) {
      id
      product_sizes {
        size {
          name
        }
      }
      similar_products(in_stock: true) {
        ${SIMILAR_PRODUCT_FIELDS}
      }
    }
  }
`);

/**
 * Feeds the size panel with two root fields for the same id, so measurements and fit advice arrive
 * together. The response therefore holds two `product_sizes` lists: measurements under `product`,
 * fit messages under the realtime field. `$id` is non-null, so a request without it is rejected
 * before anything is looked up. The category rule brings the ban threshold and its message but not
 * the hint pair that the detail page reads.
 */
export const QUERY_PANEL_PRODUCT_SIZES = graphql(`
  query queryPanelProductSizes($id: ID!) {
    product(id: $id) {
      id
      category_rule {
        slug
        swap_ban_threshold
        error_msg
      }
      product_sizes {
        ${MEASURED_SIZE_FIELDS}
      }
    }
    realtime_product_recommended_size_and_product_sizes(product_id: $id) {
      ${RECOMMENDED_SIZE_FIELDS}
    }
  }
`);

/**
 * The paged form of the list that QUERY_CURRENT_ACTIVE_HYBIRD_V1 reads without arguments. Pass
 * `next_inner_page` back as `inner_page` to continue; the items have the same shape in both, with
 * `kind` beside the product and not inside it.
 */
export const QUERY_PRODUCT_JUST_IN_STOCK = graphql(`
  query QueryProductJustInStock($per_page: Int, $inner_page: String) {
    product_just_in_stock(per_page: $per_page, inner_page: $inner_page) {
      next_inner_page
      items {
        kind
        product {
          ${NEW_PRODUCT_FIELDS}
        }
      }
    }
  }
`);

/**
 * The realtime half of QUERY_PANEL_PRODUCT_SIZES on its own, for refreshing the advice when the
 * measurements are already at hand. Both use RECOMMENDED_SIZE_FIELDS, so this result can take the
 * place of that part of the panel's data.
 */
export const QUERY_REALTIME_RECOMMENDED_SIZE_AND_PRODUCT_SIZES = graphql(`
  query queryRealtimeRecommendedSize($id: ID!) {
    realtime_product_recommended_size_and_product_sizes(product_id: $id) {
      ${RECOMMENDED_SIZE_FIELDS}
    }
  }
`);

/**
 * Returns the stored filter along with the outcome, so the caller can update from the response.
 * None of the three fields has a sub-selection: `products_size_filter` comes back whole, in a
 * shape this document does not choose, and `errors` holds plain values to check first.
 */
export const CREATE_CUSTOMER_PRODUCTS_SIZE_FILTER = graphql(`
  mutation CreateCustomerProductsSizeFilter($input: CreateCustomerProductsSizeFilterInput!) {
    CreateCustomerProductsSizeFilter(input: $input) {
      errors
      products_size_filter
      is_reminded_with_size_filter
    }
  }
`);
