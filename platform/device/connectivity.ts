import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';
import isEqual from 'lodash/isEqual';
import throttle from 'lodash/throttle';
import type { Connectivity } from './connectivity.types';

/** Android reports at each flicker of the signal, and all that has failed would be asked anew. */
const REPEAT_MS = 60_000;

export const connectivity: Connectivity = {
  watch(listener) {
    let isWatching = true;
    let latest: NetworkState = {};
    const tell = throttle(() => listener(latest.isConnected ?? false), REPEAT_MS);
    const hear = (state: NetworkState) => {
      if (!isWatching) return;
      // A change is told at once.
      if (!isEqual(state, latest)) tell.cancel();
      latest = state;
      tell();
    };
    const subscription = addNetworkStateListener(hear);
    // Without a first answer, the next change tells.
    getNetworkStateAsync().then(hear, () => {});
    return () => {
      isWatching = false;
      subscription.remove();
      tell.cancel();
    };
  },
};
