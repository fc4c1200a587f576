import noop from 'lodash/noop';
import { when } from 'mobx';
import { createContext, use, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useScrollListener } from '@/common/paging/useListScroll';
import { inOneRedraw } from '@/common/requests/inOneRedraw';
import { useLoad } from '@/common/requests/useLoad';
import type { PhotoList } from '@/features/community/kit/feed/usePhotoFeed';
import { afterInteractions } from '@/platform/device/afterInteractions';
import { useLatest } from '@/platform/useLatest';
import type { Feed, Reloader } from './Feed';

export const FeedContext = createContext<Feed | null>(null);

/** The key of the section around a view. */
export const SectionKey = createContext<string | null>(null);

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

/** The section has its final height only after this view's answer: call the returned function then. */
export function useFirstAnswer() {
  const { places } = useFeed();
  const section = use(SectionKey);
  const settle = useRef<(isNews?: boolean) => void>(noop);

  useEffect(() => {
    if (section) settle.current = places.expect(section);
    return () => settle.current(false);
  }, [places, section]);
  return useCallback((isNews?: boolean) => settle.current(isNews), []);
}

/** Loads when the section appears and at each reload. Returns the function that loads once more. */
export function useSectionLoad<Answer>(
  request: () => Promise<Answer>,
  store: (answer: Answer) => void,
  options?: Options,
) {
  const settle = useFirstAnswer();
  const load = useLoad(async () => {
    const answer = await request();
    await inOneRedraw(() => {
      store(answer);
      settle();
    });
  });

  // The saved data is drawn first: preparing a request takes longer than that. A reload that comes
  // before then takes its place.
  const dropFirst = useRef(noop);
  useEffect(() => {
    dropFirst.current = afterInteractions(load);
    return dropFirst.current;
  }, [load]);
  useOnReload(() => {
    dropFirst.current();
    return load();
  }, options);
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
      list.startOver('pull');
      return when(() => !list.isLoading || list.status === 'failing');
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
