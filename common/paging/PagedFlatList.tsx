import {
  type ReactElement,
  type Ref,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import { tellOffset } from '@/platform/gestures/tellOffset';
import { useLatest } from '@/platform/useLatest';
import { PullToRefresh } from '../gestures/PullToRefresh';
import { pullable } from '../gestures/pullable';
import { EndWatch } from './EndWatch';
import { KeptJump, type ListScroller } from './KeptJump';
import { ListFoot } from './ListFoot';

export interface PagedFlatListProps<Item>
  extends Omit<FlatListProps<Item>, 'horizontal' | 'ListFooterComponent'> {
  ListFooterComponent?: ReactElement | null;
  /**
   * Called within `onEndReachedThreshold` screens of the end (two by default), never for an empty
   * list, and again while that end stays, unless it answers false. Made for the loader's `loadMore`.
   */
  onEndReached?(): unknown;
  ref?: Ref<FlatList<Item>>;
  /** Scrolls the list, also while its screen is covered. */
  scrollerRef?: Ref<ListScroller>;
}

/** Stands beside the last item. A pull may bring the same items, and their end is a new one. */
function EndMark({ end, refreshing }: { end: EndWatch; refreshing: boolean }) {
  useLayoutEffect(() => {
    if (refreshing) return;
    end.lastRowDrawn();
    return () => end.lastRowGone();
  }, [end, refreshing]);
  return null;
}

/**
 * The `FlatList` for pages. The plain one reports its end once for each length, so not again after a
 * failed page, and in a browser not at all if she gets there before the last row is drawn.
 *
 *     <PagedFlatList data={list.items} renderItem={…} onEndReached={list.loadMore}
 *       refreshing={list.refreshing} onRefresh={() => list.startOver('pull')} />
 */
export function PagedFlatList<Item>(allProps: PagedFlatListProps<Item>) {
  const { ref, scrollerRef, onEndReached, onRefresh, refreshing, ...props } = allProps;
  const latest = useLatest({ screens: props.onEndReachedThreshold ?? 2, onEnd: onEndReached });
  const list = useRef<FlatList<Item>>(null);
  const isCovered = useRef(false);
  const [end] = useState(() => new EndWatch(() => latest.current));
  const [jump] = useState(() => new KeptJump((target) => list.current?.scrollToOffset(target)));
  const lastIndex = onEndReached && props.data ? props.data.length - 1 : -1;

  useImperativeHandle(ref, () => list.current as FlatList<Item>, []);
  useImperativeHandle(
    scrollerRef,
    () => ({
      scrollToOffset(target) {
        jump.scrollToOffset(target);
        // The scroll event comes later than the new items' length.
        if (target.animated === false) end.measured({ offset: target.offset });
      },
    }),
    [end, jump],
  );

  return (
    <FlatList
      refreshControl={
        onRefresh ? <PullToRefresh refreshing={!!refreshing} onRefresh={onRefresh} /> : undefined
      }
      {...props}
      contentContainerStyle={[pullable, props.contentContainerStyle]}
      ref={list}
      ListFooterComponent={
        props.ListFooterComponent && <ListFoot end={end}>{props.ListFooterComponent}</ListFoot>
      }
      renderItem={(row) => (
        <>
          {props.renderItem?.(row)}
          {row.index === lastIndex && <EndMark end={end} refreshing={!!refreshing} />}
        </>
      )}
      onLayout={(event) => {
        const visibleLength = event.nativeEvent.layout.height;
        jump.laidOut(visibleLength);
        end.measured({ visibleLength });
        // A browser's list took itself to be at its top while it was covered, and would draw only that.
        if (isCovered.current && visibleLength > 0) tellOffset(list.current?.getScrollableNode());
        isCovered.current = visibleLength === 0;
        props.onLayout?.(event);
      }}
      onContentSizeChange={(width, height) => {
        end.contentMeasured(height);
        props.onContentSizeChange?.(width, height);
      }}
      onScroll={(event) => {
        const { contentOffset, contentSize, layoutMeasurement } = event.nativeEvent;
        const visibleLength = layoutMeasurement.height;
        // A browser's last event may come when the screen is covered, and then says offset 0.
        if (visibleLength === 0) return;
        if (jump.acceptsScroll()) {
          end.stirred({
            offset: contentOffset.y,
            visibleLength,
            contentLength: contentSize.height,
          });
        }
        props.onScroll?.(event);
      }}
      onTouchEnd={(event) => {
        end.stirred();
        props.onTouchEnd?.(event);
      }}
    />
  );
}
