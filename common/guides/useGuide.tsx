import { reaction } from 'mobx';
import { type ComponentProps, useEffect } from 'react';
import { useLatest } from '@/platform/useLatest';
import { rootStores } from '@/stores';
import type { RouteName } from '../navigation/ScreenProps';
import { awaitStillness } from './awaitStillness';
import { GuideOverlay } from './GuideOverlay';

type Guide = ComponentProps<typeof GuideOverlay>;

function isInFront(place: RouteName | 'panel') {
  const { currentCustomerStore, modalStore, panelStore } = rootStores;
  if (modalStore.modalVisible || currentCustomerStore.loginModalVisible) return false;
  return place === 'panel' || (modalStore.currentRoute === place && !panelStore.panelVisible);
}

/**
 * Shows the guide that `choose` names, at most one a visit. It comes only while all that it explains
 * stands whole and still, and she touches nothing; it never moves the page. Otherwise it waits, for
 * another visit if need be. `choose` is asked again whenever an observable that it reads changes.
 */
export function useGuide(
  place: RouteName | 'panel',
  choose: () => Guide | false | undefined,
  isReady = true,
) {
  const latest = useLatest(choose);

  useEffect(() => {
    if (!isReady) return;
    let stopWaiting = () => {};
    const stopChoosing = reaction(
      () => isInFront(place) && latest.current(),
      (guide) => {
        stopWaiting();
        if (!guide) return;
        stopWaiting = awaitStillness(guide.column, () => {
          stopChoosing();
          rootStores.modalStore.show(<GuideOverlay {...guide} />);
        });
      },
      { fireImmediately: true },
    );
    return () => {
      stopChoosing();
      stopWaiting();
    };
  }, [place, isReady, latest]);
}
