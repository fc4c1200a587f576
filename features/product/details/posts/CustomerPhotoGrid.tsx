/*
 * Lays out photos by their number: one stands alone, two share a row, and three or more put a
 * large one beside two small ones. Each picture is given the whole list and its own index, so
 * photos without a place in the grid can still be reached.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { ZoomableImage } from '@/common/photoViewer/ZoomableImage';
import { colors, fontSize, radius } from '@/common/theme';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import type { ProductPost } from './useProductPosts';

/**
 * The grid has places for indexes 0 to 2. Three photos get no overlay; five get one that reads 5,
 * the total and not the two left over.
 */
const MOST_SHOWN = 3;

const box = (width: number, height: number): ViewStyle => ({
  width: scaleSize(width),
  height: scaleSize(height),
  borderRadius: radius.small,
  backgroundColor: colors.wash,
});

/** A post's first photos. Each opens all of them full screen. */
export function CustomerPhotoGrid({ photos }: { photos: NonNullable<ProductPost['photos']> }) {
  // The index must lie within photos; the branches on length below see to that.
  const picture = (index: number, style: ViewStyle) => (
    <ZoomableImage image={photos[index]} images={photos} index={index} style={style} />
  );

  if (photos.length === 0) return null;
  if (photos.length === 1) return picture(0, styles.large);
  if (photos.length === 2) {
    return (
      <View style={styles.row}>
        {picture(0, styles.half)}
        {picture(1, styles.half)}
      </View>
    );
  }
  // The overlay lies on the lower small photo. Its pointerEvents of 'none' lets a tap through to
  // that photo.
  return (
    <View style={styles.row}>
      {picture(0, styles.large)}
      <View style={styles.column}>
        {picture(1, styles.small)}
        {picture(2, styles.small)}
        {photos.length > MOST_SHOWN && (
          <View style={[styles.small, styles.overlay]}>
            <Text style={styles.count}>{`${photos.length}图`}</Text>
            <Text style={styles.all}>查看全部</Text>
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * The widths match: 226 + 110 is 336, as is twice 168. Two small photos take 292 of the large
 * one's 300 in height, and space-between turns the remaining 8 into the gap between them.
 */
const styles = StyleSheet.create({
  large: box(226, 300),
  half: box(168, 222),
  small: box(110, 146),
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  column: { justifyContent: 'space-between' },
  overlay: {
    position: 'absolute',
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
    pointerEvents: 'none',
  },
  count: { fontSize: fontSize.title, fontWeight: '700', color: colors.white },
  all: { fontSize: fontSize.small, color: colors.white },
});
