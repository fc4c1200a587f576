/*
 * Flings the ruler of the size screen from end to end by setting its scroll offset frame by frame,
 * and checks the share of late frames. The loop runs inside the page, so no call between Node and
 * the browser falls between two frames.
 */
import type { Browser } from 'playwright-core';
import { openSlowPhone } from './openSlowPhone';
import { checkLateFrames } from './report';
import { LATE_FRAME_MS } from './scrollSteadily';
import type { Served } from './serve';

const FLINGS = 10;
const FRAMES_PER_FLING = 40;

export async function benchRuler(browser: Browser, { origin }: Served) {
  const { app, close } = await openSlowPhone(browser, origin, async (phone) => {
    await phone.startAs('member');
    await phone.openRoute('EditSize', { type: 'bust_size_number' });
    await phone.shown('ruler').press('ArrowRight');
  });

  const lateFrames = await app.shown('ruler').evaluate(
    async (strip, { flings, frames, lateMs }) => {
      const nextFrame = () => new Promise(requestAnimationFrame);
      // The largest offset that the strip can scroll to.
      const end = strip.scrollWidth - strip.clientWidth;
      let before = await nextFrame();
      let late = 0;
      for (let fling = 0; fling < flings; fling++) {
        for (let frame = 1; frame <= frames; frame++) {
          // From one end to the other, slowing down.
          const left = (1 - frame / frames) ** 2;
          // Halfway, at frame 20 of 40, `left` is 0.25: an even fling stands at 75 % of the way,
          // an odd one, going back, at 25 %. Each starts where the last one ended.
          strip.scrollLeft = end * (fling % 2 ? left : 1 - left);
          const now = await nextFrame();
          if (now - before > lateMs) late++;
          before = now;
        }
      }
      return late;
    },
    { flings: FLINGS, frames: FRAMES_PER_FLING, lateMs: LATE_FRAME_MS },
  );
  await close();

  console.log(`\nFlinging the ruler from end to end ${FLINGS} times:`);
  // Each step waits for one frame, so 10 flings of 40 make 400 frames.
  checkLateFrames(lateFrames / (FLINGS * FRAMES_PER_FLING));
}
