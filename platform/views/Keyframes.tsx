import { useEffect, useMemo } from 'react';
import { Animated, Easing } from 'react-native';
import { useLatest } from '../useLatest';
import { type KeyframesProps, TRANSFORMS, type Track } from './Keyframes.types';

function follow(track: Track) {
  const progress = new Animated.Value(0);
  const over = (outputRange: number[] | string[]) =>
    progress.interpolate({ inputRange: track.at, outputRange });
  const transform = TRANSFORMS.flatMap((name) => {
    const values = track[name];
    if (!values) return [];
    return [{ [name]: over(name === 'rotate' ? values.map((turn) => `${turn}deg`) : values) }];
  });
  // The types want each transform by its own name.
  const motion: object = { transform, ...(track.opacity && { opacity: over(track.opacity) }) };
  return { progress, motion };
}

export function Keyframes({
  track,
  duration,
  delay,
  isEased,
  loop,
  round,
  ...props
}: KeyframesProps) {
  // Each round begins with a new value, so that no frame shows the end of the last. So does a loop, which
  // would repeat the way from there: none, after a rest.
  const { progress, motion } = useMemo(() => follow(track), [track, round, loop]);
  const onEnd = useLatest(props.onEnd);

  useEffect(() => {
    const once = Animated.timing(progress, {
      toValue: 1,
      duration,
      delay,
      easing: isEased ? Easing.inOut(Easing.ease) : Easing.linear,
      // Lists draw no further rows while an interaction is under way.
      isInteraction: false,
      useNativeDriver: true,
    });
    const animation = loop ? Animated.loop(once) : once;
    animation.start(({ finished }) => finished && onEnd.current?.());
    return () => animation.stop();
  }, [progress, duration, delay, isEased, loop, onEnd]);

  return <Animated.View style={[props.style, motion]}>{props.children}</Animated.View>;
}
