import { useState } from 'react';
import { Dimensions } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { statusBar } from '@/platform/device/statusBar';
import { limitImageCache } from '@/platform/views/CachedImage';
import { AppContainer } from './AppContainer';
import { ErrorBoundary } from './errors/ErrorBoundary';
import { connectStores } from './startUp/connectStores';
import { loadSavedState } from './startUp/loadSavedState';
import { retryOnReturn } from './startUp/retryOnReturn';

// Without a first guess the provider draws nothing until it has measured. A browser offers none.
const metrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

export function RootComponent() {
  useState(() => {
    // First, as the others' documents have to load before the two that start-up waits for.
    loadSavedState();
    connectStores();
    limitImageCache();
    // Android's default is light. What screens and layers need lies over this.
    statusBar.show('dark');
    retryOnReturn();
  });

  return (
    <SafeAreaProvider initialMetrics={metrics}>
      <ErrorBoundary>
        <AppContainer />
      </ErrorBoundary>
    </SafeAreaProvider>
  );
}
