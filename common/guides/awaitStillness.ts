import { networkActivity } from '@/api/networkActivity';
import type { GuideKind } from './GUIDES';
import { getSteps } from './getSteps';
import { measureWhole } from './guideTargets';
import { countTouches } from './touches';

const LOOK_EVERY_MS = 200;
/** A second in which nothing stirs. */
const QUIET_LOOKS = 5;

/** Calls back once all that the guide explains has stood whole and still for a moment. */
export function awaitStillness(column: GuideKind, onStill: () => void) {
  let quietLooks = 0;
  let last: string | null = null;
  let isWanted = true;

  async function look() {
    const names = getSteps(column).flatMap(({ targets }) => targets);
    const frames = names.length > 0 ? await measureWhole(names) : null;
    if (!isWanted) return;
    // What is on its way may push away what stands here.
    const isSettled = frames && !networkActivity.isUnderWay;
    const view = isSettled ? JSON.stringify([frames, countTouches()]) : null;
    quietLooks = view && view === last ? quietLooks + 1 : 0;
    last = view;
    if (quietLooks < QUIET_LOOKS) return;
    stop();
    onStill();
  }

  const timer = setInterval(look, LOOK_EVERY_MS);
  function stop() {
    isWanted = false;
    clearInterval(timer);
  }
  return stop;
}
