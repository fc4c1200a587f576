/** Android's back key; in a browser, Escape and the browser's own Back. */
export interface BackKey {
  /** The newest handler is asked first; answering true ends the round. Gives back the remover. */
  listen(handler: () => boolean): () => void;
  /** Android only. */
  exitApp(): void;
}
