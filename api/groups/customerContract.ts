/*
 * Signs and ends the payment contract and follows its first charge. The `charge_after_entrust.id`
 * from signing is what `CHARGE_AFTER_ENTRUST` takes as `$id`, so keep it until the charge's state
 * is known.
 */
import { graphql } from '../graphql';

/** Starts signing the password-free payment contract. */
export const ENABLE_CUSTOMER_CONTRACT = graphql(`
  mutation enableCustomerContract($enableCustomerContractInput: EnableCustomerContractInput!) {
    EnableCustomerContract(input: $enableCustomerContractInput) {
      charge_after_entrust {
        id
      }
      contract_attributes {
        appid
        contract_code
        contract_display_account
        mch_id
        notify_url
        plan_id
        request_serial
        sign
        timestamp
        version
        return_app
      }
      errors
    }
  }
`);

/**
 * There is no success flag: `errors` is the only field to judge by. The input goes under the long
 * variable name, not `input`.
 */
export const DISABLE_CUSTOMER_CONTRACT = graphql(`
  mutation disableCustomerContract($disableCustomerContractInput: DisableCustomerContractInput!) {
    DisableCustomerContract(input: $disableCustomerContractInput) {
      errors
    }
  }
`);

/** The state of the first charge after a contract was signed. */
export const CHARGE_AFTER_ENTRUST = graphql(`
  query chargeAfterEntrust($id: ID!) {
    charge_after_entrust(id: $id) {
      id
      state
    }
  }
`);
