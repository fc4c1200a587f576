import { type ComponentProps, useEffect } from 'react';
import { useLatest } from '@/platform/useLatest';
import { rootStores } from '@/stores';
import type { RouteName } from '../navigation/ScreenProps';
import { whenWelcome } from '../unasked/whenWelcome';
import { GuideOverlay } from './GuideOverlay';
import { getSteps } from './getSteps';
import { measureWhole } from './guideTargets';

interface Guide extends ComponentProps<typeof GuideOverlay> {
  /** What no store tells. */
  mayCome?(): boolean;
}

/**
 * Shows the guide that `choose` names, at most one a visit. It comes only while all that it explains
 * stands whole and still; it never moves the page. Otherwise it waits, for another visit if need be.
 */
export function useGuide(
  place: RouteName | 'panel',
  choose: () => Guide | false | undefined,
  isReady = true,
) {
  const latest = useLatest(choose);

  useEffect(() => {
    if (!isReady) return;
    return whenWelcome({
      kind: 'guide',
      place,
      choose: () => latest.current(),
      async measure({ column, mayCome }) {
        if (mayCome?.() === false) return null;
        const names = getSteps(column).flatMap(({ targets }) => targets);
        return names.length > 0 ? measureWhole(names) : null;
      },
      open: ({ mayCome: _, ...guide }) => rootStores.modalStore.show(<GuideOverlay {...guide} />),
    });
  }, [place, isReady, latest]);
}
