/*
 * Sends shared content to a WeChat chat or timeline, and separately reports a share to analytics.
 * Both paths turn the channel into a scene and ask isReferral, which reads the current customer at
 * the moment of the call. The sending path never reports, so a caller that wants both must call
 * both.
 */
import { Image } from 'react-native';
import { weChat } from '@/platform/sdk/weChat';
import { rootStores } from '@/stores';
import { AnalyticsTracker } from '../analytics/AnalyticsTracker';
import { buildShareMessage } from './buildShareMessage';
import { hasPermission } from './hasPermission';
import type { ShareChannel, ShareContent, ShareScene } from './ShareContent';

/**
 * Every channel but Timeline counts as a chat.
 */
const sceneOf = (channel: ShareChannel): ShareScene =>
  channel === 'Timeline' ? 'Timeline' : 'Session';

const isReferral = (content: ShareContent) => !content.notNeedReferral && hasPermission();

function getDefaultThumbnail(scene: ShareScene): string {
  // A bundler may give an asset number, which has to be resolved to an address, or an object that
  // already carries one.
  const picture: number | { uri: string } =
    scene === 'Timeline'
      ? require('@/assets/images/brand/logo.png')
      : require('@/assets/images/brand/mini_program_share.png');
  return (typeof picture === 'number' ? Image.resolveAssetSource(picture) : picture).uri;
}

/**
 * A referral takes precedence: a product shared by a customer who may refer is reported as
 * referral_share only. With neither, nothing is sent.
 */
export function reportShare(content: ShareContent, channel: ShareChannel): void {
  const { product, route, self } = content;
  if (isReferral(content)) {
    AnalyticsTracker.onEvent({
      id: 'referral_share',
      label: '邀请好友_分享',
      attributes: { type: channel, self },
    });
  } else if (product) {
    AnalyticsTracker.onEvent({
      id: 'share_product',
      label: '分享商品',
      attributes: {
        route,
        id: product.id,
        title: product.title,
        first_category: product.category?.name,
        brand_id: product.brand?.id,
        type: sceneOf(channel),
      },
    });
  }
}

/** Reads the stores at once, so the panel may close right after the call. Never rejects. */
export async function shareToWechat(
  content: ShareContent,
  channel: ShareChannel,
  capturedPath?: string,
): Promise<void> {
  const { currentCustomerStore, panelStore } = rootStores;
  const scene = sceneOf(channel);
  // Building the message is inside the try too, so an error there ends as quietly as one from
  // WeChat.
  try {
    const message = buildShareMessage(content, {
      scene,
      referralUrl: isReferral(content) ? currentCustomerStore.referralUrl : null,
      capturedPath,
      posterPath: panelStore.shareImageUri,
      defaultThumbnail: getDefaultThumbnail(scene),
    });
    // The chosen function is called detached from weChat, so neither may rely on `this`.
    await (scene === 'Timeline' ? weChat.shareToTimeline : weChat.shareToSession)(message);
  } catch {
    // Mostly she changed her mind in WeChat, which reports that as a failure too.
  }
}
