/*
 * Shows a product's photos in a swipeable strip with a page counter, and lays the product feeds
 * over it while the app is in the foreground. The pager reports each page change into local state,
 * and the counter reads it from there. Tap handlers and sticker settings pass through untouched to
 * each photo item.
 */
import { useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CataloguePhoto, Feed } from '@/common/products/ProductDetail';
import { colors, fontSize, space } from '@/common/theme';
import { Pager } from '@/common/ui/pictures/Pager';
import { Text } from '@/common/ui/text/Text';
import { appState } from '@/platform/device/appState';
import type { Maybe } from '@/stores/records';
import { ProductFeeds } from '../feed/ProductFeeds';
import { PAGER_BOX } from './pagerBox';
import { type PhotoTaps, SwiperPhotoItem } from './SwiperPhotoItem';

interface Props extends PhotoTaps {
  data: Maybe<readonly CataloguePhoto[]>;
  feeds?: Maybe<Feed>;
  /** Only the first photo is drawn, so that the screen opens fast. */
  isPlaceholder?: boolean;
}

/** A product's catalogue photos, one to a page. */
export function Swiper({ data, feeds, isPlaceholder, ...taps }: Props) {
  // With null data the list is empty: the box keeps its size and shows a plain ground, and the
  // counter stays away.
  const photos = data ?? [];
  // Kept when `data` changes, so the counter caps it: index 4 with 3 photos left reads 3/3. A
  // placeholder has one page but counts all photos, as in 1/5.
  const [currentIndex, setCurrentIndex] = useState(0);
  // Leaving the foreground unmounts the feeds, and coming back mounts them anew.
  const isActive = useSyncExternalStore(appState.listen, appState.current) === 'active';

  return (
    <View style={[PAGER_BOX, photos.length === 0 && styles.waiting]}>
      <Pager
        testID="photo-pager"
        pages={isPlaceholder ? photos.slice(0, 1) : photos}
        width={PAGER_BOX.width}
        windowSize={3}
        onPage={setCurrentIndex}
        renderPage={(item, index) => (
          <SwiperPhotoItem {...taps} item={item} index={index} style={PAGER_BOX} />
        )}
      />
      {isActive && <ProductFeeds feeds={feeds} />}
      {photos.length > 0 && (
        <View style={styles.counter}>
          <Text style={styles.count}>
            {`${Math.min(currentIndex + 1, photos.length)}/${photos.length}`}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: { backgroundColor: colors.wash },
  counter: {
    position: 'absolute',
    right: space.medium,
    bottom: space.medium,
    paddingHorizontal: 10,
    borderRadius: 10,
    backgroundColor: 'rgba(0, 0, 0, 0.35)',
    pointerEvents: 'none',
  },
  count: { fontSize: fontSize.small, lineHeight: 20, letterSpacing: 1, color: colors.white },
});
