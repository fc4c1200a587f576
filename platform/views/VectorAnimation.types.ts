import type { Animated, StyleProp, ViewStyle } from 'react-native';

/** An animation in the Lottie format: shape layers, without expressions. */
export interface AnimationDocument {
  v: string;
  /** Frames a second. */
  fr: number;
  /** The first frame, and the one after the last. */
  ip: number;
  op: number;
  w: number;
  h: number;
  layers: unknown[];
  assets?: unknown[];
}

/** Plays by itself unless it is given a `progress`. A new `key` plays it from its start again. */
export interface VectorAnimationProps {
  /** The same object at every drawing: another one is loaded anew. */
  source: AnimationDocument;
  /** Gives the box, into which the animation is fitted whole. */
  style?: StyleProp<ViewStyle>;
  /** Without it the animation plays once and stays on its last frame. */
  loop?: boolean;
  /** Plays only this stretch. */
  frames?: readonly [from: number, to: number];
  /** From 0 to 1. The animation shows this moment and moves only with it. */
  progress?: number | Animated.Value | Animated.AnimatedInterpolation<number>;
}
