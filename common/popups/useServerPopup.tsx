import { useNavigation, useRoute } from '@react-navigation/native';
import { Image } from 'react-native';
import { rootStores } from '@/stores';
import type { Popup } from '@/stores/app/PopupsStore';
import type { AppNavigation } from '../navigation/AppNavigation';
import { getCurrentImageUrl } from '../ui/pictures/getCurrentImageUrl';
import { ActivityPopup } from './ActivityPopup';

const POPUP_TABS: readonly (string | null)[] = ['Home', 'Totes', 'Account'];

/** For a tab. Returns a function that shows the server's popup for the route in front, if any. */
export function useServerPopup(): () => void {
  const navigation = useNavigation<AppNavigation>();
  const route = useRoute();

  return async () => {
    // A tab hears of its focus just before the store learns the new route.
    await null;
    offerPopup((popup) =>
      rootStores.modalStore.show(
        <ActivityPopup
          activityName="Popup"
          extraData={popup}
          navigation={navigation}
          route={route}
        />,
      ),
    );
  };
}

/** Shows it once its picture has loaded, unless she has moved on or opened a dialog by then. */
export function offerPopup(show: (popup: Popup) => void): void {
  const { modalStore, popupsStore } = rootStores;
  const popup = popupsStore.getPopupFor(modalStore.currentRoute ?? '');
  if (!popup) return;
  const offer = () => {
    const isWanted = popupsStore.popups.some(({ id }) => id === popup.id);
    const isInPlace = POPUP_TABS.includes(modalStore.currentRoute) && !modalStore.modalVisible;
    // Otherwise it waits in its store for the next focus of a tab.
    if (isWanted && isInPlace) show(popup);
  };
  if (!popup.image) {
    offer();
    return;
  }

  // Asking the size loads the picture, so this must be the variant that the dialog draws. A
  // promotion without its picture is better not shown.
  Image.getSize(getCurrentImageUrl(popup.image, undefined, true), offer, () => {});
}
