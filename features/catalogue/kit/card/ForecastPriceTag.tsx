/*
 * Lays a strip image, a badge and the forecast price over the bottom of a product photo. The price
 * comes from the product and the strip from the mall store's warm-up banners, and without either
 * one nothing is drawn. The store is read during render, inside an observer, so the tag can follow
 * changes there.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/common/theme';
import { AppImage } from '@/common/ui/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/Text';
import { rootStores } from '@/stores';
import type { CardProduct } from '../list/ListItem';

const BADGE = require('@/assets/images/product_list/forecast_price.webp');
const STRIP_PLACE = 'mall_product_detail_photo_bottom';

interface Props {
  product: Pick<CardProduct, 'forecast_price'>;
  /** The photo's width, where the photo doesn't fill the parent. */
  style?: StyleProp<ViewStyle>;
}

/** At the foot of a mall photo: the price from which the product sells in the coming sale. */
export const ForecastPriceTag = observer(function ForecastPriceTag({ product, style }: Props) {
  // A price of 0 counts as none, just like null.
  if (!product.forecast_price) return null;
  const banners = rootStores.mallStore.activity_warm_up?.banners;
  // Takes the first banner marked for this place. The optional calls cover a missing activity, a
  // missing list and empty entries.
  const strip = banners?.find((banner) => banner?.extra === STRIP_PLACE);
  if (!strip) return null;

  return (
    <View style={[styles.tag, style]}>
      <AppImage
        source={{ uri: strip.image_url }}
        unCompress
        resizeMode="contain"
        description=""
        style={styles.strip}
      />
      <AppImage source={BADGE} description="" style={styles.badge} />
      <Text style={styles.text}>
        ¥ <Text style={styles.price}>{product.forecast_price}</Text>起
      </Text>
    </View>
  );
});

/**
 * The tag is absolute, so the photo's parent sets its position. It spans the full width unless the
 * caller's `style`, which comes later in the array, says otherwise.
 */
const styles = StyleSheet.create({
  tag: { position: 'absolute', left: 0, bottom: 0, width: '100%' },
  strip: { height: scaleSize(24) },
  badge: { position: 'absolute', bottom: 0, width: scaleSize(54), height: scaleSize(31) },
  text: {
    position: 'absolute',
    left: scaleSize(6),
    bottom: scaleSize(2),
    fontSize: 8,
    color: colors.white,
  },
  price: { fontSize: scaleSize(12), fontWeight: 'bold' },
});
