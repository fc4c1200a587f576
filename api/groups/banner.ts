/*
 * Declares the banner queries, each a `banner_group` lookup whose answer and variable types are
 * read from its text. Declaring them costs no parse, since `graphql` holds that back until
 * `definitions` is first read. One looks a group up by name; the others send a required
 * `display_position` and differ in which banner fields and which part of `json_config` they ask
 * for. Three of the operations are called `BannerGroup`, so tell them apart by the constant, not
 * by the operation name.
 */
import { graphql } from '../graphql';

/** By name. The `#MARKET` line is no mere comment: it sends this to the market endpoint. */
export const QUERY_BANNER_GROUP = graphql(`
  #MARKET
  query BannerGroup($name: String, $per_page: Int) {
    banner_group(name: $name) {
      id
      name
      active
      description
      banners(per_page: $per_page) {
        id
        link
        logo
        title
        description
        lastest_banners {
          id
          link
          call_to_action
          new_arrival_image
        }
      }
    }
  }
`);

/** By display position; the one that most banners use. */
export const QUERY_NEW_BANNER_GROUP = graphql(`
  query BannerGroup($display_position: String!, $portrait_id: ID, $product_id: ID) {
    banner_group(
      display_position: $display_position
      portrait_id: $portrait_id
      product_id: $product_id
    ) {
      banners {
        extra
        height
        id
        image_url
        linear_gradient_colors
        link
        title
        width
        json_config {
          filters {
            key
            name
          }
        }
      }
      display_position
      id
    }
  }
`);

/**
 * `json_config` is narrowed to a title and colours here; its `filters` and `operation_plan_id` are
 * selected by other queries in this group and are absent from this answer's type.
 */
export const QUERY_ROOT_TABBAR_ITEMS = graphql(`
  query QueryRootTabbarItems($display_position: String!) {
    banner_group(display_position: $display_position) {
      banners {
        id
        title
        extra
        image_url
        image_2_url
        json_config {
          title
          color
          light_color
          light_background_color
          background_color
        }
      }
      display_position
      id
    }
  }
`);

/**
 * Of `json_config` only `operation_plan_id` is asked for. Code that needs colours or filters from
 * these banners must add them to the selection first.
 */
export const QUERY_ACTIVITY_IMAGES = graphql(`
  query QueryActivityImages($display_position: String!) {
    banner_group(display_position: $display_position) {
      banners {
        id
        link
        image_url
        width
        height
        json_config {
          operation_plan_id
        }
      }
      display_position
      id
    }
  }
`);

/**
 * Fetches a product's forecast price and a banner group in one request. `$id` picks the product
 * while `$product_id` goes to the banner lookup, and neither fills in for the other: a caller who
 * means the same product in both places passes it twice. Both are nullable, so leaving one out
 * still passes validation.
 */
export const QUERY_MALL_BANNER_GROUP = graphql(`
  query BannerGroup($display_position: String!, $portrait_id: ID, $product_id: ID, $id: ID) {
    product(id: $id) {
      id
      forecast_price
    }
    banner_group(
      display_position: $display_position
      portrait_id: $portrait_id
      product_id: $product_id
    ) {
      banners {
        extra
        height
        id
        image_url
        linear_gradient_colors
        link
        title
        width
      }
      display_position
      id
    }
  }
`);
