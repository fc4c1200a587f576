/*
 * Plays a video in the browser's own element, with the same props as on the phones. An effect
 * starts or pauses it to match `paused`, the element's events become the reports, and `rewind`
 * acts on the element directly. Starts go through one `play`, which also tells of a refusal.
 */
import { useCallback, useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { useLatest } from '../useLatest';
import type { VideoPlayerProps } from './VideoPlayer.types';

export function VideoPlayer({
  ref,
  source,
  style,
  paused = false,
  muted = false,
  repeat = false,
  controls = false,
  resizeMode = 'contain',
  ...reports
}: VideoPlayerProps) {
  const video = useRef<HTMLVideoElement>(null);
  const latest = useLatest({ ...reports, paused });
  const address = typeof source === 'object' ? source.uri : String(source);

  const play = useCallback(() => {
    // A refused start fires no pause event, so the rejected promise is its only sign. A failed
    // load rejects it too, and `onPause` may then come along with `onFail`.
    video.current?.play().catch((error: Error) => {
      // A browser may refuse, to save power or data. A start that a pause overtook is no refusal.
      if (error.name !== 'AbortError') latest.current.onPause?.();
    });
  }, [latest]);

  useImperativeHandle(ref, () => ({
    rewind() {
      // `load` clears the error and fetches the source again. Either way `play` has to follow, as
      // a film that was reloaded or had ended stands still.
      if (video.current?.error) video.current.load();
      else if (video.current) video.current.currentTime = 0;
      if (!latest.current.paused) play();
    },
  }));

  // The address is a dependency because a new `src` resets the element, which then needs another
  // start.
  useEffect(() => {
    if (paused || !address) video.current?.pause();
    else play();
  }, [paused, address, play]);

  return (
    <View style={style}>
      <video
        ref={video}
        src={address || undefined}
        muted={muted}
        loop={repeat}
        controls={controls}
        preload="auto"
        playsInline
        disablePictureInPicture
        style={{ position: 'absolute', width: '100%', height: '100%', objectFit: resizeMode }}
        onLoadStart={() => reports.onLoadStart?.()}
        onLoadedData={() => {
          // This event means that the first frame is there, so it serves for both reports.
          reports.onLoad?.();
          reports.onReadyForDisplay?.();
        }}
        onPlay={() => reports.onPlay?.()}
        // A video that ends reports a pause first.
        onPause={({ currentTarget }) => currentTarget.ended || reports.onPause?.()}
        onError={() => reports.onFail?.()}
        onEnded={() => reports.onEnd?.()}
      />
    </View>
  );
}
