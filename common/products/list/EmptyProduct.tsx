/*
 * Draws nothing at first and then a picture for an empty list, once `useIsAfter` reports that the
 * delay is over.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppImage } from '../../ui/pictures/AppImage';
import { useIsAfter } from '../../useIsAfter';

/** A list that is empty only for a moment doesn't flash the picture. */
const DELAY_MS = 350;

export function EmptyProduct({ style }: { style?: StyleProp<ViewStyle> }) {
  // This hook has to run before the early return, since hooks must be called on every render.
  const isShown = useIsAfter(DELAY_MS);

  if (!isShown) return null;
  return (
    <View style={[styles.box, style]}>
      <AppImage
        source={require('@/assets/images/product_list/empty_product.webp')}
        description="暂无相关内容"
        style={styles.picture}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', paddingTop: 120 },
  picture: { width: 153, height: 83 },
});
