/*
 * Puts React Native's keyboard behind one interface, with heights measured from the window's
 * bottom edge on both platforms. Both `getHeight` and the events correct Android's height the same
 * way.
 */
import { Keyboard as NativeKeyboard, Platform, TextInput } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import type { Keyboard, KeyboardEventName } from './keyboard.types';

const ON_ANDROID: Partial<Record<KeyboardEventName, KeyboardEventName>> = {
  WillShow: 'DidShow',
  WillHide: 'DidHide',
};

/** Android leaves the navigation bar out of the height, though the window reaches under it. */
const fromWindowEdge = (height: number) =>
  Platform.OS === 'android' ? height + (initialWindowMetrics?.insets.bottom ?? 0) : height;

export const keyboard: Keyboard = {
  dismiss: () => NativeKeyboard.dismiss(),
  getHeight() {
    const metrics = NativeKeyboard.metrics();
    // Without metrics the height is a plain 0; adding Android's bar there would report an open
    // keyboard.
    return metrics ? fromWindowEdge(metrics.height) : 0;
  },
  isOpen: () => NativeKeyboard.isVisible(),
  getFocusedField: () => TextInput.State.currentlyFocusedInput(),
  listen(event, listener) {
    // On Android "WillShow" becomes "DidShow", while "DidShow" has no entry and stays. Both end in
    // "Show", so the test on `event` below holds either way.
    const sent = (Platform.OS === 'android' && ON_ANDROID[event]) || event;
    const subscription = NativeKeyboard.addListener(`keyboard${sent}`, (move) =>
      listener({
        height: event.endsWith('Show') ? fromWindowEdge(move.endCoordinates.height) : 0,
        duration: move.duration,
      }),
    );
    return () => subscription.remove();
  },
};
