import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export const TRANSFORMS = ['translateX', 'translateY', 'scale', 'scaleX', 'rotate'] as const;

/** The values that each property passes through: points, factors, or degrees for `rotate`. */
export type Track = Partial<Record<(typeof TRANSFORMS)[number] | 'opacity', number[]>> & {
  /** When each value is reached, from 0 to 1. */
  at: number[];
};

/**
 * A view that moves by itself, off the script's thread. In a browser `Animated` draws the view
 * again at every frame, and that comes out of the scrolling's time.
 */
export interface KeyframesProps {
  /** The same object at every drawing: another one plays from its start. */
  track: Track;
  duration: number;
  /** It waits at its first values. */
  delay?: number;
  /** Slow at both ends, instead of steady. */
  isEased?: boolean;
  loop?: boolean;
  /** Another value plays it again. */
  round?: number;
  /** It stays at its last values. */
  onEnd?(): void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}
