/** Only iOS tells beforehand; a browser tells nothing. */
export type KeyboardEventName = 'WillShow' | 'DidShow' | 'WillHide' | 'DidHide';

export interface KeyboardMove {
  /** In points. */
  height: number;
  /** Of the keyboard's animation, in ms. */
  duration: number;
}

export interface Keyboard {
  dismiss(): void;
  /** Gives back the remover. */
  listen(event: KeyboardEventName, listener: (move: KeyboardMove) => void): () => void;
}
