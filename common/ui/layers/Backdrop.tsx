/*
 * Fills its parent with translucent black; `style` comes last and can override any of it.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = PropsWithChildren<{ opacity?: number; style?: StyleProp<ViewStyle> }>;

/** Dims its parent and centres its children. */
export function Backdrop({ opacity = 0.7, style, children }: Props) {
  // The alpha belongs to the colour, since an `opacity` on the view would fade the children too.
  const backgroundColor = `rgba(0, 0, 0, ${opacity})`;
  return (
    <View style={[StyleSheet.absoluteFill, styles.backdrop, { backgroundColor }, style]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: { alignItems: 'center', justifyContent: 'center' },
});
