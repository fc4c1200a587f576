/*
 * Lays the product stickers of a photo over the frame that it fills. Incomplete stickers go first,
 * then those that overlap an earlier one, and last those whose dot is cropped away. The rest stand
 * at absolute places, and a tap on a label hands its product to `onProduct`.
 */
import { StyleSheet, View } from 'react-native';
import { PulseDot } from '@/common/photoViewer/PulseDot';
import { Touchable } from '@/common/ui/buttons/Touchable';
import type { KnownProduct } from '@/stores/product/CardProduct';
import type { PostPhoto } from '../ShownPost';
import { StickerLabel } from './StickerLabel';
import {
  DOT_RADIUS,
  placeInFrame,
  type Size,
  STICKER_HEIGHT,
  withoutOverlaps,
} from './stickerRules';

interface Props {
  photo: PostPhoto;
  /** The photo fills it, and is cropped. */
  frame: Size;
  onProduct(product: KnownProduct): void;
}

export function CustomerPhotoStickers({ photo, frame, onProduct }: Props) {
  const [width, height] = [photo.width ?? 0, photo.height ?? 0];
  // Without a size `fitInFrame` would fall back to the frame, and the dots would stand as if
  // nothing were cropped.
  if (width <= 0 || height <= 0) return null;

  // An anchor of 0 is valid, so the test is against null only. A missing degree counts as 0.
  const whole = (photo.stickers ?? []).flatMap(({ anchor_x, anchor_y, degree, product }) =>
    product && anchor_x != null && anchor_y != null
      ? { anchor_x, anchor_y, degree: degree ?? 0, product }
      : [],
  );

  return withoutOverlaps(whole).map((sticker, index) => {
    const place = placeInFrame(sticker, { width, height }, frame);
    if (!place) return null;

    const { x, y, pointsLeft, titleWidth } = place;
    const top = y - STICKER_HEIGHT / 2;
    // Both sides put the dot's middle at x. On a frame 300 wide, x = 150 pointing left gives right
    // = 300 - 150 - 10 = 140, so the dot spans 140 to 160.
    const side = pointsLeft
      ? [styles.leftward, { right: frame.width - x - DOT_RADIUS }]
      : { left: x - DOT_RADIUS };

    return (
      <View key={index} style={[styles.sticker, side, { top }]}>
        <View aria-hidden style={styles.dot}>
          <PulseDot />
        </View>
        <Touchable testID="product-sticker" onPress={() => onProduct(sticker.product)}>
          <StickerLabel
            title={sticker.product.title}
            titleWidth={titleWidth}
            pointsLeft={pointsLeft}
            delay={500}
          />
        </Touchable>
      </View>
    );
  });
}

const styles = StyleSheet.create({
  sticker: { position: 'absolute', flexDirection: 'row', alignItems: 'center' },
  leftward: { flexDirection: 'row-reverse' },
  dot: { pointerEvents: 'none' },
});
