import { hide, preventAutoHideAsync } from 'expo-splash-screen';
import type { Splash } from './splash.types';

export const splash: Splash = {
  keep() {
    // If it is gone already, the app's own launch screen takes over.
    preventAutoHideAsync().catch(() => {});
  },
  hide: () => hide(),
};
