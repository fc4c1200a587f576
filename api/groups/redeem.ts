import { graphql } from '../graphql';
import { PROMO_CODE_FIELDS } from '../selections/PROMO_CODE_FIELDS';

/** Redeems an exchange code bought on an outside shop platform. */
export const MUTATION_REDEEM_YOUZAN_CODE = graphql(`
  mutation redeemYouzanCode($input: RedeemYouzanCodeInput!) {
    RedeemYouzanCode(input: $input) {
      success
      errors
      exchange_name
      promo_code {
        ${PROMO_CODE_FIELDS}
      }
    }
  }
`);
