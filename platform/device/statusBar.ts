/*
 * Shows the latest of several overlapping wishes for the status bar, and returns to the one before
 * when it ends. Android leaves that order to React Native's own stack. On iOS a list in this
 * module keeps it, and `change` tells the screens that use the hook.
 */
import { useSyncExternalStore } from 'react';
import { StatusBar as NativeStatusBar, Platform } from 'react-native';
import type { StatusBar, StatusBarContent } from './statusBar.types';

const android: StatusBar = {
  show(content) {
    const barStyle = content === 'dark' ? 'dark-content' : 'light-content';
    const entry = NativeStatusBar.pushStackEntry({ barStyle });
    return () => NativeStatusBar.popStackEntry(entry);
  },
  useScreenOptions: () => ({}),
  setNetworkActivityVisible() {},
};

let shown: { content: StatusBarContent }[] = [];
const listeners = new Set<() => void>();

function change(next: typeof shown) {
  shown = next;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** An iPhone asks the screen in front. The toolkit's own calls do nothing there. */
const iPhone: StatusBar = {
  show(content) {
    // A new object each time: two equal contents stay apart, and each returned function removes
    // just its own.
    const entry = { content };
    change([...shown, entry]);
    return () => change(shown.filter((other) => other !== entry));
  },
  useScreenOptions() {
    // The snapshot is a plain string, so a change below the last entry redraws nothing.
    const content = useSyncExternalStore(subscribe, () => shown.at(-1)?.content);
    return {
      statusBarStyle: content === 'dark' ? 'dark' : 'light',
      statusBarHidden: content === 'hidden',
    };
  },
  setNetworkActivityVisible: NativeStatusBar.setNetworkActivityIndicatorVisible,
};

export const statusBar = Platform.OS === 'ios' ? iPhone : android;
