import { useEffect, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import { ask } from '@/common/requests/ask';
import { useLoad } from '@/common/requests/useLoad';
import { requireSignIn } from '@/common/requireSignIn';
import { rootStores } from '@/stores';
import type { HeightAndWeight } from '../../routes';
import { toWholeMeasures } from '../sizeFields';

export const firstKnown = (first: HeightAndWeight, second?: HeightAndWeight): HeightAndWeight => ({
  height_inches: first.height_inches || second?.height_inches,
  weight: first.weight || second?.weight,
});

/**
 * What a measures page shows: what she has picked there or `before`, else her profile once it arrives,
 * also after a sign-in. For an `observer`.
 */
export function useHeightAndWeight(
  getInitial: () => HeightAndWeight,
  before: HeightAndWeight = {},
) {
  const { currentCustomerStore, appStore } = rootStores;
  const { id } = currentCustomerStore;
  const [known, setKnown] = useState(getInitial);
  const [picked, setPicked] = useState(before);
  const shown = firstKnown(picked, known);

  const load = useLoad(async () => {
    const { me } = await ask(SERVICE_TYPES.me.QUERY_MY_STYLE, {});
    if (!me?.style) return;
    currentCustomerStore.updateStyle(me.style);
    setKnown(me.style);
  });
  useEffect(() => {
    if (id) load();
  }, [id, load]);

  return {
    shown,
    pick: (measures: HeightAndWeight) => setPicked((earlier) => ({ ...earlier, ...measures })),
    /** The two for a save. Without them, or without a sign-in, she is told what is missing. */
    forSaving() {
      if (!requireSignIn()) return undefined;
      const measures = toWholeMeasures(shown);
      if (!measures) appStore.showToastWithOpacity('填写必填项才能推荐尺码哟');
      return measures;
    },
  };
}
