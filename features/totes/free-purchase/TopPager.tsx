/*
 * Draws the pager at the top of the product page and tells the video manager when paging brings
 * the video in or takes it away. The pages are built with the video first, and `onPage` relies on
 * that order by treating index 0 as the video's place. The controller and the manager come from
 * the page, which also reports scrolling to them; the pager itself keeps just the current index.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { QUERY_FREEPURCHASE_PRODUCT_DETAIL } from '@/api/groups/products';
import { colors, fontSize, space } from '@/common/theme';
import { Pager } from '@/common/ui/pictures/Pager';
import { Text } from '@/common/ui/text/Text';
import { SwiperPhotoItem } from '@/features/product/kit/photos/SwiperPhotoItem';
import type { Answer } from '@/stores/records';
import { CoverVideo, VIDEO_BOX } from '../video/CoverVideo';
import type { PageVideos } from './usePageVideos';

export type ProductDetail = Answer<typeof QUERY_FREEPURCHASE_PRODUCT_DETAIL, 'product'>;

/** The product's video, then its cover pictures. */
export function TopPager({
  detail,
  videos: { top, manager },
}: {
  detail: ProductDetail;
  videos: PageVideos;
}) {
  const [currentIndex, setCurrentIndex] = useState(0);
  // Null counts as no pictures. The counter is then left out, even when there is a video.
  const pictures = detail.vku_cover_photo_urls ?? [];
  // With a video and three pictures this gives four pages, and the counter starts at 1/4.
  const pages = [
    ...(detail.video_url ? [{ uri: detail.video_url, isVideo: true }] : []),
    ...pictures.map((uri) => ({ uri, isVideo: false })),
  ];

  function onPage(index: number) {
    // A report of the page already in view is dropped. As the index starts at 0, an opening report
    // of page 0 does not focus the video and leaves its start to the autoplay timer.
    if (index === currentIndex) return;
    if (index === 0) manager.focusVideo(top, { byPaging: true });
    else manager.leaveVideo(top, { byPaging: true });
    setCurrentIndex(index);
  }

  // Pictures take VIDEO_BOX as their style, the box whose width the pager uses for its pages. The
  // video's cover is the first catalogue photo, or undefined when there is none.
  const renderPage = ({ uri, isVideo }: (typeof pages)[number]) =>
    isVideo ? (
      <CoverVideo
        testID="product-video"
        video={top}
        manager={manager}
        source={uri}
        cover={detail.catalogue_photos?.[0]?.giant_url}
      />
    ) : (
      <SwiperPhotoItem hiddenStickers item={{ zoom_url: uri, giant_url: uri }} style={VIDEO_BOX} />
    );

  // For four pages the window is 9: the page in view and four on either side, enough to reach all
  // of them from either end.
  return (
    <View>
      <Pager
        testID="free-purchase-pager"
        pages={pages}
        width={VIDEO_BOX.width}
        // All pages stay drawn, so that the video keeps its place.
        windowSize={2 * pages.length + 1}
        renderPage={renderPage}
        onPage={onPage}
      />
      {pictures.length > 0 && (
        <View style={styles.counter}>
          <Text style={styles.count}>{`${currentIndex + 1}/${pages.length}`}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  counter: {
    position: 'absolute',
    right: space.medium,
    bottom: space.medium,
    paddingHorizontal: 10,
    borderRadius: 10,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  count: { fontSize: fontSize.small, lineHeight: 20, color: colors.white },
});
