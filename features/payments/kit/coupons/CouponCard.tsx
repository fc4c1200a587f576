/*
 * Lays out one voucher: its worth on the left, title and dates in the middle, and whatever the
 * caller renders on the right. A stub below a perforation holds the missing amount and the rules,
 * and is left out when there is neither. What it says comes from the helpers in `Voucher`, so the
 * card itself only decides where things go and what turns grey.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, radius, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { DashedLine } from '@/common/ui/DashedLine';
import { Text } from '@/common/ui/text/Text';
import { getDateLine, getShortfall, getWorth, isDisabled, type Voucher } from './Voucher';

/**
 * Generic, so that the callbacks get back the caller's own type and not just a `Voucher`.
 */
interface Props<Item> {
  item: Item;
  /**
   * Without it the card is a plain `View` and takes no taps.
   */
  onPress?(item: Item): void;
  renderTailContainer?(item: Item): ReactNode;
  /**
   * Leaves out the line that says how much more she has to buy.
   */
  hideDiffAmount?: boolean;
}

/** A promo code or a slot coupon. It lies on `colors.wash`, which shows through its perforation. */
export function CouponCard<Item extends Voucher>(props: Props<Item>) {
  const { item, onPress, renderTailContainer, hideDiffAmount } = props;
  // False for a usable voucher, which style lists skip. It stands last in each list, so that its
  // colour wins over the text's own.
  const grey = isDisabled(item) && styles.grey;
  // The worth comes in three parts so that `before` and `after` can be set smaller than the figure
  // between them.
  const { before, figure, after, condition } = getWorth(item);
  const dateLine = getDateLine(item);
  const shortfall = getShortfall(item);
  // Missing rules count as none, so the checks below need only the length.
  const rules = item.rules ?? [];
  const Card = onPress ? Touchable : View;

  // `accessible={false}` keeps the card from becoming one single element for screen readers, which
  // would hide a button or radio in its tail.
  return (
    <Card
      accessible={false}
      testID="coupon-card"
      style={styles.card}
      onPress={onPress && (() => onPress(item))}
    >
      <View style={styles.face}>
        <View style={styles.worth}>
          <Text style={[styles.figure, grey]}>
            <Text style={styles.unit}>{before}</Text>
            {figure}
            <Text style={styles.unit}>{after}</Text>
          </Text>
          {!!condition && <Text style={[styles.condition, grey]}>{condition}</Text>}
        </View>
        <View style={styles.explanation}>
          <Text numberOfLines={2} style={[styles.title, grey]}>
            {item.title}
            {!!item.sub_title && (
              <Text style={[styles.subTitle, grey]}>{`  ${item.sub_title}`}</Text>
            )}
          </Text>
          {!!dateLine && <Text style={[styles.small, grey]}>{dateLine}</Text>}
        </View>
        {renderTailContainer?.(item)}
      </View>
      {(rules.length > 0 || !!shortfall) && (
        <View style={styles.stub}>
          <View style={styles.perforation}>
            <View style={styles.hole} />
            <DashedLine lineWidth={1} color={colors.line} style={styles.dashes} />
            <View style={styles.hole} />
          </View>
          {!!shortfall && !hideDiffAmount && (
            <Text style={[styles.small, styles.shortfall]}>
              再买<Text style={styles.accent}>{shortfall.amount}元</Text>
              {shortfall.goods}可用该券
            </Text>
          )}
          {rules.length > 0 && (
            <View style={styles.rules}>
              <Text style={[styles.small, grey]}>使用须知:</Text>
              <Text style={[styles.small, styles.ruleLines, grey]}>{rules.join('\n')}</Text>
            </View>
          )}
        </View>
      )}
    </Card>
  );
}

/**
 * The diameter of the holes at both ends of the perforation. The negative margin there undoes the
 * stub's padding and adds half a hole, 6, so each hole's centre lies on the card's edge. The
 * card's `overflow: 'hidden'` cuts off the outer half, which leaves a notch; without it, whole
 * circles would stick out.
 */
const HOLE = 12;

/**
 * The worth has a fixed width of 98, so titles start at the same place on every card, and the
 * explanation takes what the tail leaves. Figure and condition have their own accent colour, which
 * `grey` replaces on a disabled voucher.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: 12,
    marginHorizontal: space.medium,
    borderRadius: radius.large,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  face: { minHeight: 88, flexDirection: 'row', alignItems: 'center' },
  worth: { width: 98, alignItems: 'center', paddingHorizontal: 4 },
  figure: {
    alignSelf: 'stretch',
    fontSize: 28,
    fontWeight: '600',
    color: colors.accent,
    textAlign: 'center',
  },
  unit: { fontSize: fontSize.body },
  condition: { fontSize: 11, color: colors.accent, textAlign: 'center' },
  explanation: { flex: 1, gap: 6, paddingVertical: 12, paddingRight: 4 },
  title: { fontSize: 15, fontWeight: '600', color: colors.text },
  subTitle: { fontSize: fontSize.small, fontWeight: '400', color: colors.textSoft },
  small: { fontSize: 11, lineHeight: 17, color: colors.textFaint },
  stub: { gap: 2, paddingHorizontal: space.medium, paddingBottom: 10 },
  perforation: {
    marginHorizontal: -space.medium - HOLE / 2,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
  },
  hole: { width: HOLE, height: HOLE, borderRadius: HOLE / 2, backgroundColor: colors.wash },
  dashes: { flex: 1 },
  shortfall: { color: colors.textSoft },
  accent: { color: colors.accent },
  rules: { flexDirection: 'row', gap: 6 },
  ruleLines: { flex: 1 },
  grey: { color: '#bdbdbd' },
});
