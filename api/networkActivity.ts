import once from 'lodash/once';
import { device } from '@/platform/device/device';
import { statusBar } from '@/platform/device/statusBar';
import { timeToFinish } from '@/platform/device/timeToFinish';

/** Quick answers must not make the indicator flicker. */
const SHOW_AFTER_MS = 100;
/** A mutation has no time limit, and so may never end. */
const LONGEST_UNSEEN_MS = 60_000;

let running = 0;
let unseen = 0;
let pendingShow: ReturnType<typeof setTimeout> | undefined;

/** Drives the iOS status bar's indicator. Every `begin` is followed by exactly one `end`. */
export const networkActivity = {
  /** An answer is on its way, or will be asked for again. */
  get isUnderWay() {
    return running + unseen > 0;
  },

  /**
   * For what counts until it has ended, also after she has left, but for a minute at most. It doesn't
   * drive the indicator.
   */
  follow<Result>(work: Promise<Result>): Promise<Result> {
    unseen += 1;
    const forget = once(() => {
      unseen -= 1;
    });
    const timer = setTimeout(forget, LONGEST_UNSEEN_MS);
    return timeToFinish(work).finally(() => {
      clearTimeout(timer);
      forget();
    });
  },

  begin() {
    running += 1;
    if (running > 1 || device.os !== 'ios') return;
    pendingShow = setTimeout(() => {
      pendingShow = undefined;
      statusBar.setNetworkActivityVisible(true);
    }, SHOW_AFTER_MS);
  },

  end() {
    running -= 1;
    if (running > 0 || device.os !== 'ios') return;
    if (pendingShow === undefined) statusBar.setNetworkActivityVisible(false);
    clearTimeout(pendingShow);
    pendingShow = undefined;
  },
};
