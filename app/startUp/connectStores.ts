import { connectGateway } from '@/api/connectGateway';
import { rootStores } from '@/stores';

/** Loaded at the first call: most starts never need the sign-in service and its views. */
function startOneClickLogin() {
  (
    require('@/common/signIn/customerLogin') as typeof import('@/common/signIn/customerLogin')
  ).customerLogin();
}

/** Hands the lower floors what they need from above and may not import. */
export function connectStores() {
  connectGateway(rootStores);
  rootStores.currentCustomerStore.setOneClickLogin(startOneClickLogin);
}
