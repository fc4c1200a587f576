import { useEffect, useState } from 'react';
import { rootStores } from '@/stores';
import { AnalyticsTracker } from '../analytics/AnalyticsTracker';
import type { AppNavigation } from '../navigation/AppNavigation';
import { useCloseModal } from '../ui/layers/useCloseModal';
import { AskSendWeChatSubscribeModal } from './AskSendWeChatSubscribeModal';
import { requestAdvisorMessage } from './requestAdvisorMessage';
import { showAdvisorOutcome } from './showAdvisorOutcome';
import { type AdvisorChannel, WechatAdvisorContactChannels } from './WechatAdvisorContactChannels';

interface Props {
  navigation: AppNavigation;
  channel?: AdvisorChannel;
}

/** Invites her to add the advisor, and gives way to the outcome. For the modal layer. */
export function WechatSubscribeMessageModal({
  navigation,
  channel = WechatAdvisorContactChannels.default_page,
}: Props) {
  const { modalStore } = rootStores;
  const [ownKey] = useState(() => modalStore.contentKey);
  const close = useCloseModal();

  useEffect(() => {
    AnalyticsTracker.onEvent({
      id: 'advisor_button_viewable',
      label: '添加时尚顾问入口显示',
      attributes: { channel },
    });
  }, [channel]);

  async function accept() {
    const outcome = await requestAdvisorMessage(channel, { reportsWeChatScene: true });
    // Without settings the invitation stays, and she can try again.
    if (!outcome || outcome.kind === 'noSettings') return;

    if (outcome.kind === 'consented') {
      AnalyticsTracker.onEvent({
        id: 'buy_page_popup_tips_success',
        label: '支付页弹窗提示（成功）',
      });
    } else if (outcome.kind === 'declined') {
      AnalyticsTracker.onEvent({ id: 'buy_page_popup_tips_fail', label: '支付页弹窗提示（拒绝）' });
    }
    if (modalStore.contentKey !== ownKey) return;
    showAdvisorOutcome(outcome, () => navigation.navigate('WechatAdvisor', { channel }));
  }

  return (
    <AskSendWeChatSubscribeModal onClose={() => close()} handleClickWechatSubscribe={accept} />
  );
}
