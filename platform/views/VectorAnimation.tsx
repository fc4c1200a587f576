/*
 * Plays a Lottie animation on the phones, by itself or led by `progress`. The two ways use
 * different components, so switching between them mounts a new player.
 */
import once from 'lodash/once';
import type { AnimationObject } from 'lottie-react-native';
import { type ComponentRef, useEffect, useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { VectorAnimationProps } from './VectorAnimation.types';

/**
 * Lottie is required at the first drawing, not at import. `once` also keeps `LedPlayer` the same
 * component; a new one at each drawing would be mounted anew every time.
 */
const loadPlayers = once(() => {
  const Player = (require('lottie-react-native') as typeof import('lottie-react-native')).default;
  return { Player, LedPlayer: Animated.createAnimatedComponent(Player) };
});

export function VectorAnimation(props: VectorAnimationProps) {
  const { style, loop = false, frames, progress } = props;
  const { Player, LedPlayer } = loadPlayers();
  const source = props.source as AnimationObject;
  const player = useRef<ComponentRef<typeof Player>>(null);
  const [from, to] = frames ?? [];

  // With `frames`, `autoPlay` is off and this starts the stretch. It depends on the two numbers,
  // so a new array with equal ones doesn't play again.
  useEffect(() => {
    if (from !== undefined) player.current?.play(from, to);
  }, [from, to]);

  return (
    <View style={[styles.box, style]}>
      {progress === undefined ? (
        <Player ref={player} source={source} autoPlay={!frames} loop={loop} style={styles.player} />
      ) : (
        <LedPlayer source={source} progress={progress} loop={false} style={styles.player} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { pointerEvents: 'none' },
  player: { flex: 1 },
});
