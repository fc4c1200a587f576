/*
 * Measures its parent, then lays the pages in a row that one gesture object moves. Touches and the
 * wheel go to that object, which changes animated values directly and calls back only to turn a
 * page or to close. The page on show belongs to the owner: a turn is reported up, and the new
 * `photoIndex` comes back down to choose which pages are drawn.
 */
import clamp from 'lodash/clamp';
import { type ReactNode, useEffect, useLayoutEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { backKey } from '@/platform/device/backKey';
import { statusBar } from '@/platform/device/statusBar';
import { useDragSurface } from '@/platform/gestures/useDragSurface';
import { followTouches } from '../gestures/followTouches';
import { PagerGestures } from './PagerGestures';
import type { ViewerPhoto } from './ViewerPhoto';
import type { Size } from './Zoom';
import { ZoomablePage } from './ZoomablePage';

interface Props {
  photos: readonly ViewerPhoto[];
  /** The page on show. Setting another one jumps there. */
  photoIndex: number;
  /** The customer turned to this page. */
  updateCurrentIndex: (index: number) => void;
  /** She closed the pager: by a tap, a swipe down or the back key. */
  back: () => void;
  /**
   * On unless told otherwise. When false, the pages stay put, while zooming, panning and pulling
   * down still work.
   */
  scrollEnabled?: boolean;
  /** Captions and buttons. They lie over the pages and fade with the black ground. */
  children?: ReactNode;
}

/** Photos side by side on black, filling the parent: to swipe, pinch, double-tap and pan. */
export function ZoomablePager(props: Props) {
  const [frame, setFrame] = useState<Size>();
  useEffect(() => statusBar.show('hidden'), []);

  return (
    <View
      style={styles.pager}
      onLayout={({ nativeEvent: { layout } }) =>
        setFrame({ width: layout.width, height: layout.height })
      }
    >
      {frame && <Pages key={`${frame.width}x${frame.height}`} frame={frame} {...props} />}
    </View>
  );
}

function Pages({ frame, photos, photoIndex, children, ...props }: Props & { frame: Size }) {
  // An index beyond the list shows the last page: 7 among 3 photos becomes 2. An empty list gives
  // 0.
  const current = clamp(photoIndex, 0, Math.max(0, photos.length - 1));
  const pager = {
    count: photos.length,
    scrollEnabled: props.scrollEnabled ?? true,
    onPage: props.updateCurrentIndex,
    onClose: props.back,
  };
  // Built once, since it holds the state of running gestures. Its distances depend on the frame,
  // so the key in `ZoomablePager` mounts everything anew when the size changes.
  const [gestures] = useState(() => new PagerGestures(frame, current, pager));
  const [touches] = useState(() => followTouches(gestures));
  const [moving] = useState(() => movingStyles(gestures, frame));
  const surface = useDragSurface((distance, at) => gestures.onMouseWheel(distance, at));

  // Runs after every drawing, so that the long-lived gestures call the newest callbacks and know
  // the present count. It stands before the jump, which then meets an up-to-date pager.
  useLayoutEffect(() => {
    gestures.pager = pager;
  });
  useLayoutEffect(() => gestures.jumpTo(current), [gestures, current]);
  useEffect(() => () => gestures.dispose(), [gestures]);
  useEffect(
    () =>
      backKey.listen(() => {
        // The back key closes at once, without the fade that a tap or a pull gets.
        gestures.pager.onClose();
        return true;
      }),
    [gestures],
  );

  return (
    <Animated.View style={[StyleSheet.absoluteFill, moving.whole]}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.ground, moving.ground]} />
      <View style={StyleSheet.absoluteFill} {...surface} {...touches}>
        <Animated.View style={[StyleSheet.absoluteFill, moving.strip]}>
          {photos.map(
            (photo, index) =>
              // The neighbours are drawn too, so that their pictures are there in time.
              Math.abs(index - current) <= 1 && (
                <ZoomablePage
                  key={index}
                  photo={photo}
                  zoom={gestures.zoomOf(index)}
                  frame={frame}
                  left={index * gestures.pitch}
                  isCurrent={index === current}
                />
              ),
          )}
        </Animated.View>
      </View>
      <Animated.View style={[StyleSheet.absoluteFill, styles.overlay, moving.ground]}>
        {children}
      </Animated.View>
    </Animated.View>
  );
}

/**
 * The pull takes full effect at half the height. In a frame 800 high, a pull of 200 leaves the
 * ground at half opacity and the pages at 0.9 of their size; past 400 both stay at their last
 * value. The downward shift stands before the scale, so the page keeps up with the finger, while
 * the sideways shift after it shrinks along with the pages.
 */
function movingStyles({ strip, pull, opacity }: PagerGestures, { height }: Size) {
  const asPulled = (outputRange: number[]) =>
    pull.value.interpolate({ inputRange: [0, height / 2], outputRange, extrapolate: 'clamp' });
  return {
    whole: { opacity: opacity.value },
    ground: { opacity: asPulled([1, 0]) },
    strip: {
      transform: [
        { translateY: pull.value },
        { scale: asPulled([1, 0.8]) },
        { translateX: Animated.multiply(strip.value, -1) },
      ],
    },
  };
}

const styles = StyleSheet.create({
  pager: { flex: 1, overflow: 'hidden' },
  ground: { backgroundColor: 'black' },
  overlay: { pointerEvents: 'box-none' },
});
