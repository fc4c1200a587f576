/*
 * Shows a card with one count for each of ALL_TYPES and reports the type she taps through
 * onSelect. The counts are read as they stand in the stats passed in; nothing is fetched or added
 * up here.
 */
import { StyleSheet, View } from 'react-native';
import { ListTitle } from '@/common/products/filters/header/TitleRow';
import { colors, fontSize, radius, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';
import type { Maybe } from '@/stores/records';
import { ALL_TYPES, type ClosetType, TYPE_NAMES } from '../closetLists';
import type { PerfectClosetStats } from '../usePerfectClosetStats';

interface Props {
  perfectClosetStats: Maybe<PerfectClosetStats>;
  onSelect(type: ClosetType): void;
}

/**
 * Names the stats field for each type. A type new to ALL_TYPES needs an entry here, or its cell
 * would read an undefined field and show 0.
 */
const COUNTS = {
  all: 'product_count',
  clothing: 'clothing_count',
  accessory: 'accessory_count',
} as const;

export function PerfectClosetStatsCard({ perfectClosetStats: stats, onSelect }: Props) {
  // The first test covers stats that are still undefined, null stats, a missing total and a total
  // of 0; the second drops a negative total. With a product_count of 5 and no accessory_count the
  // card does show, and that cell reads 0.
  if (!stats?.product_count || stats.product_count < 0) return null;

  return (
    <View role="group" aria-label="满分单品" style={styles.block}>
      <ListTitle> 满分单品 </ListTitle>
      <View style={styles.card}>
        {ALL_TYPES.map((type, place) => (
          <Touchable
            key={type}
            style={[styles.cell, place > 0 && styles.ruled]}
            onPress={() => onSelect(type)}
          >
            <Text style={styles.count}>{stats[COUNTS[type]] ?? 0}</Text>
            <Text style={styles.caption}>{TYPE_NAMES[type]}</Text>
          </Touchable>
        ))}
      </View>
    </View>
  );
}

/** The width of the blank before the heading. */
const BLANK = 4;

/**
 * The heading starts with a blank, so the block's side padding is BLANK short of space.medium. The
 * card adds those 4 again as a margin and so keeps the full distance from the edges.
 */
const styles = StyleSheet.create({
  block: { paddingTop: 14, paddingBottom: 12, paddingHorizontal: space.medium - BLANK, gap: 12 },
  card: {
    marginHorizontal: BLANK,
    paddingVertical: space.medium,
    flexDirection: 'row',
    borderRadius: radius.large,
    backgroundColor: colors.white,
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.08)',
  },
  cell: { flex: 1, alignItems: 'center', gap: 2 },
  ruled: { borderLeftWidth: 1, borderLeftColor: colors.line },
  count: { fontSize: 22, lineHeight: 28, fontWeight: '700', color: colors.text },
  caption: { fontSize: fontSize.small, color: colors.textFaint },
});
