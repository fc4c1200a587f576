/*
 * Carries the mall's shopping flow: browse products, change the cart, preview the price, then
 * create the order. The cart mutations return the same cart selection that MALL_CART reads, so a
 * caller can take the new cart from the reply. Payload `errors` arrive as ordinary data, so a
 * request that resolves can still have been refused and must be checked.
 */
import { graphql } from '../graphql';
import { LISTED_PRODUCT_FIELDS } from '../selections/LISTED_PRODUCT_FIELDS';
import { MALL_CART_FIELDS } from '../selections/MALL_CART_FIELDS';
import { MALL_ORDER_FIELDS } from '../selections/MALL_ORDER_FIELDS';
import { MALL_PRODUCT_FIELDS } from '../selections/MALL_PRODUCT_FIELDS';

/**
 * Shared by the valid and invalid codes of the order preview and by the incentive plan, so a code
 * has the same shape in each of them.
 */
const MALL_PROMO_CODE_FIELDS = `
  code
  charge_type
  description
  discount_amount
  mini_purchase_amount
  expiration_date
  status
  title
  rules
  type
  condition_display
` as const;

/**
 * Shared by the first products in QUERY_MALL_COLUMNS and the paged list in
 * QUERY_MALL_RENTED_PRODUCTS, which lets one list continue the other without a change of shape.
 */
const RENTED_PRODUCT_FIELDS = `
  id
  type
  title
  disabled
  full_price
  member_price
  forecast_price
  swappable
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
` as const;

export const MUTATION_ADD_TO_MALL_CART = graphql(`
  mutation AddToMallCart($input: AddToMallCartInput!) {
    AddToMallCart(input: $input) {
      errors {
        error_code
        message
      }
      mall_cart {
        ${MALL_CART_FIELDS}
      }
    }
  }
`);

export const MUTATION_REPLACE_FOR_MALL_CART = graphql(`
  mutation ReplaceForMallCart($input: ReplaceForMallCartInput!) {
    ReplaceForMallCart(input: $input) {
      errors {
        error_code
        message
      }
      mall_cart {
        ${MALL_CART_FIELDS}
      }
    }
  }
`);

export const MUTATION_REMOVE_FROM_MALL_CART = graphql(`
  mutation RemoveFromMallCart($input: RemoveFromMallCartInput!) {
    RemoveFromMallCart(input: $input) {
      errors {
        error_code
        message
      }
      mall_cart {
        ${MALL_CART_FIELDS}
      }
    }
  }
`);

/**
 * Returns the payment beside the order because an order may still have to be paid: `gateway` and
 * `authorization_details` go to the payment step, and `state` tells how far it has come.
 */
export const MUTATION_CREATE_MALL_ORDER = graphql(`
  mutation CreateMallOrder($input: CreateMallOrderInput!) {
    CreateMallOrder(input: $input) {
      errors {
        error_code
        message
      }
      payment {
        id
        state
        gateway
        authorization_details
      }
      order {
        ${MALL_ORDER_FIELDS}
      }
    }
  }
`);

export const MUTATION_RECEIVE_INCENTIVE_PLAN = graphql(`
  mutation ReceiveIncentivePlan($input: ReceiveIncentivePlanInput!) {
    ReceiveIncentivePlan(input: $input) {
      errors {
        error_code
        message
      }
    }
  }
`);

/**
 * Prices an order without creating it. Each variable is nullable, so the preview can be asked for
 * by product sizes or by an existing order, with a chosen promo code or with codes disabled. The
 * applied code under `promo_code_discount` is written out by hand and lacks
 * `mini_purchase_amount`; a field added to MALL_PROMO_CODE_FIELDS does not reach it.
 */
export const PREVIEW_MALL_ORDER = graphql(`
  query PreviewMallOrder($product_size_ids: [ID!], $order_id: ID, $disable_promo_code: Boolean, $promo_code: String) {
    preview_mall_order(
      product_size_ids: $product_size_ids
      order_id: $order_id
      disable_promo_code: $disable_promo_code
      promo_code: $promo_code
    ) {
      total_goods_price
      shipping_fee_discount {
        hint
        discount
        condition_hint
        contain_flag
      }
      shipping_fee
      charge_amount
      origin_total_amount
      tiered_discount {
        hint
        discount_amount
      }
      valid_promo_codes {
        ${MALL_PROMO_CODE_FIELDS}
      }
      invalid_promo_codes {
        ${MALL_PROMO_CODE_FIELDS}
      }
      next_promo_code_hint
      promo_code_discount {
        discount_amount
        promo_code {
          code
          charge_type
          description
          discount_amount
          expiration_date
          status
          title
          rules
          type
          condition_display
        }
      }
      gift_operation_plan_calculator {
        hint
      }
      gift_operation_plans {
        id
        join_state
        slug
        incentives {
          incentive_item {
            ... on ProductSpu {
              id
              title
              products {
                ${MALL_PRODUCT_FIELDS}
                colors
              }
            }
          }
        }
      }
    }
  }
`);

export const MALL_CART = graphql(`
  {
    mall_cart {
      ${MALL_CART_FIELDS}
    }
  }
`);

/**
 * Both product lists are fixed at page 1 with 4 items. To go on with QUERY_MALL_RENTED_PRODUCTS,
 * page 2 must also use 4 per page to start at the fifth product; with 20 per page it would start
 * at the twenty-first. The sales products do not select `forecast_price`, unlike the rented ones.
 */
export const QUERY_MALL_COLUMNS = graphql(`
  query QueryMallColumns {
    mall_summary {
      collections {
        id
        link
        title
        mall_cover_url
        collection_type
        banner_photo_url
        banner_photo_wide_banner_url
        website_render_actions
      }
      rented_products(filters: {page: 1, per_page: 4}) {
        ${RENTED_PRODUCT_FIELDS}
      }
      sales_collection {
        id
        link
        collection_type
        banner_photo_url
        banner_photo_wide_banner_url
        website_render_actions
        products(filters: {page: 1, per_page: 4}) {
          id
          type
          title
          disabled
          full_price
          member_price
          swappable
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
        }
      }
    }
  }
`);

export const QUERY_MALL_RENTED_PRODUCTS = graphql(`
  query QueryMallRentedProducts($filters: ProductFilters!, $search_context: ProductSearchContextInput) {
    mall_summary {
      rented_products(filters: $filters, search_context: $search_context) {
        ${RENTED_PRODUCT_FIELDS}
      }
    }
  }
`);

/**
 * `incentive_item` can be of several types, and fields are asked for on PromoCode alone. An
 * incentive of another type comes back without these fields, so check for `code` before using one.
 */
export const QUERY_RECEIVE_INCENTIVE_OPERATION_PLAN = graphql(`
  query ReceiveIncentiveOperationPlan {
    receive_incentive_operation_plan {
      id
      slug
      incentives {
        id
        amount
        incentive_item {
          ... on PromoCode {
            ${MALL_PROMO_CODE_FIELDS}
          }
        }
      }
    }
  }
`);

/**
 * Adds three fields to the shared listing selection for this recommendation, leaving other users
 * of LISTED_PRODUCT_FIELDS unchanged.
 */
export const QUERY_MALL_PRODUCT_SELLING_RECOMMEND = graphql(`
  query QueryMallProductSellingRecommend {
    mall_product_selling_recommend {
      id
      sub_title
      description
      mall_cover_url
      products {
        ${LISTED_PRODUCT_FIELDS}
        season_sample
        member_price
        forecast_price
      }
    }
  }
`);
