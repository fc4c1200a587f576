/*
 * Turns the state of a look's page into props for its video player. getLookPlayback derives what
 * the video does from the page's props, the app state and three local flags, and the countdown and
 * the player's events set those flags, which renders the hook again.
 */
import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { appState } from '@/platform/device/appState';
import { useLatest } from '@/platform/useLatest';
import type { VideoPlayerHandle } from '@/platform/views/VideoPlayer.types';
import { getLookPlayback, type LookSetting } from './lookPlayback';

const START_DELAY_MS = 1000;

export interface PlaybackProps extends Omit<LookSetting, 'isInBackground'> {
  /** Once in the life of the page. */
  onFirstStart(): void;
  onEnd(): void;
}

export function useLookPlayback(props: PlaybackProps) {
  const { isCurrent } = props;
  const latest = useLatest(props);
  const player = useRef<VideoPlayerHandle>(null);
  const isPlayed = useRef(false);
  const [loaded, setLoaded] = useState(false);
  const [isTimeToplay, setTimeToPlay] = useState(false);
  const [onCompleted, setCompleted] = useState(false);
  const isInBackground = useSyncExternalStore(appState.listen, appState.current) === 'background';
  const { isCountingDown, isUncovered, isPlaying } = getLookPlayback({
    ...props,
    isInBackground,
    loaded,
    isTimeToplay,
    onCompleted,
  });

  // Covering the look or sending the app to the background clears the timer, so the full 1000 ms
  // run again on return. Once it has run out, the delay is not repeated until the page is left.
  useEffect(() => {
    if (!isCountingDown) return;
    const timer = setTimeout(() => setTimeToPlay(true), START_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isCountingDown]);

  // A page left after its delay goes back to the first frame and must wait again next time. The
  // loaded flag stays as it is.
  useEffect(() => {
    if (isCurrent || !isTimeToplay) return;
    player.current?.rewind();
    setTimeToPlay(false);
    setCompleted(false);
  }, [isCurrent, isTimeToplay]);

  useEffect(() => {
    if (!isPlaying || isPlayed.current) return;
    isPlayed.current = true;
    latest.current.onFirstStart();
  }, [isPlaying, latest]);

  return {
    isUncovered,
    onCompleted,
    reStartVideo() {
      player.current?.rewind();
      setCompleted(false);
    },
    playerProps: {
      ref: player,
      paused: !isPlaying,
      onLoad: () => setLoaded(true),
      // Behind its poster again, with the button that loads it anew.
      onFail() {
        setLoaded(false);
        setCompleted(true);
      },
      onEnd() {
        props.onEnd();
        setCompleted(true);
      },
    },
  };
}
