import { Animated, Easing } from 'react-native';
import { showWaitingNotice } from '@/common/requests/showWaitingNotice';
import { PendingLayer } from '../../parts/PendingSuccess';
import { WAITING_PROGRESS } from '../../parts/pendingAnimation';

const WAITING_MS = 500;
const WHOLE_MS = 1250;
const REST_MS = 100;

/**
 * Repeats the waiting stretch until `isDone`, plays to the success and calls `onEnd`. Timers keep
 * the pace, so that it also ends when she has dismissed the view. Returns the function that breaks
 * it off.
 */
export function showHolidayWait(isDone: () => boolean, onEnd: () => void): () => void {
  const progress = new Animated.Value(0);
  const hide = showWaitingNotice(<PendingLayer progress={progress} />);
  let timer: ReturnType<typeof setTimeout>;

  function play(toValue: number, duration: number) {
    progress.setValue(0);
    Animated.timing(progress, {
      toValue,
      duration,
      easing: Easing.linear,
      useNativeDriver: false,
    }).start();
  }

  function wait() {
    play(WAITING_PROGRESS, WAITING_MS);
    timer = setTimeout(() => (isDone() ? succeed() : wait()), WAITING_MS);
  }

  function succeed() {
    play(1, WHOLE_MS);
    timer = setTimeout(() => {
      hide();
      onEnd();
    }, WHOLE_MS + REST_MS);
  }

  wait();
  return () => {
    clearTimeout(timer);
    hide();
  };
}
