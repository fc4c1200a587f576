import { when } from 'mobx';
import { createContext, use, useEffect, useMemo, useState } from 'react';
import { useScrollListener } from '@/common/paging/useListScroll';
import { watchSession } from '@/common/requests/watchSession';
import type { PhotoList } from '@/features/community/kit/feed/usePhotoFeed';
import { afterInteractions } from '@/platform/device/afterInteractions';
import { useLatest } from '@/platform/useLatest';
import type { Feed, Reloader } from './Feed';

export const FeedContext = createContext<Feed | null>(null);

export function useFeed(): Feed {
  const feed = use(FeedContext);
  if (!feed) throw new Error('This view belongs in a home feed.');
  return feed;
}

type Options = Pick<Reloader, 'isAwaited'>;

/** Takes part in each reload of the feed. */
export function useOnReload(reload: () => unknown, { isAwaited }: Options = {}) {
  const feed = useFeed();
  const latest = useLatest(reload);
  useEffect(
    () => feed.add({ reload: () => latest.current(), isAwaited }),
    [feed, latest, isAwaited],
  );
}

/**
 * Loads when the section appears and at each reload, one request at a time. Returns the function
 * that loads once more.
 */
export function useSectionLoad(request: () => Promise<unknown>, options?: Options) {
  const latest = useLatest(request);
  const [load] = useState(() => {
    let underWay: Promise<unknown> | undefined;
    let isSameSession = watchSession();
    const start = () => {
      const loading = latest.current().finally(() => {
        if (underWay === loading) underWay = undefined;
      });
      return loading;
    };
    return () => {
      // What was asked for the last customer will fail.
      if (!isSameSession()) underWay = undefined;
      isSameSession = watchSession();
      underWay ??= start();
      return underWay;
    };
  });

  // The saved data is drawn first: preparing a request takes longer than that.
  useEffect(() => afterInteractions(load), [load]);
  useOnReload(load, options);
  return load;
}

/** Makes these the photos in which the feed ends. */
export function useFeedPhotos(list: PhotoList) {
  const feed = useFeed();

  useEffect(() => {
    feed.photos = list;
    return () => {
      feed.photos = null;
    };
  }, [feed, list]);

  useOnReload(
    () => {
      list.refresh();
      return when(() => !list.isLoading);
    },
    { isAwaited: true },
  );
}

/** Redraws only when the answer turns. */
export function useWhenScrolled(isSo: (offset: number) => boolean): boolean {
  const { scroll } = useFeed();
  const [answer, setAnswer] = useState(() => isSo(scroll.offset));
  useScrollListener(scroll, (offset) => isSo(offset) !== answer && setAnswer(!answer));
  return answer;
}

/** Runs from the first value to the second over a stretch of the feed, and rests beyond. */
export function useScrollEffect(
  outputRange: [from: number, to: number],
  inputRange: [from: number, to: number] = [0, 100],
) {
  const { value } = useFeed().scroll;
  const [from, to] = outputRange;
  const [start, end] = inputRange;
  return useMemo(
    () =>
      value.interpolate({
        inputRange: [start, end],
        outputRange: [from, to],
        extrapolate: 'clamp',
      }),
    [value, from, to, start, end],
  );
}
