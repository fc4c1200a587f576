import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';
import type { Connectivity } from './connectivity.types';

export const connectivity: Connectivity = {
  watch(listener) {
    let isWatching = true;
    const tell = ({ isConnected = false }: NetworkState) => isWatching && listener(isConnected);
    const subscription = addNetworkStateListener(tell);
    // Without a first answer, the next change tells.
    getNetworkStateAsync().then(tell, () => {});
    return () => {
      isWatching = false;
      subscription.remove();
    };
  },
};
