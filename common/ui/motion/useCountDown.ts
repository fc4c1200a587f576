import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { serviceNow, toMoment } from '@/platform/clocks';
import { appState } from '@/platform/device/appState';

/** A date text, or milliseconds since 1970. */
export type EndTime = string | number | null | undefined;

/** NaN for what can't be read. */
const toEnd = (time: EndTime) =>
  toMoment(typeof time === 'string' && /^\d{9,}$/.test(time) ? Number(time) : time);

const secondsUntil = (end: number) => Math.max(0, Math.floor((end - serviceNow()) / 1000)) || 0;

/**
 * The whole seconds that are left. `onEnd` runs once for each end time, a second after the zero,
 * and so never early. A time that can't be read stands at zero and never ends.
 * Where the phone's clock was ahead, and an answer has set `serviceNow` right since, it goes on.
 */
export function useCountDown(time: EndTime, onEnd?: (() => void) | null): number {
  const end = toEnd(time);
  const [shown, setShown] = useState(() => secondsUntil(end));
  const onTimeUp = useEffectEvent(() => onEnd?.());

  useLayoutEffect(() => {
    if (Number.isNaN(end)) return setShown(0);
    let timer: ReturnType<typeof setInterval> | undefined;
    let hasEnded = false;

    const start = () => {
      let left = secondsUntil(end);
      if (left > 0) hasEnded = false;
      setShown(left);
      clearInterval(timer);
      timer = setInterval(() => {
        if (left > 0) return setShown(--left);
        if (hasEnded) return secondsUntil(end) > 0 && start();
        hasEnded = true;
        onTimeUp();
      }, 1000);
    };
    // Timers stand still in the background.
    const stopListening = appState.listen((status) => status === 'active' && start());

    start();
    return () => {
      clearInterval(timer);
      stopListening();
    };
  }, [end]);

  return shown;
}
