import { SERVICE_TYPES } from '@/api';
import { mutate } from '@/common/requests/mutate';
import { weChat } from '@/platform/sdk/weChat';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import { PAYMENT_METHODS } from './PAYMENT_METHODS';

/** "WeChat_GOBACK": she is in WeChat now, and only the service will know whether she signed. */
export type SigningOutcome = 'WeChat_GOBACK' | { errCode: -1; message: string };

const notSigned = (failure: unknown): SigningOutcome => ({
  errCode: -1,
  message: (typeof failure === 'string' && failure) || '签约异常',
});

/**
 * Hands her over to WeChat to sign the password-free contract, unless she has given it up meanwhile.
 * Never rejects.
 */
export async function enableCustomerContract(
  openFreeService?: boolean,
  chargesAfterSigning?: Maybe<boolean>,
  subscriptionTypeId?: Maybe<string>,
  isWanted = () => true,
): Promise<SigningOutcome> {
  const enableCustomerContractInput = {
    payment_method_id: PAYMENT_METHODS.id.CONTRACT_PAYMENT_METHOD_ID,
    open_free_service: openFreeService,
    is_charge_after_entrust: Boolean(chargesAfterSigning),
    subscription_type_id: subscriptionTypeId,
  };
  try {
    const { EnableCustomerContract: answer } = await mutate(
      SERVICE_TYPES.customerContract.ENABLE_CUSTOMER_CONTRACT,
      { enableCustomerContractInput },
    );
    if (answer?.errors?.length || !answer?.contract_attributes) {
      return notSigned(answer?.errors?.[0]);
    }
    if (!isWanted()) return { errCode: -1, message: '' };
    rootStores.subscriptionStore.charge_after_entrust_id = answer.charge_after_entrust?.id ?? null;
    return (await weChat.signContract(answer.contract_attributes)) ?? notSigned(null);
  } catch (failure) {
    return notSigned(failure);
  }
}

/** A refusal comes as the answer's `errors`; a failed request rejects with its message. */
export async function disableCustomerContract(contractId: Maybe<string>, remark: string) {
  const data = await mutate(SERVICE_TYPES.customerContract.DISABLE_CUSTOMER_CONTRACT, {
    disableCustomerContractInput: {
      payment_contract_id: contractId,
      contract_termination_remark: remark,
    },
  });
  return { data };
}
