// How fast the app is on a slow phone: `npm run bench [-- start scroll filter]`.
import fs from 'node:fs';
import path from 'node:path';
import type { Browser } from 'playwright-core';
import { launchBrowser } from '@/e2e/support/launchBrowser';
import { exportApp } from '@/scripts/exportApp';
import { createService } from '@/service/createService';
import { LATE_FRAME_MS, PACE, scrollCatalogue } from './scrollCatalogue';
import { timeToFilter } from './timeToFilter';
import { CPU_SLOWDOWN, timeToFirstTab } from './timeToFirstTab';

const ROUNDS = 7;
/** Of the app's start to that of an empty app on the same libraries. */
const HIGHEST_RATIO = 1.3;
const MOST_LATE_FRAMES = 0.02;
const MOST_FILTER_MS = 150;

const median = (values: number[]) => [...values].sort((a, b) => a - b)[values.length >> 1] ?? NaN;

async function serve(name: string, project: string) {
  if (!exportApp('web', project)) throw new Error(`Could not build the ${name}.`);
  const appDir = path.join(project, 'dist/web');
  const scripts = path.join(appDir, '_expo/static/js/web');
  const sizes = fs.readdirSync(scripts).map((file) => fs.statSync(path.join(scripts, file)).size);

  const service = createService({ appDir });
  const origin = await service.listen({ host: '127.0.0.1', port: 0 });
  return { name, service, origin, bytes: sizes.reduce((a, b) => a + b), times: [] as number[] };
}

type Served = Awaited<ReturnType<typeof serve>>;

const milliseconds = (time: number) => `${time.toFixed(0)} ms`;
const megabytes = (bytes: number) => `${(bytes / 1e6).toFixed(2)} MB`;

function printLine(name: string, value: string, remark = '') {
  console.log(`  ${name.padEnd(24)}${value.padStart(9)}   ${remark}`.trimEnd());
}

/** Prints a figure beside its limit, and fails the run when it is higher. */
function check(name: string, value: number, limit: number, format: (value: number) => string) {
  printLine(name, format(value), `at most ${format(limit)}`);
  if (!(value <= limit)) process.exitCode = 1;
}

async function benchStart(browser: Browser, app: Served) {
  const empty = await serve('empty app', path.join(__dirname, 'empty-app'));
  // In turns, so that a busy moment of the machine hits both alike.
  for (let round = 0; round < ROUNDS; round++) {
    for (const { origin, times } of [app, empty]) times.push(await timeToFirstTab(browser, origin));
  }
  await empty.service.close();

  console.log(`\nTo the first tab, median of ${ROUNDS}:`);
  for (const { name, times, bytes } of [app, empty]) {
    printLine(name, milliseconds(median(times)), `script ${megabytes(bytes)}`);
  }
  check('ratio', median(app.times) / median(empty.times), HIGHEST_RATIO, (ratio) =>
    ratio.toFixed(2),
  );
}

async function benchScroll(browser: Browser, app: Served) {
  const run = await scrollCatalogue(browser, app.origin);
  console.log(`\nScrolling 1,000 products at ${PACE} points a second:`);
  check(
    `frames over ${LATE_FRAME_MS} ms`,
    run.lateShare,
    MOST_LATE_FRAMES,
    (share) => `${(share * 100).toFixed(1)} %`,
  );
  printLine('cards at rest', String(run.cardsAtRest));
  printLine('cards while scrolling', String(run.cardsWhileScrolling));
  printLine('memory after 200', megabytes(run.memoryAfter200));
  printLine('memory after 1,000', megabytes(run.memoryAtEnd));
  check('growth', run.memoryAtEnd - run.memoryAfter200, run.ownRecords, megabytes);
}

async function benchFilter(browser: Browser, app: Served) {
  const taps = await timeToFilter(browser, app.origin);
  console.log(`\nFrom a filter chip to the new first row, median of ${taps.length}:`);
  printLine('in all', milliseconds(median(taps.map(({ total }) => total))));
  printLine('the service', milliseconds(median(taps.map(({ service }) => service))));
  check(
    'on top',
    median(taps.map(({ total, service }) => total - service)),
    MOST_FILTER_MS,
    milliseconds,
  );
}

const BENCHES = { start: benchStart, scroll: benchScroll, filter: benchFilter };

async function main(wanted: string[]) {
  const app = await serve('app', path.join(__dirname, '..'));
  const browser = await launchBrowser();
  console.log(`\nThe CPU is slowed ${CPU_SLOWDOWN} times.`);
  for (const [name, bench] of Object.entries(BENCHES)) {
    if (wanted.length === 0 || wanted.includes(name)) await bench(browser, app);
  }
  await Promise.all([browser.close(), app.service.close()]);
}

main(process.argv.slice(2));
