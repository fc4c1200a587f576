/*
 * Draws five grey rows, each with a photo and three bars, as a still placeholder for a list that
 * is loading. It takes no props, and a screen reader meets it as a progress bar.
 */
import range from 'lodash/range';
import { StyleSheet, View } from 'react-native';
import { colors, space } from '@/common/theme';
import { GreyShape } from '@/common/ui/layers/GreyShape';
import { scaleSize } from '@/common/ui/scaleSize';

/** Where garments to buy will stand, one under the other, until they are known. */
export const WaitingItems = () => (
  <View role="progressbar" aria-label="加载中" style={styles.page}>
    {range(5).map((item) => (
      <View key={item} style={styles.item}>
        <GreyShape style={styles.photo} />
        <View style={styles.words}>
          <GreyShape style={styles.title} />
          <GreyShape style={styles.size} />
          <GreyShape style={styles.price} />
        </View>
      </View>
    ))}
  </View>
);

/**
 * The page clips the rows that don't fit a short screen. In each row `marginTop: 'auto'` pushes
 * the price bar down to the lower edge of the photo.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    gap: 24,
    padding: space.medium,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  item: { flexDirection: 'row', gap: 12 },
  photo: { width: scaleSize(64), height: scaleSize(96), borderRadius: 0 },
  words: { flex: 1, gap: 12, paddingTop: 4 },
  title: { width: '80%' },
  size: { width: 56 },
  price: { width: 72, marginTop: 'auto' },
});
