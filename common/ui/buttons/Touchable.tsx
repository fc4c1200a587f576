import type { ComponentProps } from 'react';
import {
  type GestureResponderEvent,
  Pressable,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { tapProps } from '@/platform/gestures/tapProps';

interface Props extends Omit<ComponentProps<typeof Pressable>, 'style' | 'onPress'> {
  style?: StyleProp<ViewStyle>;
  /** Called without the touch event. */
  onPress?: (() => void) | null;
  /** Gets the touch event, before `onPress`. */
  onTouch?: ((touch: GestureResponderEvent) => void) | null;
  /** While it is pressed. 1 for a layer or a message that only takes touches. */
  activeOpacity?: number;
}

/** Long enough that the start of a scroll doesn't dim what lies under the finger. */
const PRESS_DELAY_MS = 50;

/** Whatever she can tap. It dims under her finger. */
export function Touchable({ style, onPress, onTouch, activeOpacity = 0.8, ...props }: Props) {
  // What does nothing doesn't answer either.
  const dims = activeOpacity < 1 && !!(onPress || onTouch);
  return (
    <Pressable
      // A card with buttons of its own is none: it says `accessible={false}`.
      role={props.accessible === false ? undefined : 'button'}
      unstable_pressDelay={PRESS_DELAY_MS}
      {...props}
      style={dims ? ({ pressed }) => [style, pressed && { opacity: activeOpacity }] : style}
      {...tapProps((touch) => {
        onTouch?.(touch);
        onPress?.();
      })}
    />
  );
}
