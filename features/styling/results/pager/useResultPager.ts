import { useFocusEffect } from '@react-navigation/native';
import noop from 'lodash/noop';
import { useCallback, useEffect, useRef, useState } from 'react';
import { Animated, type NativeScrollEvent, type ScrollView } from 'react-native';
import { useNativeDriver } from '@/common/ui/motion/fadeTo';
import { useMomentumEnd } from '@/platform/gestures/useMomentumEnd';
import { useMousePaging } from '@/platform/gestures/useMousePaging';
import { PAGE_WIDTH } from '../resultLayout';
import { getRestingIndex, type ResultPage } from '../resultPages';
import { LookViewRecorder } from './LookViewRecorder';

/** Where the pager stands, and the record of what she sees in it. */
export function useResultPager(pages: readonly ResultPage[], initialIndex: number) {
  const scrollView = useRef<ScrollView>(null);
  const [start] = useState({ x: initialIndex * PAGE_WIDTH, y: 0 });
  const [scrollX] = useState(() => new Animated.Value(start.x));
  const [recorder] = useState(() => new LookViewRecorder(pages));
  /** The page at rest. */
  const [currentIndex, setCurrentIndex] = useState(initialIndex);
  /** The pages next to this one are drawn. It moves at rest, where drawing more holds up no swipe. */
  const [nearIndex, setNearIndex] = useState(initialIndex);
  const isPlaced = useRef(false);

  useEffect(() => {
    recorder.scrolledTo(initialIndex);
    return () => recorder.post();
  }, [recorder, initialIndex]);

  useFocusEffect(
    useCallback(() => {
      recorder.setInFront(true);
      return () => recorder.setInFront(false);
    }, [recorder]),
  );

  const [onScroll] = useState(() =>
    Animated.event<NativeScrollEvent>([{ nativeEvent: { contentOffset: { x: scrollX } } }], {
      useNativeDriver,
      listener({ nativeEvent }) {
        const position = nativeEvent.contentOffset.x / PAGE_WIDTH;
        recorder.scrolledTo(position);
        setNearIndex((near) => (Math.abs(position - near) > 1 ? Math.round(position) : near));
      },
    }),
  );
  const resting = useMomentumEnd(({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
    // A browser reports no size for a screen that is covered.
    if (!layoutMeasurement.width) return;
    const index = getRestingIndex(contentOffset.x, PAGE_WIDTH);
    setCurrentIndex(index);
    setNearIndex(index);
  }, onScroll);
  useMousePaging(scrollView, noop);

  const restart = useCallback(() => {
    scrollView.current?.scrollTo({ x: 0 });
    // Not every phone reports the end of a scroll that no finger began.
    setCurrentIndex(0);
  }, []);

  const scrollProps = {
    ...resting,
    ref: scrollView,
    contentOffset: start,
    // A browser knows no `contentOffset`.
    onContentSizeChange() {
      if (!isPlaced.current) scrollView.current?.scrollTo({ ...start, animated: false });
      isPlaced.current = true;
    },
  };
  return { scrollX, currentIndex, nearIndex, recorder, restart, scrollProps };
}
