/*
 * Draws a wrapping row of small labels: the fixed quality label first if it is asked for, then the
 * product's own tags in the order given. Missing colours fall back to the theme.
 */
import { StyleSheet, View } from 'react-native';
import type { ProductDetail } from '@/common/products/ProductDetail';
import { colors, radius } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';
import type { Maybe } from '@/stores/records';

interface Props {
  /** Undefined while the product is being loaded: their room is kept. */
  tags: Maybe<ProductDetail['tags']>;
  showQualityTag?: boolean;
}

export function ProductTags({ tags, showQualityTag }: Props) {
  // Undefined means still loading, so an empty row of height 20 is kept. Null or an empty list
  // means there are no tags, and the row goes away. With the quality label the row shows in every
  // case.
  if (!showQualityTag && tags !== undefined && !tags?.length) return null;
  // Tags are keyed by place, since nothing here promises that their titles differ. An empty colour
  // string falls back like a null one.
  return (
    <View style={styles.row}>
      {showQualityTag && (
        <View style={[styles.tag, styles.quality]}>
          <AppImage
            source={require('@/assets/images/product/quality_assurance.svg')}
            description=""
            style={styles.shield}
          />
          <Text style={[styles.text, styles.qualityText]}>正品保证</Text>
        </View>
      )}
      {tags?.map(({ title, bg_color, font_color }, place) => (
        <View key={place} style={[styles.tag, { backgroundColor: bg_color || colors.wash }]}>
          <Text style={[styles.text, { color: font_color || colors.textSoft }]}>{title}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 20, flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginTop: 6 },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingHorizontal: 6,
    borderRadius: radius.small,
  },
  text: { fontSize: 11, lineHeight: 20 },
  quality: { backgroundColor: '#eaf3fc' },
  qualityText: { color: '#4a86c5' },
  shield: { width: 12, height: 12 },
});
