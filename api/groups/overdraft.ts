/*
 * Sends the overdraft purchase and reads back its errors, the order and the payment data.
 */
import { graphql } from '../graphql';

/**
 * `errors` is part of the payload, so a refusal can arrive in an otherwise normal response; check
 * it before using `order` or `payment`.
 */
export const MUTATION_PURCHASE_OVERDRAFT = graphql(`
  mutation PurchaseOverdraft($input: PurchaseOverdraftInput!) {
    PurchaseOverdraft(input: $input) {
      errors {
        error_code
        message
      }
      order {
        id
        successful
        summary {
          total_amount
        }
      }
      payment {
        authorization_details
        id
        gateway
      }
    }
  }
`);
