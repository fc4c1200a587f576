import { graphql } from '../graphql';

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
      }
    }
  }
`);
