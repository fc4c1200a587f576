/*
 * Lays out one look as a row: the primary product's tile on the left, and on the right two looping
 * swipers, accessories above garments. The options shared by the tiles go to all three children,
 * while the photo choice goes to the primary tile alone and the arrow callback to the swipers
 * alone. A tag laid over the row shows how many products the look has.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '../../theme';
import { Text } from '../../ui/text/Text';
import type { Look, TileOptions } from './Look';
import { getMainTileBox, LookTile, tileBox } from './LookTile';
import { LoopingProductSwiper } from './LoopingProductSwiper';

export interface LookSwiperTilesProps extends TileOptions {
  data: Look;
  style?: StyleProp<ViewStyle>;
  /** Replaces the box and the place of the tag that counts the products. */
  tagStyle?: StyleProp<ViewStyle>;
  /**
   * Replaces the default box as a whole, so it needs a numeric width: LookTile sizes the photo
   * request and the caption by it.
   */
  mainProductStyle?: StyleProp<ViewStyle>;
  useLookMainPhoto?: boolean;
  /** An arrow has brought up another accessory or garment. */
  onChangeCollocation?(): void;
}

/** A look's primary product beside a swiper of its accessories and one of its garments. */
export function LookSwiperTiles({
  data,
  style,
  tagStyle = [styles.tagInCorner, tileBox(85, 22)],
  mainProductStyle = getMainTileBox(),
  useLookMainPhoto,
  onChangeCollocation,
  ...options
}: LookSwiperTilesProps) {
  // A list that is absent counts as empty, so its swiper has no pages and the tag can still add
  // up. With 3 accessories and 2 garments it shows 6, the extra one being the primary product.
  const accessories = data.second_binding_products ?? [];
  const garments = data.first_binding_products ?? [];
  const swiper = { ...options, onChangeCollocation };

  return (
    <View style={[styles.look, style]}>
      <LookTile
        {...options}
        data={data.primary_product}
        style={mainProductStyle}
        useLookMainPhoto={useLookMainPhoto}
      />
      <View>
        <LoopingProductSwiper
          {...swiper}
          data={accessories}
          style={tileBox(160, 166)}
          isAccessories
        />
        <LoopingProductSwiper {...swiper} data={garments} style={tileBox(160, 220)} />
      </View>
      <View style={[styles.tag, tagStyle]}>
        <Text style={styles.count}>{accessories.length + garments.length + 1}件搭配单品</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  look: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  tag: { position: 'absolute', justifyContent: 'center' },
  tagInCorner: {
    top: 0,
    left: 0,
    alignItems: 'center',
    borderBottomRightRadius: 11,
    backgroundColor: colors.wash,
  },
  count: { fontSize: 11, color: colors.textFaint },
});
