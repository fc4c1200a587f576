/*
 * Draws one group of plans as a radio card with a name, a monthly price and a small tag. The
 * group's first plan stands for all of it, while `chosen` tells what is picked inside the group,
 * and its mere presence marks the card as selected. The tag's text comes from getPriceTag, which
 * is given both.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, radius, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { DESIGN_WIDTH, scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import type { Plan } from '../../Plan';
import { look } from '../../parts/look';
import { getPriceTag } from '../planRules';

interface Props {
  /** The first of its group. */
  plan: Plan;
  /** On the selected card: what she has chosen of its group. */
  chosen?: { plan: Plan; isAutoRenew: boolean };
  /**
   * How many cards share the row, this one included; it decides the width and the layout.
   */
  groupCount: number;
  /**
   * Called only from a card that isn't selected yet.
   */
  onChoose(plan: Plan): void;
}

export function PlanCard({ plan, chosen, groupCount, onChoose }: Props) {
  const isAlone = groupCount === 1;
  const tag = getPriceTag(plan, chosen);
  // A lone card fills the design width less both margins; two cards get 165 each, three or more
  // 109, scaled to the screen.
  const shape = isAlone ? styles.alone : { width: scaleSize(groupCount === 2 ? 165 : 109) };

  // A press on the selected card does nothing: onChoose(plan) would put the group's first plan in
  // place of another variant already chosen. An empty tag keeps its 18 points of height beside
  // other cards, so that the prices stay level, and is taken out only when the card is alone.
  return (
    <Touchable
      role="radio"
      aria-checked={!!chosen}
      style={[styles.card, shape, chosen && look.chosen]}
      onPress={() => chosen || onChoose(plan)}
    >
      <Text numberOfLines={1} style={[styles.name, chosen && look.bold]}>
        {plan.display_name_v2}套餐
      </Text>
      <View style={styles.prices}>
        <Text style={[styles.unit, chosen && look.red]}>
          <Text style={[look.digits, styles.price]}>{plan.original_price ?? '-'}</Text>元/月
        </Text>
        <View
          collapsable={false}
          style={[styles.tag, !!tag && chosen && styles.redTag, !tag && isAlone && styles.gone]}
        >
          <Text numberOfLines={1} style={[styles.tagText, chosen && styles.white]}>
            {tag}
          </Text>
        </View>
      </View>
    </Touchable>
  );
}

/**
 * `alone` comes after `card` in the style array, so its height of 80 replaces 116 and its padding
 * of 20 replaces 4.
 */
const styles = StyleSheet.create({
  card: {
    height: 116,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 4,
    borderRadius: radius.large,
    borderWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  alone: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    width: scaleSize(DESIGN_WIDTH) - 2 * space.medium,
    height: 80,
    paddingHorizontal: 20,
  },
  name: { flexShrink: 1, fontSize: fontSize.body, color: colors.textSoft },
  prices: { alignItems: 'center', gap: 2 },
  unit: { fontSize: fontSize.small, color: colors.text },
  price: { fontSize: scaleSize(28, { maxLock: true }) },
  tag: { height: 18, justifyContent: 'center', paddingHorizontal: 8, borderRadius: 9 },
  redTag: { backgroundColor: colors.accent },
  gone: { display: 'none' },
  tagText: { fontSize: 11, color: colors.textFaint },
  white: { color: colors.white },
});
