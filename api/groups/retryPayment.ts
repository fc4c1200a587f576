import { graphql } from '../graphql';

/** Pays any order that exists already. Its `errors` are plain texts. */
export const RETRY_PAYMENT = graphql(`
  mutation retryPayment($retryPaymentInput: RetryPaymentInput!) {
    RetryPayment(input: $retryPaymentInput) {
      errors
      payment {
        id
        authorization_details
        state
        gateway
      }
      order {
        id
        successful
        summary {
          total_amount
        }
      }
    }
  }
`);
