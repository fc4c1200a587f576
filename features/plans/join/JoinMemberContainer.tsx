import { when } from 'mobx';
import { observer } from 'mobx-react';
import { useCallback, useEffect, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import { useEvent } from '@/common/events/useEvent';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useRenewal } from '@/common/requests/useRenewal';
import { useSignInChange } from '@/common/signIn/useSignInChange';
import { PageFailure } from '@/common/ui/layers/PageFailure';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { useReturn } from '@/common/useReturn';
import { useLatest } from '@/platform/useLatest';
import { rootStores } from '@/stores';
import { usePlanCheckout } from '../usePlanCheckout';
import { leadNewMemberOn, leadRenewalOn } from './afterPurchase';
import { describeWish } from './describeWish';
import { PlanChoice } from './PlanChoice';
import { PlansBody } from './page/PlansBody';
import { WaitingPlans } from './page/WaitingPlans';
import { type PlanWish, planFlow, renewalFlow } from './planFlows';
import type { WantedPlan } from './planRules';
import { useExitPopup } from './useExitPopup';
import { useRenewalQuiz } from './useRenewalQuiz';
import { useRestWhilePaying } from './useRestWhilePaying';

export default observer(function JoinMemberContainer({
  navigation,
  route: { params },
}: ScreenProps<'JoinMember'>) {
  const [choice] = useState(() => new PlanChoice());
  const latestParams = useLatest(params);
  const quizUrl = useRenewalQuiz();
  const { checkout, payButton } = usePlanCheckout(navigation, 'plan', {
    coverText: choice.isSelectedChargeAfterEntrust ? '正在处理续费' : undefined,
    leadOn({ flow, what }) {
      if (!(what as PlanWish).wasSubscriber) leadNewMemberOn(navigation, 'replace');
      else if (flow === renewalFlow.name) leadRenewalOn(navigation);
      else leadRenewalOn(navigation, latestParams.current, quizUrl.current);
    },
    onUnpaid({ reason }) {
      // Her code may be used up, and a contract brings other prices.
      if (reason === 'refused' || reason === 'failed') reload();
    },
  });
  useExitPopup(navigation, checkout);

  const { ids, nowCoupon } = params ?? {};
  const load = useCallback(
    (wanted?: WantedPlan) => {
      const uri = SERVICE_TYPES.common.WEBPAGE_MIGRATION;
      choice.load(() => navigation.replace('WebPage', { uri }), wanted);
    },
    [choice, navigation],
  );
  useEffect(() => load({ ids, nowCoupon }), [load, ids, nowCoupon]);
  useEffect(() => choice.close, [choice]);
  useEvent('planOffered', (wanted) => {
    navigation.setParams(wanted);
    load(wanted);
  });
  useEvent('planChanged', () => load({}));

  /** The same plan, with the code that is offered for it now. */
  const reload = () => load(choice.nowPlan ? { ids: [choice.nowPlan.id] } : undefined);
  useRestWhilePaying(navigation, choice, checkout.isConfirmed, reload);

  /** What she has chosen stays, and so does a price that she has confirmed. */
  const loadAgain = () => checkout.isConfirmed || load();
  useEvent('planTermsChanged', loadAgain);
  useReturn(loadAgain);
  // A visitor is told neither of her codes nor of her own plan.
  useSignInChange({ onSignIn: loadAgain });
  useRenewal(loadAgain);

  function pay(isUnion: boolean) {
    if (!checkout.isFree) return;
    // She can have only one of them, and taps what she wants.
    if (isUnion && choice.isSelectedChargeAfterEntrust) choice.toggleAutoRenew();
    const { nowPlan: tapped, isSelectedChargeAfterEntrust: isAutoRenew } = choice;
    const { isSubscriber, owesTelephone } = rootStores.currentCustomerStore;
    if (!isAutoRenew && owesTelephone) return navigation.navigate('BindPhone');

    let report: PlanWish['report'];
    function describe() {
      const { nowPlan, isSelectedChargeAfterEntrust } = choice;
      // Another may have taken its place while the price was on its way.
      if (nowPlan?.id !== tapped?.id || isSelectedChargeAfterEntrust !== isAutoRenew)
        return undefined;
      const what = describeWish(choice, isUnion);
      // Her credit may come later, which makes it no other purchase.
      report ??= what?.report;
      return what ? { what: { ...what, report } } : undefined;
    }
    const price = choice.getPrice(isUnion);
    // Plans that are on their way may bring her another code.
    const askAgain = () => when(() => !choice.isLoading);
    const lastLook = { read: () => choice.nowPlan?.id, askAgain };
    if (isAutoRenew) checkout.pay(renewalFlow, describe, price, { isChosen: true, lastLook });
    else {
      const onChoose = choice.reportIntent;
      checkout.pay(planFlow, describe, price, { alipayFirst: !isSubscriber, onChoose, lastLook });
    }
  }

  const selectCoupon = () =>
    navigation.push('UseCoupon', {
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
      {choice.nowPlan ? (
        <PlansBody
          choice={choice}
          isFree={checkout.isFree}
          payButton={payButton}
          selectCoupon={selectCoupon}
          onClickPayButton={() => pay(false)}
          onClickPayUnionMember={() => pay(true)}
          onClickChangeSubscriptionType={changePlan}
        />
      ) : choice.isLoading ? (
        <WaitingPlans />
      ) : (
        <PageFailure onRetry={() => load()} />
      )}
    </TitledScreen>
  );
});
