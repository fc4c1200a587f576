import { observable, runInAction } from 'mobx';
import { SERVICE_TYPES } from '@/api';
import { type SubscribeRequest, weChat } from '@/platform/sdk/weChat';
import { rootStores } from '@/stores';
import { AnalyticsTracker } from '../analytics/AnalyticsTracker';
import { ask } from '../requests/ask';
import { mutateOrFail } from '../requests/mutate';
import { showWaitingNotice } from '../requests/showWaitingNotice';
import { LoadingLayer } from '../ui/layers/LoadingLayer';
import { getAdvisorType } from './getAdvisorType';
import type { AdvisorChannel } from './WechatAdvisorContactChannels';

export type AdvisorOutcome =
  /** `isSent` settles when the service has answered; nobody has to wait for it. */
  | { kind: 'consented'; isSent: Promise<boolean> }
  | { kind: 'declined' | 'weChatFailed' | 'noSettings' };

/** Only this step is guarded: WeChat never answers when she just switches back to the app. */
const isLoadingSettings = observable.box(false);

/** For the dialog that has the tap. Everywhere else a notice shows that something is coming. */
export const isAdvisorAsked = () => isLoadingSettings.get();

async function loadSettings(): Promise<SubscribeRequest | null> {
  const { wechat_subscribe_message_config: config } = await ask(
    SERVICE_TYPES.wechatSubscription.QUERY_WECHAT_SUBSCRIBE_MESSAGE_CONFIG,
    { advisor_type: getAdvisorType() },
  );
  const { scene, template_id: templateId } = config ?? {};
  return typeof scene === 'number' && templateId ? { scene, templateId } : null;
}

const reportConsent = (openid: string | undefined, scene: number, channel: string) =>
  mutateOrFail(SERVICE_TYPES.wechatSubscription.MUTATION_PUSH_WECHAT_SUBSCRIRBE_MESSAGE, {
    // A link may name a channel that is newer than this app; the service is the judge.
    messageInfo: { openid, scene, channel: channel as AdvisorChannel },
  }).then(
    () => true,
    () => false,
  );

/**
 * Asks her consent in WeChat to one message, and has the service send the one that leads to her
 * advisor. Null when there is nothing to tell her, as after the second half of a double tap.
 */
export async function requestAdvisorMessage(
  channel: string,
  { reportsWeChatScene = false } = {},
): Promise<AdvisorOutcome | null> {
  if (isLoadingSettings.get()) return null;
  AnalyticsTracker.onEvent({
    id: 'advisor_button_click',
    label: '点击添加时尚顾问',
    attributes: { channel },
  });

  const { modalStore } = rootStores;
  const hideNotice = modalStore.children
    ? () => {}
    : showWaitingNotice(<LoadingLayer />, { allowCancel: true });
  runInAction(() => isLoadingSettings.set(true));
  const request = await loadSettings().catch(() => null);
  runInAction(() => isLoadingSettings.set(false));
  hideNotice();
  if (!request) return { kind: 'noSettings' };

  const answer = await weChat.subscribeMessage(request).catch(() => null);
  if (!answer) return { kind: 'weChatFailed' };
  if (answer.action === 'cancel') return { kind: 'declined' };
  if (answer.action !== 'confirm') return null;

  const scene = reportsWeChatScene ? (answer.scene ?? request.scene) : request.scene;
  return { kind: 'consented', isSent: reportConsent(answer.openid, scene, channel) };
}
