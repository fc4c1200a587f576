/*
 * Shows the advisor invitation as a picture popup, and on a tap runs the WeChat request, reports
 * her answer and passes the outcome on to its own dialog. The modal store's content key,
 * remembered from the first render, tells after the wait whether this popup is still the one on
 * show.
 */
import { useEffect, useState } from 'react';
import { settings } from '@/platform/settings';
import { rootStores } from '@/stores';
import { AnalyticsTracker } from '../analytics/AnalyticsTracker';
import type { AppNavigation } from '../navigation/AppNavigation';
import { PicturePopup } from '../ui/layers/PicturePopup';
import { useCloseModal } from '../ui/layers/useCloseModal';
import { requestAdvisorMessage } from './requestAdvisorMessage';
import { showAdvisorOutcome } from './showAdvisorOutcome';
import { type AdvisorChannel, WechatAdvisorContactChannels } from './WechatAdvisorContactChannels';

const INVITATION = {
  source: { uri: `${settings.staticOrigin}/pages/advisor/popup.webp` },
  sizes: { box: 330, width: 270, height: 296, tapArea: 80 },
  unCompress: true,
  useRNImage: true,
};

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
  // The initialiser runs once, so this stays the key of this popup even when the store has moved
  // on to other content.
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
      // A failure of WeChat matches neither branch: it sends no event here, but its outcome is
      // still shown.
      AnalyticsTracker.onEvent({ id: 'buy_page_popup_tips_fail', label: '支付页弹窗提示（拒绝）' });
    }
    // She may have closed the popup while the request was under way, or another may have taken its
    // place. The outcome must not cover that, so it is dropped.
    if (modalStore.contentKey !== ownKey) return;
    showAdvisorOutcome(outcome, () => navigation.navigate('WechatAdvisor', { channel }));
  }

  return (
    <PicturePopup {...INVITATION} label="添加时尚顾问" onPress={accept} onClose={() => close()} />
  );
}
