import { useVideoPlayer, type VideoPlayerStatus, VideoView } from 'expo-video';
import {
  type ComponentProps,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useState,
} from 'react';
import { NativeModules } from 'react-native';
import { appState } from '../device/appState';
import { useLatest } from '../useLatest';
import type { VideoPlayerProps } from './VideoPlayer.types';

/** A stop within this many seconds of the end is the end. */
const END_MARGIN = 0.2;
/** Android stops the player a moment before it tells that the app goes away. */
const LEAVING_MS = 50;

/**
 * Else some phones with Android 12 or 13 end the app at its first film. What this switches off exists once
 * there is a player, and would act as soon as there is a view.
 */
const neverShrink = () => NativeModules.MivoraFilms?.neverShrink();

/** A player that has failed stays so: another takes its place. */
export function VideoPlayer(props: VideoPlayerProps) {
  const [attempt, setAttempt] = useState(0);
  return <Film key={attempt} {...props} loadAnew={() => setAttempt(attempt + 1)} />;
}

function Film({
  loadAnew,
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
}: VideoPlayerProps & { loadAnew(): void }) {
  const player = useVideoPlayer(source, neverShrink);
  const latest = useLatest({ ...reports, paused });

  useImperativeHandle(ref, () => ({
    rewind() {
      if (player.status === 'error') return loadAnew();
      player.currentTime = 0;
      if (!latest.current.paused) player.play();
    },
  }));

  useEffect(() => {
    // The player is "loading" again whenever it runs out of data.
    let isLoaded = false;
    /** It stands still, and not because the app was away. */
    let isAtRest = false;
    let leaving: ReturnType<typeof setTimeout> | undefined;
    const follow = (status: VideoPlayerStatus) => {
      if (status === 'error') {
        isLoaded = false;
        isAtRest = true;
        latest.current.onFail?.();
      }
      if (isLoaded || status !== 'readyToPlay') return;
      isLoaded = true;
      latest.current.onLoad?.();
      // An iPhone loads a film that has failed anew when she returns to the app, and leaves it still.
      if (isAtRest && !latest.current.paused) player.play();
    };
    const rest = () => {
      if (appState.current() !== 'active') return;
      isAtRest = true;
      latest.current.onPause?.();
    };
    // The package stops every player when the app goes away, and leaves it so.
    const stopListening = appState.listen((status) => {
      // One that still loads wouldn't stay silent on Android.
      if (status === 'background') player.pause();
      if (status !== 'active') return;
      clearTimeout(leaving);
      if (!isAtRest && !latest.current.paused) player.play();
    });
    const subscriptions = [
      player.addListener('statusChange', ({ status }) => follow(status)),
      player.addListener('playToEnd', () => {
        if (player.loop) return;
        isAtRest = true;
        latest.current.onEnd?.();
      }),
      player.addListener('playingChange', ({ isPlaying }) => {
        clearTimeout(leaving);
        const isAtEnd = player.duration - player.currentTime < END_MARGIN;
        if (isPlaying) {
          isAtRest = false;
          // It was told to play while she was away, and goes on when she returns.
          if (appState.current() === 'background') player.pause();
          else latest.current.onPlay?.();
        } else if (player.status !== 'loading' && !isAtEnd) {
          leaving = setTimeout(rest, LEAVING_MS);
        }
      }),
    ];
    latest.current.onLoadStart?.();
    follow(player.status);
    return () => {
      clearTimeout(leaving);
      stopListening();
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [player, latest]);

  // Before the player goes: one that goes while it sounds would leave her music quiet on an iPhone.
  useLayoutEffect(() => {
    player.muted = muted;
    return () => {
      player.muted = true;
    };
  }, [player, muted]);

  useEffect(() => {
    // Her music goes on, only quieter.
    player.audioMixingMode = muted ? 'mixWithOthers' : 'duckOthers';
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
