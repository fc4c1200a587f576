/*
 * Shows thumbnails of the products tagged on the photos, with the post's own product in front, and
 * draws nothing if there are none. It needn't be an observer: PostForm reads draft.photos while
 * drawing, and the draft replaces that array at each change.
 */
import { StyleSheet, View } from 'react-native';
import { getThumbnailUrl } from '@/common/products/ProductDetail';
import { colors, radius, space } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import type { Maybe } from '@/stores/records';
import type { DraftPhoto, TaggedProduct } from '../DraftPhoto';
import { getRelatedProducts, groupByKind } from '../postRules';
import { FormSection } from './FormSection';

interface Props {
  photos: readonly DraftPhoto[];
  /** What the post is about. It stands first. */
  lockProduct: Maybe<TaggedProduct>;
}

export function RelatedProducts({ photos, lockProduct }: Props) {
  const related = getRelatedProducts(photos, lockProduct);
  // Grouped by kind only when the post has no product of its own; with one, the list can't be
  // empty, and the section shows even before a photo is tagged.
  const products = lockProduct ? [lockProduct, ...related] : groupByKind(related);
  if (products.length === 0) return null;

  return (
    <FormSection icon={require('@/assets/images/community/hanger.svg')} title="关联单品">
      <View testID="related-products" style={styles.row}>
        {products.map((product) => (
          <AppImage
            key={product.id}
            source={{ uri: getThumbnailUrl(product) }}
            description={product.title ?? undefined}
            style={styles.photo}
          />
        ))}
      </View>
    </FormSection>
  );
}

const styles = StyleSheet.create({
  row: {
    paddingLeft: space.medium,
    paddingBottom: space.large,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: space.small,
  },
  photo: { width: 80, height: 120, borderRadius: radius.medium, backgroundColor: colors.wash },
});
