import { observer } from 'mobx-react';
import { useCallback, useEffect, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import { useEvent } from '@/common/events/useEvent';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { PageFailure } from '@/common/ui/layers/PageFailure';
import { PageSpinner } from '@/common/ui/motion/PageSpinner';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { useLatest } from '@/platform/useLatest';
import { rootStores } from '@/stores';
import { usePayingScreen } from '../usePayingScreen';
import { leadNewMemberOn, leadRenewalOn } from './afterPurchase';
import { describeOrder } from './describeOrder';
import { PlanChoice } from './PlanChoice';
import { PlanPurchase } from './PlanPurchase';
import { PlansBody } from './page/PlansBody';
import { useExitPopup } from './useExitPopup';
import { useRenewalQuiz } from './useRenewalQuiz';

export default observer(function JoinMemberContainer({
  navigation,
  route: { params },
}: ScreenProps<'JoinMember'>) {
  const [choice] = useState(() => new PlanChoice());
  const latestParams = useLatest(params);
  const quizUrl = useRenewalQuiz();
  const purchase = usePayingScreen(
    () =>
      new PlanPurchase({
        toBindPhone: () => navigation.navigate('BindPhone'),
        afterPayment(buyer) {
          if (buyer.isFirstTimeSubscription) leadNewMemberOn(navigation, 'replace');
          else leadRenewalOn(navigation, latestParams.current, quizUrl.current);
        },
        afterContractCharge: () => leadRenewalOn(navigation),
      }),
  );
  useExitPopup(navigation, purchase);

  const { ids, nowCoupon } = params ?? {};
  const load = useCallback(() => {
    const uri = SERVICE_TYPES.common.WEBPAGE_MIGRATION;
    choice.load({ ids, nowCoupon }, () => navigation.replace('WebPage', { uri }));
  }, [choice, navigation, ids, nowCoupon]);
  useEffect(load, [load]);
  useEffect(choice.loadCredit, []);
  useEffect(() => choice.close, [choice]);
  useEvent('planTermsChanged', load);
  useEvent('planOffered', (wanted) => {
    navigation.setParams(wanted);
    // Where that changes the parameters, their own load follows and takes this one's place.
    load();
  });

  function pay(isUnion: boolean) {
    const order = describeOrder(choice, isUnion);
    if (order) purchase.pay(order);
  }

  const selectCoupon = () =>
    navigation.navigate('UseCoupon', {
      onSelect: choice.chooseCode,
      subscriptionTypeId: { subscription_type_id: choice.nowPlan?.id },
      currentCoupon: choice.nowCoupon,
      couponList: choice.availableCoupons,
    });

  function changePlan() {
    const { state, btn_tips } = choice.canChangeSubscriptionType ?? {};
    if (state === 'show_change') navigation.navigate('ChangeMember');
    else if (btn_tips) rootStores.appStore.showToastWithOpacity(btn_tips);
  }

  return (
    <TitledScreen title="会员支付" hasBottomLine={false}>
      {choice.isLoading ? (
        <PageSpinner size={80} />
      ) : !choice.nowPlan ? (
        <PageFailure onRetry={load} />
      ) : (
        <PlansBody
          choice={choice}
          payment={purchase.payment}
          selectCoupon={selectCoupon}
          onClickPayButton={() => pay(false)}
          onClickPayUnionMember={() => pay(true)}
          onClickChangeSubscriptionType={changePlan}
        />
      )}
    </TitledScreen>
  );
});
