import type { WeChatMessage } from '@/platform/sdk/weChat';
import { settings } from '@/platform/settings';
import type { Maybe } from '@/stores/records';
import { withImageQuery } from '../ui/pictures/getCurrentImageUrl';
import { getReferral } from './getReferral';
import type { ShareContent, ShareScene } from './ShareContent';

export interface ShareOccasion {
  scene: ShareScene;
  /** Hers, when the link is to carry her referral code. */
  referralUrl?: Maybe<string>;
  /** The picture that the screen captured for this very share. */
  capturedPath?: string;
  /** The picture that a poster above the panel took of itself. */
  posterPath?: Maybe<string>;
  defaultThumbnail: string;
}

const MINI_PROGRAM_PAGE = 'pages/index/index?isShare=true&redirect_url=';

const toFileAddress = (path: string) => (/^[a-z][\w+.-]*:/i.test(path) ? path : `file://${path}`);

function getThumbnailSize(scene: ShareScene, { product }: ShareContent) {
  if (scene === 'Timeline') return 'imageView2/1/w/200/h/200';
  // Cut from the top: the middle of a full-length photo would lose the garment's neckline.
  if (product?.type === 'Clothing') return 'imageMogr2/thumbnail/500x/crop/!500x400a0a0';
  return 'imageView2/1/w/500/h/400';
}

export function buildShareMessage(content: ShareContent, occasion: ShareOccasion): WeChatMessage {
  const { scene, capturedPath } = occasion;

  const link = content.product ? `${settings.webOrigin}/products/${content.id}` : content.url;
  const fullLink = link ? link + getReferral(link, occasion.referralUrl, content) : '';

  const path = content.type === 'imageFile' && (capturedPath || occasion.posterPath);
  const picture = path ? toFileAddress(path) : undefined;
  const thumbnail = picture ?? content.thumbImage;
  const isCard = scene === 'Session' && !capturedPath;

  return {
    type: isCard ? 'miniProgram' : content.type || 'webPage',
    title: content.title ?? undefined,
    description: content.description ?? undefined,
    webpageUrl: fullLink,
    thumbImage: thumbnail
      ? withImageQuery(thumbnail, getThumbnailSize(scene, content))
      : occasion.defaultThumbnail,
    imageUrl: picture ?? content.imageUrl ?? undefined,
    miniProgramId: settings.weChat.miniProgramIds[settings.environment],
    miniProgramPath: MINI_PROGRAM_PAGE + encodeURIComponent(fullLink),
    isRelease: true,
  };
}
