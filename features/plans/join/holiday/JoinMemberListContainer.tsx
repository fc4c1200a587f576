/*
 * Sells holiday plans: the customer picks one from a list, sees what is left to pay after her
 * credit, and pays through the shared checkout. The offer supplies the plans and the credit; from
 * these and the chosen id everything on the page is derived on each render. The tap on the pay
 * button reckons the price again and hands the checkout a wish, which comes back in leadOn to
 * decide where she goes next.
 */
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { colors, fontSize } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { Line } from '@/common/ui/Line';
import { Awaited } from '@/common/ui/layers/Awaited';
import { PageFailure } from '@/common/ui/layers/PageFailure';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { getAdoptiveImageHeight } from '@/common/ui/pictures/getAdoptiveImageHeight';
import { usePictureSize } from '@/common/ui/pictures/usePictureSize';
import { scaleSize } from '@/common/ui/scaleSize';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { priceText } from '@/common/yuan';
import { rootStores } from '@/stores';
import { look } from '../../parts/look';
import { PlansAgreement } from '../../parts/PlansAgreement';
import { PurchaseCreditRow } from '../../parts/PurchaseCreditRow';
import { usePlanCheckout } from '../../usePlanCheckout';
import { leadNewMemberOn, leadRenewalOn } from '../afterPurchase';
import { type PlanWish, planFlow } from '../planFlows';
import { calculatingPrice } from './calculatingPrice';
import { HolidayPlanItem } from './HolidayPlanItem';
import { useHolidayOffer } from './useHolidayOffer';

/**
 * Both the width of the column and the base for the banner's height, so the two have to stay the
 * same.
 */
const WIDTH = scaleSize(335);

export default observer(function JoinMemberListContainer({
  navigation,
  route,
}: ScreenProps<'JoinMemberList'>) {
  const { offer, credit } = useHolidayOffer(route.params?.occasion_filter);
  const plans = offer.found;
  const [chosenId, setChosenId] = useState<string | null>(null);
  // The first plan is selected until she picks one, and again if the picked id is no longer in the
  // list.
  const plan = plans?.find(({ id }) => id === chosenId) ?? plans?.[0];
  // With a base price of 199 and a credit of 50 this gives 149 to pay and 50 used. The price is
  // null while either is unknown, and the bar then says that it is being worked out.
  const { price, creditUsed } = calculatingPrice(plan?.base_price, credit.shownPrice);
  const banner = usePictureSize(plan?.info_banner_url);
  const { checkout, payButton } = usePlanCheckout(navigation, 'plan', {
    leadOn({ what }) {
      // Taken from the wish and not from the store, which may call her a subscriber by now because
      // of this very purchase.
      if ((what as PlanWish).wasSubscriber) leadRenewalOn(navigation);
      else leadNewMemberOn(navigation, 'navigate');
    },
  });
  // Runs once, when the page appears, and closes a modal that was left open.
  useEffect(() => rootStores.modalStore.hide(), []);

  function pay() {
    if (!plan?.id) return;
    const { isSubscriber, owesTelephone } = rootStores.currentCustomerStore;
    // No payment starts without the telephone; she has to tap again after binding it.
    if (owesTelephone) return navigation.navigate('BindPhone', { isFromJionMemberList: true });
    // Fixed at the tap, while the store still describes her as she was before paying.
    const wasSubscriber = !!isSubscriber;
    const what = { planId: plan.id, wasSubscriber };
    // Reckoned from the credit seen at the tap, separately from the price of the same name that
    // the bar shows.
    const price = credit.reckon(() => calculatingPrice(plan.base_price, credit.seen).price);
    checkout.pay(planFlow, () => ({ what }), price, {
      alipayFirst: !wasSubscriber,
    });
  }

  const titled = { title: '购买度假套餐', hasBottomLine: false };
  // Both the credit and a plan are needed before anything is shown. A list that came back empty is
  // a failure with a retry, while a missing list or credit is still awaited.
  if (!credit.latest || !plan) {
    return (
      <TitledScreen {...titled}>
        {plans && !plan ? <PageFailure onRetry={offer.askAgain} /> : <Awaited answer={offer} />}
      </TitledScreen>
    );
  }

  // While a checkout is running the column takes no touches, so the selected plan can't change
  // under the payment. The credit row appears only for a credit above zero; a negative one is left
  // out here and counts as zero in the price.
  return (
    <TitledScreen {...titled}>
      <ScrollView>
        <View
          style={styles.column}
          collapsable={false}
          pointerEvents={checkout.isFree ? 'auto' : 'none'}
        >
          {plans?.map((item) => (
            <HolidayPlanItem
              key={item.id}
              plan={item}
              isSelected={item === plan}
              onPress={() => setChosenId(item.id)}
            />
          ))}
          {!!banner && (
            <AppImage
              source={{ uri: plan.info_banner_url }}
              style={{ height: getAdoptiveImageHeight(banner.width, banner.height, WIDTH) }}
            />
          )}
          {!!credit.shownPrice && credit.shownPrice > 0 && (
            <PurchaseCreditRow
              allAvailablePurchaseCredit={credit.shownPrice}
              availablePurchaseCredit={creditUsed}
            />
          )}
        </View>
        <PlansAgreement hasIcon name="《用户服务协议》" />
      </ScrollView>
      <View style={[look.row, styles.bar]}>
        <Line at="top" />
        <View style={styles.sum}>
          <Text style={styles.due}>
            应付
            {price === null ? (
              '计算中...'
            ) : (
              <Text style={[look.bold, look.red, styles.price]}>{priceText(price)}</Text>
            )}
          </Text>
          <Text style={[look.note, styles.days]}>有效期{plan.days_interval}天</Text>
        </View>
        <Button isBold title="立即支付" {...payButton} onPress={pay} />
      </View>
    </TitledScreen>
  );
});

/**
 * The top padding of 30 and the gap of 20 leave room for the ribbons, which rise 12 above their
 * cards.
 */
const styles = StyleSheet.create({
  column: { alignSelf: 'center', width: WIDTH, gap: 20, paddingTop: 30 },
  bar: {
    height: 50,
    paddingHorizontal: 20,
    paddingTop: StyleSheet.hairlineWidth,
  },
  sum: { flex: 1 },
  due: { fontSize: fontSize.body, color: colors.text },
  price: { fontSize: fontSize.title },
  days: { fontSize: 10 },
});
