/*
 * Shares a post in two ways: `sharePost` hands its link and cover to the common sharing code,
 * while `sharePoster` opens a panel with a poster drawn around a given image.
 */
import { SharePanel, type SharePanelProps } from '@/common/share/SharePanel';
import { getCustomerPhotoShare, shareCustomerPhoto } from '@/common/share/shareCustomerPhoto';
import { rootStores } from '@/stores';
import { isCurrentCustomer } from '../kit/isCurrentCustomer';
import { CustomerPhotoSharePoster } from './CustomerPhotoSharePoster';
import type { ShownPost } from './ShownPost';

/**
 * A post without photos gives an empty string, so callers need no null check.
 */
export const getCoverUrl = (post: ShownPost) => post.photos?.[0]?.url ?? '';

/** The address without its instruction to the image service. */
export const getOriginalCoverUrl = (post: ShownPost) =>
  getCoverUrl(post).replace(/\?(imageView2|imageMogr2).*/, '');

export function sharePost(post: ShownPost, imageUrl = getCoverUrl(post)) {
  shareCustomerPhoto(String(post.id), imageUrl, isCurrentCustomer(post.customer));
}

/** For her own post. */
export function sharePoster(
  post: ShownPost,
  imageUrl: string,
  handlers?: Pick<SharePanelProps, 'onPress' | 'onPressShareButton'>,
) {
  // The order of the props matters: `handlers` override what the share brings, but `type` and
  // `component` come last and always hold.
  rootStores.panelStore.show(
    <SharePanel
      {...getCustomerPhotoShare(String(post.id), imageUrl, true)}
      {...handlers}
      type="imageFile"
      component={
        <CustomerPhotoSharePoster
          imageUrl={imageUrl}
          miniProgramCodeUrl={post.mini_program_code_url}
        />
      }
    />,
  );
}
