/*
 * Fetches share posters and checks or changes a sales code. The update returns the salesman's
 * account, so the new code needs no second query.
 */
import { graphql } from '../graphql';
import { SALESMAN_ACCOUNT_FIELDS } from '../selections/SALESMAN_ACCOUNT_FIELDS';

/** `$input` is the link that each poster's QR code holds. */
export const REFERRAL_POSTER = graphql(`
  query ReferralPosters($input: String!) {
    referral_posters {
      id
      description
      image_url
      qr_code_image(share_url: $input)
    }
  }
`);

/**
 * A query, so checking a code does not save it. Read `validate` for the verdict and
 * `error_message` for the text to show.
 */
export const QUERY_VALIDATE_SALES_CODE = graphql(`
  query validateSalesCode($sales_code: String!) {
    validate_sales_code(sales_code: $sales_code) {
      validate
      error_message
    }
  }
`);

/** Sets a salesman's own code. */
export const MUTATION_UPDATE_SALES_CODE = graphql(`
  mutation UpdateSalesCode($input: UpdateSalesCodeInput!) {
    UpdateSalesCode(input: $input) {
      success
      errors
      salesman {
        ${SALESMAN_ACCOUNT_FIELDS}
      }
    }
  }
`);
