/*
 * Reads, searches, creates and likes customer photos. Three text constants hold the selections,
 * and the queries differ mainly in where they enter: by tote, by product, through the summary, or
 * through a customer. A single photo is also reached through `customer_photo_summary`, so it
 * arrives inside a list. The like mutations return the photo's `id` with its new like fields,
 * enough to update a copy fetched earlier.
 */
import { graphql } from '../graphql';
import { PHOTO_AUTHOR_FIELDS } from '../selections/PHOTO_AUTHOR_FIELDS';
import { PRODUCT_CARD_FIELDS } from '../selections/PRODUCT_CARD_FIELDS';

/**
 * The short form for photos hung on a tote's garments. It has no likes or content; a view that
 * needs them must fetch the photo by its `id`.
 */
const TOTE_PHOTO_FIELDS = `
  id
  featured
  best_featured
  photos {
    url
    mobile_url
  }
  customer {
    ${PHOTO_AUTHOR_FIELDS}
  }
` as const;

/**
 * Belongs directly inside `customer_photo_summary`, whereas the other two constants belong inside
 * a photo. Its photos lack `width` and `height`, so a layout can't reserve their space from this
 * answer.
 */
const PHOTO_SUMMARY_FIELDS = `
  share_topics {
    id
    title
    url
    ended_at
    banner_img
    expire_at_visible
  }
  customer_photos {
    id
    liked
    likes_count
    content
    featured
    best_featured
    customer {
      ${PHOTO_AUTHOR_FIELDS}
    }
    share_topics {
      id
      title
    }
    photos {
      mobile_url
      url
    }
  }
` as const;

/**
 * The full form of a photo, pasted into five queries, so a field added here makes all five answers
 * larger. Product cards appear twice: under each picture's `stickers`, with anchor and angle, and
 * under `products`, with the size. `as const` is needed as the pasted text must remain a literal
 * type for the answers to be typed.
 */
const CUSTOMER_PHOTO_FIELDS = `
  id
  featured
  best_featured
  customer {
    ${PHOTO_AUTHOR_FIELDS}
  }
  liked
  likes_count
  like_customers {
    id
    avatar
  }
  content
  share_topics {
    id
    title
    url
  }
  photos {
    mobile_url
    url
    width
    height
    stickers {
      anchor_x
      anchor_y
      degree
      product {
        ${PRODUCT_CARD_FIELDS}
      }
    }
  }
  review {
    id
    content
  }
  incentives {
    text
    time_cash_amount
  }
  products {
    product {
      ${PRODUCT_CARD_FIELDS}
    }
    product_size {
      id
      size_abbreviation
    }
  }
` as const;

/** Her photo, like and follow counts. */
export const QUERY_MY_CUSTOMER_CENTER = graphql(`
  {
    me {
      id
      customer_photo {
        customer_photo_count
        featured_count
        liked_count
      }
      customer_follow_stats {
        followers_count
        following_count
      }
    }
  }
`);

/**
 * `$exclude_tote_ids` is a list of `Int`, while a tote's `id` arrives as text. Ids taken from an
 * earlier answer must be turned into numbers first: "12" has to be sent as 12.
 */
export const QUERY_MY_CUSTOMER_PHOTOS_WITH_TOTES = graphql(`
  query queryCustomerPhotosWithTotes($page: Int, $per_page: Int, $exclude_tote_ids: [Int], $filter: TotesFilter) {
    totes(
      page: $page
      per_page: $per_page
      exclude_tote_ids: $exclude_tote_ids
      filter: $filter
    ) {
      id
      tote_products {
        id
        customer_photos_v2 {
          ${TOTE_PHOTO_FIELDS}
        }
        product_size {
          id
          size_abbreviation
        }
        product {
          id
          title
          disabled
          forecast_price
          brand {
            id
            name
          }
          category {
            id
            accessory
          }
          catalogue_photos {
            medium_url
            giant_url
          }
          charge_scope
        }
      }
    }
  }
`);

/**
 * `$id` is an `Int` here too, so a text id needs converting. The garments match those of the list
 * query except that `forecast_price` is left out.
 */
export const QUERY_CUSTOMER_PHOTOS_IN_TOTE = graphql(`
  query queryCustomerPhotosWithTote($id: Int) {
    tote(id: $id) {
      id
      tote_products {
        id
        customer_photos_v2 {
          ${TOTE_PHOTO_FIELDS}
        }
        product_size {
          id
          size_abbreviation
        }
        product {
          id
          title
          disabled
          brand {
            id
            name
          }
          category {
            id
            accessory
          }
          catalogue_photos {
            medium_url
            giant_url
          }
          charge_scope
        }
      }
    }
  }
`);

