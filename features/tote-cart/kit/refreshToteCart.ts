import { SERVICE_TYPES } from '@/api';
import { queryInBackground } from '@/common/requests/queryInBackground';
import { rootStores } from '@/stores';

/** A failed load leaves the cart that she saw last. */
export const refreshToteCart = (onLoaded?: () => void) =>
  queryInBackground(SERVICE_TYPES.toteCart.QUERY_ME_TOTECART, {}, ({ me }) => {
    if (!me) return;
    rootStores.toteCartStore.updateToteCart(me.tote_cart);
    onLoaded?.();
  });
