/*
 * Draws the main product caption as a translucent dark strip, pinned by its absolute position to
 * the lower edge of the view that holds it.
 */
import { StyleSheet } from 'react-native';
import { colors } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';

/** Across the lower edge of a photo. */
export function MainProductLabel() {
  return <Text style={styles.label}>主商品</Text>;
}

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    fontSize: 10,
    lineHeight: 18,
    textAlign: 'center',
    color: colors.white,
    backgroundColor: 'rgba(36, 36, 36, 0.7)',
  },
});
