import { SERVICE_TYPES } from '@/api';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { queryInBackground } from '@/common/requests/queryInBackground';
import { rootStores } from '@/stores';

export function queryTabBarItems() {
  const { appStore } = rootStores;
  queryInBackground(
    SERVICE_TYPES.banner.QUERY_ROOT_TABBAR_ITEMS,
    { display_position: 'bottom_navigation_bar' },
    (data) => appStore.updateRootTabbarItems(data.banner_group?.banners),
    () => appStore.updateRootTabbarItems(),
  );
}

export function queryPopups(onStored: () => void) {
  const { popupsStore, userPersonaStore } = rootStores;
  queryInBackground(
    SERVICE_TYPES.popups.QUERY_POPUPS_AND_CUSTOMER_CARD,
    { portrait_id: userPersonaStore.portrait?.id ?? null },
    (data) => {
      popupsStore.updateCustomerCard(data.customer_card_v1);
      popupsStore.updatePopups(data.popups);
      onStored();
    },
  );
}

/** An unpaid fee holds up her tote, so its screen opens unasked. */
export function checkMustDoItem(navigation: AppNavigation) {
  queryInBackground(SERVICE_TYPES.me.QUERY_MUST_DO_ITEM, {}, ({ must_do_item }) => {
    if (must_do_item?.__typename !== 'MustDoItemPayTotePremiumServiceFee') return;
    rootStores.modalStore.hide();
    navigation.navigate('ToteLockSlot');
  });
}
