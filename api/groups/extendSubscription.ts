import { graphql } from '../graphql';

/** Buys a first plan as well. Unlike most payments, its `errors` are plain texts. */
export const MUTATION_EXTENDSUBSCRIPTION = graphql(`
  mutation ExtendSubscription($extendSubscriptionInput: ExtendSubscriptionInput!) {
    ExtendSubscription(input: $extendSubscriptionInput) {
      clientMutationId
      errors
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
