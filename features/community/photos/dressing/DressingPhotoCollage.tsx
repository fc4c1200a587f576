/*
 * Arranges photos in a row 311 wide before scaling: one fills it, two share it evenly, and
 * otherwise a large one stands beside a stack of two.
 */
import { StyleSheet, View } from 'react-native';
import { colors, radius } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import type { Maybe } from '@/stores/records';

/** The first three photos of a post. */
export function DressingPhotoCollage({ urls }: { urls: readonly Maybe<string>[] }) {
  // Sizes are given in design units and scaled for the screen, while the requested picture width
  // is three times the unscaled one: 311 asks for 933.
  const photo = (index: number, width: number, height: number) => (
    <AppImage
      source={{ uri: urls[index] }}
      qWidth={width * 3}
      description="晒单"
      style={[styles.photo, { width: scaleSize(width), height: scaleSize(height) }]}
    />
  );

  if (urls.length === 1) return <View style={styles.row}>{photo(0, 311, 413)}</View>;
  return urls.length === 2 ? (
    <View style={styles.row}>
      {photo(0, 150, 199)}
      {photo(1, 150, 199)}
    </View>
  ) : (
    <View style={styles.row}>
      {photo(0, 201, 266)}
      <View style={styles.stack}>
        {photo(1, 98, 127)}
        {photo(2, 98, 127)}
      </View>
    </View>
  );
}

/**
 * The gaps come from the space left over: 311 − 201 − 98 leaves 12 between the columns, and 266 −
 * 2 × 127 leaves 12 within the stack.
 */
const styles = StyleSheet.create({
  row: {
    width: scaleSize(311),
    alignSelf: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  stack: { justifyContent: 'space-between' },
  photo: { borderRadius: radius.medium, backgroundColor: colors.wash },
});
