/*
 * Asks for the tab bar, the popups with the customer card, and the must-do item, and writes each
 * answer into its store. Nothing is returned: views follow the stores, and only the popups tell
 * their caller when they have arrived.
 */
import { SERVICE_TYPES } from '@/api';
import { loadHers } from '@/common/loaders/loadHers';
import { ask } from '@/common/requests/ask';
import { askInPassing } from '@/common/requests/inPassing';
import { loadUntilAnswered } from '@/common/requests/loadUntilAnswered';
import { rootStores } from '@/stores';

export function queryTabBarItems() {
  const { appStore } = rootStores;
  loadUntilAnswered('tab bar', async () => {
    const data = await ask(SERVICE_TYPES.banner.QUERY_ROOT_TABBAR_ITEMS, {
      display_position: 'bottom_navigation_bar',
    });
    appStore.updateRootTabbarItems(data.banner_group?.banners);
  });
}

/**
 * `onStored` runs after both updates, so it can read the new card and popups from the store.
 */
export function queryPopups(onStored: () => void) {
  const { popupsStore, userPersonaStore } = rootStores;
  askInPassing(
    SERVICE_TYPES.popups.QUERY_POPUPS_AND_CUSTOMER_CARD,
    { portrait_id: userPersonaStore.portrait?.id ?? null },
    (data) => {
      popupsStore.updateCustomerCard(data.customer_card_v1);
      popupsStore.updatePopups(data.popups);
      onStored();
    },
  );
}

/** Until it is answered, what was due is in doubt. */
export function queryFeeDue() {
  const { popupsStore } = rootStores;
  loadHers(
    'must-do item',
    () => {
      // Cleared inside the request function, so the flag changes only when a request is really
      // made.
      popupsStore.isFeeDue = null;
      return ask(SERVICE_TYPES.me.QUERY_MUST_DO_ITEM, {});
    },
    ({ must_do_item }) => {
      // No item, or one of another type, gives false: answered, and nothing due.
      popupsStore.isFeeDue = must_do_item?.__typename === 'MustDoItemPayTotePremiumServiceFee';
    },
  );
}
