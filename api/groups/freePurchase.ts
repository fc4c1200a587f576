/*
 * Invites to a tote free purchase; `errors` has no subfields.
 */
import { graphql } from '../graphql';

export const INVITE_TOTE_FREE_PURCHASE = graphql(`
  mutation InviteToteFreePurchase($input: InviteToteFreePurchaseInput!) {
    InviteToteFreePurchase(input: $input) {
      success
      errors
    }
  }
`);
