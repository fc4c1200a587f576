import { rootStores } from '@/stores';

/** A customer has no use for the launch guide. From the home she is led on as after any sign-in. */
export function endGuide() {
  const { appStore } = rootStores;
  if (appStore.isGuided) return;
  appStore.finishedLoginStatus.beginning = true;
  appStore.isGuided = true;
}
