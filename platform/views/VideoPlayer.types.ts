import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoPlayerHandle {
  /** Goes back to the start. Whether it plays from there is up to `paused`. */
  rewind(): void;
}

export interface VideoPlayerProps {
  ref?: Ref<VideoPlayerHandle>;
  /** A remote file, or what `require` gives for one of the app's own. */
  source: { uri: string } | string | number;
  style?: StyleProp<ViewStyle>;
  /** It plays unless this is set. A browser starts only a muted video without a tap. */
  paused?: boolean;
  muted?: boolean;
  repeat?: boolean;
  /** The platform's own playback controls. */
  controls?: boolean;
  resizeMode?: 'cover' | 'contain';
  onLoadStart?(): void;
  /** It can play. */
  onLoad?(): void;
  /** The first frame shows. */
  onReadyForDisplay?(): void;
  /** It has started, whoever asked for that. */
  onPlay?(): void;
  /** It has stopped before its end, or a browser refused to start it. */
  onPause?(): void;
  /** Never with `repeat`. */
  onEnd?(): void;
}
