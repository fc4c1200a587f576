import type { StyleProp, ViewStyle } from 'react-native';

/** A view that swells to twice its size and back, again and again. */
export interface BeatProps {
  style: StyleProp<ViewStyle>;
}

export const BEAT_MS = 2000;
