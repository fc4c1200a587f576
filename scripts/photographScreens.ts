// Contact sheets of the last export, for looking at many screens side by side:
//   npx tsx scripts/photographScreens.ts [area …] [--width 430]
// They land in dist/screens/, one picture for each area, every route with its sample.
import { mkdirSync } from 'node:fs';
import path from 'node:path';
import { parseArgs } from 'node:util';
import { routeStops, wayTo } from '@/e2e/support/routeStops';
import type { SeedFlags } from '@/service/types';
import { drawSheet, type Photo } from './drawSheet';
import { photograph, photographer } from './photographer';

const OUT = path.join(__dirname, '../dist/screens');

const { values, positionals: areas } = parseArgs({
  allowPositionals: true,
  options: { width: { type: 'string', default: '375' } },
});

async function main() {
  const { newPhone, baseURL, close } = await photographer();
  const photos: Record<string, Photo[]> = {};

  for (const [seed, group] of routeStops.bySeed) {
    const stops = group.filter(({ area }) => areas.length === 0 || areas.includes(area));
    if (stops.length === 0) continue;
    const app = await newPhone({ width: Number(values.width), height: 812 });
    const { customer, ...flags } = JSON.parse(seed) as SeedFlags;
    await app.startAs(customer, flags);
    for (const { area, route } of stops) {
      await app.openRoute(...wayTo(route, baseURL));
      photos[area] ??= [];
      photos[area].push({ label: route, picture: await photograph(app) });
      await app.page.evaluate(async () => (await window.workbench()).stores.modalStore.hide());
      await app.openRoute('Home');
    }
    await app.close();
  }

  mkdirSync(OUT, { recursive: true });
  for (const [area, taken] of Object.entries(photos)) {
    const file = path.join(OUT, `${area}-${values.width}.png`);
    await drawSheet(taken, file);
    console.log(`${taken.length} screens in ${path.relative(process.cwd(), file)}`);
  }
  await close();
}

main();
