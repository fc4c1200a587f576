import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Spinner } from '../motion/Spinner';

/** Lies over its parent and keeps touches from what is below. */
export function LoadingLayer({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    // A phone drops a view that has only layout styles, and the touches would pass.
    <View collapsable={false} style={[StyleSheet.absoluteFill, styles.layer, style]}>
      <Spinner type="pulse" size={40} color="#222" />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { alignItems: 'center', justifyContent: 'center' },
});
