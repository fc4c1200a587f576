/*
 * Swipes through a stylist's results page by page, and checks late frames, mounted pages and
 * playing videos. The preparation walks to the pager before the CPU is slowed. The swipes then run
 * inside the page, each followed by a stay in which a look can start playing, and the counts come
 * back in one object.
 */
import type { Browser } from 'playwright-core';
import { StylingScreens } from '@/e2e/support/StylingScreens';
import { openSlowPhone } from './openSlowPhone';
import { check, checkLateFrames } from './report';
import { LATE_FRAME_MS } from './scrollSteadily';
import type { Served } from './serve';

const SWIPE_MS = 350;
/** Long enough for a look to start playing. */
const STAY_MS = 1400;

export async function benchStyling(browser: Browser, { origin }: Served) {
  const { app, close } = await openSlowPhone(browser, origin, async (phone) => {
    const flags = { stylingService: 'completed', stylingRun: 'long' };
    await phone.startAs('member', flags, StylingScreens.guideSeen);
    await phone.openRoute('RecommendEntrance');
    await phone.tap('button', '开启服务');
    await phone.shown('result-pager').waitFor();
  });

  const run = await app.shown('result-pager').evaluate(
    async (pager, { swipeMs, stayMs, lateMs }) => {
      const nextFrame = () => new Promise(requestAnimationFrame);
      const counts = { frames: 0, lateFrames: 0, mostPages: 0, mostVideos: 0 };
      const width = pager.clientWidth;
      // With snapping on, the view can't stand between two pages.
      pager.style.scrollSnapType = 'none';

      // The first page is already in view, so 40 pages take 39 swipes.
      for (let page = 1; page < pager.scrollWidth / width; page++) {
        // A fresh start for each swipe keeps the stay before it from counting as one long late
        // frame.
        const start = await nextFrame();
        for (let before = start; before - start < swipeMs; counts.frames++) {
          const now = await nextFrame();
          if (now - before > lateMs) counts.lateFrames++;
          // The offset follows the clock, not the number of frames: 175 ms into the swipe to page
          // 3 it is 2.5 widths. The last frame may come after 350 ms, so the share is capped at 1.
          pager.scrollLeft = width * (page - 1 + Math.min(1, (now - start) / swipeMs));
          before = now;
        }
        await new Promise((resolve) => setTimeout(resolve, stayMs));
        // Counted at the end of the stay, so the peaks are those of pages at rest, not of the
        // swipe itself.
        const pages = pager.querySelectorAll('[data-testid=result-card]');
        const playing = [...pager.querySelectorAll('video')].filter(({ paused }) => !paused);
        counts.mostPages = Math.max(counts.mostPages, pages.length);
        counts.mostVideos = Math.max(counts.mostVideos, playing.length);
      }
      return counts;
    },
    { swipeMs: SWIPE_MS, stayMs: STAY_MS, lateMs: LATE_FRAME_MS },
  );
  await close();

  console.log("\nSwiping through 40 pages of a stylist's results:");
  checkLateFrames(run.lateFrames / run.frames);
  check('pages mounted', run.mostPages, 3, String);
  check('videos playing', run.mostVideos, 1, String);
}
