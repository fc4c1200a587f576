/*
 * Draws a scrolling list of posts and tells its owner which of them are in view. The outer
 * component holds back changed props so that a heavy redraw doesn't block more urgent work, and
 * the memoized inner one does the drawing. Each row is wrapped in a PostRoom, and all rows share
 * one map of measured heights. Two viewability watchers, made once, reach the current callbacks
 * through a ref.
 */
import { memo, type ReactElement, useDeferredValue, useState } from 'react';
import type { ViewToken } from 'react-native';
import { PagedFlatList } from '@/common/paging/PagedFlatList';
import { AllLoadedFooter } from '@/common/products/list/AllLoadedFooter';
import type { Column } from '@/common/viewability/Column';
import { viewableItemsCustomerPhotos } from '@/common/viewability/viewabilityTracker';
import { device } from '@/platform/device/device';
import { useLatest } from '@/platform/useLatest';
import { PostRoom } from './PostRoom';
import type { ShownPost } from './ShownPost';

interface Props {
  posts: readonly ShownPost[];
  column: Column;
  isMore: boolean;
  renderPost(post: ShownPost, index: number): ReactElement;
  /**
   * Goes straight to the paged list, whereas the two callbacks below are reached through the
   * watchers.
   */
  onEndReached(): unknown;
  /** Hears whether any of the first post shows. */
  onFirstInView(isInView: boolean): void;
  /** Hears of the posts of which most shows. */
  onPostsInView?(posts: ShownPost[]): void;
}

type Tokens = Record<'viewableItems' | 'changed', ViewToken<ShownPost>[]>;

/** Posts at full size, page after page. More of them are drawn in the pauses between frames. */
export function PostList(props: Props) {
  // In the urgent render the deferred props are still the old ones, so memo skips the inner list.
  // Without that memo the list would be drawn in both passes.
  return <Posts {...useDeferredValue(props)} />;
}

const Posts = memo(function Posts(props: Props) {
  const { posts, renderPost } = props;
  const latest = useLatest(props);
  // Mutated in place by the rows, so a new measurement causes no render. It lives here because a
  // row that leaves the window loses its own state.
  const [heights] = useState(() => new Map<string, number>());
  // A FlatList doesn't accept new viewability callbacks after mounting, so the pairs are kept in
  // state and look up the newest props when they fire.
  const [watchers] = useState(() => [
    {
      viewabilityConfig: { itemVisiblePercentThreshold: 70 },
      onViewableItemsChanged({ viewableItems, changed }: Tokens) {
        latest.current.onPostsInView?.(viewableItems.map(({ item }) => item));
        // The tracker gets just the posts whose visibility flipped, while the callback above gets
        // the whole set now in view.
        viewableItemsCustomerPhotos(changed, latest.current.column);
      },
    },
    {
      viewabilityConfig: { itemVisiblePercentThreshold: 1 },
      // Index 0 at the head of the viewable items gives true, index 2 gives false.
      onViewableItemsChanged: ({ viewableItems }: Tokens) =>
        latest.current.onFirstInView(!viewableItems[0]?.index),
    },
  ]);

  // The service may repeat a post, but a key must not.
  const keyOf = ({ id }: ShownPost, index: number) =>
    posts.findIndex((post) => post.id === id) < index ? `${id}_${index}` : String(id);

  // A window of 5 keeps about two screen heights of rows on either side of the visible one. Ids 7,
  // 9, 7 get the keys "7", "9" and "7_2", and the same key files the height of a row.
  return (
    <PagedFlatList
      testID="post-list"
      data={posts}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => (
        <PostRoom heights={heights} postKey={keyOf(item, index)} isFirst={index === 0}>
          {renderPost(item, index)}
        </PostRoom>
      )}
      onEndReached={props.onEndReached}
      viewabilityConfigCallbackPairs={watchers}
      ListFooterComponent={<AllLoadedFooter isMore={props.isMore} />}
      initialNumToRender={3}
      maxToRenderPerBatch={1}
      windowSize={5}
      removeClippedSubviews={device.os === 'android'}
      showsVerticalScrollIndicator={false}
    />
  );
});
