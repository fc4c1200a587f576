/*
 * Stacks what is known of a product in one framed section: digest text, detail photos, attributes
 * and brand. Each part gets its piece of the product, and the first three draw nothing when their
 * piece is missing or empty. While useIsReleased answers true, the whole section gives way to an
 * empty box of the height last measured.
 */
import { useRef } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import type { DetailPhoto, ProductDetail } from '@/common/products/ProductDetail';
import { colors, fontSize, radius, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { useIsReleased } from '@/common/ui/pictures/useIsReleased';
import { Text } from '@/common/ui/text/Text';
import type { KnownProduct } from '@/stores/product/CardProduct';
import { SectionTitle, sectionFrame } from '../SectionTitle';
import { ProductAttributes } from './ProductAttributes';
import { ProductDetailPhotoList } from './ProductDetailPhotoList';
import { ProductDigestDescription } from './ProductDigestDescription';

interface Props {
  /**
   * The detail fields are optional, so a product that is known only in part can be drawn before
   * its details have come.
   */
  product: Pick<KnownProduct, 'brand'> &
    Partial<
      Pick<
        ProductDetail,
        'description' | 'product_digests' | 'product_detail_photos' | 'attributes'
      >
    >;
  hiddenBrand?: boolean;
  /** Plays the hint that the detail photos can be swiped. */
  productDetailPhotoTip?: boolean;
  showProductDetailPhotos(photo: DetailPhoto): void;
  pushToBrandDetail?(): void;
  /**
   * Handed on to the attributes, where its mere presence turns on the link about creases.
   */
  rhytidectomyTricks?(): void;
}

export function ProductDescription({ product, ...props }: Props) {
  // A ref will do, since a new height needs no redraw and is read only when the empty box is
  // drawn. It is 0 until the first layout.
  const height = useRef(0);
  // The box keeps the page's scroll position.
  if (useIsReleased()) return <View style={{ height: height.current }} />;

  function rememberHeight({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // A browser reports no size for a screen that is covered.
    if (layout.width > 0) height.current = layout.height;
  }

  // A hidden brand gives false and an unknown one no value; both lead to the plain gap, which
  // keeps room above the closing line of the frame.
  const brand = !props.hiddenBrand && product.brand;
  // The key sets this view apart from the empty box, which has none. React then mounts a new view
  // on the way back instead of reusing the box.
  return (
    <View key="content" style={sectionFrame} onLayout={rememberHeight}>
      <SectionTitle title="商品信息" style={styles.title} />
      <ProductDigestDescription
        description={product.description}
        digests={product.product_digests}
      />
      <ProductDetailPhotoList
        photos={product.product_detail_photos ?? []}
        showsHint={props.productDetailPhotoTip}
        onPress={props.showProductDetailPhotos}
      />
      <ProductAttributes
        attributes={product.attributes}
        rhytidectomyTricks={props.rhytidectomyTricks}
        style={styles.attributes}
      />
      {brand ? (
        <Touchable style={styles.brand} onPress={props.pushToBrandDetail}>
          <AppImage
            source={{ uri: brand.image_url }}
            qWidth={162}
            description=""
            style={styles.logo}
          />
          <Text numberOfLines={2} style={styles.brandName}>
            {brand.name}
          </Text>
          <View style={styles.entry}>
            <Text style={styles.entryTitle}>进入品牌</Text>
          </View>
        </Touchable>
      ) : (
        <View style={styles.gap} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { paddingBottom: 10 },
  attributes: { marginTop: space.medium },
  gap: { height: space.large },
  brand: { flexDirection: 'row', alignItems: 'center', gap: 12, marginVertical: 30 },
  logo: { width: 54, height: 54, borderRadius: 27, borderWidth: 1, borderColor: colors.line },
  brandName: { flex: 1, fontSize: fontSize.body, fontWeight: '700', color: colors.text },
  entry: {
    width: 85,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '#ccc',
    borderRadius: radius.small,
  },
  entryTitle: { fontSize: fontSize.small, color: colors.text },
});
