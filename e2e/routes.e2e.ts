/**
 * Every route opens with its sample (`support/routeSamples.ts`), draws its answers and closes.
 * A test is named by area and route: `-t catalogue` runs one area, `-t ' Brand$'` one route.
 */
import type { SeedFlags } from '@/service/types';
import type { App } from './support/App';
import { phones } from './support/phones';
import { routeStops, type Stop, wayTo } from './support/routeStops';
import { watchTexts } from './support/watchTexts';

const newPhone = phones();

const currentRoute = (app: App) => app.page.evaluate(() => window.currentRoute());

const open = (app: App, route: string) =>
  app.openRoute(...wayTo(route, new URL(app.page.url()).origin));

/** Not by the back key, which a screen may keep for itself. */
async function returnTo(app: App, first: string) {
  await app.page.evaluate(async () => (await window.workbench()).stores.modalStore.hide());
  await app.openRoute(first);
  await app.comesToRest();
}

/** The routes share one run of the app, until one of them fails or can't be left. */
function walk(stops: Stop[], first: string, start: (app: App) => unknown) {
  let shared: App | undefined;

  afterAll(() => shared?.close());

  test.each(stops.map(({ area, route }) => [area, route]))('%s %s', async (_, route) => {
    const isRunning = !!shared;
    const app = shared ?? (await newPhone());
    shared = undefined;
    try {
      if (!isRunning) await start(app);
      const brokenTexts = await watchTexts(app.page);
      await open(app, route);
      await app.comesToRest();
      // It may hand over to another screen, but one that closes at once lacks a fitting sample.
      const hasClosed = route !== first && (await currentRoute(app)) === first;
      await returnTo(app, first);

      const findings = { faults: await app.faults(), brokenTexts: await brokenTexts(), hasClosed };
      expect(findings).toEqual({ faults: [], brokenTexts: [], hasClosed: false });
      if ((await currentRoute(app)) === first) shared = app;
    } finally {
      if (!shared) await app.close();
    }
  });
}

describe.each(routeStops.bySeed)('with %s:', (seed, group) => {
  walk(group, 'Home', async (app) => {
    const { customer, ...flags } = JSON.parse(seed) as SeedFlags;
    await app.startAs(customer, flags);
    // Until the screens' script has run, a route would be arrived at without being drawn.
    await open(app, 'WebPage');
    await app.page.locator('iframe').waitFor();
    await returnTo(app, 'Home');
  });
});

describe('in the guide:', () => {
  walk(routeStops.inGuide, 'Guide', async (app) => {
    await app.start();
    await app.tap('button', '同意');
  });
});
