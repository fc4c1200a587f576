import { SERVICE_TYPES } from '@/api';
import { ask } from '@/common/requests/ask';
import { useAnswer } from '@/common/useAnswer';
import { rootStores } from '@/stores';

/** Free with a payment contract. Every other type is held against a deposit. */
export const CONTRACT_TYPE = 'FreeServiceContractType';

/** The name of the variant with one slot instead of two. */
export const LIGHT_NAME = 'FreeServiceEnjoyLightly';

export const getPlanTypeName = () =>
  rootStores.currentCustomerStore.subscription?.subscription_type?.free_service_type?.name;

/** The name of her own variant, else of her plan's. */
export const getHelpType = () =>
  rootStores.currentCustomerStore.freeService?.free_service_type?.name ?? getPlanTypeName();

/** Price and type of the service that she holds. Missing until they arrive. */
export const useHeldType = () =>
  useAnswer(SERVICE_TYPES.freeService.FREE_SERVICE_TYPE, {})?.me?.free_service?.free_service_type;

/** As the service has it now. */
export async function isFreeServiceOpen(): Promise<boolean> {
  const { me } = await ask(SERVICE_TYPES.me.QUERY_FREESERVICE, {});
  if (!me) throw 'No record';
  return me.free_service?.state === 'active';
}
