import { StyleSheet, View } from 'react-native';
import { PulseDot } from '@/common/photoViewer/PulseDot';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { device } from '@/platform/device/device';
import type { KnownProduct } from '@/stores/product/CardProduct';
import type { PostPhoto } from '../ShownPost';
import { STICKER_HEIGHT, StickerLabel } from './StickerLabel';
import { getTitleWidth, isInVisibleBand, withoutOverlaps } from './stickerRules';

interface Props {
  photo: PostPhoto;
  /** The drawn photo's size. */
  offsetWidth: number;
  offsetHeight: number;
  onProduct(product: KnownProduct): void;
}

export function CustomerPhotoStickers({ photo, offsetWidth, offsetHeight, onProduct }: Props) {
  const [width, height] = [photo.width ?? 0, photo.height ?? 0];
  if (width <= 0 || height <= 0) return null;

  const whole = (photo.stickers ?? []).flatMap(({ anchor_x, anchor_y, degree, product }) =>
    product && anchor_x != null && anchor_y != null
      ? { anchor_x, anchor_y, degree: degree ?? 0, product }
      : [],
  );

  return withoutOverlaps(whole).map((sticker, index) => {
    const titleWidth = getTitleWidth(sticker, offsetWidth, device.os === 'ios' ? 55 : 40);
    if (!titleWidth || !isInVisibleBand(sticker, height / width)) return null;

    const pointsLeft = sticker.degree > 0;
    const x = sticker.anchor_x * offsetWidth;
    const top = sticker.anchor_y * offsetHeight - STICKER_HEIGHT / 2;
    const side = pointsLeft ? [styles.leftward, { right: offsetWidth - x }] : { left: x };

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
