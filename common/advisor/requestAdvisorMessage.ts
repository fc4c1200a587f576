import { SERVICE_TYPES } from '@/api';
import { type SubscribeRequest, weChat } from '@/platform/sdk/weChat';
import { rootStores } from '@/stores';
import { AnalyticsTracker } from '../analytics/AnalyticsTracker';
import { ask } from '../requests/ask';
import { mutateOrFail } from '../requests/mutate';
import { getAdvisorType } from './getAdvisorType';
import type { AdvisorChannel } from './WechatAdvisorContactChannels';

export type AdvisorOutcome =
  /** `isSent` settles when the service has answered; nobody has to wait for it. */
  | { kind: 'consented'; isSent: Promise<boolean> }
  | { kind: 'declined' | 'weChatFailed' | 'noSettings' };

/** What she taps can't show that it's under way: banners, pictures, links. */
const NOTICED_MS = 300;

/** Only this step is guarded: WeChat never answers when she just switches back to the app. */
let isLoadingSettings = false;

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
  if (isLoadingSettings) return null;
  AnalyticsTracker.onEvent({
    id: 'advisor_button_click',
    label: '点击添加时尚顾问',
    attributes: { channel },
  });

  isLoadingSettings = true;
  const { appStore } = rootStores;
  const sign = setTimeout(() => appStore.showToastWithOpacity('正在打开微信，请稍候'), NOTICED_MS);
  const request = await loadSettings().catch(() => null);
  clearTimeout(sign);
  isLoadingSettings = false;
  if (!request) return { kind: 'noSettings' };

  const answer = await weChat.subscribeMessage(request).catch(() => null);
  if (!answer) return { kind: 'weChatFailed' };
  if (answer.action === 'cancel') return { kind: 'declined' };
  if (answer.action !== 'confirm') return null;

  const scene = reportsWeChatScene ? (answer.scene ?? request.scene) : request.scene;
  return { kind: 'consented', isSent: reportConsent(answer.openid, scene, channel) };
}
