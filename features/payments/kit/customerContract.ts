import type { VariablesOf } from 'gql.tada';
import { SERVICE_TYPES } from '@/api';
import type { ENABLE_CUSTOMER_CONTRACT } from '@/api/groups/customerContract';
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

type SigningInput = Omit<
  VariablesOf<typeof ENABLE_CUSTOMER_CONTRACT>['enableCustomerContractInput'],
  'payment_method_id'
>;

/** Asks the service for what WeChat needs to let her sign the password-free contract. */
export async function requestSigning(wish: SigningInput) {
  const enableCustomerContractInput = {
    payment_method_id: PAYMENT_METHODS.id.CONTRACT_PAYMENT_METHOD_ID,
    ...wish,
  };
  const { EnableCustomerContract: answer } = await mutate(
    SERVICE_TYPES.customerContract.ENABLE_CUSTOMER_CONTRACT,
    { enableCustomerContractInput },
  );
  // She can sign only one, so what an earlier one would have charged never will be.
  if (answer && !answer.errors?.length) {
    rootStores.paymentsStore.chargeToSign = answer.charge_after_entrust?.id ?? null;
  }
  return answer;
}

/** Hands her over to WeChat to sign. Null: she had moved on before that. Never rejects. */
export async function enableCustomerContract(
  open_free_service: boolean | undefined,
  isWaiting: () => boolean,
): Promise<SigningOutcome | null> {
  try {
    const answer = await requestSigning({ open_free_service, is_charge_after_entrust: false });
    if (answer?.errors?.length || !answer?.contract_attributes) {
      return notSigned(answer?.errors?.[0]);
    }
    if (!isWaiting()) return null;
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
