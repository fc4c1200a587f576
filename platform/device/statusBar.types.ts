export interface StatusBar {
  /** The colour of the bar's text and icons. */
  setContent(content: 'dark' | 'light', animated?: boolean): void;
  setHidden(hidden: boolean): void;
  /** Android only, and without effect where the system draws the app edge to edge. */
  setBackgroundColor(color: string): void;
  /** iOS only. */
  setNetworkActivityVisible(visible: boolean): void;
}
