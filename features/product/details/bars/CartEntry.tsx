/*
 * Draws a tappable icon with a label beneath it, and lets a parent rock the icon once through a
 * ref. A single animated value running from 0 to 1 drives the rotation, while a tap goes straight
 * to the parent's onPress.
 */
import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { glide } from '@/common/products/card/glide';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';
import { barStyles } from './barParts';

export interface CartIconHandle {
  /** Wobbles the icon once. */
  _animatedToteCartIcon(): void;
}

interface Props {
  ref?: Ref<CartIconHandle>;
  title: string;
  icon: ReactNode;
  style?: StyleProp<ViewStyle>;
  onPress(): void;
}

/** An icon over its name, which can nod when something has landed in it. */
export function CartEntry({ ref, title, icon, style, onPress }: Props) {
  // The lazy initializer makes one value for the life of the component, so a rerender doesn't
  // restart a running wobble.
  const [wobble] = useState(() => new Animated.Value(0));
  const rotate = wobble.interpolate({
    inputRange: [0, 0.25, 0.5, 0.75, 1],
    outputRange: ['0deg', '20deg', '0deg', '-20deg', '0deg'],
  });

  useImperativeHandle(ref, () => ({
    // Both ends of the range are upright, so the jump from 1 back to 0 can't be seen, and the next
    // call again has the full way to go.
    _animatedToteCartIcon: () => glide(wobble, 1, 500).start(() => wobble.setValue(0)),
  }));

  return (
    <Touchable style={[barStyles.entry, style]} onPress={onPress}>
      <Animated.View style={[barStyles.entryIcon, { transform: [{ rotate }] }]}>
        {icon}
      </Animated.View>
      <Text style={barStyles.label}>{title}</Text>
    </Touchable>
  );
}
