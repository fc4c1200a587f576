// Contact sheets of the last export, for looking at many screens side by side:
//   npx tsx scripts/photographScreens.ts [area …] [--width 430]
// They land in dist/screens/, one picture for each area, every route with its sample.
import { mkdirSync } from 'node:fs';
import path from 'node:path';
import { parseArgs } from 'node:util';
import type { BrowserContextOptions } from 'playwright-core';
import { App } from '@/e2e/support/App';
import { launchBrowser, PHONE } from '@/e2e/support/launchBrowser';
import { routeStops, wayTo } from '@/e2e/support/routeStops';
import { createService } from '@/service/createService';
import type { SeedFlags } from '@/service/types';
import { drawSheet, type Photo } from './drawSheet';

const OUT = path.join(__dirname, '../dist/screens');

const { values, positionals: areas } = parseArgs({
  allowPositionals: true,
  options: { width: { type: 'string', default: '375' } },
});
const viewport = { width: Number(values.width), height: 812 };

async function main() {
  const service = createService({ appDir: path.join(__dirname, '../dist/web') });
  const baseURL = await service.listen({ host: '127.0.0.1', port: 0 });
  const browser = await launchBrowser();
  const newPhone = async (device: BrowserContextOptions) =>
    new App(await (await browser.newContext({ ...PHONE, ...device, baseURL })).newPage());
  const photos: Record<string, Photo[]> = {};

  for (const [seed, group] of routeStops.bySeed) {
    const stops = group.filter(({ area }) => areas.length === 0 || areas.includes(area));
    if (stops.length === 0) continue;
    const app = await newPhone({ viewport });
    const { customer, ...flags } = JSON.parse(seed) as SeedFlags;
    await app.startAs(customer, flags);
    for (const { area, route } of stops) {
      await app.openRoute(...wayTo(route, baseURL));
      await app.comesToRest();
      // What slides or fades in takes a moment more, and so do pictures.
      await app.page.waitForTimeout(1200);
      photos[area] ??= [];
      photos[area].push({ label: route, picture: await app.page.screenshot() });
      await app.page.evaluate(async () => (await window.workbench()).stores.modalStore.hide());
      await app.openRoute('Home');
    }
    await app.close();
  }

  mkdirSync(OUT, { recursive: true });
  for (const [area, taken] of Object.entries(photos)) {
    const file = path.join(OUT, `${area}-${viewport.width}.png`);
    await drawSheet(taken, file);
    console.log(`${taken.length} screens in ${path.relative(process.cwd(), file)}`);
  }
  await Promise.all([browser.close(), service.close()]);
}

main();
