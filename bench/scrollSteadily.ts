/*
 * Moves a list at a constant speed inside the page, whatever the frame rate, and returns what it
 * counted on the way. Each pass waits for a frame, steps by the time since the last one, and the
 * loop ends at the target or after two seconds without progress.
 */
import type { Locator } from 'playwright-core';

/** Points a second: about two screens. */
export const PACE = 1400;
export const LATE_FRAME_MS = 34;

/** Scrolls to an offset, or to the end of the last page, and counts frames and `cards`. */
export function scrollSteadily(scroller: Locator, target = Number.MAX_SAFE_INTEGER, cards = 'img') {
  return scroller.evaluate(
    async (list, { target, pace, lateMs, cardSelector }) => {
      const nextFrame = () => new Promise(requestAnimationFrame);
      const run = { frames: 0, lateFrames: 0, mostCards: 0 };
      let before = await nextFrame();
      let offset = list.scrollTop;
      let movedAt = before;

      while (offset < target && before - movedAt < 2000) {
        const now = await nextFrame();
        const end = list.scrollHeight - list.clientHeight;
        // The end is read anew in each frame because the list can grow. At 1400 a second, a frame
        // of 20 ms moves 28 points.
        const next = Math.min(offset + (pace * (now - before)) / 1000, end);
        if (next > offset) {
          movedAt = now;
          run.frames++;
          if (now - before > lateMs) run.lateFrames++;
          // Cards are counted at every 30th moving frame, so a shorter run returns 0 for them.
          if (run.frames % 30 === 0) {
            run.mostCards = Math.max(run.mostCards, list.querySelectorAll(cardSelector).length);
          }
        }
        list.scrollTop = next;
        [offset, before] = [next, now];
      }
      return run;
    },
    { target, pace: PACE, lateMs: LATE_FRAME_MS, cardSelector: cards },
  );
}
