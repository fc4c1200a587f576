import { connectGateway } from '@/api/connectGateway';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { getProductSearchSections } from '@/common/loaders/getProductSearchSections';
import { routeTable } from '@/common/navigation/routeTable';
import { renewSession } from '@/common/signIn/renewSession';
import { watchSignIn } from '@/common/signIn/watchSignIn';
import { sdkFaults } from '@/platform/sdk/sdkFaults';
import { rootStores } from '@/stores';
import { carryAddresses } from '@/stores/customer/carryAddresses';
import { session } from '@/stores/customer/session';
import { reporter } from '@/stores/reporter';
import { reportSdkFault } from '../errors/errorReports';
import { routes } from '../routes';

/** Loaded at the first call: most starts never need the sign-in service and its views. */
function startOneClickLogin() {
  (
    require('@/common/signIn/customerLogin') as typeof import('@/common/signIn/customerLogin')
  ).customerLogin();
}

/** Hands the lower floors what they need from above and may not import. */
export function connectStores() {
  const { appStore, currentCustomerStore } = rootStores;
  connectGateway({ appStore, currentCustomerStore, session, renewSession });
  Object.assign(reporter, AnalyticsTracker);
  sdkFaults.tell = reportSdkFault;
  Object.assign(routeTable, routes);
  currentCustomerStore.setOneClickLogin(startOneClickLogin);
  carryAddresses();
  watchSignIn(() => ({ onSignOut: getProductSearchSections }));
}
