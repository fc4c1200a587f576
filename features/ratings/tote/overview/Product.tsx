/*
 * Draws one rated garment as a row: photo, brand, title, size and price, then a button for its
 * rating. A second line with complaint tags appears when the item carries service feedback. It
 * holds no state; everything comes from the item, and the two callbacks leave navigation to the
 * parent. Only the photo opens the garment, while the button is for rating.
 */
import { StyleSheet, View } from 'react-native';
import { space } from '@/common/theme';
import { SmallButton } from '@/common/ui/buttons/SmallButton';
import { TagRow } from '@/common/ui/buttons/TagRow';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';
import { l10nForSize } from '@/stores/product/sizeNames';
import { ItemPhoto } from '../../parts/ItemPhoto';
import { look } from '../../parts/look';
import type { RatedItem } from '../../records';

interface Props {
  item: RatedItem;
  didSelectedItem(): void;
  ratingProduct(): void;
}

export function Product({ item, didSelectedItem, ratingProduct }: Props) {
  const { product, service_feedback: complaint } = item;
  // Returned items show the member price, all others the modified price of their transition. For
  // example, a returned item with member_price 199 and full_price 599 reads ¥199 followed by a
  // struck ¥599. Below, both are tested against null and not for truth, so a price of 0 still
  // prints as ¥0.
  const price =
    item.transition_state === 'returned'
      ? product?.member_price
      : item.transition_info?.modified_price;

  return (
    <View testID="rated-item" style={styles.item}>
      <View style={[look.row, styles.gapped]}>
        <Touchable onPress={didSelectedItem}>
          <ItemPhoto item={item} size="row" />
        </Touchable>
        <View style={[look.grow, styles.texts]}>
          <Text numberOfLines={1} style={look.title}>
            {product?.brand?.name}
          </Text>
          <Text numberOfLines={1} style={look.text}>
            {product?.title}
          </Text>
          <Text style={look.note}>{l10nForSize(item.product_size?.size_abbreviation)}</Text>
          <Text style={look.text}>
            {price != null && `¥${price}  `}
            {product?.full_price != null && (
              <Text style={[look.note, styles.struck]}>¥{product.full_price}</Text>
            )}
          </Text>
        </View>
        <SmallButton
          title={item.rating ? '查看评价' : '评价单品'}
          isRound
          look={item.rating ? 'plain' : 'accent'}
          onPress={ratingProduct}
        />
      </View>
      {!!complaint && (
        <View style={[look.row, styles.gapped]}>
          <Text style={look.text}>商品投诉</Text>
          <TagRow texts={complaint.quality_issues_human_names} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  item: { gap: 12, paddingHorizontal: space.medium, paddingVertical: 10 },
  gapped: { gap: 12 },
  texts: { gap: 4 },
  struck: { textDecorationLine: 'line-through' },
});
