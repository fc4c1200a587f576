/*
 * Draws the box icon that opens the tote cart, with a badge on its corner. As an observer it
 * redraws when the entry flag or the cart it reads from the stores changes. A tap first runs the
 * caller's onPress, if there is one, and then navigates.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { colors } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';
import { touchSlop } from '@/platform/gestures/touchSlop';
import { rootStores } from '@/stores';
import { ToteBoxIcon } from './ToteBoxIcon';

interface Props {
  navigation: Pick<AppNavigation, 'navigate'>;
  style?: StyleProp<ViewStyle>;
  /** Runs before the cart opens. */
  onPress?(): void;
}

/** The way to the tote cart, for those who may use it. The badge counts items, not slots. */
export const ToteCartButton = observer(({ navigation, style, onPress }: Props) => {
  const { currentCustomerStore, toteCartStore } = rootStores;
  // An empty View stands in for the button, so the parent's layout still has a child in this
  // place; it doesn't take the caller's style.
  if (!currentCustomerStore.displayCartEntry) return <View />;

  // Without a cart there is no badge at all, while an empty cart shows a 0 on the faint colour.
  const { toteCart } = toteCartStore;
  // A missing list counts as 0, so two garments and no accessory list give 2.
  const count = (toteCart?.clothing_items?.length ?? 0) + (toteCart?.accessory_items?.length ?? 0);

  function goToteCart() {
    onPress?.();
    navigation.navigate('ShoppingCar');
  }

  return (
    <Touchable aria-label="新衣箱" {...touchSlop(20)} style={style} onPress={goToteCart}>
      <View style={styles.icon}>
        <ToteBoxIcon />
        {toteCart && (
          <View style={[styles.badge, count === 0 && styles.none]}>
            <Text style={styles.count}>{count}</Text>
          </View>
        )}
      </View>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  icon: { width: 20, height: 20 },
  badge: {
    position: 'absolute',
    top: -6,
    left: 12,
    minWidth: 15,
    height: 15,
    paddingHorizontal: 3,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 7.5,
    borderWidth: 1,
    borderColor: colors.white,
    backgroundColor: colors.accent,
  },
  none: { backgroundColor: colors.textFaint },
  count: { fontSize: 9, lineHeight: 12, fontWeight: '600', color: colors.white },
});
