/** Lengths from the lower edge of the status bar. */
export const HEADER = {
  /** The white bar that fades in. */
  barHeight: 44,
  rowTop: 12,
  rowHeight: 50,
  /** Where the feed's content starts. */
  contentTop: 72,
  /** Beyond this offset the header is more white than dark. */
  stickyFrom: 50,
} as const;
