import type { AppNavigation } from '../navigation/AppNavigation';
import { requestAdvisorMessage } from './requestAdvisorMessage';
import { showAdvisorOutcome } from './showAdvisorOutcome';
import { WechatAdvisorContactChannels } from './WechatAdvisorContactChannels';

/** Starts the way to her advisor. Without `push` the advisor page takes the current screen's place. */
export async function pushWechatSubscribeMessage(
  navigation: AppNavigation,
  push: boolean,
  channel: string = WechatAdvisorContactChannels.default_page,
): Promise<void> {
  const outcome = await requestAdvisorMessage(channel);
  if (!outcome) return;
  showAdvisorOutcome(outcome, () => {
    if (push) navigation.push('WechatAdvisor', { channel });
    else navigation.replace('WechatAdvisor', { channel });
  });
}
