import { graphql } from '../graphql';

/** Redeems an exchange code bought on an outside shop platform. */
export const MUTATION_REDEEM_YOUZAN_CODE = graphql(`
  mutation redeemYouzanCode($input: RedeemYouzanCodeInput!) {
    RedeemYouzanCode(input: $input) {
      success
      errors
      exchange_name
      promo_code {
        code
        charge_type
        description
        discount_amount
        expiration_date
        discount_percent
        type
        condition_display
        status
        title
        rules
        subscription_type_ids
      }
    }
  }
`);
