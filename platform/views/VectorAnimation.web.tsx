import type { AnimationItem } from 'lottie-web';
import { type Ref, useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { afterNextFrame } from '../afterNextFrame';
import { restOutOfSight } from './restOutOfSight';
import type { AnimationDocument, VectorAnimationProps } from './VectorAnimation.types';

export function VectorAnimation(props: VectorAnimationProps) {
  return <LedPlayer {...props} />;
}

interface PlayerProps extends Omit<VectorAnimationProps, 'progress'> {
  progress?: number;
  /** The toolkit follows an animated value only while this holds a view. */
  ref?: Ref<View>;
}

function Player({ source, loop = false, frames, progress, style, ref }: PlayerProps) {
  const { container, animation } = useLoadedAnimation(source);
  const [from, to] = frames ?? [source.ip, source.op];

  useEffect(() => {
    if (!animation) return;
    if (progress === undefined) {
      animation.setLoop(loop);
      animation.playSegments([from, to], true);
    } else {
      // At `totalFrames` itself the layers have already ended.
      const lastFrame = animation.totalFrames - 1;
      animation.goToAndStop(Math.min(Math.max(progress, 0), 1) * lastFrame, true);
    }
  }, [animation, progress, loop, from, to]);

  const isEndless = loop && progress === undefined;
  useEffect(() => {
    if (animation && isEndless && container.current)
      return restOutOfSight(container.current, animation);
  }, [animation, container, isEndless, from, to]);

  return (
    <View ref={ref} style={[styles.box, style]}>
      <div ref={container} style={fill} />
    </View>
  );
}

/** Hands an animated progress on as a plain number. */
const LedPlayer = Animated.createAnimatedComponent(Player);

function useLoadedAnimation(source: AnimationDocument) {
  const container = useRef<HTMLDivElement>(null);
  const [loaded, setLoaded] = useState<{ source: AnimationDocument; animation: AnimationItem }>();

  useEffect(() => {
    let animation: AnimationItem | undefined;
    let isWanted = true;
    // Building the drawing would hold up the first frame of its screen.
    Promise.all([
      import('lottie-web/build/player/lottie_light'),
      new Promise<void>(afterNextFrame),
    ]).then(
      ([{ default: lottie }]) => {
        if (!isWanted || !container.current) return;
        animation = lottie.loadAnimation({
          container: container.current,
          // The player writes into its document, which other players may share.
          animationData: structuredClone(source),
          autoplay: false,
        });
        setLoaded({ source, animation });
      },
      // An ornament: without its player the box stays empty.
      () => {},
    );
    return () => {
      isWanted = false;
      animation?.destroy();
      setLoaded(undefined);
    };
  }, [source]);

  return { container, animation: loaded?.source === source ? loaded.animation : undefined };
}

// Out of sight its frames are neither styled nor laid out.
const fill = {
  position: 'absolute',
  inset: 0,
  display: 'flex',
  contentVisibility: 'auto',
} as const;

const styles = StyleSheet.create({
  box: { pointerEvents: 'none' },
});
