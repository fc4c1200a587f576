/*
 * Lets her pick a promo code for a purchase, or none, and hands the choice to the screen that
 * opened this one. A tap on a card's radio only changes the local choice; the buttons below pass
 * it on through `onSelect` and go back.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { colors, space } from '@/common/theme';
import { ActionBar, ActionButton } from '@/common/ui/buttons/ActionBar';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { CouponCard } from '../kit/coupons/CouponCard';
import { CouponEmptyView } from '../kit/coupons/CouponEmptyView';
import { CouponTail } from '../kit/coupons/CouponTail';
import { isDisabled, type Voucher } from '../kit/coupons/Voucher';
import { listPromoCodes } from './listPromoCodes';

export default function UsePromoCodeContainer({ navigation, route }: ScreenProps<'UsePromoCode'>) {
  const { nowPromoCode, hideDiffAmount, onSelect } = route.params;
  // Listed once, on opening. With X in use, X and Y valid and Z invalid it gives X, Y, Z, with Z
  // disabled.
  const [codes] = useState(() => listPromoCodes(route.params));
  const [chosen, setChosen] = useState(nowPromoCode);
  // A ref changes at once, without waiting for a new drawing, so a quick second tap can't answer
  // or go back twice.
  const hasAnswered = useRef(false);

  function answer(code?: Voucher) {
    if (hasAnswered.current) return;
    hasAnswered.current = true;
    // A link can open this screen, but brings no function.
    onSelect?.(code);
    navigation.goBack();
  }

  // Disabled codes are shown without a radio, so they can't be chosen.
  const renderRadio = (code: Voucher) =>
    !isDisabled(code) && <CouponTail isUse item={code} nowPromoCode={chosen} onPress={setChosen} />;

  return (
    <TitledScreen title="使用优惠券">
      <ScrollView style={styles.page} contentContainerStyle={styles.cards}>
        {codes.map((code, place) => (
          <CouponCard
            key={place}
            item={code}
            hideDiffAmount={hideDiffAmount}
            renderTailContainer={renderRadio}
          />
        ))}
        {codes.length === 0 && <CouponEmptyView content="暂无可用优惠券" />}
      </ScrollView>
      {chosen && (
        <ActionBar>
          <ActionButton isOutlined title="不使用优惠券" onPress={() => answer()} />
          <ActionButton title="确定使用" onPress={() => answer(chosen)} />
        </ActionBar>
      )}
    </TitledScreen>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.wash },
  cards: { paddingBottom: space.medium },
});
