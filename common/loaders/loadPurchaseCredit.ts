/*
 * Fetches the signed-in customer's purchase credit and hands the whole `me` record to the customer
 * store.
 */
import { SERVICE_TYPES } from '@/api';
import { rootStores } from '@/stores';
import { ask } from '../requests/ask';
import { loadHers } from './loadHers';

export const loadPurchaseCredit = () =>
  loadHers(
    'purchase credit',
    async () => (await ask(SERVICE_TYPES.me.QUERY_ME_PURCHASE_CREDIT, {})).me,
    rootStores.currentCustomerStore.updatePurchaseCredit,
  );
