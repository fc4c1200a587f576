/** Android's back key; in a browser, Escape and the browser's own Back. */
export interface BackKey {
  /** Asks the newest handler first, until one returns true. Returns the remover. */
  listen(handler: () => boolean): () => void;
  /** Android only. */
  exitApp(): void;
}
