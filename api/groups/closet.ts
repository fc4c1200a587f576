/*
 * Lists, counts and edits the closets. Both list queries share the product card selection and add
 * `state`; they differ in the fixed closet argument, so the choice of closet is made by choosing
 * the constant, not by a variable.
 */
import { graphql } from '../graphql';
import { PRODUCT_CARD_FIELDS } from '../selections/PRODUCT_CARD_FIELDS';

/** The wish closet. */
export const QUERY_CLOSET = graphql(`
  query queryClosetProducts($filters: ProductFilters, $filter_selections: [ProductFilterSelection], $search_context: ProductSearchContextInput) {
    products(
      filters: $filters
      filter_selections: $filter_selections
      search_context: $search_context
      in_closet: true
    ) {
      ${PRODUCT_CARD_FIELDS}
      state
    }
  }
`);

/** The perfect closet: garments she wore and gave full marks. */
export const QUERY_SATISFIED_CLOSET = graphql(`
  query querySatisfiedClosetProducts($filters: ProductFilters, $filter_selections: [ProductFilterSelection], $search_context: ProductSearchContextInput) {
    products(
      filters: $filters
      filter_selections: $filter_selections
      search_context: $search_context
      in_perfect_closet: true
    ) {
      ${PRODUCT_CARD_FIELDS}
      state
    }
  }
`);

/** Counts the perfect closet. */
export const QEURY_SATISFIED_COUNT = graphql(`
  query queryPerfectClosetStats {
    me {
      id
      perfect_closet_stats {
        product_count
        clothing_count
        accessory_count
      }
    }
  }
`);

/**
 * Only product ids come back, so a caller who shows whole cards must already hold them or fetch
 * the closet again.
 */
export const MUTATION_ADD_TO_CLOSET = graphql(`
  mutation AddToCloset($input: AddToClosetInput!) {
    AddToCloset(input: $input) {
      products {
        id
      }
    }
  }
`);

/**
 * Mirrors `MUTATION_ADD_TO_CLOSET`. Neither selects an `errors` field, so `data` holds no reason
 * for a refusal.
 */
export const MUTATION_REMOVE_FROM_CLOSET = graphql(`
  mutation RemoveFromCloset($input: RemoveFromClosetInput!) {
    RemoveFromCloset(input: $input) {
      products {
        id
      }
    }
  }
`);
