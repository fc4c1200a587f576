import { settings } from '@/platform/settings';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import { REFERRAL } from './REFERRAL';
import type { ShareContent } from './ShareContent';
import { SharePanel } from './SharePanel';

/** The link and the texts of a customer's photo, also for the screens that share it as a poster. */
export function getCustomerPhotoShare(
  photoId: Maybe<string>,
  thumbImage: Maybe<string>,
  isOwn: boolean,
): ShareContent {
  return {
    url: `${settings.webOrigin}/customer_photo_details?customer_photo_id=${photoId}`,
    title: isOwn ? '我在米沃衣箱上发了一篇晒单，快来帮我点赞吧' : '这篇晒单很好看，快来点赞吧',
    description: '高品质品牌服饰随心换穿你也可以！',
    thumbImage,
    self: isOwn,
    utm: REFERRAL.CUSTOMER_PHOTO_UTM,
  };
}

export function shareCustomerPhoto(
  photoId: Maybe<string>,
  thumbImage: Maybe<string>,
  isOwn: boolean,
) {
  const content = getCustomerPhotoShare(photoId, thumbImage, isOwn);
  rootStores.panelStore.show(<SharePanel {...content} route="CustomerPhotoDetail" />);
}