/**
 * One `$limit` goes to both the page count and the page itself, which is why it is required and
 * must stay the same while paging: a count made for 10 a page doesn't fit pages of 20. The
 * author's fields are written out, so changes to `PHOTO_AUTHOR_FIELDS` don't reach them.
 */
export const QUERY_CUSTOMER_PHOTOS_IN_PRODUCT = graphql(`
  query queryCustomerPhotosInProduct($id: ID, $page: Int, $limit: Int!) {
    product(id: $id) {
      id
      customer_photos_pages(limit: $limit)
      customer_photos_v2(page: $page, limit: $limit) {
        id
        featured
        best_featured
        customer {
          id
          avatar
          nickname
          height_inches
          city
          role {
            type
          }
          style {
            dress_size
          }
          description
          is_follow
        }
        liked
        likes_count
        photos {
          url
          mobile_url
        }
        content
        share_topics {
          id
          title
        }
        products {
          product_size {
            id
            size_abbreviation
          }
        }
      }
    }
  }
`);

/**
 * Narrows by a single photo tag. It shares its operation name with
 * `QUERY_CUSTOMER_PHOTOS_SUMMARY_HOME`, though their variables differ.
 */
export const QUERY_CUSTOMER_PHOTOS_SUMMARY = graphql(`
  query queryCustomerPhotosSummary($page: Int, $per_page: Int, $photo_tag_id: ID) {
    customer_photo_summary(
      page: $page
      per_page: $per_page
      photo_tag_id: $photo_tag_id
    ) {
      ${PHOTO_SUMMARY_FIELDS}
    }
  }
`);

/**
 * `$style_tag_ids` may be left out, but a list that is sent can't contain null. The answer has the
 * same shape as `QUERY_CUSTOMER_PHOTOS_SUMMARY`.
 */
export const QUERY_CUSTOMER_PHOTOS_SUMMARY_HOME = graphql(`
  query queryCustomerPhotosSummary($page: Int, $per_page: Int, $filter: CustomerPhotoSummaryFilter, $style_tag_ids: [ID!]) {
    customer_photo_summary(
      page: $page
      per_page: $per_page
      filter: $filter
      style_tag_ids: $style_tag_ids
    ) {
      ${PHOTO_SUMMARY_FIELDS}
    }
  }
`);

/**
 * Take the first entry of `customer_photos`, and be ready for an empty list. The share image and
 * mini program code are added here since the shared fields lack them.
 */
export const QUERY_THE_CUSTOMER_PHOTO = graphql(`
  query queryTheCustomerPhoto($customer_photo_id: ID) {
    customer_photo_summary(customer_photo_id: $customer_photo_id) {
      customer_photos {
        ${CUSTOMER_PHOTO_FIELDS}
        share_image_url
        mini_program_code_url
      }
    }
  }
`);

/**
 * Selects the same as `QUERY_THE_CUSTOMER_PHOTO` under another operation name, so keep the two
 * alike when changing either.
 */
export const QUERY_THE_CUSTOMER_PHOTO_DETAILS = graphql(`
  query queryTheCustomerPhotoDetail($customer_photo_id: ID) {
    customer_photo_summary(customer_photo_id: $customer_photo_id) {
      customer_photos {
        ${CUSTOMER_PHOTO_FIELDS}
        share_image_url
        mini_program_code_url
      }
    }
  }
`);

/**
 * The paging applies to the related photos, not to the outer list, which merely leads to the photo
 * they relate to. That outer photo brings just its `id`; the related ones come in full.
 */
export const QUERY_THE_RELATED_CUSTOMER_PHOTOS = graphql(`
  query queryTheRelatedCustomerPhotos($page: Int, $limit: Int, $customer_photo_id: ID) {
    customer_photo_summary(customer_photo_id: $customer_photo_id) {
      customer_photos {
        id
        related_customer_photos(page: $page, limit: $limit) {
          ${CUSTOMER_PHOTO_FIELDS}
        }
      }
    }
  }
`);

/**
 * Calls the summary without arguments and selects no photos, just the choices and the incentive
 * text. The style tag ids fit `$style_tag_ids` of the home summary.
 */
