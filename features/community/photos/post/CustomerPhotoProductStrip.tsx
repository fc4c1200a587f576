/*
 * Lists the products of a post as tiles in a sideways scrolling strip. The strip sorts the entries
 * and hands its remaining props to every tile. A tile keeps the two it needs and passes the rest
 * to the closet button, so what the closet needs is decided by the caller alone.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { ClosetButton } from '@/common/products/card/ClosetButton';
import type { ClosetOptions } from '@/common/products/card/toggleCloset';
import { getThumbnailUrl } from '@/common/products/ProductDetail';
import { colors, fontSize, radius } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';
import type { KnownProduct } from '@/stores/product/CardProduct';
import { getProductAbnormalStatus } from '@/stores/product/getProductAbnormalStatus';
import { l10nForSize } from '@/stores/product/sizeNames';
import { sortToteProducts } from '@/stores/product/sortToteProducts';
import type { Maybe } from '@/stores/records';
import type { PostProduct } from '../ShownPost';
import { FRAME_MARGIN } from './photoFrame';

/**
 * Extends the closet options so that the caller's reporting callbacks reach the button without
 * being named here.
 */
interface TileProps extends ClosetOptions {
  hiddenSize: boolean;
  /**
   * The tile just reports the tap, and opening the product is up to the caller.
   */
  didSelectedItem(product: KnownProduct): void;
}

/** What she wears in a post. */
export function CustomerPhotoProductStrip({
  products,
  ...tile
}: TileProps & { products: Maybe<readonly PostProduct[]> }) {
  // Covers a missing list, an empty one and a first entry without a product. In each case the
  // whole strip is left out, margins included.
  const first = products?.[0]?.product;
  if (!first) return null;

  // The type of the first product, as the service listed them, sets the flag for sorting. Tiles
  // are keyed by their place after sorting, so a product that occurs twice causes no clash of
  // keys.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.strip}
    >
      {sortToteProducts(products, first.type === 'Accessory').map((entry, index) => (
        <CustomerPhotoProductTile key={index} data={entry} {...tile} />
      ))}
    </ScrollView>
  );
}

function CustomerPhotoProductTile(props: TileProps & { data: PostProduct }) {
  // Whatever isn't taken out here goes to the closet button, so a new prop for the tile has to be
  // named in this line.
  const { data, hiddenSize, didSelectedItem, ...closet } = props;
  // The size belongs to the entry, not to the product.
  const { product, product_size } = data;
  // Skips one tile while the others stay. Past this line the id is known to be set, for the tap as
  // well as the closet button.
  if (!product?.id) return null;
  const status = getProductAbnormalStatus(product);

  // The closet button stands beside the touch area, so pressing it doesn't open the product. Its
  // hit area reaches 20 beyond its edges. The status, when there is one, is written over the
  // photo, and the size line is dropped if the caller hides sizes or the entry has none.
  return (
    <View style={styles.tile}>
      <Touchable testID="post-product" style={styles.link} onPress={() => didSelectedItem(product)}>
        <AppImage source={{ uri: getThumbnailUrl(product) }} qWidth={120} style={styles.photo}>
          {!!status && <Text style={styles.status}>{status}</Text>}
        </AppImage>
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.brand}>
            {product.brand?.name}
          </Text>
          <Text numberOfLines={1} style={styles.detail}>
            {product.title}
          </Text>
          {!hiddenSize && product_size && (
            <Text style={styles.detail}>{l10nForSize(product_size.size_abbreviation)}</Text>
          )}
        </View>
      </Touchable>
      <ClosetButton {...closet} product={product} hitSlop={20} />
    </View>
  );
}

/**
 * The strip's padding is on the scrolled content, so the first tile lines up with the photo frame
 * at rest and can still slide to the screen's edge. Tiles have a fixed size, which is why brand
 * and title are held to one line each.
 */
const styles = StyleSheet.create({
  strip: { paddingHorizontal: FRAME_MARGIN, gap: 10 },
  tile: {
    width: 223,
    height: 75,
    paddingRight: 12,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: radius.medium,
    borderColor: colors.line,
  },
  link: { flex: 1, padding: 7, flexDirection: 'row', alignItems: 'center', gap: 10 },
  photo: { width: 40, height: 60, justifyContent: 'center', backgroundColor: colors.wash },
  status: {
    fontSize: 9,
    lineHeight: 16,
    textAlign: 'center',
    color: colors.white,
    backgroundColor: colors.dim,
  },
  texts: { flex: 1, gap: 2 },
  brand: { fontSize: fontSize.small, fontWeight: '700', color: colors.text },
  detail: { fontSize: fontSize.small, color: colors.textFaint },
});
