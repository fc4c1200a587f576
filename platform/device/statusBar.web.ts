import type { StatusBar } from './statusBar.types';

/** A page has no status bar. */
export const statusBar: StatusBar = {
  show: () => () => {},
  useScreenOptions: () => ({}),
  setNetworkActivityVisible() {},
};
