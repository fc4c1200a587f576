import { appState } from '@/platform/device/appState';
import { finishAllOfViewableItems, postRecord } from './viewabilityTracker';

const INTERVAL_MS = 300_000;

/**
 * Posts the viewability records every five minutes in the foreground, and once more on leaving it,
 * as they live in memory only. Returns the function that ends this.
 */
export function postRecordsRegularly() {
  let timer: ReturnType<typeof setInterval> | undefined;
  const start = () => {
    timer ??= setInterval(() => postRecord(), INTERVAL_MS);
  };
  const stop = () => {
    clearInterval(timer);
    timer = undefined;
  };

  const stopListening = appState.listen((state) => {
    if (state === 'active') start();
    if (state === 'background') {
      finishAllOfViewableItems();
      postRecord();
      stop();
    }
  });
  start();

  return () => {
    stopListening();
    stop();
  };
}
