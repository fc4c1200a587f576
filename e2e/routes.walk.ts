/**
 * The walk of `routes.e2e.ts` as Android and iOS run it: the whole app against the local service.
 * One area alone: `npx jest --selectProjects android ios -t ' catalogue '`.
 */
import { createService } from '@/service/createService';
import type { SeedFlags } from '@/service/types';
import { PhoneApp } from './support/native/PhoneApp';
import { PhoneNetwork } from './support/native/PhoneNetwork';
import { routeStops, type Stop, wayTo } from './support/routeStops';

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('react-native-webview', () => ({ WebView: 'NativeWebView' }));
jest.mock('@react-native-community/geolocation', () => ({
  setRNConfiguration() {},
  getCurrentPosition: (_found: unknown, fail: (error: object) => void) => fail({ code: 2 }),
}));
jest.mock('@/platform/device/connectivity', () => ({
  connectivity: { watch: () => () => {} },
}));

// With an empty cache the first route waits until Babel has been through the whole app.
jest.setTimeout(400_000);

const service = createService();
let network: PhoneNetwork;

beforeAll(async () => {
  network = new PhoneNetwork(await service.listen({ host: '127.0.0.1', port: 0 }));
  process.env.EXPO_PUBLIC_WEB_ORIGIN = network.origin;
  // The gateway keeps quiet about failed requests while the two are the same.
  process.env.EXPO_PUBLIC_PRODUCTION_ORIGIN = 'https://production.mivora.test';
  // The app's timers are real and go on between the steps, which React would warn of.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
});

afterAll(() => service.close());

/** The routes share one run of the app, until one of them can't be left or signs her out. */
function walk(stops: Stop[], first: 'Home' | 'Guide', seed: SeedFlags) {
  let app: PhoneApp | undefined;

  afterAll(() => app?.stop());

  test.each(stops.map(({ area, route }) => [area, route]))('%s %s', async (_, route) => {
    if (app?.route !== first || !app.hasSeededCustomer) {
      await app?.stop();
      app = await PhoneApp.start(network, seed, first === 'Home');
    }
    const faults = (await app.takeFaults()).map((fault) => `Before it opened: ${fault}`);
    if (!app.hasSeededCustomer) faults.push('The app did not start as the seeded customer.');

    await app.open(...wayTo(route, network.origin));
    // It may hand over to another screen, but one that just closes was never tried.
    if (route !== first && app.route === first) faults.push('It closed at once.');
    if (!(await app.showsContent()))
      faults.push('It shows nothing but a title: a screen that reads a store is an `observer`.');

    // Not by the back key, which a screen may keep for itself.
    await app.closeLayers();
    await app.open(first);
    expect([...faults, ...(await app.takeFaults())]).toEqual([]);
  });
}

describe.each(routeStops.bySeed)('with %s:', (seed, stops) => {
  walk(stops, 'Home', JSON.parse(seed));
});

describe('in the guide:', () => {
  walk(routeStops.inGuide, 'Guide', { customer: 'visitor' });
});

describe('the home card', () => {
  let app: PhoneApp | undefined;
  afterEach(() => app?.stop());

  test.each<[string, Parameters<PhoneApp['tap']>[]]>([
    [
      'first_tote_delivered_at_5day_not_wear',
      [
        ['button', '不满意'],
        ['button', '2件'],
        ['button', '季节不合适'],
        ['button', '选择接听时间'],
        ['tab', '明天'],
        ['radio', '15:00-16:00'],
        ['button', '确认'],
        ['button', '我知道了'],
      ],
    ],
    ['return_remind_delivered_more_then_48hour_not_scheduled_pickup', [['button', '稍后再说']]],
    ['remind_add_adviser', [['button', '关闭']]],
  ])('%s', async (card, taps) => {
    app = await PhoneApp.start(network, { customer: 'member', card }, true);
    for (const tap of taps) await app.tap(...tap);
    expect(await app.takeFaults()).toEqual([]);
  });
});
