import sum from 'lodash/sum';
import type { Browser, Page } from 'playwright-core';
import { launchChromium } from '@/scripts/launchChromium';
import { bestQuarter, check, milliseconds, printLine } from './report';

/** On the phone that the figures speak of. */
const YARDSTICK_MS = 100;
const YARDSTICKS = 9;
/** Shorter work lets her tap through, and never ends where something moves. */
const UNNOTICED_MS = 50;

/** How long the page's main thread works in each of its tasks, in microseconds of this machine. */
export type Work = readonly number[];

/** Its shortest time so far: at first the engine is still asking for memory. */
let yardstick = Infinity;

/** In microseconds. `tts` and `tdur` are by the thread's own clock, which stands while others run. */
interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  tts: number;
  tdur?: number;
}

// A fixed piece of work like the app's own: records, texts and views. As text, because the TypeScript
// runner adds helpers to functions that the page doesn't have.
const YARDSTICK = `(() => {
  performance.mark('yardstick');
  const rows = Array.from({ length: 6000 }, (_, row) => ({ key: String(row), style: { width: row } }));
  const texts = new Map(rows.map((row) => [row.key, JSON.stringify({ ...row, held: [row, [row]] })]));
  const list = document.body.appendChild(document.createElement('div'));
  list.style.cssText = 'position: fixed; visibility: hidden; width: 300px';
  for (const { key } of rows.slice(0, 600)) {
    const view = list.appendChild(document.createElement('div'));
    Object.assign(view.style, { display: 'flex', padding: '1px' });
    view.appendChild(document.createElement('span')).textContent = texts.get(key);
  }
  list.getBoundingClientRect();
  list.remove();
  performance.mark('yardstick end');
})()`;

/**
 * For `measureWork`. Like the phones' engine it never compiles what runs often, which on a busy
 * machine comes sooner or later.
 */
export const launchEvenly = () =>
  launchChromium({ args: ['--js-flags=--jitless,--single-threaded-gc'] });

async function trace(page: Page, walk: () => Promise<void>): Promise<TraceEvent[]> {
  const devTools = await page.context().browser()?.newBrowserCDPSession();
  if (!devTools) throw new Error('No browser');
  const events: TraceEvent[] = [];
  devTools.on('Tracing.dataCollected', ({ value }) => events.push(...(value as never[])));
  const includedCategories = ['disabled-by-default-devtools.timeline', 'blink.user_timing'];
  await devTools.send('Tracing.start', { traceConfig: { includedCategories } });
  await walk();
  const isComplete = new Promise((resolve) => devTools.once('Tracing.tracingComplete', resolve));
  await devTools.send('Tracing.end');
  await isComplete;
  await devTools.detach();
  return events;
}

/** On an empty page: how long they take elsewhere depends on what it has in memory. */
async function runYardsticks(browser: Browser | null) {
  const page = await browser?.newPage();
  for (let run = 0; run < YARDSTICKS; run++) await page?.evaluate(YARDSTICK);
  await page?.close();
}

/**
 * What the page's main thread works between two of the page's marks, which `walk` sets. Without the
 * second it goes on until `walk` ends.
 */
export async function measureWork(
  page: Page,
  since: string,
  walk: () => Promise<unknown>,
  until = 'walked',
): Promise<Work> {
  const events = await trace(page, async () => {
    await walk();
    await page.evaluate(() => performance.mark('walked'));
    await runYardsticks(page.context().browser());
  });
  const start = events.find(({ name }) => name === since);
  const end = events.find(({ name }) => name === until);
  if (!start || !end) throw new Error(`The page has not marked ${start ? until : since}`);

  const named = (wanted: string) => events.filter(({ name }) => name === wanted);
  const begun = named('yardstick');
  const times = named('yardstick end').map(({ tts }, run) => tts - (begun[run]?.tts ?? 0));
  yardstick = Math.min(yardstick, ...times);
  return named('RunTask')
    .filter(({ pid, tid }) => pid === start.pid && tid === start.tid)
    .map(({ tts, tdur = 0 }) => Math.min(tts + tdur, end.tts) - Math.max(tts, start.tts))
    .filter((time) => time > 0);
}

/**
 * A figure of the runs, in the time of a phone on which the yardstick takes 100 ms, so that a slower
 * machine changes it little.
 */
export function inPhoneTime(runs: readonly Work[], figure: (tasks: Work) => number) {
  const toPhone = (time: number) => (time / yardstick) * YARDSTICK_MS;
  return bestQuarter(runs.map((tasks) => figure(tasks.map(toPhone))));
}

const blocked = (tasks: Work) => sum(tasks.map((task) => Math.max(0, task - UNNOTICED_MS)));
const longest = (tasks: Work) => Math.max(0, ...tasks);

export function checkBlocks(
  what: string,
  runs: Work[],
  most: { blocked: number; longest: number },
) {
  console.log(`\nThe main thread ${what}, in a phone's time, the best quarter of ${runs.length}:`);
  printLine('work in all', milliseconds(inPhoneTime(runs, sum)));
  check('beyond 50 ms a task', inPhoneTime(runs, blocked), most.blocked, milliseconds);
  check('longest task', inPhoneTime(runs, longest), most.longest, milliseconds);
}
