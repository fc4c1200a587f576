// Contact sheets of the last export, for looking at many screens side by side:
//   npx tsx scripts/photographScreens.ts [area …] [--width 430] [--height 932] [--waiting | --offline]
// They land in dist/screens/, one picture for each area, every route with its sample. With
// --waiting they show what she sees before the answers come, with --offline what she sees when she
// has had no network for a while.
import { mkdirSync } from 'node:fs';
import path from 'node:path';
import { parseArgs } from 'node:util';
import type { Route } from 'playwright-core';
import type { App } from '@/e2e/support/App';
import { routeStops, wayTo } from '@/e2e/support/routeStops';
import type { SeedFlags } from '@/service/types';
import { drawSheet, type Photo } from './drawSheet';
import { photograph, photographer } from './photographer';

const OUT = path.join(__dirname, '../dist/screens');

const { values, positionals: areas } = parseArgs({
  allowPositionals: true,
  options: {
    width: { type: 'string', default: '375' },
    height: { type: 'string', default: '812' },
    waiting: { type: 'boolean' },
    offline: { type: 'boolean' },
  },
});

/** Every answer of the service, as its address tells. */
const ANSWERS = '**/api/query';

/** The screen that `open` opens, while none of its answers has come. */
async function photographWaiting({ page }: App, open: () => Promise<void>) {
  const held: Route[] = [];
  await page.route(ANSWERS, (route) => void held.push(route));
  await open();
  await page.waitForTimeout(1500);
  const picture = await page.screenshot();
  await Promise.all(held.map((route) => route.continue()));
  await page.unroute(ANSWERS);
  return picture;
}

async function photographOffline({ page }: App, open: () => Promise<void>) {
  await page.context().setOffline(true);
  await open();
  await page.waitForTimeout(8000);
  const picture = await page.screenshot();
  await page.context().setOffline(false);
  return picture;
}

const state = values.waiting ? 'waiting' : values.offline ? 'offline' : '';

function take(app: App, open: () => Promise<void>) {
  if (state === 'waiting') return photographWaiting(app, open);
  if (state === 'offline') return photographOffline(app, open);
  return open().then(() => photograph(app));
}

async function main() {
  const { newPhone, baseURL, close } = await photographer();
  const photos: Record<string, Photo[]> = {};

  for (const [seed, group] of routeStops.bySeed) {
    const stops = group.filter(({ area }) => areas.length === 0 || areas.includes(area));
    if (stops.length === 0) continue;
    const app = await newPhone({ width: Number(values.width), height: Number(values.height) });
    const { customer, ...flags } = JSON.parse(seed) as SeedFlags;
    await app.startAs(customer, flags);
    for (const { area, route } of stops) {
      const picture = await take(app, () => app.openRoute(...wayTo(route, baseURL)));
      photos[area] ??= [];
      photos[area].push({ label: route, picture });
      await app.page.evaluate(async () => (await window.workbench()).stores.modalStore.hide());
      await app.openRoute('Home');
      // A form asks before she leaves it.
      const isHome = await app.page.evaluate(() => window.currentRoute() === 'Home');
      if (!isHome) await app.startAs(customer, flags);
    }
    await app.close();
  }

  mkdirSync(OUT, { recursive: true });
  for (const [area, taken] of Object.entries(photos)) {
    const name = [area, values.width, state].filter(Boolean).join('-');
    const file = path.join(OUT, `${name}.png`);
    await drawSheet(taken, file);
    console.log(`${taken.length} screens in ${path.relative(process.cwd(), file)}`);
  }
  await close();
}

main();
