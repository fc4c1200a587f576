/*
 * Sums up the ordered items in a heading, with their photos in a row that scrolls sideways.
 * Clothing comes before accessories in both. With no items at all it renders nothing.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { ToteSlotBadge } from '@/common/products/card/ToteSlotBadge';
import { colors, fontSize, space } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import type { CartItem } from '../kit/CartProduct';
import { slotsOf } from '../kit/slotPools';

interface Props {
  clothingItems: readonly CartItem[];
  accessoryItems: readonly CartItem[];
}

export function OrderItemsStrip({ clothingItems, accessoryItems }: Props) {
  // An empty list yields false, which filter removes before join could print it. Two clothes and
  // no accessory read "共2件衣服"; one accessory more makes it "共2件衣服，1件配饰".
  const counts = [
    clothingItems.length > 0 && `${clothingItems.length}件衣服`,
    accessoryItems.length > 0 && `${accessoryItems.length}件配饰`,
  ].filter(Boolean);
  if (counts.length === 0) return null;

  // An item without an id falls back to its place in the joined list as its key. One without a
  // product or photo still gets its frame, filled with the wash colour. The badge appears from two
  // slots upwards.
  return (
    <View>
      <Text style={styles.heading}>
        {'下单单品 '}
        <Text style={styles.count}>共{counts.join('，')}</Text>
      </Text>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {[...clothingItems, ...accessoryItems].map(({ id, product }, place) => (
          <AppImage
            key={id ?? place}
            source={{ uri: product?.catalogue_photos?.[0]?.medium_url }}
            description={product?.title ?? undefined}
            style={styles.photo}
          >
            {slotsOf(product) >= 2 && (
              <ToteSlotBadge
                slotNum={product?.tote_slot}
                type={product?.type}
                style={styles.badge}
              />
            )}
          </AppImage>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The side padding of the strip belongs to the scrolled content, so it moves along with the photos
 * instead of cutting them off at a margin.
 */
const styles = StyleSheet.create({
  heading: {
    margin: space.medium,
    marginTop: 20,
    fontSize: fontSize.large,
    fontWeight: '700',
    color: colors.text,
  },
  count: { fontSize: fontSize.small, fontWeight: '400', color: colors.textFaint },
  strip: { gap: space.small, paddingHorizontal: space.medium },
  photo: { width: scaleSize(95), height: scaleSize(138), backgroundColor: colors.wash },
  badge: { position: 'absolute', top: 6, left: 2 },
});
