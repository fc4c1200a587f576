/*
 * Centres a `Spinner` in the space its parent leaves; without a `size` the spinner's own default
 * of 40 applies.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Spinner } from './Spinner';

/** Fills a screen whose content hasn't come yet. */
export function PageSpinner({ size, style }: { size?: number; style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.page, style]}>
      <Spinner size={size} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
