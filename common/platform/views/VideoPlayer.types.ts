import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoPlayerProps {
  /** A remote file, or what `require` gives for one of the app's own. */
  source: { uri: string } | string | number;
  style?: StyleProp<ViewStyle>;
  /** It plays unless this is set. A browser starts only a muted video without a tap. */
  paused?: boolean;
  muted?: boolean;
  repeat?: boolean;
  resizeMode?: 'cover' | 'contain';
  /** The first frame shows. */
  onReadyForDisplay?(): void;
}
