import { StatusBar as NativeStatusBar, Platform } from 'react-native';
import type { StatusBar } from './statusBar.types';

export const statusBar: StatusBar = {
  setContent: (content, animated) => NativeStatusBar.setBarStyle(`${content}-content`, animated),
  setHidden: (hidden) => NativeStatusBar.setHidden(hidden),
  setBackgroundColor(color) {
    if (Platform.OS === 'android') NativeStatusBar.setBackgroundColor(color);
  },
  setNetworkActivityVisible(visible) {
    if (Platform.OS === 'ios') NativeStatusBar.setNetworkActivityIndicatorVisible(visible);
  },
};
