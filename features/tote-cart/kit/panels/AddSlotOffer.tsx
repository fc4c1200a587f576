/*
 * Offers more slots of the kind that the product takes, as long as `canBuySlotsFor` allows it for
 * this product and the cart store. The tap goes to `addSlot`; the offer itself changes nothing.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, radius, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';
import { touchSlop } from '@/platform/gestures/touchSlop';
import { rootStores } from '@/stores';
import type { CartProduct } from '../CartProduct';
import { kindOf, SLOT_NAMES } from '../slotPools';
import { canBuySlotsFor } from './swapChoice';

interface Props {
  currentProduct: CartProduct;
  /**
   * The text tells her that the slot is settled when she orders, so this should not charge her on
   * the spot.
   */
  addSlot(): void;
}

/**
 * Whatever observable state `canBuySlotsFor` reads from the cart store is tracked, so the offer
 * can come and go without new props.
 */
export const AddSlotOffer = observer(({ currentProduct, addSlot }: Props) => {
  if (!canBuySlotsFor(currentProduct, rootStores.toteCartStore)) return null;
  // One name fills both the text and the button, so the two can't disagree about the kind of slot.
  const slot = SLOT_NAMES[kindOf(currentProduct)];
  return (
    <View style={styles.offer}>
      <Text style={styles.text}>
        {slot}不够？可加购{slot}，下单时再结算
      </Text>
      <Touchable {...touchSlop(8)} style={styles.button} onPress={addSlot}>
        <Text style={styles.title}>加购{slot}</Text>
      </Touchable>
    </View>
  );
});

const styles = StyleSheet.create({
  offer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    marginHorizontal: space.medium,
    marginBottom: space.medium,
    paddingHorizontal: 10,
    paddingVertical: space.small,
    borderRadius: radius.small,
    backgroundColor: colors.tint,
  },
  text: { flex: 1, fontSize: fontSize.small, color: colors.textSoft },
  button: {
    height: 26,
    paddingHorizontal: 10,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 13,
    borderColor: colors.accent,
  },
  title: { fontSize: fontSize.small, color: colors.accent },
});
