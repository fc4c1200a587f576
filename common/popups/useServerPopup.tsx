import { useNavigation, useRoute } from '@react-navigation/native';
import memoize from 'lodash/memoize';
import { useEffect } from 'react';
import { Image } from 'react-native';
import { useLatest } from '@/platform/useLatest';
import { rootStores } from '@/stores';
import type { Popup } from '@/stores/app/PopupsStore';
import type { AppNavigation } from '../navigation/AppNavigation';
import { getCurrentImageUrl } from '../ui/pictures/getCurrentImageUrl';
import { whenWelcome } from '../unasked/whenWelcome';
import { ActivityPopup } from './ActivityPopup';

const RETRY_MS = 60_000;

type PopupTab = 'Home' | 'Totes' | 'Account';

/**
 * Asking the size loads the picture, so this must be the variant that the dialog draws. A promotion
 * without its picture is better not shown.
 */
const loadPicture = memoize(
  (address: string) =>
    new Promise<string | null>((resolve) =>
      Image.getSize(
        getCurrentImageUrl(address, undefined, true),
        () => resolve('loaded'),
        () => {
          resolve(null);
          setTimeout(() => loadPicture.cache.delete(address), RETRY_MS);
        },
      ),
    ),
);

/** Offers the server's popups on a tab, one a visit. */
export function offerPopups(
  place: PopupTab,
  mayCome: () => boolean,
  show: (popup: Popup) => void,
): () => void {
  return whenWelcome({
    kind: 'popup',
    place,
    choose: () => mayCome() && rootStores.popupsStore.getPopupFor(place),
    measure: async ({ image }) => (image ? loadPicture(image) : 'none'),
    open: show,
  });
}

/** For a tab, with the tab's own condition. */
export function useServerPopup(place: PopupTab, mayCome = () => true): void {
  const navigation = useNavigation<AppNavigation>();
  const route = useRoute();
  const show = (popup: Popup) =>
    rootStores.modalStore.show(
      <ActivityPopup
        activityName="Popup"
        extraData={popup}
        navigation={navigation}
        route={route}
      />,
    );
  const latest = useLatest({ mayCome, show });

  useEffect(
    () =>
      offerPopups(
        place,
        () => latest.current.mayCome(),
        (popup) => latest.current.show(popup),
      ),
    [place, latest],
  );
}
