import { useEffect, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import { QNetwork } from '@/api/gateway';
import { useLatest } from '@/platform/useLatest';
import { rootStores } from '@/stores';
import { requireSignIn } from '../../kit/requireSignIn';
import type { HeightAndWeight } from '../../routes';
import { toWholeMeasures } from '../sizeFields';

export const firstKnown = (first: HeightAndWeight, second?: HeightAndWeight): HeightAndWeight => ({
  height_inches: first.height_inches || second?.height_inches,
  weight: first.weight || second?.weight,
});

/**
 * What a measures page shows. Her profile replaces it when it arrives, also after a sign-in, and
 * `standIn` fills the profile's gaps. For an `observer`.
 */
export function useHeightAndWeight(initial: () => HeightAndWeight, standIn?: HeightAndWeight) {
  const { currentCustomerStore, appStore } = rootStores;
  const { id } = currentCustomerStore;
  const [shown, setShown] = useState(initial);
  const latestStandIn = useLatest(standIn);

  useEffect(() => {
    if (!id) return;
    // After a failure the stored profile serves.
    QNetwork(SERVICE_TYPES.me.QUERY_MY_STYLE, {}, ({ data: { me } }) => {
      if (!me?.style) return;
      rootStores.currentCustomerStore.updateStyle(me.style);
      setShown(firstKnown(me.style, latestStandIn.current));
    });
  }, [id, latestStandIn]);

  return {
    shown,
    pick: (picked: HeightAndWeight) => setShown((earlier) => ({ ...earlier, ...picked })),
    /** The two for a save. Without them, or without a sign-in, she is told what is missing. */
    forSaving() {
      if (!requireSignIn()) return undefined;
      const measures = toWholeMeasures(shown);
      if (!measures) appStore.showToastWithOpacity('填写必填项才能推荐尺码哟');
      return measures;
    },
  };
}
