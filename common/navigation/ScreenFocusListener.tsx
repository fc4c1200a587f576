import { useFocusEffect } from '@react-navigation/native';
import { useState } from 'react';

/**
 * Draws nothing, and tells a class screen when it gains and loses the focus. It keeps the `onEvent`
 * of its first drawing, so that an inline function doesn't report again at every redraw.
 */
export function ScreenFocusListener({ onEvent }: { onEvent: (isFocused: boolean) => void }) {
  const [effect] = useState(() => () => {
    onEvent(true);
    return () => onEvent(false);
  });
  useFocusEffect(effect);
  return null;
}
