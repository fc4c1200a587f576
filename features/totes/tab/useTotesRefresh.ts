import { useEffect, useRef, useState } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { APP_EVENTS } from '@/common/APP_EVENTS';
import { ask } from '@/common/requests/ask';
import { useDeviceEvent } from '@/common/useDeviceEvent';
import { appState } from '@/platform/device/appState';
import { rootStores } from '@/stores';

const STALE_AFTER_MS = 120_000;

/** Whether she has totes to look at. False too when the request fails. */
async function refreshSubscription(): Promise<boolean> {
  const { currentCustomerStore } = rootStores;
  if (!currentCustomerStore.id) return false;
  const data = await ask(SERVICE_TYPES.me.QUERY_ME_SUBSCRIPTION, {}).catch(() => null);
  const me = data?.me;
  if (!me) return false;
  currentCustomerStore.updateCurrentCustomerSubscription(me);
  currentCustomerStore.displayCartEntry = me.display_cart_entry;
  currentCustomerStore.firstDeliveredTote = me.first_delivered_tote;
  return me.subscription?.tote_entry_state === 'default';
}

/** It tells of the same totes. */
const refreshHomeCard = () => DeviceEventEmitter.emit(APP_EVENTS.refreshHomeFloatHover);

/** Keeps the tab fresh: first her membership, then the overview if that is shown. */
export function useTotesRefresh() {
  const overview = useRef<{ load(): Promise<void> }>(null);
  const [refreshing, setRefreshing] = useState(false);
  const [refresh] = useState(() => async () => {
    if (await refreshSubscription()) await overview.current?.load();
  });

  useDeviceEvent(APP_EVENTS.onRefreshTotes, refresh);
  useEffect(() => {
    refresh();
    let leftAt: number | null = null;
    return appState.listen((status) => {
      if (status === 'background') leftAt = Date.now();
      if (status !== 'active') return;
      if (leftAt !== null && Date.now() - leftAt > STALE_AFTER_MS) {
        refreshHomeCard();
        refresh();
      }
      leftAt = null;
    });
  }, [refresh]);

  function pull() {
    if (refreshing) return;
    setRefreshing(true);
    refreshHomeCard();
    refresh().finally(() => setRefreshing(false));
  }

  return { overview, refresh, refreshing, pull };
}
