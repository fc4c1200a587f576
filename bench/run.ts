// How long the app takes to its first tab, beside an empty app on the same libraries.
import fs from 'node:fs';
import path from 'node:path';
import { launchBrowser } from '../e2e/support/launchBrowser';
import { exportApp } from '../scripts/exportApp';
import { createService } from '../service/createService';
import { CPU_SLOWDOWN, timeToFirstTab } from './timeToFirstTab';

const ROUNDS = 7;
const HIGHEST_RATIO = 1.3;

const median = (values: number[]) => values.toSorted((a, b) => a - b)[values.length >> 1] ?? NaN;

async function serve(name: string, project: string) {
  if (!exportApp('web', project)) throw new Error(`Could not build the ${name}.`);
  const appDir = path.join(project, 'dist/web');
  const scripts = path.join(appDir, '_expo/static/js/web');
  const sizes = fs.readdirSync(scripts).map((file) => fs.statSync(path.join(scripts, file)).size);

  const service = createService({ appDir });
  const origin = await service.listen({ host: '127.0.0.1', port: 0 });
  return { name, service, origin, bytes: sizes.reduce((a, b) => a + b), times: [] as number[] };
}

async function main() {
  const app = await serve('app', path.join(__dirname, '..'));
  const empty = await serve('empty app', path.join(__dirname, 'empty-app'));
  const browser = await launchBrowser();

  // In turns, so that a busy moment of the machine hits both alike.
  for (let round = 0; round < ROUNDS; round++) {
    for (const { origin, times } of [app, empty]) times.push(await timeToFirstTab(browser, origin));
  }
  await Promise.all([browser.close(), app.service.close(), empty.service.close()]);

  console.log(`\nTo the first tab, CPU slowed ${CPU_SLOWDOWN} times, median of ${ROUNDS}:`);
  for (const { name, times, bytes } of [app, empty]) {
    const time = median(times).toFixed(0).padStart(5);
    console.log(`  ${name.padEnd(10)}${time} ms   script ${(bytes / 1e6).toFixed(2)} MB`);
  }
  const ratio = median(app.times) / median(empty.times);
  console.log(`  ratio      ${ratio.toFixed(2)}      at most ${HIGHEST_RATIO}`);
  process.exitCode = ratio <= HIGHEST_RATIO ? 0 : 1;
}

main();
