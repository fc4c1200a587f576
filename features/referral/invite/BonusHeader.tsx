/*
 * Draws the head of the bonus list: the balance in large type, the earned and used totals side by
 * side, and a heading for the movements that follow. It holds no state and works from three
 * amounts alone.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { sumYuan } from '@/common/yuan';
import type { Maybe } from '@/stores/records';
import { Figure } from '../parts/Figure';
import { Halves } from '../parts/Halves';

/** In yuan. */
export interface BonusAmounts {
  /**
   * Shown as the balance, or as 0 when missing.
   */
  available?: Maybe<number>;
  spent?: Maybe<number>;
  /**
   * Not shown by itself, but counted in the earned total.
   */
  expired?: Maybe<number>;
}

/**
 * The earned total isn't passed in but summed from all three parts, since credit that was spent or
 * has expired was earned as well: 30 available, 50 spent and 20 expired make 100.
 */
export function BonusHeader({ available, spent, expired }: BonusAmounts) {
  return (
    <View style={styles.header}>
      <View style={styles.balance}>
        <Text style={styles.caption}>余额(元)</Text>
        <Figure value={available ?? 0} size={44} color={colors.highlight} />
      </View>
      <Halves
        style={styles.totals}
        left={
          <Figure value={sumYuan(spent, expired, available)} size={16} caption="累计获得(元)" />
        }
        right={<Figure value={spent ?? 0} size={16} caption="已使用(元)" />}
      />
      <View style={styles.heading}>
        <View style={styles.line} />
        <Text style={styles.title}>奖励金明细</Text>
        <View style={styles.line} />
      </View>
      <Text style={styles.use}>奖励金可用于续费或购买服饰，可累计使用</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingBottom: scaleSize(38), alignItems: 'center' },
  balance: { height: scaleSize(142), alignItems: 'center', justifyContent: 'center', gap: 4 },
  caption: { fontSize: fontSize.body, color: colors.textSoft },
  totals: { height: scaleSize(58), backgroundColor: colors.wash },
  heading: { marginTop: 32, flexDirection: 'row', alignItems: 'center', gap: 12 },
  line: { width: 40, height: 1, backgroundColor: colors.line },
  title: { fontSize: fontSize.large, fontWeight: '700', color: colors.text },
  use: { marginTop: space.small, fontSize: fontSize.small, color: colors.textFaint },
});
