/*
 * Plays a track with the browser's Web Animations. The layout effect starts it before the browser
 * paints, and starts it over when the track, a timing value or `round` changes, so callers should
 * keep the same track object between renders.
 */
import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import { useLatest } from '../../useLatest';
import { type KeyframesProps, TRANSFORMS, type Track } from './Keyframes.types';

const UNITS = { translateX: 'px', translateY: 'px', scale: '', scaleX: '', rotate: 'deg' };

/**
 * Each list is read at the same place as `at`. A rotate of 90 becomes 'rotate(90deg)'.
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
  // Read through a ref, so that a new callback doesn't restart the animation.
  const onEnd = useLatest(props.onEnd);

  useLayoutEffect(() => {
    const animation = (view.current as unknown as HTMLElement).animate(toKeyframes(track), {
      duration,
      delay,
      easing: isEased ? 'ease-in-out' : 'linear',
      iterations: loop ? Number.POSITIVE_INFINITY : 1,
      fill: 'both',
    });
    animation.onfinish = () => onEnd.current?.();
    return () => animation.cancel();
  }, [track, duration, delay, isEased, loop, round, onEnd]);

  return (
    <View ref={view} style={props.style}>
      {props.children}
    </View>
  );
}
