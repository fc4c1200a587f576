// How fast the app is on a slow phone: `npm run bench [-- start scroll …]`.
import path from 'node:path';
import { launchBrowser } from '@/e2e/support/launchBrowser';
import { findChromium } from '@/scripts/launchChromium';
import { benchCloset } from './benchCloset';
import { benchFilter } from './benchFilter';
import { benchHomeScroll } from './benchHomeScroll';
import { benchMallScroll } from './benchMallScroll';
import { benchOnboarding } from './benchOnboarding';
import { benchPostScroll } from './benchPostScroll';
import { benchProduct } from './benchProduct';
import { benchRuler } from './benchRuler';
import { benchScroll } from './benchScroll';
import { benchSizePanel } from './benchSizePanel';
import { benchStart } from './benchStart';
import { benchStyling } from './benchStyling';
import { launchEvenly } from './measureWork';
import { CPU_SLOWDOWN } from './openSlowPhone';
import { watchCalmFrames } from './report';
import { serve } from './serve';

// biome-ignore format: one line a measurement
const BENCHES = {
  closet: benchCloset,
  filter: benchFilter,
  homeScroll: benchHomeScroll,
  mallScroll: benchMallScroll,
  postScroll: benchPostScroll,
  product: benchProduct,
  onboarding: benchOnboarding,
  ruler: benchRuler,
  scroll: benchScroll,
  sizePanel: benchSizePanel,
  start: benchStart,
  styling: benchStyling,
};

/**
 * Runs the wanted measurements one after another, as two at once would slow each other. They share
 * one server and two browsers. A figure over its limit only sets the exit code, so the others
 * still run.
 */
async function main(wanted: string[]) {
  const app = await serve('app', path.join(__dirname, '..'));
  const browser = await launchBrowser(findChromium());
  const evenBrowser = await launchEvenly();
  console.log(`\nThe CPU is slowed ${CPU_SLOWDOWN} times.`);
  for (const [name, bench] of Object.entries(BENCHES)) {
    // No names means all of them. The order is that of `BENCHES`: `start scroll` runs `scroll`
    // first.
    if (wanted.length > 0 && !wanted.includes(name)) continue;
    // Sets the share of late frames that `checkLateFrames` adds to its limit: with 1 % on a calm
    // page, 3 % pass instead of 2 %.
    await watchCalmFrames(browser);
    await bench(browser, app, evenBrowser);
  }
  // An open server or browser would keep the process from ending.
  await Promise.all([browser.close(), evenBrowser.close(), app.service.close()]);
}

main(process.argv.slice(2));
