import { type ComponentType, useEffect, useState } from 'react';
import HomeContainer from '@/features/home/tab/HomeContainer';
import type { GetScreen, WhenLoadedView } from './screenLoader.types';
import type { screens as allScreens } from './screens';

/** A browser reads all of a script before it runs any, so the other screens follow in a second. */
let screens: Partial<typeof allScreens> = { Home: () => ({ default: HomeContainer }) };

export async function loadScreens() {
  const script = await import('./screens');
  screens = script.screens;
  return script;
}

export const getScreen: GetScreen = (name) => screens[name]?.().default as ComponentType;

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
