/*
 * Draws a strip offering the coupons for one kind of slot, with a button that uses one or takes it
 * back. Whether a coupon is in use is read from the cart and not kept here, so the text, colour,
 * label and action turn together when the cart changes.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { colors, fontSize, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Spinner } from '@/common/ui/motion/Spinner';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Icon } from '@/common/ui/pictures/Icon';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import { isChanging } from '../kit/changeCart';
import type { SlotKind } from '../kit/slotPools';
import { removeCoupon } from './cartEdits';
import { getCouponText } from './cartTexts';

/**
 * The coupon type that goes with each slot kind. The same keys also form the cart's field names
 * below.
 */
const COUPON_TYPES = { clothing: 'ClothingCoupon', accessory: 'AccessoryCoupon' };

interface Props {
  kind: SlotKind;
  navigation: AppNavigation;
}

export const CartCoupon = observer(({ kind, navigation }: Props) => {
  const { couponStore, toteCartStore } = rootStores;
  const coupons = couponStore.validCoupons.filter(({ type }) => type === COUPON_TYPES[kind]);
  // For `clothing` this reads `clothing_customer_coupon`. Without a cart it is undefined and
  // counts as not used.
  const used = toteCartStore.toteCart?.[`${kind}_customer_coupon`];
  // The first coupon of this kind is the one handed to `UseCoupon`; with none, there is no strip.
  const [currentCoupon] = coupons;
  if (!currentCoupon) return null;

  // Taking back happens in place, through `removeCoupon`. Using opens another screen, which is
  // told the kind as a flag: `isClothing` is false for accessories.
  function onPress() {
    if (used) return removeCoupon(kind);
    const isClothing = kind === 'clothing';
    navigation.push('UseCoupon', { isClothing, isCoupon: true, currentCoupon });
  }

  const color = used ? colors.textFaint : colors.accent;
  // The key given to `isChanging` includes the kind, so a change to the clothing coupon puts the
  // spinner in that strip and not in the accessory one.
  return (
    <AppImage
      source={require('@/assets/images/tote_cart/coupon_strip.svg')}
      description=""
      resizeMode="stretch"
      style={styles.strip}
    >
      <Text numberOfLines={1} style={[styles.text, styles.offer]}>
        {getCouponText(kind, used, coupons)}
      </Text>
      <Touchable style={styles.button} onPress={onPress}>
        {isChanging(`coupon ${kind}`) ? (
          <Spinner type="circle" size={16} color={color} />
        ) : (
          <>
            <Text style={[styles.text, { color }]}>{used ? '取消使用' : '立即使用'}</Text>
            <Icon name="arrow-forward" size={13} color={color} />
          </>
        )}
      </Touchable>
    </AppImage>
  );
});

const styles = StyleSheet.create({
  strip: { height: 40, marginTop: 12, flexDirection: 'row', alignItems: 'center' },
  text: { fontSize: fontSize.small, color: colors.textSoft },
  offer: { flex: 1, marginLeft: space.medium },
  button: {
    width: scaleSize(89),
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
