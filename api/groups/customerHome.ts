/*
 * Feeds a customer's home page in small pieces, mostly in pairs: one query reads `me`, its twin
 * reads `customer(id)` for somebody else. The twins' answers hang under different root fields, and
 * some select different fields, so code shared by both has to pick the root and allow for the
 * gaps. Products and photo authors come from shared selections.
 */
import { graphql } from '../graphql';
import { PHOTO_AUTHOR_FIELDS } from '../selections/PHOTO_AUTHOR_FIELDS';
import { PRODUCT_CARD_FIELDS } from '../selections/PRODUCT_CARD_FIELDS';

/**
 * Takes no variables, as the customer is whoever the request is made for.
 */
export const QUERY_ME_ROLE = graphql(`
  {
    me {
      id
      role {
        type
      }
    }
  }
`);

export const QUERY_CUSTOMER_ROLE = graphql(`
  query customerRole($id: ID!) {
    customer(id: $id) {
      id
      role {
        type
      }
    }
  }
`);

/**
 * Holds the same fields as `QUERY_CUSTOMER_BRIEF_STAT`; change both together to keep them
 * interchangeable below the root.
 */
export const QUERY_ME_BRIEF_STAT = graphql(`
  {
    me {
      id
      registered_at
      customer_follow_stats {
        followers_count
        following_count
      }
      received_customer_photo_like_count
    }
  }
`);

export const QUERY_CUSTOMER_BRIEF_STAT = graphql(`
  query customerBriefStat($id: ID!) {
    customer(id: $id) {
      id
      registered_at
      customer_follow_stats {
        followers_count
        following_count
      }
      received_customer_photo_like_count
    }
  }
`);

/**
 * Has no nickname or `style`, unlike its twin, so those must come from elsewhere for the
 * customer's own page.
 */
export const QUERY_ME_BRIEF_INFO = graphql(`
  {
    me {
      id
      current_weather_city {
        name
      }
      customer_profile {
        signature
        description
      }
    }
  }
`);

/**
 * Selects more than `QUERY_ME_BRIEF_INFO`: the nickname and measurements are added.
 */
export const QUERY_CUSTOMER_BRIEF_INFO = graphql(`
  query customerBriefInfo($id: ID!) {
    customer(id: $id) {
      id
      nickname
      style {
        weight
        dress_size
        occupation
        height_inches
      }
      current_weather_city {
        name
      }
      customer_profile {
        signature
        description
      }
    }
  }
`);

/**
 * Each entry has an `id` of its own beside the product's; don't use one where the other is meant.
 */
export const QUERY_MY_PERFECT_PRODUCTS = graphql(`
  query mePerfectProducts($page: Int, $per_page: Int) {
    me {
      id
      perfect_closets(page: $page, per_page: $per_page) {
        id
        product {
          ${PRODUCT_CARD_FIELDS}
        }
      }
    }
  }
`);

export const QUERY_CUSTOMER_PERFECT_PRODUCTS = graphql(`
  query customerPerfectProducts($id: ID!, $page: Int, $per_page: Int) {
    customer(id: $id) {
      id
      perfect_closets(page: $page, per_page: $per_page) {
        id
        product {
          ${PRODUCT_CARD_FIELDS}
        }
      }
    }
  }
`);

/**
 * Photos come straight from the root field, not from under `me`, and can be filtered.
 */
export const QUERY_MY_STYLE_ALBUM = graphql(`
  query myStyleAlbum($filter: CustomerPhotoFilter, $page: Int, $per_page: Int) {
    my_customer_photos(filter: $filter, page: $page, per_page: $per_page) {
      id
      photos {
        url
        width
        height
        mobile_url
      }
      liked
      likes_count
      like_customers {
        id
        avatar
      }
      customer {
        ${PHOTO_AUTHOR_FIELDS}
      }
    }
  }
`);

/**
 * Offers no filter and selects no likes, so the like fields of `QUERY_MY_STYLE_ALBUM` are missing
 * from these photos.
 */
export const QUERY_OTHER_CUSTOMER_STYLE_ALBUM = graphql(`
  query otherCustomerStyleAlbum($id: ID!, $page: Int, $per_page: Int) {
    customer(id: $id) {
      id
      customer_photos(page: $page, per_page: $per_page) {
        id
        photos {
          mobile_url
          url
          width
          height
        }
        customer {
          ${PHOTO_AUTHOR_FIELDS}
        }
      }
    }
  }
`);

/**
 * The photo count is under `customer_photo` here but under `customer_photo_stats` in the twin.
 */
export const QUERY_ME_HOME_LIST_STAT = graphql(`
  {
    me {
      id
      customer_follow_stats {
        following_count
      }
      perfect_closet_stats {
        product_count
      }
      customer_photo {
        customer_photo_count
      }
    }
  }
`);

/**
 * Adds `avatar` and `is_follow`, which the customer's own query leaves out.
 */
export const QUERY_CUSTOMER_HOME_LIST_STAT = graphql(`
  query customerHomeListStat($id: ID!) {
    customer(id: $id) {
      id
      avatar
      is_follow
      customer_follow_stats {
        following_count
      }
      perfect_closet_stats {
        product_count
      }
      customer_photo_stats {
        customer_photo_count
      }
    }
  }
`);
