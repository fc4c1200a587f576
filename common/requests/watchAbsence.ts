import { appState } from '@/platform/device/appState';

const HOUR_MS = 3_600_000;

/** Hears that she is back after an hour away, in one go or several: a phone keeps what it showed then. */
export function watchAbsence(listener: () => void) {
  let awayMs = 0;
  let leftAt: number | null = null;
  return appState.listen((status) => {
    if (status !== 'active') leftAt ??= Date.now();
    if (status !== 'active' || leftAt === null) return;
    const passed = Date.now() - leftAt;
    leftAt = null;
    // A clock that was set back meanwhile can't tell how long it was.
    awayMs += passed < 0 ? HOUR_MS : passed;
    if (awayMs < HOUR_MS) return;
    awayMs = 0;
    listener();
  });
}
