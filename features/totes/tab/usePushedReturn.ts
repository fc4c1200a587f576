import { useEffect } from 'react';
import { loadCurrentTotes } from '@/common/loaders/loadCurrentTotes';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useLatest } from '@/platform/useLatest';
import { rootStores } from '@/stores';
import type { CurrentTote } from '@/stores/orders/TotesStore';

/**
 * A push about a pickup leaves its tote's id in the tab's parameters. Returns the function that
 * opens that return. Call it once the current totes have loaded: it does nothing off the tab.
 */
export function usePushedReturn({ navigation, route }: ScreenProps<'Totes'>) {
  const pushed = route.params?.action;
  const action = useLatest(pushed);

  useEffect(
    () =>
      navigation.addListener(
        'blur',
        () => action.current && navigation.setParams({ action: undefined }),
      ),
    [navigation, action],
  );

  const open = (totes: readonly CurrentTote[]) => {
    const toteId = action.current?.scheduleReturn?.tote_id;
    const tote = toteId ? totes.find(({ id }) => id === toteId) : undefined;
    const booked = tote?.scheduled_return;
    if (!tote || !(booked?.tote || booked?.tote_free_service)) return;
    navigation.navigate('ToteReturnDetail', {
      toteId: tote.id,
      scheduledReturnType: booked.tote
        ? 'tote_scheduled_return'
        : 'tote_free_service_scheduled_return',
    });
  };

  // Nobody hears of totes that come as they were.
  const latestOpen = useLatest(open);
  useEffect(() => {
    if (!pushed) return;
    loadCurrentTotes().then(() => latestOpen.current(rootStores.totesStore.current_totes ?? []));
  }, [pushed, latestOpen]);
  return open;
}
