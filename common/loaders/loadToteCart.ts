import { SERVICE_TYPES } from '@/api';
import { rootStores } from '@/stores';
import { ask } from '../requests/ask';
import { loadHers } from './loadHers';

/** Until it has come she sees the cart as it was. */
export const loadToteCart = () =>
  loadHers(
    'tote cart',
    async () => (await ask(SERVICE_TYPES.toteCart.QUERY_ME_TOTECART, {})).me,
    ({ tote_cart }) => rootStores.toteCartStore.updateToteCart(tote_cart),
  );
