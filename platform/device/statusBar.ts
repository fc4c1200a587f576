import { StatusBar as NativeStatusBar, Platform } from 'react-native';
import type { StatusBar } from './statusBar.types';

export const statusBar: StatusBar = {
  show(content, animated) {
    const entry = NativeStatusBar.pushStackEntry({ barStyle: `${content}-content`, animated });
    return () => NativeStatusBar.popStackEntry(entry);
  },
  setNetworkActivityVisible(visible) {
    if (Platform.OS === 'ios') NativeStatusBar.setNetworkActivityIndicatorVisible(visible);
  },
};
