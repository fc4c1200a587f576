/*
 * Draws a triangle with the borders of an empty view: the coloured top border narrows between two
 * transparent side borders, 8 wide and 5 high.
 */
import { StyleSheet, View } from 'react-native';

/** Points down: a tap opens a choice. */
export function Triangle({ color }: { color: string }) {
  return <View style={[styles.triangle, { borderTopColor: color }]} />;
}

const styles = StyleSheet.create({
  triangle: {
    borderTopWidth: 5,
    borderLeftWidth: 4,
    borderRightWidth: 4,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
});
