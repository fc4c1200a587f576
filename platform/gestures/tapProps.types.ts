import type { GestureResponderEvent } from 'react-native';

type OnPress = (touch: GestureResponderEvent) => void;

interface TapProps {
  onPress: OnPress;
  pressRetentionOffset?: { top: number; left: number; bottom: number; right: number };
}

/** Props that make a `Pressable` or a text call this when she taps it. */
export type GetTapProps = (onPress: OnPress) => TapProps;
