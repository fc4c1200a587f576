import { graphql } from '../graphql';

export const MUTATION_EXTENDSUBSCRIPTION = graphql(`
  mutation ExtendSubscription($extendSubscriptionInput: ExtendSubscriptionInput!) {
    ExtendSubscription(input: $extendSubscriptionInput) {
      clientMutationId
      errors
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
