import { useVideoPlayer, VideoView } from 'expo-video';
import { type ComponentProps, useEffect } from 'react';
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
  const player = useVideoPlayer(source);

  useEffect(() => {
    player.muted = muted;
    player.audioMixingMode = muted ? 'mixWithOthers' : 'auto';
    player.loop = repeat;
    // An endless loop must not keep the phone from locking.
    player.keepScreenOnWhilePlaying = !repeat;
    if (paused) player.pause();
    else player.play();
  }, [player, paused, muted, repeat]);

  return (
    <VideoView
      // Under the browser's type check the package's view asks for its browser player.
      player={player as ComponentProps<typeof VideoView>['player']}
      style={style}
      contentFit={resizeMode}
      nativeControls={false}
      allowsVideoFrameAnalysis={false}
      // Android's default surface doesn't fade or slide with its screen.
      surfaceType="textureView"
      onFirstFrameRender={onReadyForDisplay}
    />
  );
}
