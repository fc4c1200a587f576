/*
 * Sets an item's photo beside its title and size, with the caller's children below. It serves both
 * the rating form and the page that shows a saved rating.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { space } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';
import { l10nForSize } from '@/stores/product/sizeNames';
import { ItemPhoto } from '../parts/ItemPhoto';
import { look } from '../parts/look';
import type { PicturedItem } from '../records';

/** The garment, and under it how often she wore it. */
export function ItemHeader({ item, children }: PropsWithChildren<{ item: PicturedItem }>) {
  // The texts take the width that the photo leaves, and the title is cut after two lines. Without
  // a `product_size` the size line is left out, while a missing title merely leaves its text
  // empty.
  return (
    <View style={styles.header}>
      <View style={[look.row, styles.item]}>
        <ItemPhoto item={item} size="header" />
        <View style={[look.grow, styles.texts]}>
          <Text numberOfLines={2} style={look.title}>
            {item.product?.title}
          </Text>
          {!!item.product_size && (
            <Text style={look.note}>{l10nForSize(item.product_size.size_abbreviation)}</Text>
          )}
        </View>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: space.medium, paddingVertical: 20 },
  item: { gap: 12 },
  texts: { gap: 6 },
});
