/*
 * Shows a strip with a picture that opens as it fades in, and calls `onPress` on a tap. One value
 * from `useEntrance` drives both the opacity and the height, so they stay in step. The appearance
 * is reported once for each mount.
 */
import { useEffect } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { useBannerPicture } from '../../kit/useBannerPicture';
import { useEntrance } from './useEntrance';

const HEIGHT = scaleSize(45);

/** Grows over the member bar, and leads to the free-selection service. */
export function FreeServiceBarBanner({ onPress }: { onPress(): void }) {
  const uri = useBannerPicture('product_detail_page_tote_open_free_service');
  const opacity = useEntrance(false);

  // Doesn't wait for the picture: the event is sent even if `uri` isn't there yet.
  useEffect(() => {
    AnalyticsTracker.onEvent({
      id: 'freeservice_appearance',
      attributes: { scene: '商品详情页购物车满后入口出现' },
    });
  }, []);

  // At 0.5 the strip is half opaque and half of `HEIGHT` tall. The picture keeps its full height
  // throughout, and the strip's hidden overflow cuts off the rest.
  return (
    <Animated.View style={[styles.strip, { opacity, height: Animated.multiply(opacity, HEIGHT) }]}>
      <Touchable aria-label="衣箱已满，开通自在选" onPress={onPress}>
        <AppImage source={{ uri }} style={styles.picture} />
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  strip: { overflow: 'hidden' },
  picture: { width: scaleSize(375), height: HEIGHT },
});
