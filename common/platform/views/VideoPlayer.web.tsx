/*
 * Plays a video in the browser's own element, laid over the whole of a styled view. Source, sound
 * and looping are plain attributes, but playing and pausing exist only as calls, so an effect
 * makes them.
 */
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { VideoPlayerProps } from './VideoPlayer.types';

export function VideoPlayer({
  source,
  style,
  paused = false,
  muted = false,
  repeat = false,
  resizeMode = 'contain',
  onReadyForDisplay,
}: VideoPlayerProps) {
  const video = useRef<HTMLVideoElement>(null);
  const address = typeof source === 'object' ? source.uri : String(source);

  useEffect(() => {
    // Runs for a new address too, because loading another source leaves the element paused.
    if (paused || !address) video.current?.pause();
    // A browser may refuse, to save power or data. The video then stands still.
    else video.current?.play().catch(() => {});
  }, [paused, address]);

  return (
    <View style={style}>
      <video
        ref={video}
        src={address || undefined}
        muted={muted}
        loop={repeat}
        playsInline
        disablePictureInPicture
        style={{ position: 'absolute', width: '100%', height: '100%', objectFit: resizeMode }}
        onLoadedData={() => onReadyForDisplay?.()}
      />
    </View>
  );
}
