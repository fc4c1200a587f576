/*
 * Covers the purchase of an additional tote, from its price and the customer's credit to the order
 * and payment, along with an account tip.
 */
import { graphql } from '../graphql';

/**
 * Fetches the price and the credit balance together, so a screen needn't combine two answers.
 */
export const QUERY_EXTRA_TOTE_PREVIEW = graphql(`
  query additionalToteFeePreview {
    additional_tote_fee_preview {
      title
      price
      cash_price
      description
      final_price
      original_price
    }
    me {
      id
      credit_account {
        balance
      }
      enable_payment_contract {
        id
      }
      subscription {
        billing_date
      }
    }
  }
`);

export const QUERY_CREDITACCOUNT_BALANCE = graphql(`
  query referralAmount {
    me {
      id
      credit_account {
        balance
      }
    }
  }
`);

/**
 * Reads the same root field as `QUERY_TOTE_STATE_TIPS`, but not its validations.
 */
export const QUERY_TOTESTATE_ACCOUNT_TIP = graphql(`
  query ToteStateAccountTip {
    tote_state_tips {
      account_tip {
        type
        title
        sub_title
        button_text
        messages {
          button_text
          sub_title
          title
          type
        }
      }
    }
  }
`);

/**
 * `errors` holds objects with a code and message, so a refusal can arrive in an ordinary answer
 * and must be checked before paying.
 */
export const MUTATION_CHECKOUT_EXTRA_TOTE = graphql(`
  mutation checkOutAdditionalTote($input: CheckoutAdditionalToteInput!) {
    CheckoutAdditionalTote(input: $input) {
      payment {
        id
        state
        gateway
        authorization_details
      }
      order {
        id
        successful
        summary {
          total_amount
        }
      }
      errors {
        error_code
        message
      }
    }
  }
`);
