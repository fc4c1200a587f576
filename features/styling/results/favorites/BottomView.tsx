/*
 * Shows how many clothing and accessory slots are still free in the tote, with a badge for the
 * pieces already in it and a button to the cart screen. As an observer, the bar follows the tote
 * cart store.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, radius } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { BottomBar } from '@/common/ui/edges/BottomBar';
import { Text } from '@/common/ui/text/Text';
import { ToteBoxIcon } from '@/features/tote-cart/kit/ToteBoxIcon';
import { rootStores } from '@/stores';
import { CountBadge } from '../CountBadge';

/**
 * LookClosetDrawer subtracts this height to size its list, so the two must stay in step.
 */
export const BAR_HEIGHT = 62;

/** The free slots of her next tote, and the way to it. */
export const BottomView = observer(() => {
  const navigation = useNavigation();
  const { toteCart, nowClothingCount, nowAccessoryCount } = rootStores.toteCartStore;
  // With a limit of 3 and 1 piece held this gives 2. A missing cart counts as a limit of 0, and
  // the floor at 0 keeps -1 off the screen when 4 are held.
  const clothing = Math.max(0, (toteCart?.max_clothing_count ?? 0) - nowClothingCount);
  const accessories = Math.max(0, (toteCart?.max_accessory_count ?? 0) - nowAccessoryCount);

  // Push adds a cart screen even when the stack has one. The first push takes the focus from this
  // screen, so a second tap fails the check.
  function openCart() {
    // A double tap would open two.
    if (navigation.isFocused()) navigation.dispatch(StackActions.push('ShoppingCar'));
  }

  return (
    <BottomBar style={styles.bar}>
      <View style={styles.row}>
        <View>
          <ToteBoxIcon />
          <CountBadge count={nowClothingCount + nowAccessoryCount} />
        </View>
        <Text style={styles.slots}>{`剩余${clothing}个衣位和${accessories}个配饰位`}</Text>
        <Button title="去新衣箱下单" isBold style={styles.button} onPress={openCart} />
      </View>
    </BottomBar>
  );
});

const styles = StyleSheet.create({
  bar: {
    height: BAR_HEIGHT,
    paddingHorizontal: 20,
    paddingVertical: 9,
    backgroundColor: colors.white,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingLeft: 12,
    borderRadius: radius.small,
    boxShadow: '0 1px 8px rgba(0, 0, 0, 0.1)',
  },
  slots: { flex: 1, fontSize: fontSize.small, color: colors.textSoft },
  button: { width: 130, minWidth: 0, paddingHorizontal: 0 },
});
