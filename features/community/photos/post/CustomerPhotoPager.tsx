/*
 * Shows a post's photos in a frame of fixed size, with a pager when there are several, plus a
 * badge and a page counter. The current page is state: the pager reports it, the counter prints
 * it, and it selects the photo that carries stickers. Stickers can be held back until the store
 * lists the post as viewable.
 */
import { when } from 'mobx';
import { type ComponentProps, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZoomableImage } from '@/common/photoViewer/ZoomableImage';
import { colors, radius } from '@/common/theme';
import { Pager } from '@/common/ui/pictures/Pager';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import type { PostPhoto, ShownPost } from '../ShownPost';
import { CustomerPhotoStickers } from '../stickers/CustomerPhotoStickers';
import { FeaturedBadge } from './FeaturedBadge';
import { FRAME_MARGIN, getPhotoFrame } from './photoFrame';

interface Props extends Pick<ComponentProps<typeof CustomerPhotoStickers>, 'onProduct'> {
  post: ShownPost;
  initialIndex?: number;
  /** The stickers wait until most of the post has once been in view. */
  awaitsView: boolean;
}

export function CustomerPhotoPager({ post, initialIndex = 0, awaitsView, onProduct }: Props) {
  const photos = post.photos ?? [];
  const frame = getPhotoFrame();
  // An index beyond the photos falls back to the first: with 3 photos, 5 becomes 0. It is read on
  // mount, so a later change of the prop doesn't turn the page.
  const [page, setPage] = useState(photos[initialIndex] ? initialIndex : 0);
  // Stays fixed while the page moves on, so that swiping doesn't feed a new starting index back
  // into the pager.
  const [firstPage] = useState(page);
  const [showsStickers, setShowsStickers] = useState(!awaitsView);

  useEffect(() => {
    // Once shown, the stickers stay, and the store needn't be watched any longer.
    if (showsStickers) return;
    const isInView = () => rootStores.daqStore.viewableArray.some(({ id }) => id === post.id);
    // Fires at once if the post is already in view. The returned disposer is the effect's cleanup,
    // so no watch outlives the component or a change of id.
    return when(isInView, () => setShowsStickers(true));
  }, [showsStickers, post.id]);

  // The pager keeps neighbouring pages mounted, so the check against the current page keeps
  // stickers off those.
  const renderPage = (photo: PostPhoto, index: number) => (
    <>
      <ZoomableImage image={photo} images={photos} index={index} style={frame} />
      {showsStickers && index === page && (
        <CustomerPhotoStickers photo={photo} frame={frame} onProduct={onProduct} />
      )}
    </>
  );

  // A single photo needs no pager. Without photos the frame remains as a plain coloured area and
  // the counter is left out. On page 1 of 4 photos, counted from 0, the counter reads "2/4".
  return (
    <View style={[styles.frame, frame]}>
      {photos.length > 1 ? (
        <Pager
          pages={photos}
          width={frame.width}
          windowSize={3}
          initialScrollIndex={firstPage}
          renderPage={renderPage}
          onPage={setPage}
        />
      ) : (
        photos[0] && renderPage(photos[0], 0)
      )}
      <FeaturedBadge post={post} style={styles.badge} />
      {photos.length > 0 && <Text style={styles.count}>{`${page + 1}/${photos.length}`}</Text>}
    </View>
  );
}

/**
 * The badge resets its radius and then rounds one corner, since the frame clips the others. The
 * counter ignores touches, so a tap on it reaches the photo underneath.
 */
const styles = StyleSheet.create({
  frame: {
    marginHorizontal: FRAME_MARGIN,
    overflow: 'hidden',
    borderRadius: radius.medium,
    backgroundColor: colors.wash,
  },
  badge: { width: 44, height: 22, borderRadius: 0, borderBottomRightRadius: radius.large },
  count: {
    position: 'absolute',
    top: 10,
    right: 10,
    paddingHorizontal: 8,
    overflow: 'hidden',
    borderRadius: 10,
    fontSize: 11,
    lineHeight: 20,
    color: colors.white,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
    pointerEvents: 'none',
  },
});
