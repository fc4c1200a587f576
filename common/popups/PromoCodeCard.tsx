/*
 * Draws a card for one promo code: a picture, a strip laid over it with the amount, the title and
 * the last day, then a button and a close button. The card keeps no state, and both presses go
 * straight to the callbacks, so whoever shows it must also take it away. The picture and the strip
 * are placed with the same scaleSize, which keeps the strip on its spot in the picture.
 */
import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/platform/clocks';
import type { PromoCode } from '@/stores/customer/CouponStore';
import { colors } from '../theme';
import { PopupCloseButton } from '../ui/buttons/PopupCloseButton';
import { Touchable } from '../ui/buttons/Touchable';
import { Backdrop } from '../ui/layers/Backdrop';
import { AppImage } from '../ui/pictures/AppImage';
import { scaleSize } from '../ui/scaleSize';
import { Text } from '../ui/text/Text';
import { priceText } from '../yuan';

interface Props {
  promoCode: PromoCode;
  onPress: () => void;
  onClose: () => void;
}

export function PromoCodeCard({ promoCode, onPress, onClose }: Props) {
  // Number() below lets the amount be text or a number. 999 keeps the large font and 1000 gets the
  // smaller one; text that is no number gives NaN, which fails the comparison and keeps the large
  // font too.
  const { title, discount_amount: amount, expiration_date: lastDay } = promoCode;
  return (
    <Backdrop>
      <View style={styles.column}>
        <AppImage
          source={require('@/assets/images/popup/alert_promo_code.webp')}
          style={styles.picture}
        />
        <View style={styles.strip}>
          <Text style={[styles.amount, Number(amount) >= 1000 && styles.longAmount]}>
            {!!priceText(amount) && <Text style={styles.currency}>¥</Text>}
            {amount}
          </Text>
          <View style={styles.terms}>
            <Text numberOfLines={1} style={styles.title}>
              {title}
            </Text>
            {!!lastDay && (
              <Text numberOfLines={1} style={styles.lastDay}>
                有效期至{formatDate(lastDay, 'YYYY年MM月DD日')}
              </Text>
            )}
          </View>
        </View>
        <Touchable style={styles.button} onPress={onPress}>
          <Text style={styles.buttonText}>立即开通</Text>
        </Touchable>
        <PopupCloseButton size={40} onPress={onClose} />
      </View>
    </Backdrop>
  );
}

/**
 * The strip is absolute, so it takes no room in the column and lies from 280 to 360 on a picture
 * 397 high. Picture, margin and button fill 397 + 20 + 48 = 465 of the column's 467, so a change
 * to one of them moves what follows.
 */
const styles = StyleSheet.create({
  column: { width: scaleSize(295), height: scaleSize(467), alignItems: 'center' },
  picture: { width: scaleSize(295), height: scaleSize(397) },
  strip: {
    position: 'absolute',
    top: scaleSize(280),
    width: scaleSize(240),
    height: scaleSize(80),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(12),
  },
  amount: { fontSize: scaleSize(34), fontWeight: '700', color: colors.accent },
  // Leaves room for the whole date.
  longAmount: { fontSize: scaleSize(28) },
  currency: { fontSize: scaleSize(14) },
  terms: { flexShrink: 1, gap: scaleSize(4) },
  title: { fontSize: scaleSize(15), fontWeight: '600', color: colors.text },
  lastDay: { fontSize: scaleSize(11), color: colors.textFaint },
  button: {
    width: '85%',
    height: scaleSize(48),
    marginTop: scaleSize(20),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(24),
    backgroundColor: colors.accent,
  },
  buttonText: { fontSize: scaleSize(16), fontWeight: '700', letterSpacing: 2, color: colors.white },
});
