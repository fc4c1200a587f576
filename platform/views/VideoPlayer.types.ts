import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoPlayerHandle {
  /** Goes back to the start, and loads a film that has failed anew. Whether it plays is up to `paused`. */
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
  /**
   * The platform's own playback controls. Not on Android: their full screen ends the app on those phones that
   * can't shrink a film by themselves.
   */
  controls?: boolean;
  resizeMode?: 'cover' | 'contain';
  onLoadStart?(): void;
  /** Enough of the video has arrived to play it. */
  onLoad?(): void;
  /** The first frame shows. */
  onReadyForDisplay?(): void;
  /** The video has started, whoever asked for that. */
  onPlay?(): void;
  /** The video has stopped before its end, or a browser refused to start it. */
  onPause?(): void;
  /** The video can't be loaded, or not to its end. */
  onFail?(): void;
  /** The video has reached its end. Never runs with `repeat`. */
  onEnd?(): void;
}
