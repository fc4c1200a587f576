/*
 * Draws two sections of the product page: the brief with title and prices, and the details with
 * material photos and the brand. Both are plain functions of the loaded detail, without state or
 * requests, so they change when the page hands them another product. What the detail lacks is left
 * out or left blank.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, radius, space } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { priceText } from '@/common/yuan';
import type { Maybe } from '@/stores/records';
import { toteLook } from '../parts/toteLook';
import type { ProductDetail } from './TopPager';

/**
 * `price` is passed in apart from the detail because it belongs to the tote product; `full_price`
 * belongs to the product itself. Later styles win in the arrays, so the price keeps the title's
 * weight and line height but takes its own size and colour.
 */
export function ProductBrief({ detail, price }: { detail: ProductDetail; price: Maybe<number> }) {
  return (
    <View style={styles.brief}>
      <View style={toteLook.fill}>
        <Text style={styles.title}>{detail.title}</Text>
        <Text style={toteLook.note}>{detail.brand?.name}</Text>
      </View>
      <View style={styles.prices}>
        <Text style={[styles.title, styles.price]}>{priceText(price)}</Text>
        <Text style={[toteLook.fullPrice, styles.fullPrice]}>{priceText(detail.full_price)}</Text>
      </View>
    </View>
  );
}

/**
 * Without photos the heading stands alone, and without a brand its row is dropped. Photos are
 * keyed by their place, so the same address may occur twice in the list.
 */
export function ProductDetails({
  detail: { product_material_photos, brand },
}: {
  detail: ProductDetail;
}) {
  return (
    <View style={styles.details}>
      <Text style={styles.title}>特色/材质介绍</Text>
      {product_material_photos?.map(({ image_url }, place) => (
        <AppImage key={place} source={{ uri: image_url }} style={styles.material} />
      ))}
      {brand && (
        <View style={[toteLook.row, styles.brand]}>
          <AppImage source={{ uri: brand.logo_url }} style={styles.logo} />
          <Text style={styles.title}>{brand.name}</Text>
        </View>
      )}
    </View>
  );
}

/**
 * A photo is 343 wide because the page pads its content by 16 on each side: 343 + 2 * 16 = 375,
 * all put through `scaleSize`. Change that padding and this width has to follow. The size is
 * fixed, so the layout does not jump when a photo arrives.
 */
const styles = StyleSheet.create({
  brief: { flexDirection: 'row', gap: space.medium, paddingVertical: space.medium },
  title: { fontSize: fontSize.large, lineHeight: 26, fontWeight: '700', color: colors.text },
  prices: { alignItems: 'flex-end' },
  price: { fontSize: fontSize.title, color: colors.accent },
  fullPrice: { fontSize: fontSize.small, lineHeight: 18 },
  details: { gap: 12, paddingVertical: space.medium, borderTopWidth: 1, borderColor: colors.line },
  material: { width: scaleSize(343), height: scaleSize(514), backgroundColor: colors.wash },
  brand: { gap: 12, marginTop: space.medium },
  logo: { width: scaleSize(47), height: scaleSize(47), borderRadius: radius.medium },
});
