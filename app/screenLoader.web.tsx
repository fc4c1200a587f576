import { useEffect, useState } from 'react';
import HomeContainer from '@/features/home/tab/HomeContainer';
import type { ContainerName } from './containerIndex';
import type { GetScreen, WhenLoadedView } from './screenLoader.types';

/** A browser reads all of a script before it runs any, so the other screens follow in a second. */
let screens: Partial<Record<ContainerName, unknown>> = { HomeContainer };

async function loadScreens() {
  const script = await import('./containerIndex');
  screens = script.containerIndex;
  return script;
}

export const loadLaterHome = async () => (await loadScreens()).getLaterHome();

export const getScreen: GetScreen = (name) => screens[name];

export const WhenLoaded: WhenLoadedView = ({ screen, children }) => {
  const [isLoaded, setIsLoaded] = useState(screen in screens);
  const [failure, setFailure] = useState<unknown>();

  useEffect(() => {
    if (!isLoaded) loadScreens().then(() => setIsLoaded(true), setFailure);
  }, [isLoaded]);

  // The error page's retry downloads the script again.
  if (failure) throw failure;
  return isLoaded ? children : null;
};
