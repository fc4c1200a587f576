import { useEffect, useEffectEvent } from 'react';
import type { CurrentRoute } from '@/common/links/Link';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { afterInteractions } from '@/platform/device/afterInteractions';
import { RNMivoraIntent } from '@/platform/sdk/RNMivoraIntent';

// Loaded late, with the link router behind it: the first drawing needs none of it.
const services = () => require('./homeServices') as typeof import('./homeServices');

/** Runs push, deep links and the version alert for as long as the home tab is mounted. */
export function useHomeServices(navigation: AppNavigation, route: CurrentRoute): void {
  const followLink = useEffectEvent((link: string) =>
    services().deeplinkRoute(link, navigation, route),
  );
  const start = useEffectEvent(() => services().startHomeServices(navigation, route));

  // At once, because the SDK doesn't repeat a link that nobody heard.
  useEffect(() => RNMivoraIntent.addDeepLinkListener((link) => followLink(link)), []);

  useEffect(() => {
    let stop: (() => void) | undefined;
    const cancel = afterInteractions(() => {
      stop = start();
    });
    return () => (stop ?? cancel)();
  }, []);
}
