import { useState } from 'react';
import { Dimensions, StyleSheet, View, type ViewStyle } from 'react-native';
import { getPhotoSize, pixelWidth } from '@/common/products/card/cardGeometry';
import { defaultColumns } from '@/common/products/list/gridGeometry';
import type { CataloguePhoto, Sticker } from '@/common/products/ProductDetail';
import { colors } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import type { Maybe } from '@/stores/records';
import { ImageStickers } from './ImageStickers';
import { getPictureBox } from './pagerBox';
import { getPagerUrl } from './photoRules';

export interface PhotoTaps {
  hiddenStickers?: boolean;
  /** The first photo has come, or failed to. */
  onFirstPhoto?(): void;
  showFullScreenPhotos?(index: number): void;
  showProductDetailPhotos?(sticker: Sticker): void;
}

interface Props extends PhotoTaps {
  item?: Maybe<CataloguePhoto>;
  index?: number;
  /** The page's box. The picture stands in its middle, two thirds as wide as high. */
  style: ViewStyle & { height: number };
}

/** Between two pixels the photo's edge lets through what lies behind it. */
const OVERLAP = 8;

/** At either one a copy is turned over and drawn so wide that the photo's background goes on. */
const EDGES = [
  { transformOrigin: 'left', transform: [{ translateX: OVERLAP }, { scaleX: -12 }] },
  { transformOrigin: 'right', transform: [{ translateX: -OVERLAP }, { scaleX: -12 }] },
];

/** The width in which a list's card has loaded the photo, so that it shows here at once. */
function getCardPixelWidth() {
  const width = Dimensions.get('window').width / defaultColumns();
  return pixelWidth(getPhotoSize({ width, height: 0 }));
}

export function SwiperPhotoItem({ item, index = 0, style, showFullScreenPhotos, ...props }: Props) {
  const [isThere, setIsThere] = useState(false);
  const size = getPictureBox(style.height);
  const uri = item && getPagerUrl(item);
  const small = { uri: item?.giant_url ?? uri, width: getCardPixelWidth() };
  const picture = (
    <AppImage
      source={{ uri }}
      defaultSource={small}
      qWidth={pixelWidth(size)}
      description="商品图片"
      style={[styles.picture, size]}
      onLoad={() => setIsThere(true)}
      onLoadEnd={index === 0 ? props.onFirstPhoto : undefined}
    />
  );

  return (
    <View style={[styles.page, style]}>
      {EDGES.map((edge) => (
        <AppImage
          key={edge.transformOrigin}
          source={small}
          qWidth={small.width}
          description=""
          style={[styles.picture, styles.stretched, size, edge]}
        />
      ))}
      {showFullScreenPhotos ? (
        <Touchable
          activeOpacity={1}
          aria-label="查看商品图"
          onPress={() => showFullScreenPhotos(index)}
        >
          {picture}
        </Touchable>
      ) : (
        picture
      )}
      {/* Until then they, and the tip that shows once, would point at nothing. */}
      {isThere && !props.hiddenStickers && (
        <ImageStickers
          stickers={item?.product_detail_photos ?? []}
          onPress={props.showProductDetailPhotos}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { overflow: 'hidden' },
  stretched: { position: 'absolute' },
  picture: { alignSelf: 'center', backgroundColor: colors.wash },
});
