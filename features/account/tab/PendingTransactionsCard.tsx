/*
 * Draws a card with a head and a box, in one of two versions chosen by isSubscriber. A subscriber
 * gets "MORE" with an arrow in the head and a text about order details; anyone else gets the
 * offer's text with a bordered label under it.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { cardStyle } from './cardStyle';

/** The members' offer, without actions. No screen places it at present. */
export const PendingTransactionsCard = observer(
  ({ currentCustomerStore }: { currentCustomerStore: { isSubscriber: boolean } }) => {
    // Read from the store object inside the observer, so the card itself redraws when the flag
    // changes. Passed as a plain boolean, it would need the parent to redraw. The prop's type asks
    // for this one flag, so a small object will do in place of the whole store.
    const { isSubscriber } = currentCustomerStore;
    return (
      <View style={styles.card}>
        <View style={styles.head}>
          <Text style={styles.title}>会员特惠</Text>
          <Text style={[styles.faint, styles.wide]}>PREFERENTIAL</Text>
          {isSubscriber && <Text style={styles.faint}>MORE</Text>}
          {isSubscriber && <Icon name="arrow-forward" size={14} color={colors.textFaint} />}
        </View>
        <View style={styles.box}>
          <Text style={styles.text}>{isSubscriber ? '订单详情' : '喜欢衣服，特惠留下'}</Text>
          {!isSubscriber && <Text style={styles.more}>了解更多</Text>}
        </View>
      </View>
    );
  },
);

/**
 * The style wide takes up the free width of the head and so pushes "MORE" and the arrow to the
 * right edge. In card, the spread comes first so that the padding given here wins.
 */
const styles = StyleSheet.create({
  card: { ...cardStyle, padding: space.medium, gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center' },
  title: { fontSize: 15, fontWeight: '600', color: colors.text },
  faint: { fontSize: 10, color: colors.textFaint },
  wide: { flex: 1, marginLeft: space.small },
  box: { padding: space.medium, alignItems: 'center', gap: 12, backgroundColor: colors.wash },
  text: { fontSize: fontSize.body, color: colors.textSoft },
  more: {
    paddingHorizontal: space.medium,
    paddingVertical: 6,
    borderWidth: 1,
    fontSize: fontSize.small,
    color: colors.text,
  },
});
