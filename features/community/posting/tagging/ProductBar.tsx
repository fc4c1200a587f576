/*
 * Shows a row of product tiles from which she chooses what is tagged on the current photo. It
 * keeps no choice of its own: whether a tile is marked follows from the stickers passed in, and a
 * press only reports the product. The owner then adds or removes the sticker, and the new stickers
 * redraw the marks. With no products, a line of text takes the place of the row.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { guideTarget } from '@/common/guides/guideTargets';
import { getThumbnailUrl } from '@/common/products/ProductDetail';
import { colors, fontSize, radius } from '@/common/theme';
import { ChoiceMark } from '@/common/ui/buttons/ChoiceMark';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { touchSlop } from '@/platform/gestures/touchSlop';
import type { Maybe } from '@/stores/records';
import { FRAME_MARGIN } from '../../photos/post/photoFrame';
import type { DraftSticker, TaggedProduct } from '../DraftPhoto';

/**
 * The bar gets the stickers of one photo only, so the same product may be marked on one photo and
 * unmarked on the next.
 */
interface Props {
  /**
   * Ids must differ, as they are the keys of the tiles.
   */
  products: readonly TaggedProduct[];
  /** What the post is about. It can't be taken off a photo. */
  lockProduct: Maybe<TaggedProduct>;
  /** Those of the current photo. */
  stickers: readonly DraftSticker[];
  /**
   * Called for a tap either way, on a marked tile as on an unmarked one, so the owner has to tell
   * adding from removing.
   */
  didSelectedItem(product: TaggedProduct): void;
  /** Offers the search. */
  appendProduct?: () => void;
}

/** The products that she can put on the photo. */
export function ProductBar({ products, lockProduct, stickers, appendProduct, ...props }: Props) {
  function renderProduct(product: TaggedProduct) {
    // With no locked product this compares with undefined, and no tile is locked.
    const isLocked = product.id === lockProduct?.id;
    const isSelected = stickers.some((sticker) => sticker.product.id === product.id);

    // A locked tile ignores presses and has no choice mark, but still gets the coloured frame if
    // its product is on this photo.
    return (
      <Touchable
        key={product.id}
        role="checkbox"
        aria-checked={isSelected}
        aria-label={product.title ?? undefined}
        disabled={isLocked}
        style={styles.tile}
        onPress={() => props.didSelectedItem(product)}
      >
        <AppImage source={{ uri: getThumbnailUrl(product) }} style={styles.photo} />
        {isSelected && <View style={[StyleSheet.absoluteFill, styles.selected]} />}
        {!isLocked && <ChoiceMark isChosen={isSelected} style={styles.mark} />}
      </Touchable>
    );
  }

  // The link to the search stands in the head, outside the choice below, so it can be reached
  // while there are no products yet. Without `appendProduct` it isn't drawn.
  return (
    <View {...guideTarget('tagged products')} style={styles.bar}>
      <View style={styles.head}>
        <Text style={styles.title}>标记照片中搭配的单品</Text>
        {appendProduct && (
          <Touchable {...touchSlop(12)} style={styles.link} onPress={appendProduct}>
            <Text style={styles.linkText}>{'添加单品 '}</Text>
            <Icon name="chevron-right" size={12} color={colors.accent} />
          </Touchable>
        )}
      </View>
      {products.length === 0 ? (
        <Text style={styles.empty}>当前无可关联单品，赶快添加单品吧</Text>
      ) : (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.products}
          contentContainerStyle={styles.row}
        >
          {products.map(renderProduct)}
        </ScrollView>
      )}
    </View>
  );
}

/**
 * A tile has a fixed width and no height: its photo fills the height of the row. At the full 108
 * points a tile 72 wide has the proportions 2 to 3.
 */
const styles = StyleSheet.create({
  bar: { flex: 1, paddingBottom: 8 },
  head: { height: 44, marginHorizontal: FRAME_MARGIN, flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, fontSize: fontSize.body, fontWeight: '700', color: colors.text },
  link: { flexDirection: 'row', alignItems: 'center' },
  linkText: { fontSize: 13, color: colors.accent },
  empty: { marginTop: 32, fontSize: 13, textAlign: 'center', color: colors.textFaint },
  // The tiles are lower on a short screen.
  products: { maxHeight: 108 },
  row: { paddingHorizontal: FRAME_MARGIN, gap: 10 },
  tile: { width: 72 },
  photo: { flex: 1, borderRadius: radius.medium, backgroundColor: colors.wash },
  selected: {
    borderWidth: 1,
    borderRadius: radius.medium,
    borderColor: colors.accent,
    backgroundColor: 'rgba(232, 92, 64, 0.06)',
  },
  mark: { position: 'absolute', top: 4, right: 4 },
});
