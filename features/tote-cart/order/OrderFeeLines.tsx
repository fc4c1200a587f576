/*
 * Shows what the order costs and, under that, notes on delivery. getFeeLines turns the preview and
 * the balance into pairs of a label and an amount, and Highlights draws the pieces of each amount.
 * The notes don't depend on isPriced, so they stay readable while a new price is awaited.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { Line } from '@/common/ui/Line';
import { Text } from '@/common/ui/text/Text';
import type { Maybe } from '@/stores/records';
import { Highlights } from './Highlights';
import { getFeeLines, type OrderPreview } from './orderPreview';

interface Props {
  preview: Maybe<OrderPreview>;
  /** While the next price is awaited, the lines only keep their room. */
  isPriced: boolean;
  balance: number;
  /**
   * Null, undefined or an empty list drops the whole block, with its rule and heading.
   */
  tips: Maybe<readonly string[]>;
}

/**
 * The label is the key of its row, so getFeeLines must not return the same label twice. With
 * collapsable={false} each row stays a native view of its own, where React Native might otherwise
 * flatten it.
 */
export function OrderFeeLines({ preview, isPriced, balance, tips }: Props) {
  return (
    <View style={styles.block}>
      {getFeeLines(preview, balance).map(([left, right]) => (
        <View key={left} collapsable={false} style={[styles.line, !isPriced && styles.outdated]}>
          <Text style={styles.label}>{left}</Text>
          <Text style={styles.amount}>
            <Highlights pieces={right} />
          </Text>
        </View>
      ))}
      {!!tips?.length && (
        <View style={styles.notes}>
          <Line at="top" />
          <Text style={styles.heading}>配送说明</Text>
          {tips.map((tip, place) => (
            <Text key={place} style={styles.tip}>
              {tip}
            </Text>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * The amount takes all the width that its label leaves and aligns right, so the sums end at one
 * edge.
 */
const styles = StyleSheet.create({
  block: { padding: space.medium, paddingTop: 12 },
  line: { flexDirection: 'row', gap: space.medium, paddingVertical: 9 },
  outdated: { opacity: 0 },
  label: { fontSize: fontSize.body, color: colors.textSoft },
  amount: { flex: 1, fontSize: fontSize.body, color: colors.text, textAlign: 'right' },
  notes: {
    gap: 4,
    marginTop: 12,
    paddingTop: space.medium + StyleSheet.hairlineWidth,
  },
  heading: { marginBottom: 4, fontSize: fontSize.body, fontWeight: '600', color: colors.text },
  tip: { fontSize: fontSize.small, lineHeight: 19, color: colors.textFaint },
});
