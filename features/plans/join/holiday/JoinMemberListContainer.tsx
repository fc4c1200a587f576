import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { colors, fontSize } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { PageFailure } from '@/common/ui/layers/PageFailure';
import { PageSpinner } from '@/common/ui/motion/PageSpinner';
import { Spinner } from '@/common/ui/motion/Spinner';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { getAdoptiveImageHeight } from '@/common/ui/pictures/getAdoptiveImageHeight';
import { usePictureSize } from '@/common/ui/pictures/usePictureSize';
import { scaleSize } from '@/common/ui/scaleSize';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import { look } from '../../parts/look';
import { PlansAgreement } from '../../parts/PlansAgreement';
import { PurchaseCreditRow } from '../../parts/PurchaseCreditRow';
import { usePayingScreen } from '../../usePayingScreen';
import { leadNewMemberOn, leadRenewalOn } from '../afterPurchase';
import { PlanPurchase } from '../PlanPurchase';
import { calculatingPrice } from './calculatingPrice';
import { HolidayPlanItem } from './HolidayPlanItem';
import { useHolidayOffer } from './useHolidayOffer';

const WIDTH = scaleSize(335);

export default observer(function JoinMemberListContainer({
  navigation,
  route,
}: ScreenProps<'JoinMemberList'>) {
  const { offer, reload } = useHolidayOffer(route.params?.occasion_filter);
  const [chosenId, setChosenId] = useState<string | null>(null);
  const plan = offer?.plans.find(({ id }) => id === chosenId) ?? offer?.plans[0];
  const { price, creditUsed } = calculatingPrice(plan?.base_price, offer?.credit ?? 0);
  const banner = usePictureSize(plan?.info_banner_url);
  const purchase = usePayingScreen(
    () =>
      new PlanPurchase({
        toBindPhone: () => navigation.navigate('BindPhone', { isFromJionMemberList: true }),
        afterPayment: (buyer) =>
          buyer.isFirstTimeSubscription
            ? leadNewMemberOn(navigation, 'navigate')
            : leadRenewalOn(navigation),
      }),
  );
  const { isFree, isBusy } = purchase.payment;
  useEffect(() => rootStores.modalStore.hide(), []);

  function pay() {
    if (plan?.id && price !== null) purchase.pay({ planId: plan.id, price });
  }

  const titled = { title: '购买度假套餐', hasBottomLine: false };
  if (!offer || !plan) {
    return (
      <TitledScreen {...titled}>
        {offer ? <PageFailure onRetry={reload} /> : <PageSpinner />}
      </TitledScreen>
    );
  }

  return (
    <TitledScreen {...titled}>
      <ScrollView>
        <View style={styles.column} pointerEvents={isFree ? 'auto' : 'none'}>
          {offer.plans.map((item) => (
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
          {offer.credit > 0 && (
            <PurchaseCreditRow
              allAvailablePurchaseCredit={offer.credit}
              availablePurchaseCredit={creditUsed}
            />
          )}
        </View>
        <PlansAgreement hasIcon name="《用户服务协议》" />
      </ScrollView>
      <View style={[look.row, styles.bar]}>
        <View style={styles.sum}>
          <Text style={styles.due}>
            应付<Text style={[look.bold, look.red, styles.price]}>￥{price}</Text>
          </Text>
          <Text style={[look.note, styles.days]}>有效期{plan.days_interval}天</Text>
        </View>
        <Button
          isBold
          title="立即支付"
          disabled={isBusy}
          before={isBusy && <Spinner type="circle" size={14} color={colors.white} />}
          onPress={pay}
        />
      </View>
    </TitledScreen>
  );
});

const styles = StyleSheet.create({
  column: { alignSelf: 'center', width: WIDTH, gap: 20, paddingTop: 30 },
  bar: {
    height: 50,
    paddingHorizontal: 20,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  sum: { flex: 1 },
  due: { fontSize: fontSize.body, color: colors.text },
  price: { fontSize: fontSize.title },
  days: { fontSize: 10 },
});
