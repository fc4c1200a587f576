/*
 * Plays a track of opacity and transform values on a view through the browser's Web Animations. A
 * layout effect turns the track into keyframes and starts them before the browser paints; a change
 * in any dependency cancels that animation and starts another. When it ends, its last values move
 * into the element's inline style.
 */
import noop from 'lodash/noop';
import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import { useLatest } from '../useLatest';
import { type KeyframesProps, TRANSFORMS, type Track } from './Keyframes.types';
import { restOutOfSight } from './restOutOfSight';

const UNITS = { translateX: 'px', translateY: 'px', scale: '', scaleX: '', rotate: 'deg' };

/**
 * With `at` [0, 1], `translateX` [0, 20] and `rotate` [0, 90], the second keyframe gets
 * `translateX(20px) rotate(90deg)` at offset 1. The order is that of `TRANSFORMS`, whatever the
 * track's own, because swapping transforms changes the result.
 */
const toKeyframes = (track: Track): Keyframe[] =>
  track.at.map((offset, place) => ({
    offset,
    ...(track.opacity && { opacity: track.opacity[place] }),
    transform:
      TRANSFORMS.flatMap((name) =>
        track[name] ? `${name}(${track[name][place]}${UNITS[name]})` : [],
      ).join(' ') || 'none',
  }));

export function Keyframes({
  track,
  duration,
  delay,
  isEased,
  loop,
  round,
  ...props
}: KeyframesProps) {
  const view = useRef<View>(null);
  const onEnd = useLatest(props.onEnd);

  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement;
    const keyframes = toKeyframes(track);
    const animation = element.animate(keyframes, {
      duration,
      delay,
      easing: isEased ? 'ease-in-out' : 'linear',
      iterations: loop ? Number.POSITIVE_INFINITY : 1,
      fill: 'both',
    });
    const rest = (at?: Keyframe) =>
      Object.assign(element.style, { opacity: at?.opacity ?? '', transform: at?.transform ?? '' });
    // A browser goes on composing a view by itself while it has an animation, even an ended one.
    animation.onfinish = () => {
      // Cancelling drops the values that `fill` holds, so the inline style must carry them from
      // here on.
      rest(keyframes.at(-1));
      animation.cancel();
      onEnd.current?.();
    };
    const endWatch = loop
      ? restOutOfSight(element, { play: () => animation.play(), pause: () => animation.cancel() })
      : noop;
    return () => {
      endWatch();
      animation.cancel();
      // Empties both inline styles, so that nothing of the old track stays under the next one.
      rest();
    };
  }, [track, duration, delay, isEased, loop, round, onEnd]);

  return (
    <View ref={view} style={props.style}>
      {props.children}
    </View>
  );
}
