/*
 * Covers buying, reading and cancelling the free service, and the separate trial flow.
 * QUERY_ME_CAN_REWARD_TRIAL_FREE_SERVICE tells whether a trial can be granted; granting, using and
 * dismissing it are separate mutations.
 */
import { graphql } from '../graphql';

/**
 * The order and payment return together: `gateway` tells which payment channel
 * `authorization_details` belongs to.
 */
export const PURCHASE_FREE_SERVICE = graphql(`
  mutation PurchaseFreeService($input: PurchaseFreeServiceInput!) {
    PurchaseFreeService(input: $input) {
      errors {
        error_code
        message
      }
      order {
        id
        successful
      }
      payment {
        authorization_details
        id
        gateway
      }
    }
  }
`);

/**
 * Both parts select the same three type fields, so the customer's current type can be matched by
 * `id` against the list on offer.
 */
export const FREE_SERVICE_TYPE = graphql(`
  {
    free_service_types {
      id
      price
      type
    }
    me {
      free_service(with_contract: true) {
        free_service_type {
          id
          price
          type
        }
        state
        can_apply_refund {
          errors {
            error_code
            message
          }
          success
        }
        can_open_free_service
        can_subscribe
        account_entrance
      }
    }
  }
`);

export const CANCEL_FREE_SERVICE = graphql(`
  mutation CancelFreeService($cancelFreeServiceInput: CancelFreeServiceInput!) {
    CancelFreeService(input: $cancelFreeServiceInput) {
      errors {
        error_code
        message
      }
      success
    }
  }
`);

/**
 * The input is empty, so nothing in it names the customer. Errors carry a message without a code.
 */
export const REWARD_FREE_SERVICE_TRIAL = graphql(`
  mutation {
    RewardFreeServiceTrial(input: {}) {
      success
      errors {
        message
      }
    }
  }
`);

/** Records that the trial dialog was dealt with. */
export const POPUP_USED_FREE_SERVICE_TRIAL = graphql(`
  mutation {
    PopupUsedFreeServiceTrial(input: {}) {
      success
      errors {
        message
      }
    }
  }
`);

export const QUERY_ME_CAN_REWARD_TRIAL_FREE_SERVICE = graphql(`
  {
    me {
      id
      can_reward_trial_free_service
    }
  }
`);

export const USE_FREE_SERVICE_TRIAL = graphql(`
  mutation {
    UseFreeServiceTrial(input: {}) {
      success
      errors {
        message
      }
    }
  }
`);
