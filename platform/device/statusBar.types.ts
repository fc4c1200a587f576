/** The colour of the bar's text and icons. What is hidden on an iPhone is light on Android. */
export type StatusBarContent = 'dark' | 'light' | 'hidden';

export interface StatusBar {
  /**
   * Holds until the returned function is called. What was shown last counts, so that each screen and
   * layer only has to say what it needs itself.
   */
  show(content: StatusBarContent): () => void;
  /** What the native stacks have to tell an iPhone. */
  useScreenOptions(): { statusBarStyle?: 'dark' | 'light'; statusBarHidden?: boolean };
  /** iOS only. */
  setNetworkActivityVisible(visible: boolean): void;
}
