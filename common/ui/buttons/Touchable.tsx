import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

interface Props extends Omit<PressableProps, 'style' | 'onPress'> {
  style?: StyleProp<ViewStyle>;
  /** Called without the touch event. */
  onPress?: (() => void) | null;
  /** While it is pressed. */
  activeOpacity?: number;
}

/** A button of any look that dims under her finger. */
export function Touchable({ style, onPress, activeOpacity = 0.8, ...props }: Props) {
  return (
    <Pressable
      role="button"
      {...props}
      style={({ pressed }) => [style, pressed && { opacity: activeOpacity }]}
      onPress={() => onPress?.()}
    />
  );
}
