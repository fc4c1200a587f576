export interface StatusBar {
  /**
   * Colours the bar's text and icons until the returned function is called. What was shown last
   * counts, so that each screen and layer only has to say what it needs itself.
   */
  show(content: 'dark' | 'light', animated?: boolean): () => void;
  /** iOS only. */
  setNetworkActivityVisible(visible: boolean): void;
}
