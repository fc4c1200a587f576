/*
 * Lists what makes up the price of the chosen plan, from the coupon down to the total. The amounts
 * come ready from the preview, the choice and the plan rules; nothing is summed here. Optional
 * rows vanish without a value, while the total keeps its row and shows a waiting text until the
 * final price is known.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { priceText } from '@/common/yuan';
import { rootStores } from '@/stores';
import type { Plan } from '../../Plan';
import { look } from '../../parts/look';
import { PriceRow } from '../../parts/PriceRow';
import { PurchaseCreditRow } from '../../parts/PurchaseCreditRow';
import type { PlanChoice } from '../PlanChoice';
import { describeCode, getNewcomerDiscount } from '../planRules';

interface Props {
  plan: Plan;
  /**
   * Pass the observable object itself: its fields are read inside the observers, which is what
   * makes them draw again on a change.
   */
  choice: PlanChoice;
  selectCoupon(): void;
}

export const PlanPriceSummary = observer(({ plan, choice, selectCoupon }: Props) => {
  const { preview } = plan;
  const credit = choice.allAvailablePurchaseCredit;
  // For example, a month card at 599 with a base price of 499.9 gives 99.1 when renewal isn't
  // chosen and no page is named, but 0 on the page 'renew_subscription'.
  const newcomerDiscount = getNewcomerDiscount(
    plan,
    choice.isSelectedChargeAfterEntrust,
    choice.buySubscriptionPage,
  );

  // A final price of 0 is a known price and is shown; only null or undefined mean that it is still
  // being worked out.
  return (
    <View style={[look.card, styles.card]}>
      <PlanCouponRow choice={choice} selectCoupon={selectCoupon} />
      {credit > 0 && (
        <PurchaseCreditRow
          allAvailablePurchaseCredit={credit}
          availablePurchaseCredit={preview?.cash_price}
        />
      )}
      {!!preview?.referral_coupon_hint && (
        <PriceRow label="好友邀请福利">已获得{preview.referral_coupon_hint}</PriceRow>
      )}
      {!!newcomerDiscount && (
        <PriceRow label="新人立减">
          <Text style={look.red}>-¥{newcomerDiscount}</Text>
        </PriceRow>
      )}
      <PriceRow label="总计">
        {preview?.final_price == null ? (
          '计算中...'
        ) : (
          <Text style={[look.bold, styles.total]}>{priceText(preview.final_price)}</Text>
        )}
      </PriceRow>
    </View>
  );
});

/**
 * An observer of its own, so that a change in the coupon store redraws this row without the whole
 * summary.
 */
const PlanCouponRow = observer(({ choice, selectCoupon }: Omit<Props, 'plan'>) => {
  const hasPlanCode = rootStores.couponStore.validPromoCodes.some(
    ({ type }) => type === 'MemberPromoCode',
  );
  // With no code in use, one MemberPromoCode in the store is enough to keep the row, so that she
  // can still reach the coupons.
  if (!choice.nowCoupon && !hasPlanCode) return null;
  const [text, amount] = describeCode(choice.nowCoupon, choice.availableCoupons.length);

  return (
    <Touchable testID="plan-code" onPress={selectCoupon}>
      <PriceRow
        label="优惠券"
        end={<Icon name="arrow-forward" size={14} color={colors.textFaint} />}
      >
        {text}
        <Text style={look.red}>{amount}</Text>
      </PriceRow>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  card: { paddingVertical: 12 },
  total: { fontSize: fontSize.large },
});
