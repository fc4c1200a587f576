import { useNavigation, useRoute } from '@react-navigation/native';
import { rootStores } from '@/stores';
import type { AppNavigation } from '../navigation/AppNavigation';
import { ActivityPopup } from './ActivityPopup';

/**
 * For a tab: what it gives shows the server's popup for the route in front, if there is one, in
 * place of whatever the modal holds.
 */
export function useServerPopup(): () => void {
  const navigation = useNavigation<AppNavigation>();
  const route = useRoute();

  return async () => {
    // A tab hears of its focus just before the store learns the new route.
    await null;
    const { modalStore, popupsStore } = rootStores;
    popupsStore.showPopup(modalStore.currentRoute, (popup) => {
      if (!popup) return;
      modalStore.show(
        <ActivityPopup
          activityName="Popup"
          extraData={popup}
          navigation={navigation}
          route={route}
        />,
      );
    });
  };
}
