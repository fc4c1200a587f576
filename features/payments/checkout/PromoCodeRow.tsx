/*
 * Shows the promo code line of a price summary, with either the discount or words that tell why
 * there is none. Before payment the whole row is a button with a chevron; afterwards the same
 * words stand in a plain view.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { colors } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { priceText, type Sum } from '@/common/yuan';
import type { Maybe } from '@/stores/records';
import type { Voucher } from '../kit/coupons/Voucher';
import { priceStyles } from './PriceLine';

interface Props {
  nowPromoCode?: Maybe<Voucher>;
  /** Undefined while it is awaited. */
  discount: Sum;
  /** How many codes she could use. */
  promoCodesNum: number;
  userPromoCode?(): void;
  /** It is paid: the row only tells. */
  isPayEnd?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  discountStyle?: StyleProp<TextStyle>;
}

export function PromoCodeRow(props: Props) {
  const { nowPromoCode, discount, promoCodesNum, userPromoCode, isPayEnd } = props;
  const style = [priceStyles.line, props.containerStyle];
  // The count appears from two codes on. With three codes, none in use and a known discount, the
  // row reads 有3张可用 and 未使用优惠券; with no codes it reads 无可用. While the discount is undefined
  // neither is claimed, as the answer may still bring a code.
  const words = (
    <>
      <Text style={priceStyles.label}>
        优惠券 {promoCodesNum > 1 && `（有${promoCodesNum}张可用）`}
      </Text>
      {nowPromoCode || isPayEnd || discount === undefined ? (
        <Text style={[priceStyles.value, priceStyles.accent, props.discountStyle]}>
          {priceText(discount, '-¥')}
        </Text>
      ) : (
        <Text style={priceStyles.saved}>{promoCodesNum ? '未使用优惠券' : '无可用'}</Text>
      )}
    </>
  );

  if (isPayEnd) return <View style={style}>{words}</View>;
  return (
    <Touchable style={style} onPress={userPromoCode}>
      {words}
      <Icon name="chevron-right" size={11} color={colors.textFaint} />
    </Touchable>
  );
}
