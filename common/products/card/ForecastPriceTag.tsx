import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { rootStores } from '@/stores';
import type { CardProduct } from '@/stores/product/CardProduct';
import { colors } from '../../theme';
import { AppImage } from '../../ui/pictures/AppImage';
import { scaleSize } from '../../ui/scaleSize';
import { Text } from '../../ui/text/Text';
import { toFen } from '../../yuan';

const BADGE = require('@/assets/images/product_list/forecast_price.webp');
const CARD_STRIP = 'mall_product_detail_photo_bottom';
const SMALL_STRIP = 'mall_product_list_photo_bottom';

interface Props {
  product: Pick<CardProduct, 'forecast_price'>;
  /** The photo's width, where the photo doesn't fill the parent. */
  style?: StyleProp<ViewStyle>;
  /** For the small photos of the mall's tab, whose strip has the price's ground drawn in. */
  smallHeight?: number;
}

/** At the foot of a mall photo: the price from which the product sells in the coming sale. */
export const ForecastPriceTag = observer(function ForecastPriceTag(props: Props) {
  const { product, style, smallHeight } = props;
  if (!toFen(product.forecast_price)) return null;
  const banners = rootStores.mallStore.activity_warm_up?.banners;
  const strip = banners?.find(
    (banner) => banner?.extra === (smallHeight ? SMALL_STRIP : CARD_STRIP),
  );
  if (!strip) return null;

  return (
    <View style={[styles.tag, style]}>
      <AppImage
        source={{ uri: strip.image_url }}
        unCompress
        resizeMode="contain"
        description=""
        style={smallHeight ? { height: smallHeight } : styles.strip}
      />
      {!smallHeight && <AppImage source={BADGE} description="" style={styles.badge} />}
      <Text style={[styles.text, !!smallHeight && styles.smallText]}>
        ¥ <Text style={styles.price}>{product.forecast_price}</Text>起
      </Text>
    </View>
  );
});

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
  smallText: { left: scaleSize(3), bottom: scaleSize(1) },
  price: { fontSize: scaleSize(12), fontWeight: 'bold' },
});
