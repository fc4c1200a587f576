import { type ReactNode, useDeferredValue, useLayoutEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useNativeDriver } from '@/common/ui/motion/fadeTo';
import { DESIGN_WIDTH, scaleSize } from '@/common/ui/scaleSize';
import { clip } from '@/platform/views/clip';
import { unseen } from '@/platform/views/unseen';

const PAGE_WIDTH = scaleSize(DESIGN_WIDTH);
export const SLIDE_MS = 300;
const SLIDE = { duration: SLIDE_MS, easing: Easing.out(Easing.cubic), useNativeDriver };

interface Props {
  index: number;
  /** Whether the way to this index is a slide or a jump. */
  isAnimated?: boolean;
  /** How many pages beyond the furthest that she has seen are drawn. All, unless given. */
  drawAhead?: number;
  /** The pages. Each fills the pager, and is kept once it is drawn. */
  children: readonly ReactNode[];
}

/** Pages side by side, as wide as the window, which only `index` moves. */
export function StepPager({ index, isAnimated = true, drawAhead = Infinity, children }: Props) {
  const [offset] = useState(() => new Animated.Value(-index * PAGE_WIDTH));
  const [restsAt, setRestsAt] = useState(index);
  const [furthest, setFurthest] = useState(index);
  if (index > furthest) setFurthest(index);
  // She waits only for the page in view: the others are drawn in the background just after it.
  const lastDrawn = Math.max(furthest, useDeferredValue(furthest + drawAhead, 0));

  useLayoutEffect(() => {
    const toValue = -index * PAGE_WIDTH;
    if (index === restsAt || !isAnimated) {
      offset.setValue(toValue);
      return setRestsAt(index);
    }
    Animated.timing(offset, { ...SLIDE, toValue }).start(
      ({ finished }) => finished && setRestsAt(index),
    );
  }, [index, restsAt, isAnimated, offset]);

  const isInView = (place: number) => (place - index) * (place - restsAt) <= 0;
  const width = children.length * PAGE_WIDTH;
  return (
    <View style={[styles.frame, clip]}>
      <Animated.View style={[styles.strip, { width, transform: [{ translateX: offset }] }]}>
        {children.map((page, place) => (
          <View
            key={place}
            collapsable={false}
            aria-hidden={place !== index}
            style={[styles.page, place !== index && styles.idle, !isInView(place) && unseen]}
          >
            {place <= lastDrawn && page}
          </View>
        ))}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  strip: { flex: 1, flexDirection: 'row' },
  page: { width: PAGE_WIDTH },
  idle: { pointerEvents: 'none' },
});
