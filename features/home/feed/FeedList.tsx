import memoize from 'lodash/memoize';
import takeWhile from 'lodash/takeWhile';
import { observer } from 'mobx-react';
import { useCallback, useMemo, useRef } from 'react';
import { Animated, type FlatList, StyleSheet } from 'react-native';
import { PullToRefresh } from '@/common/gestures/PullToRefresh';
import type { PullToRefreshProps } from '@/common/gestures/PullToRefresh.types';
import { PagedFlatList, type PagedFlatListProps } from '@/common/paging/PagedFlatList';
import { useScrollListener } from '@/common/paging/useListScroll';
import { device } from '@/platform/device/device';
import { useLaterHome } from '../tab/useLaterHome';
import { FeedBars } from './FeedBars';
import { FeedCell } from './FeedCell';
import { useFeed } from './feedHooks';
import { type FeedRow, isPhotoRow, toPhotoRows } from './feedRows';
import type { SectionProps, Sections } from './Section';
import { SectionFrame } from './SectionFrame';
import type { SectionShape } from './SectionPlaces';
import { useApproach } from './useApproach';
import { useCalmGrowth } from './useCalmGrowth';

const AnimatedList = Animated.createAnimatedComponent(PagedFlatList) as typeof PagedFlatList;

/** It covers all sections: a smaller one changes with their heights, and redraws the list each time. */
const WINDOW_OF_SECTIONS = 21;

/** A screenful, so that a swipe to the photos doesn't end before an empty screen. */
const FIRST_PHOTO_ROWS = 3;

type PassedOn = Pick<
  PagedFlatListProps<FeedRow>,
  'style' | 'windowSize' | 'viewabilityConfig' | 'onViewableItemsChanged' | 'ListFooterComponent'
>;

interface Props extends PassedOn, Omit<SectionProps, 'type'> {
  order: readonly string[];
  /** Without those whose script is still being loaded. */
  sections: Partial<Sections<string>>;
  shapes: Record<string, SectionShape>;
  stickyKey?: string;
  /** The `type` of the photo rows, and the start of their keys. */
  photoRowName: string;
  whiteFrom: number;
  spinner?: Pick<PullToRefreshProps, 'tintColor' | 'progressViewOffset'>;
}

/** The frame of both feeds: their sections, then the photos, two to a row. */
export const FeedList = observer((props: Props) => {
  const { order, sections, shapes, stickyKey, photoRowName, whiteFrom, spinner, ...rest } = props;
  const { navigation, route, onClick, windowSize, ...listProps } = rest;
  const feed = useFeed();
  const later = useLaterHome();
  const list = useRef<FlatList<FeedRow>>(null);
  const posts = useCalmGrowth(feed.posts);

  const rows = useMemo(
    () => [
      // A later visit needs no shapes below the first screen, and starts sooner without them.
      ...takeWhile(order, (key) => sections[key] || feed.places.heightOf(key) === undefined),
      ...toPhotoRows(posts),
    ],
    [order, sections, feed, posts],
  );

  const approach = useApproach(order, shapes);
  const stickyIndex = stickyKey ? rows.indexOf(stickyKey) : -1;

  const scrollToTop = useCallback(() => list.current?.scrollToOffset({ offset: 0 }), []);

  // A browser never reports the start of a drag, for which the list's viewability may wait.
  const hasScrolled = useRef(false);
  useScrollListener(feed.scroll, () => {
    if (!hasScrolled.current) list.current?.recordInteraction();
    hasScrolled.current = true;
  });

  const drawRow = useMemo(() => {
    const shared = { navigation, onClick };
    // The list redraws all its cells whenever one is laid out. The same element isn't drawn again.
    return memoize((row: FeedRow) => {
      if (isPhotoRow(row)) {
        const { items, index } = row;
        return later && <later.PhotoRow {...shared} type={photoRowName} {...{ items, index }} />;
      }
      const place = { order, shape: shapes[row], Content: sections[row] };
      return <SectionFrame {...shared} route={route} type={row} {...place} />;
    });
  }, [navigation, route, onClick, later, order, sections, shapes, photoRowName]);

  const { refreshing } = feed;
  const rowList = useMemo(
    () => (
      <AnimatedList<FeedRow>
        {...listProps}
        ref={list}
        testID="home-feed"
        data={rows}
        keyExtractor={(row, place) => (isPhotoRow(row) ? photoRowName + place : row)}
        renderItem={({ item }) => drawRow(item)}
        CellRendererComponent={FeedCell}
        // The list never releases these, so the sections stay mounted wherever she scrolls.
        initialNumToRender={order.length + FIRST_PHOTO_ROWS}
        // Only the photos after them come row by row.
        maxToRenderPerBatch={posts.length > 0 ? 1 : order.length}
        windowSize={posts.length > 0 ? windowSize : WINDOW_OF_SECTIONS}
        stickyHeaderIndices={stickyIndex < 0 ? undefined : [stickyIndex]}
        refreshing={refreshing}
        refreshControl={
          <PullToRefresh {...spinner} refreshing={refreshing} onRefresh={feed.pull} />
        }
        onContentSizeChange={approach}
        onEndReached={() => feed.photos?.loadMore()}
        onScroll={feed.scroll.binding.onScroll}
        scrollEventThrottle={8}
        showsVerticalScrollIndicator={false}
        // Android loses a sticky row whose neighbours are detached.
        removeClippedSubviews={device.os === 'android' && !stickyKey}
        style={[styles.list, listProps.style]}
      />
    ),
    [props, feed, rows, drawRow, stickyIndex, refreshing],
  );

  return (
    <>
      {rowList}
      <FeedBars whiteFrom={whiteFrom} scrollToTop={scrollToTop} />
    </>
  );
});

const styles = StyleSheet.create({
  list: { flex: 1 },
});
