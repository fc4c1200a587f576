// The README's strip of screens, from the last export: npx tsx scripts/photographReadme.ts
import path from 'node:path';
import { linked } from '@/e2e/support/productSamples';
import { startState } from '@/service/startState';
import { drawSheet, type Photo } from './drawSheet';
import { photograph, photographer } from './photographer';

const FILE = path.join(__dirname, '../assets/readme/screens.webp');

/**
 * The photos are taken and handed to `drawSheet` in this order. One phone, signed in once, walks
 * through all the routes, so each opens on whatever the one before it left behind.
 */
const SCREENS: [route: string, params?: object][] = [
  ['Home'],
  ['Products'],
  ['Details', { item: linked('101'), column: 'Link' }],
  ['Totes'],
  ['Mall'],
  ['Account'],
];

async function main() {
  const { newPhone, close } = await photographer();
  const app = await newPhone();
  await app.startAs('member', startState);
  const photos: Photo[] = [];
  for (const [route, params] of SCREENS) {
    await app.openRoute(route, params);
    photos.push({ picture: await photograph(app) });
  }
  await drawSheet(photos, FILE);
  // Ends both the browser and the local service, which would otherwise keep this process running
  // after the picture is written.
  await close();
}

main();
