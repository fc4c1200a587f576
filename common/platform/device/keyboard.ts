/*
 * Wraps React Native's keyboard. `listen` completes the event's name, so 'WillShow' becomes
 * 'keyboardWillShow', and the caller must run the returned remover.
 */
import { Keyboard as NativeKeyboard } from 'react-native';
import type { Keyboard } from './keyboard.types';

export const keyboard: Keyboard = {
  dismiss: () => NativeKeyboard.dismiss(),
  listen(event, listener) {
    const subscription = NativeKeyboard.addListener(`keyboard${event}`, (move) =>
      listener({ height: move.endCoordinates.height, duration: move.duration }),
    );
    return () => subscription.remove();
  },
};
