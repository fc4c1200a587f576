/*
 * Draws a commission order as a card: a kind label in the corner, the commission, the people
 * involved, two lines of facts and a foldable part with further rows. The texts are prepared by
 * getOrderSummary and getOrderRows, so this code only arranges them and hides some that are empty.
 * The mode goes to both and also decides whether the amount is marked as expected. A separate
 * plain card covers income from the outside shop.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, radius, space } from '@/common/theme';
import { Avatar } from '@/common/ui/pictures/Avatar';
import { Text } from '@/common/ui/text/Text';
import { fenText } from '@/common/yuan';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import { Chip } from '../../parts/Chip';
import { FoldFoot } from '../../parts/FoldFoot';
import type { CommissionOrder } from '../../records';
import { DetailRows } from '../DetailRows';
import { getOrderRows, getOrderSummary, type OrderMode } from './describeOrder';

export const SalesmanOrderCard = observer(
  ({ order, mode }: { order: CommissionOrder; mode: OrderMode }) => {
    // The customer store is passed in during an observer's render, so observable fields read from
    // it there redraw the card when they change.
    const summary = getOrderSummary(order, mode, rootStores.currentCustomerStore);
    // The !! before the optional texts turns an empty string into false; otherwise a bare string
    // could end up directly inside a View, where React Native wants text only within Text.
    return (
      <View style={styles.card}>
        <View style={styles.corner}>
          <Text style={styles.kind}>{summary.kind}</Text>
        </View>
        <View style={styles.summary}>
          <Text style={styles.expected}>
            {mode === 'pending' && '预计:'}
            <Text style={styles.commission}>{summary.commission}</Text>
          </Text>
          <View style={styles.line}>
            <Avatar url={summary.avatar} size={32} />
            <View style={styles.person}>
              <Text numberOfLines={1} style={styles.name}>
                {summary.name}
              </Text>
              {!!summary.memberTelephone && (
                <Text style={styles.fact}>{summary.memberTelephone}</Text>
              )}
            </View>
            <Chip text={summary.pendingText} />
          </View>
          {!!summary.customerName && (
            <Text numberOfLines={1} style={styles.fact}>
              {summary.customerName}
            </Text>
          )}
          <Facts left={summary.telephone} right={summary.turnover} />
          <Facts left={summary.time} right={summary.ratio} />
        </View>
        <FoldFoot>
          <View style={styles.details}>
            <DetailRows rows={getOrderRows(order, mode)} isCompact />
          </View>
        </FoldFoot>
      </View>
    );
  },
);

/**
 * Both texts are drawn even when empty, because the line spreads its children apart: with the left
 * one left out, the right one would move to the left edge.
 */
const Facts = ({ left, right }: { left: string; right: string }) => (
  <View style={styles.line}>
    <Text style={styles.fact}>{left}</Text>
    <Text style={styles.fact}>{right}</Text>
  </View>
);

/** The outside shop tells only the amount. */
export function YouzanCommission({ amount }: { amount: Maybe<number> }) {
  // The plus sign is passed to fenText as its second argument, marking the amount as income.
  return (
    <View style={[styles.card, styles.line, styles.plain]}>
      <Text style={styles.name}>有赞平台佣金</Text>
      <Text style={styles.commission}>{fenText(amount, '+')}</Text>
    </View>
  );
}

/**
 * Shared by the card and its corner label. The card does not clip its children, so the label must
 * round its own top left corner by the same radius or it would stick out.
 */
const RADIUS = radius.large;

/**
 * The corner label is positioned absolutely and takes no room, which lets the right-aligned
 * commission start at the same height beside it.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: 12,
    marginBottom: space.medium,
    borderRadius: RADIUS,
    backgroundColor: colors.white,
  },
  plain: { padding: space.medium },
  corner: {
    position: 'absolute',
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderTopLeftRadius: RADIUS,
    borderBottomRightRadius: RADIUS,
    backgroundColor: colors.tint,
  },
  kind: { fontSize: 11, color: colors.accent },
  summary: { paddingVertical: 12, paddingHorizontal: space.medium, gap: space.small },
  expected: { fontSize: fontSize.small, color: colors.textFaint, textAlign: 'right' },
  commission: { fontSize: fontSize.large, fontWeight: '700', color: colors.highlight },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.small,
  },
  person: { flex: 1 },
  name: { fontSize: fontSize.body, fontWeight: '700', color: colors.text },
  fact: { fontSize: fontSize.small, color: colors.textSoft },
  details: {
    marginHorizontal: space.medium,
    marginBottom: 12,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: radius.medium,
    backgroundColor: colors.wash,
  },
});
