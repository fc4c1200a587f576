import { useVideoPlayer, VideoView } from 'expo-video';
import { type ComponentProps, useEffect, useImperativeHandle } from 'react';
import { useLatest } from '../useLatest';
import type { VideoPlayerProps } from './VideoPlayer.types';

/** A stop within this many seconds of the end is the end. */
const END_MARGIN = 0.2;

export function VideoPlayer({
  ref,
  source,
  style,
  paused = false,
  muted = false,
  repeat = false,
  controls = false,
  resizeMode = 'contain',
  onReadyForDisplay,
  ...reports
}: VideoPlayerProps) {
  const player = useVideoPlayer(source);
  const latest = useLatest({ ...reports, paused });

  useImperativeHandle(ref, () => ({
    rewind() {
      player.currentTime = 0;
      if (!latest.current.paused) player.play();
    },
  }));

  useEffect(() => {
    // The player is "loading" again whenever it runs out of data.
    let isLoaded = false;
    const reportLoad = () => {
      if (isLoaded || player.status !== 'readyToPlay') return;
      isLoaded = true;
      latest.current.onLoad?.();
    };
    const subscriptions = [
      player.addListener('statusChange', reportLoad),
      player.addListener('playToEnd', () => player.loop || latest.current.onEnd?.()),
      player.addListener('playingChange', ({ isPlaying }) => {
        const isAtEnd = player.duration - player.currentTime < END_MARGIN;
        if (isPlaying) latest.current.onPlay?.();
        else if (player.status !== 'loading' && !isAtEnd) latest.current.onPause?.();
      }),
    ];
    latest.current.onLoadStart?.();
    reportLoad();
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [player, latest]);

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
      nativeControls={controls}
      allowsVideoFrameAnalysis={false}
      // Android's default surface doesn't fade or slide with its screen.
      surfaceType="textureView"
      useExoShutter={false}
      onFirstFrameRender={onReadyForDisplay}
    />
  );
}
