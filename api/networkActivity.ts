import { device } from '@/platform/device/device';
import { statusBar } from '@/platform/device/statusBar';

/** Quick answers must not make the indicator flicker. */
const SHOW_AFTER_MS = 100;

let running = 0;
let pendingShow: ReturnType<typeof setTimeout> | undefined;

/** Drives the iOS status bar's indicator. Every `begin` is followed by exactly one `end`. */
export const networkActivity = {
  /** The indicator doesn't show them. */
  mutations: 0,

  /** An answer is on its way. */
  get isUnderWay() {
    return running + this.mutations > 0;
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
