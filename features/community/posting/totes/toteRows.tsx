/*
 * Draws the two kinds of row for a garment of a tote: one that leads to its post, and one that is
 * ticked to link it to a post. Both share the styles and the basic props, and keep no state:
 * whether a garment is posted or selected comes from the owner, and presses go back to it.
 */
import { StyleSheet, View } from 'react-native';
import { getThumbnailUrl } from '@/common/products/ProductDetail';
import { colors } from '@/common/theme';
import { ChoiceMark } from '@/common/ui/buttons/ChoiceMark';
import { SmallButton } from '@/common/ui/buttons/SmallButton';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { AvailabilityTag } from '@/features/tote-cart/kit/AvailabilityTag';
import type { PostedItem } from '../DraftPhoto';
import { ProductNames } from '../ProductNames';

interface Props {
  toteProduct: PostedItem;
  onPress(): void;
}

/** A garment with the button to its post. */
export function ToteProductItem(props: Props & { isPosted: boolean; onPressPhoto(): void }) {
  const { toteProduct, isPosted } = props;
  // The product may be missing; the row is then drawn without a label for its photo.
  const { product } = toteProduct;

  // The photo and the button are separate targets with callbacks of their own. A disabled product
  // gets a veil and a tag, but both can still be pressed.
  return (
    <View testID="post-entry" style={styles.row}>
      <Touchable aria-label={product?.title ?? undefined} onPress={props.onPressPhoto}>
        <AppImage source={{ uri: getThumbnailUrl(product) }} style={styles.photo}>
          {product?.disabled && (
            <View style={[StyleSheet.absoluteFill, styles.veil]}>
              <AvailabilityTag text="已下架" />
            </View>
          )}
        </AppImage>
      </Touchable>
      <ProductNames {...toteProduct} />
      <SmallButton
        title={isPosted ? '查看晒单' : '去晒单'}
        look={isPosted ? 'plain' : 'filled'}
        style={styles.button}
        onPress={props.onPress}
      />
    </View>
  );
}

/**
 * The whole row is one checkbox, and the mark in it only displays the state. `onPress` is the same
 * for ticking and unticking.
 */
export function RelatedToteProductItem(props: Props & { isSelected: boolean }) {
  const { toteProduct, isSelected, onPress } = props;

  return (
    <Touchable role="checkbox" aria-checked={isSelected} style={styles.row} onPress={onPress}>
      <ChoiceMark isChosen={isSelected} />
      <AppImage source={{ uri: getThumbnailUrl(toteProduct.product) }} style={styles.photo} />
      <ProductNames {...toteProduct} />
    </Touchable>
  );
}

/**
 * The photo's width is fixed in both rows, so the names begin at the same distance from it.
 */
const styles = StyleSheet.create({
  row: {
    marginHorizontal: 15,
    paddingVertical: 14,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  photo: { width: 76, height: 109, backgroundColor: colors.wash },
  veil: { backgroundColor: 'rgba(255, 255, 255, 0.5)' },
  button: { width: 75 },
});
