/*
 * Shows her current plan above the change options: its name, and below it a white card with the
 * monthly price, the totes left and the days left.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, radius, space } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';
import { look } from '../../parts/look';
import type { CurrentPlan } from './ChangeRule';

export function CurrentPlanCard({ current }: { current: CurrentPlan }) {
  const plan = current.subscription_type;
  // Label, figure and unit of each column, from left to right. `as const` keeps them as tuples, so
  // each part has its own type when taken apart below. The label is also the React key and must be
  // unique. A missing figure is drawn as '-', while 0 stays 0, as `??` replaces only null and
  // undefined.
  const figures = [
    ['套餐价格', plan?.month_original_price, '元/月'],
    ['剩余衣箱', current.current_duration?.totes_left, '个'],
    ['剩余会员期', current.current_expired_after_days, '天'],
  ] as const;

  return (
    <View style={styles.block}>
      <Text style={styles.name}>当前套餐-{plan?.display_name_v2}套餐</Text>
      <View style={styles.card}>
        {figures.map(([label, figure, unit], place) => (
          <View key={label} style={[styles.column, place > 0 && styles.divided]}>
            <Text style={look.note}>{label}</Text>
            <Text style={styles.unit}>
              <Text style={[look.digits, styles.figure]}>{figure ?? '-'}</Text>
              {unit}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * `divided` goes to every column but the first, so three columns get two lines between them.
 */
const styles = StyleSheet.create({
  block: { gap: 14, paddingTop: 20, paddingHorizontal: space.medium },
  name: { fontSize: fontSize.title, fontWeight: '600', color: colors.white },
  card: {
    flexDirection: 'row',
    paddingVertical: 20,
    borderRadius: radius.large,
    backgroundColor: colors.white,
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.08)',
  },
  column: { flex: 1, alignItems: 'center', gap: 4 },
  divided: { borderLeftWidth: 1, borderColor: colors.line },
  unit: { fontSize: fontSize.small, color: colors.text },
  figure: { fontSize: 24 },
});
