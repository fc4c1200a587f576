/*
 * Draws the bar under the cart: a tick for all lines, the total with its discount, and one button
 * that orders or, in manage mode, deletes. It keeps no state of its own. While rendering it reads
 * the visit and the mall store, and being an observer it draws again when an observable value it
 * has read changes. Both taps go back to the visit, and the button calls the same submit in either
 * mode, so the visit has to tell the two apart.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, radius, space } from '@/common/theme';
import { ChoiceMark } from '@/common/ui/buttons/ChoiceMark';
import { fadesWhole, pale } from '@/common/ui/buttons/pale';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { BottomBar } from '@/common/ui/edges/BottomBar';
import { Line } from '@/common/ui/Line';
import { Spinner } from '@/common/ui/motion/Spinner';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { priceText } from '@/common/yuan';
import { rootStores } from '@/stores';
import type { CartVisit } from './CartVisit';
import { getCountText, getDiscountAmount } from './cartRules';

export const MallCartBottomBar = observer(({ cart }: { cart: CartVisit }) => {
  const { isManage, isOrdering, pricing, hasTickedAll: hasAll } = cart;
  // This count settles three things below: the number in the title, whether a price is shown at
  // all, and whether the button can be pressed.
  const count = cart.countedLines.length;
  const preview = pricing.shown?.preview_mall_order;
  const discount = getDiscountAmount(preview);
  // Without a preview this comes out as "不包含运费" too, which nobody has confirmed by then. That is
  // why the note is drawn only when there is a preview and something is counted.
  const shipping = preview?.shipping_fee_discount?.contain_flag ? '包含运费' : '不包含运费';
  // A chosen gift counts as one more piece: three counted lines and a gift give "结算 (4)". With no
  // line counted the bracket is left out, gift or not.
  const title =
    (isManage ? '删除' : '结算') + getCountText(count, !!rootStores.mallStore.selectedGiftId);
  // The pricing may still hold the sum of an earlier choice, so with nothing counted 0 is shown in
  // its place.
  const total = priceText(count > 0 ? pricing.shownPrice : 0);

  // Prices and button are one touch area, disabled with nothing counted or while an order is under
  // way. Only the first case turns the button pale; the second shows the spinner.
  return (
    <BottomBar style={styles.bar}>
      <Line at="top" />
      <Touchable
        role="checkbox"
        aria-checked={hasAll}
        style={styles.all}
        onPress={() => cart.toggleAll()}
      >
        <ChoiceMark isChosen={hasAll} />
        <Text style={styles.text}>全选</Text>
      </Touchable>
      <Touchable
        aria-label={title}
        // Android would go on saying a sum that is only left out.
        aria-valuetext={isManage ? '' : total}
        disabled={count === 0 || isOrdering}
        style={styles.submit}
        onPress={() => cart.submit()}
      >
        {!isManage && (
          <View style={styles.prices}>
            <View style={styles.sum}>
              {count > 0 && preview && <Text style={styles.note}>{shipping}</Text>}
              <Text style={styles.text}>
                总计: <Text style={styles.total}>{total}</Text>
              </Text>
            </View>
            {discount !== 0 && <Text style={styles.note}>共优惠 ¥{discount}</Text>}
          </View>
        )}
        <View {...fadesWhole} collapsable={false} style={[styles.button, count === 0 && pale]}>
          <Text style={styles.title}>{title}</Text>
          {isOrdering && (
            <Spinner type="circle" size={14} color={colors.white} style={styles.spinner} />
          )}
        </View>
      </Touchable>
    </BottomBar>
  );
});

/**
 * The spinner is 14 wide and the button's gap is 6, so its right margin of -20 cancels both.
 */
const styles = StyleSheet.create({
  bar: {
    height: 60,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: StyleSheet.hairlineWidth,
    backgroundColor: colors.white,
  },
  all: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingLeft: 14, paddingRight: 6 },
  submit: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    paddingRight: 12,
  },
  prices: { flexShrink: 1, alignItems: 'flex-end', gap: 2 },
  sum: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'flex-end',
    columnGap: 3,
  },
  text: { fontSize: 13, color: colors.text },
  note: { fontSize: 10, color: colors.textFaint },
  total: { fontSize: 15, fontWeight: '700', color: colors.accent },
  button: {
    width: scaleSize(106),
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderRadius: radius.small,
    backgroundColor: colors.accent,
  },
  // It takes no room, so that the title stays.
  spinner: { marginRight: -20 },
  title: { fontSize: fontSize.body, fontWeight: '700', color: colors.white },
});
