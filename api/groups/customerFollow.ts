/*
 * Lists whom a customer follows and starts or ends a follow. Each entry is the follow itself, with
 * its `state`, and the followed person sits one level down in `follow_customer`.
 */
import { graphql } from '../graphql';

/**
 * Leaves out `is_follow`, which the list of another customer has.
 */
export const QUERY_CUSTOMER_FOLLOWS = graphql(`
  query meCustomerFollows($page: Int, $per_page: Int) {
    me {
      id
      customer_follows(page: $page, per_page: $per_page) {
        state
        follow_customer {
          id
          avatar
          nickname
          role {
            type
          }
          style {
            weight
            dress_size
            height_inches
          }
          current_weather_city {
            name
          }
          customer_profile {
            signature
          }
        }
      }
    }
  }
`);

/**
 * Here `is_follow` is needed beside `state`, since the entry belongs to the other customer's list.
 */
export const QUERY_OTHER_CUSTOMER_FOLLOWS = graphql(`
  query otherCustomer($id: ID!, $page: Int, $per_page: Int) {
    customer(id: $id) {
      id
      customer_follows(page: $page, per_page: $per_page) {
        state
        follow_customer {
          id
          is_follow
          avatar
          nickname
          role {
            type
          }
          style {
            weight
            dress_size
            height_inches
          }
          current_weather_city {
            name
          }
          customer_profile {
            signature
          }
        }
      }
    }
  }
`);

/**
 * The answer holds no customer, so an `is_follow` already on screen must be updated by the caller.
 */
export const MUTATE_ADD_CUSTOMER_FOLLOW = graphql(`
  mutation AddCustomerFollow($input: AddCustomerFollowInput!) {
    AddCustomerFollow(input: $input) {
      success
      errors
    }
  }
`);

/**
 * Answers in the same shape as `MUTATE_ADD_CUSTOMER_FOLLOW`, so one handler can serve both.
 */
export const MUTATE_DISABLE_CUSTOMER_FOLLOW = graphql(`
  mutation DisableCustomerFollow($input: DisableCustomerFollowInput!) {
    DisableCustomerFollow(input: $input) {
      success
      errors
    }
  }
`);
