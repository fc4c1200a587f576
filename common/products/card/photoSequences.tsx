/** The ways in which a product's pictures follow each other. The first one lies under them. */

import { type ComponentProps, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useLatest } from '@/platform/useLatest';
import { colors } from '../../theme';
import { AppImage } from '../../ui/pictures/AppImage';
import { useIsAfter } from '../../useIsAfter';
import type { CellSize } from '../list/ListItem';
import { pixelWidth } from './cardGeometry';
import { glide } from './glide';

const START_MS = 1000;
const PAUSE_MS = 400;
const SLIDE = 20;
const SLIDE_SCALE = 1.2;

interface Props {
  /** The addresses, from the first picture on. */
  data: readonly string[];
  style: CellSize;
  onFinished(): void;
}

/** Clothing: the close-up settles, then the last picture slides into place. */
export const One = (props: Props) => <ThroughCloseUp {...props} slides />;

/** Accessories: the close-up settles, then the last picture fades in. */
export const Two = (props: Props) => <ThroughCloseUp {...props} />;

/** What is worn on the head or neck: one fade to the picture on a figure. */
export function Three({ data, style, onFinished }: Props) {
  const [fade] = useState(() => new Animated.Value(0));
  const [isLoaded, onLoad] = useFlag();
  useStep(useIsAfter(START_MS) && isLoaded, () => glide(fade, 1, 1000), onFinished);

  return (
    <>
      <Animated.View style={[styles.layer, styles.ground, { opacity: fade }]} />
      <Layer uri={data[1]} size={style} motion={{ opacity: fade }} onLoad={onLoad} />
    </>
  );
}

function ThroughCloseUp({ data, style, onFinished, slides }: Props & { slides?: boolean }) {
  const [closeUp] = useState(() => new Animated.Value(0));
  const [last] = useState(() => new Animated.Value(0));
  const [hasCloseUp, onCloseUpLoad] = useFlag();
  const [hasLast, onLastLoad] = useFlag();
  const [isSettled, onSettled] = useFlag();

  const showCloseUp = () => Animated.sequence([glide(closeUp, 1, 600), glide(closeUp, 2, 2000)]);
  const showLast = () => {
    const entry = slides
      ? [glide(last, 1, 600, PAUSE_MS), glide(last, 2, 1500)]
      : [glide(last, 1, 1000, PAUSE_MS)];
    const hold = glide(last, 2, 500, 500);
    return Animated.parallel([
      glide(closeUp, 3, 600, PAUSE_MS),
      Animated.sequence([...entry, hold]),
    ]);
  };
  useStep(useIsAfter(START_MS) && hasCloseUp, showCloseUp, onSettled);
  useStep(isSettled && hasLast, showLast, onFinished);

  // No further than the enlarged picture reaches, or a bare strip would show beside it.
  const shift = Math.min(SLIDE, (style.width * (SLIDE_SCALE - 1)) / 2);
  const slide = [
    { translateX: through(last, [-shift, -shift, 0]) },
    { scale: through(last, [SLIDE_SCALE, SLIDE_SCALE, 1]) },
  ];
  const settling = {
    opacity: through(closeUp, [0, 1, 1, 0]),
    transform: [{ scale: through(closeUp, [1.35, 1.35, 1]) }],
  };
  const entering = { opacity: through(last, [0, 1]), transform: slides ? slide : [] };

  return (
    <>
      <Animated.View style={[styles.layer, styles.ground, { opacity: through(closeUp, [0, 1]) }]} />
      <Layer uri={data[1]} size={style} motion={settling} onLoad={onCloseUpLoad} />
      <Layer uri={data[2]} size={style} motion={entering} onLoad={onLastLoad} />
    </>
  );
}

/** Takes these values as `value` passes 0, 1, 2 … and stays at the last. */
const through = (value: Animated.Value, outputRange: number[]) =>
  value.interpolate({ inputRange: [...outputRange.keys()], outputRange, extrapolate: 'clamp' });

interface LayerProps {
  uri?: string;
  size: CellSize;
  motion: ComponentProps<typeof Animated.View>['style'];
  onLoad(): void;
}

function Layer({ uri, size, motion, onLoad }: LayerProps) {
  return (
    <Animated.View style={[styles.layer, motion]}>
      <AppImage source={{ uri }} qWidth={pixelWidth(size)} style={size} onLoad={onLoad} />
    </Animated.View>
  );
}

function useFlag() {
  const [isSet, set] = useState(false);
  return [isSet, () => set(true)] as const;
}

/** Plays an animation once it may start. It stops with the view. */
function useStep(mayStart: boolean, create: () => Animated.CompositeAnimation, onEnd: () => void) {
  const latest = useLatest({ create, onEnd });
  useEffect(() => {
    if (!mayStart) return;
    const step = latest.current.create();
    step.start(({ finished }) => finished && latest.current.onEnd());
    return () => step.stop();
  }, [mayStart, latest]);
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, right: 0, bottom: 0 },
  /** Fading in, it makes the first picture fade out. */
  ground: { backgroundColor: colors.white },
});
