/*
 * Draws the four steps of a tote's way as a bar with a column for each step, holding its name and
 * date. The position of the current status in STEPS decides both how far the bar is filled and
 * which names are greyed out.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';
import { formatDate } from '@/platform/clocks';
import type { CurrentTote } from '@/stores/orders/TotesStore';

/**
 * The order is the order of progress, and the length sets the scale of the bar. `as const` keeps
 * each `time` a literal, so that it can index the progress record.
 */
const STEPS = [
  { status: 'locked', header: '已下单', time: 'locked_at' },
  { status: 'shipped', header: '已发货', time: 'shipped_at' },
  { status: 'delivered', header: '已签收', time: 'delivered_at' },
  { status: 'scheduled_return', header: '还衣箱', time: 'schedule_returned_at' },
] as const;

export function ToteProgressTracker({ progress }: { progress: CurrentTote['progress_status'] }) {
  // An unknown or missing status gives -1. The share is then max(0, -0.5) / 4 = 0, an empty bar,
  // while the first name keeps its normal colour. For `shipped` it is 1.5 / 4, so 37.5%.
  const reached = STEPS.findIndex(({ status }) => status === progress?.status);
  // The bar ends over the middle of the step's column.
  const share = Math.max(0, reached + 0.5) / STEPS.length;

  return (
    <View>
      <View style={styles.bar}>
        <View style={[styles.filled, { width: `${share * 100}%` }]} />
      </View>
      <View style={styles.steps}>
        {STEPS.map(({ header, time }, step) => (
          <View key={header} style={styles.step}>
            <View style={styles.tick} />
            <Text style={[styles.header, step > Math.max(0, reached) && styles.ahead]}>
              {header}
            </Text>
            <Text style={styles.date}>{formatDate(progress?.[time], 'MM月DD日')}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * `step` needs `flex: 1`: the share assumes columns of equal width, and with other widths the bar
 * would miss their middles.
 */
const styles = StyleSheet.create({
  bar: { height: 8, borderRadius: 4, backgroundColor: colors.ground },
  filled: { height: 8, borderRadius: 4, backgroundColor: colors.accent },
  steps: { flexDirection: 'row', marginTop: 4 },
  step: { flex: 1, alignItems: 'center', gap: 3 },
  tick: { width: 1, height: 5, backgroundColor: '#d9d9d9' },
  header: { fontSize: fontSize.small, color: colors.text },
  ahead: { color: '#c4c4c4' },
  date: { fontSize: 10, color: colors.textFaint },
});