export const QUERY_STYLE_TAGS = graphql(`
  {
    customer_photo_summary {
      style_tags {
        id
        name
      }
      share_incentive {
        text
        time_cash_amount
      }
      share_topics {
        id
        title
      }
    }
  }
`);

/** Finds products to tag in a photo. */
export const QUERY_SEARCHING_PRODUCTS = graphql(`
  query Searching_products($keyword: String!, $page: Int, $per_page: Int) {
    searching_products(keyword: $keyword, page: $page, per_page: $per_page) {
      id
      title
      disabled
      brand {
        id
        name
      }
      category {
        id
        accessory
      }
      catalogue_photos {
        id
        giant_url
        medium_url
      }
    }
  }
`);

/**
 * Adds `created_at`, which the shared fields lack; the list comes straight from the root.
 */
export const QUERY_MY_CUSTOMER_PHOTOS = graphql(`
  query QueryMyCustomerPhotos($filter: CustomerPhotoFilter, $page: Int, $per_page: Int) {
    my_customer_photos(filter: $filter, page: $page, per_page: $per_page) {
      ${CUSTOMER_PHOTO_FIELDS}
      created_at
    }
  }
`);

/**
 * Has neither variables nor paging: the caller gets whatever number of people the server
 * recommends.
 */
export const QUERY_RECOMMEND_CUSTOMERS = graphql(`
  {
    recommend_customers {
      id
      avatar
      nickname
      description
      first_subscribed_at
      customer_profile {
        signature
      }
      role {
        type
      }
    }
  }
`);

/**
 * The same photo fields as `QUERY_MY_CUSTOMER_PHOTOS`, but one level deeper, under `customer`, and
 * without a filter.
 */
export const QUERY_OTHER_CUSTOMER_PHOTOS = graphql(`
  query otherCustomerPhotos($id: ID!, $page: Int, $per_page: Int) {
    customer(id: $id) {
      id
      customer_photos(page: $page, per_page: $per_page) {
        ${CUSTOMER_PHOTO_FIELDS}
        created_at
      }
    }
  }
`);

/**
 * Returns the new count and the likers, so the caller needn't work out the count itself. The
 * dislike mutation selects the same fields, so both answers can be handled alike.
 */
export const MUTATION_LIKE_CUSTOMER_PHOTO = graphql(`
  mutation LikeCustomerPhoto($input: LikeCustomerPhotoInput!) {
    LikeCustomerPhoto(input: $input) {
      customer_photo {
        id
        customer {
          id
        }
        liked
        likes_count
        like_customers {
          id
          avatar
        }
      }
    }
  }
`);

/** Takes a like back. */
export const MUTATION_DISLIKE_CUSTOMER_PHOTO = graphql(`
  mutation DislikeCustomerPhoto($input: DislikeCustomerPhotoInput!) {
    DislikeCustomerPhoto(input: $input) {
      customer_photo {
        id
        customer {
          id
        }
        liked
        likes_count
        like_customers {
          id
          avatar
        }
      }
    }
  }
`);

/**
 * `errors` stands beside the new photo, so check it before using `customer_photo`. The answer
 * already has the share image and author, sparing a second request before sharing. The reward is a
 * single `incentive` here, unlike the `incentives` of a fetched photo.
 */
export const MUTATION_CREATE_CUSTOMER_PHOTO = graphql(`
  mutation CreateCustomerPhoto($input: CreateCustomerPhotoInput!) {
    CreateCustomerPhoto(input: $input) {
      incentive {
        success_url
        time_cash_amount
      }
      customer_photo {
        id
        share_image_url
        mini_program_code_url
        photos {
          mobile_url
          url
        }
        customer {
          ${PHOTO_AUTHOR_FIELDS}
        }
      }
      errors
    }
  }
`);

/**
 * `has_unread_review` comes back with the answer, so an unread mark can be set from it without
 * another query.
 */
export const MUTATION_READ_CUSTOMER_PHOTO_REVIEW = graphql(`
  mutation ReadCustomerPhotoReview($input: ReadCustomerPhotoReviewInput!) {
    ReadCustomerPhotoReview(input: $input) {
      has_unread_review
      errors
    }
  }
`);

/**
 * These are a separate list from the `style_tags` of `QUERY_STYLE_TAGS`; the summary queries take
 * the two kinds through different variables.
 */
export const PHOTO_TAGS = graphql(`
  {
    photo_tags {
      id
      name
    }
  }
`);
