import { SERVICE_TYPES } from '@/api';
import { queryInBackground } from '@/common/requests/queryInBackground';
import { rootStores } from '@/stores';

/** A failed load leaves the cart that she saw last. */
export const refreshToteCart = () =>
  queryInBackground(SERVICE_TYPES.toteCart.QUERY_ME_TOTECART, {}, ({ me }) =>
    rootStores.toteCartStore.updateToteCart(me?.tote_cart),
  );
