/*
 * Draws a section's title with one of three states below it. With products, the subtitle stands
 * beside the title. With none and none awaited, a card explains the empty section. While products
 * may still come, the title stands alone, so the card doesn't flash up before the first page.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, radius, space } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';
import type { SectionKind } from './layOutJustInStock';

/**
 * Keyed by section kind, so a new `SectionKind` needs its texts here before the heading can
 * destructure them.
 */
const TEXTS = {
  customer_product: { title: '收藏返架', subtitle: '你喜欢的单品，当前可租用' },
  hot_rental: { title: '热租返架', subtitle: '大家都在关注，快抢先下单' },
};

interface Props {
  kind: SectionKind;
  hasProducts: boolean;
  /** Products for this section may yet come. */
  isAwaited: boolean;
}

export function JustInStockHeading({ kind, hasProducts, isAwaited }: Props) {
  const { title, subtitle } = TEXTS[kind];
  return (
    <View style={styles.heading}>
      <View style={styles.titleRow}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {hasProducts && <Text style={styles.note}>{subtitle}</Text>}
      </View>
      {!hasProducts && !isAwaited && (
        <View style={styles.card}>
          <Text style={styles.nothing}>暂无收藏待返架</Text>
          <Text style={styles.note}>将喜欢的商品加入收藏，当返架时会出现在这里</Text>
        </View>
      )}
    </View>
  );
}

/**
 * The title and the note align on their baselines, since their font sizes differ.
 */
const styles = StyleSheet.create({
  heading: { flex: 1, paddingTop: space.large, paddingHorizontal: space.medium },
  titleRow: { flexDirection: 'row', alignItems: 'baseline', gap: space.small, paddingBottom: 2 },
  title: { fontSize: fontSize.title, fontWeight: '700', color: colors.text },
  note: { fontSize: fontSize.small, color: colors.textFaint },
  card: {
    alignItems: 'center',
    gap: space.small,
    marginTop: 11,
    paddingVertical: 36,
    borderRadius: radius.medium,
    backgroundColor: colors.white,
  },
  nothing: { fontSize: fontSize.body, fontWeight: '500', color: colors.textSoft },
});
