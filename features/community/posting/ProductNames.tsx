/*
 * Stacks a garment's brand, title and size, taking a whole posted item as its props. A missing
 * product leaves the first two lines blank, while a missing size drops the third line altogether.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';
import { l10nForSize } from '@/stores/product/sizeNames';
import type { PostedItem } from './DraftPhoto';

/** The middle of a product's row. */
export function ProductNames({ product, product_size }: PostedItem) {
  return (
    <View style={styles.names}>
      <Text numberOfLines={1} style={styles.brand}>
        {product?.brand?.name}
      </Text>
      <Text numberOfLines={1} style={styles.detail}>
        {product?.title}
      </Text>
      {product_size && (
        <Text style={styles.detail}>{l10nForSize(product_size.size_abbreviation)}</Text>
      )}
    </View>
  );
}

/**
 * `flex: 1` takes the width that the row's other parts leave, so long names are cut to one line
 * there.
 */
const styles = StyleSheet.create({
  names: { flex: 1, gap: 6 },
  brand: { fontSize: fontSize.body, fontWeight: '700', color: colors.text },
  detail: { fontSize: fontSize.small, color: colors.textSoft },
});
