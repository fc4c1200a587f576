/*
 * Starts push, badge clearing, the link that opened the app and the version offer together, and
 * hands back one function that ends them. The listeners are removed there, while the link's
 * promise can only be ignored.
 */
import { deeplinkRoute } from '@/common/links/deeplinkRouter';
import type { CurrentRoute } from '@/common/links/Link';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { clearJPushBadge, initJPush, removeJPushEventListeners } from '@/common/push/pushService';
import { offerNewestVersion } from '@/common/version/offerNewestVersion';
import { appState } from '@/platform/device/appState';
import { RNMivoraIntent } from '@/platform/sdk/RNMivoraIntent';

export { deeplinkRoute };

/** Returns the function that stops them. */
export function startHomeServices(navigation: AppNavigation, route: CurrentRoute): () => void {
  // A promise can't be called off, so this flag keeps a link that arrives after the stop from
  // navigating.
  let isRunning = true;

  initJPush(navigation);
  const stopClearingBadge = appState.listen((status) => {
    if (status === 'active') clearJPushBadge();
  });

  RNMivoraIntent.getDeepLinkParamsFromSensors().then(
    (link) => isRunning && deeplinkRoute(link, navigation, route),
    // Without the link she simply starts on the home tab.
    () => {},
  );

  const callOffVersion = offerNewestVersion();

  return () => {
    isRunning = false;
    callOffVersion();
    stopClearingBadge();
    removeJPushEventListeners();
  };
}
