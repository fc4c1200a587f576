/*
 * Compares how long the first onboarding step takes to appear with ten questions and with one.
 * Each run opens a fresh page, wraps its `fetch` to shorten the question list, and times from that
 * answer to the painted step. The check is on the ratio of the medians, so the speed of the
 * machine matters less.
 */
import type { Browser } from 'playwright-core';
import { openSlowPhone } from './openSlowPhone';
import { check, median, milliseconds, printLine } from './report';
import type { Served } from './serve';

const MOST_RATIO = 1.5;
const RUNS = 5;

/** From the answer with the question document to the frame with the first step. */
async function timeToFirstStep(browser: Browser, origin: string, stepCount: number) {
  const { page, close } = await openSlowPhone(browser, origin, (app) => app.startAs('registered'));

  const time = await page.evaluate(async (count) => {
    const serviceFetch = window.fetch;
    let answeredAt = Number.NaN;
    window.fetch = async (...request) => {
      const response = await serviceFetch(...request);
      if (!String(request[1]?.body).includes('subscriber_onboarding_questions')) return response;
      const { data } = await response.json();
      const questions = JSON.parse(data.subscriber_onboarding_questions);
      // Keeps the first `count` keys. The list must hold at least ten: a greater length would add
      // empty places, which JSON writes as null.
      questions.question_keys.length = count;
      data.subscriber_onboarding_questions = JSON.stringify(questions);
      // The screen's own opening is over by then.
      await new Promise((resolve) => setTimeout(resolve, 1500));
      // Set after the wait, so neither the request nor the 1.5 seconds count.
      answeredAt = performance.now();
      return Response.json({ data });
    };

    await new Promise<void>((resolve) => {
      const observer = new MutationObserver(() => {
        if (!document.querySelector('[aria-label=下一步]')) return;
        observer.disconnect();
        requestAnimationFrame(() => resolve());
      });
      // Watches before the screen is opened, so the button can't appear unnoticed.
      observer.observe(document.body, { childList: true, subtree: true });
      window.openRoute('Onboarding');
    });
    // The first task after a frame's callbacks runs once the frame is painted.
    await scheduler.postTask(() => {}, { priority: 'user-blocking' });
    return performance.now() - answeredAt;
  }, stepCount);
  await close();
  return time;
}

export async function benchOnboarding(browser: Browser, app: Served) {
  const [withTen, withOne]: [number[], number[]] = [[], []];
  for (let run = 0; run < RUNS; run++) {
    // The two kinds take turns, so a slow spell of the machine weighs on both.
    withTen.push(await timeToFirstStep(browser, app.origin, 10));
    withOne.push(await timeToFirstStep(browser, app.origin, 1));
  }
  console.log(`\nFrom the onboarding questions to the first step, median of ${RUNS}:`);
  printLine('with ten steps', milliseconds(median(withTen)));
  printLine('with one', milliseconds(median(withOne)));
  // Medians of 120 and 100 ms, say, give 1.20.
  check('ratio', median(withTen) / median(withOne), MOST_RATIO, (ratio) => ratio.toFixed(2));
}
