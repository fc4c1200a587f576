/*
 * Lays gifts in a horizontal row, each with its price, its name and a pill that marks it as
 * received. Their number picks the shape of the tile and the style of the name together.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, fontSize, radius } from '@/common/theme';
import { scaleSize } from '@/common/ui/scaleSize';
import { LargePrice } from '@/common/ui/text/LargePrice';
import { Text } from '@/common/ui/text/Text';
import type { Recall } from '@/stores/customer/CustomerRecord';
import type { Member } from '@/stores/records';

/** Several gifts are tall tiles side by side; one alone lies flat. */
export function RecallGifts({ gifts }: { gifts: Member<Recall, 'customer_recall_gifts'>[] }) {
  // False for an empty list too, but then no tile is drawn and only the padding of the row is
  // left.
  const isSingle = gifts.length === 1;

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {gifts.map(({ name, price }, place) => (
        <View key={place} style={[styles.tile, isSingle ? styles.flat : styles.tall]}>
          <LargePrice sum={price} style={styles.currency} digitsStyle={styles.price} />
          <Text numberOfLines={1} style={[styles.name, isSingle && styles.wide]}>
            {name}
          </Text>
          <View style={styles.pill}>
            <Text style={styles.pillText}>已领取</Text>
          </View>
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * The row grows to fill the ScrollView, and the tiles share the room left over. Three tall tiles
 * need 3 × 104 + 2 × 8 + 2 × 16 = 360 scaled units and widen beyond that; more than fit will
 * scroll. A flat tile has no width of its own, so it stretches across, and `wide` gives its name
 * the space between price and pill.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 1, paddingHorizontal: scaleSize(16), gap: scaleSize(8) },
  tile: {
    flexGrow: 1,
    alignItems: 'center',
    borderRadius: radius.medium,
    backgroundColor: '#fff3e2',
  },
  tall: { width: scaleSize(104), height: 104, padding: 8, justifyContent: 'space-between' },
  flat: { height: 60, paddingHorizontal: 16, flexDirection: 'row', gap: 12 },
  currency: { fontSize: fontSize.body, fontWeight: '700', color: colors.accent },
  price: { fontSize: 28 },
  name: { fontSize: fontSize.small, color: '#8a5a2b' },
  wide: { flex: 1, fontSize: fontSize.body },
  pill: { paddingHorizontal: 12, borderRadius: 10, backgroundColor: '#f7d9b0' },
  pillText: { fontSize: 11, lineHeight: 20, color: '#8a5a2b' },
});
