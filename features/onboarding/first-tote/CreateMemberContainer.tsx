/*
 * Shows the success page after a membership step and sends the member on. The route's type picks
 * the wording: a renewal only leads back, while 'customView' and the default page both lead to the
 * first tote.
 */
import { observer } from 'mobx-react';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useBackKey } from '@/common/useBackKey';
import { rootStores } from '@/stores';
import { MemberSuccessView } from './MemberSuccessView';

const PAID = require('@/assets/images/onboarding/joined.svg');
const TOTE = require('@/assets/images/onboarding/styled_tote.svg');

function CreateMemberContainer({ navigation, route }: ScreenProps<'CreateMember'>) {
  const { type, onboardingTote } = route.params ?? {};
  // The handler does nothing, so the back key starts no navigation from here and the page's button
  // is the way on.
  useBackKey(() => {});

  // With onboardingTote the name is confirmed first, and the flag travels along because that
  // screen uses it to decide how to leave. Otherwise the stack is emptied before ToteFirst opens,
  // so going back from there does not lead to this page again.
  const startFirstTote = () => {
    if (onboardingTote) return navigation.replace('ConfirmName', { onboardingTote });
    navigation.popToTop();
    navigation.navigate('ToteFirst');
  };

  if (type === 'renew') {
    // The plan screen under this one closes too.
    const leave = () => navigation.pop(2);
    return <MemberSuccessView picture={PAID} title="续费成功" button="返回" onPress={leave} />;
  }
  if (type === 'customView') {
    // A missing subscription or a null count is shown as 0 days.
    const days = rootStores.currentCustomerStore.subscription?.remain_additional_days ?? 0;
    return (
      <MemberSuccessView
        picture={PAID}
        title="成功加入米沃衣箱"
        message={`会员期从首个衣箱寄出或\n ${days}天后开始计算`}
        button="开启时尚之旅"
        onPress={startFirstTote}
      />
    );
  }
  return (
    <MemberSuccessView
      picture={TOTE}
      title="亲爱的 米沃衣箱 会员"
      message={'终于等到你，让我们开启第一个\n衣箱，体验美衣美饰无限换穿吧'}
      button="前往衣箱"
      onPress={startFirstTote}
    />
  );
}

export default observer(CreateMemberContainer);
