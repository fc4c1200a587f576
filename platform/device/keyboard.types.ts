import type { HostInstance } from 'react-native';

/** On Android "Will" comes only together with "Did". A browser tells nothing. */
export type KeyboardEventName = 'WillShow' | 'DidShow' | 'WillHide' | 'DidHide';

interface KeyboardMove {
  /** In points from the window's bottom edge, once it has moved: 0 when it hides. */
  height: number;
  /** Of the keyboard's animation, in ms. */
  duration: number;
}

export interface Keyboard {
  dismiss(): void;
  /** In points from the window's bottom edge; 0 while it is hidden. */
  getHeight(): number;
  /** Whether she types. */
  isOpen(): boolean;
  /** The field that she types in. Null in a browser, which keeps it in view by itself. */
  getFocusedField(): HostInstance | null;
  /** Returns the remover. */
  listen(event: KeyboardEventName, listener: (move: KeyboardMove) => void): () => void;
}
