import { format } from 'node:util';
import type { SeedFlags } from '@/service/types';
import { earlierVisit } from '../earlierVisit';
import type { PhoneNetwork } from './PhoneNetwork';
import { PhoneViews } from './PhoneViews';
import { trackTimers } from './trackTimers';

/** Two outlast an animation, which takes 16 ms here: a tap before its end may not count. */
const ROUND_MS = 9;
const QUIET_ROUNDS = 3;
/** A screen that polls or keeps drawing never comes to rest, which is no fault. */
const MOST_ROUNDS = 40;

const KNOWN_WARNINGS = [
  // The guide's stack still uses it.
  'InteractionManager has been deprecated',
  // The app's timers are real, and one may fire just as a step's `act` ends.
  'inside a test was not wrapped in act',
];

const REACT_INTERNALS = '__CLIENT_INTERNALS_DO_NOT_USE_OR_WARN_USERS_THEY_CANNOT_UPGRADE';

type SizeListener = (width: number, height: number) => void;

/** Stores live in modules, so a new start of the app needs every module anew. */
async function loadApp() {
  jest.resetModules();
  const { Dimensions, Image } = await import('react-native');
  const { configure } = await import('mobx');
  // The preset's image loader still speaks the callbacks of an older React Native.
  Object.assign(Image, { getSize: async (_uri: string, tell?: SizeListener) => tell?.(320, 240) });
  const React = await import('react');
  const modules = {
    ...(await import('@testing-library/react-native/pure')),
    ...(await import('@/api/callbackErrors')),
    ...(await import('@/app/RootComponent')),
    ...(await import('@/common/navigation/navigationRef')),
    ...(await import('@/platform/device/cookieJar')),
    ...(await import('@/platform/device/keyValueStorage')),
    ...(await import('@/stores')),
    createElement: React.createElement,
    /** Its name, while React draws one. */
    getDrawnComponent(): string | undefined {
      const { type } = Reflect.get(React, REACT_INTERNALS).A?.getOwner() ?? {};
      return type && (type.displayName ?? type.name ?? 'A component');
    },
    window: Dimensions.get('window'),
  };
  configure({ observableRequiresReaction: true, computedRequiresReaction: true });
  return modules;
}

/** One run of the whole app on the phones' side, from its start until `stop`. */
export class PhoneApp {
  private readonly faults = new Set<string>();
  private readonly cancelTimers = trackTimers();
  private readonly drawn;
  private readonly views;

  /** Starts on the home tab, or in the launch guide, as after an earlier visit. */
  static async start(network: PhoneNetwork, seed: SeedFlags, isGuided: boolean) {
    const customerId = await network.seed(seed);
    const modules = await loadApp();
    // Only now: Expo installs its own each time it loads.
    globalThis.fetch = network.fetch;
    const { cookieJar, keyValueStorage } = modules;
    cookieJar.read = async () => network.cookies;
    const saved = earlierVisit(seed.customer, customerId);
    saved.app.isGuided = isGuided;
    for (const [key, document] of Object.entries(saved)) {
      await keyValueStorage.setItem(key, JSON.stringify(document));
    }

    const app = new PhoneApp(network, modules, customerId);
    await app.settle();
    return app;
  }

  private constructor(
    private readonly network: PhoneNetwork,
    private readonly modules: Awaited<ReturnType<typeof loadApp>>,
    private readonly customerId: string | null,
  ) {
    // The boundaries and the gateway catch everything, so nothing is thrown at the test.
    for (const level of ['error', 'warn'] as const) {
      jest.spyOn(console, level).mockImplementation((...parts) => {
        if (/outside a reactive context/.test(parts[0])) return this.checkRead(parts[0]);
        const text = format(...parts);
        if (!KNOWN_WARNINGS.some((known) => text.includes(known))) this.faults.add(text);
      });
    }
    modules.callbackErrors.listen((error) => this.faults.add(format('In a callback:', error)));
    this.drawn = modules.render(modules.createElement(modules.RootComponent));
    this.views = new PhoneViews(() => this.drawn.UNSAFE_root, modules.window);
  }

  /** The route in front; none while the app shows its error page. */
  get route() {
    const { navigationRef } = this.modules;
    return navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;
  }

  /** Else every route would pass as a visitor's. */
  get hasSeededCustomer() {
    const { id, telephone } = this.modules.rootStores.currentCustomerStore;
    return this.customerId ? id === this.customerId && !!telephone : !id;
  }

  async open(name: string, params?: object) {
    const { act, navigationRef } = this.modules;
    act(() => navigationRef.dispatch({ type: 'NAVIGATE', payload: { name, params } }));
    await this.settle();
  }

  /** Waits for what the tap before brings in. */
  async tap(role: 'button' | 'tab' | 'radio', name: string) {
    const target = await this.drawn.findByRole(role, { name }, { timeout: 20_000 });
    this.modules.fireEvent.press(target);
    await this.settle();
  }

  /** Whether the screen in front shows anything beside its title; some pictures take their time. */
  async showsContent() {
    for (let waits = 0; waits < 20 && !this.views.hasContent(); waits++) {
      await this.modules.act(() => new Promise((resolve) => setTimeout(resolve, 50)));
    }
    return this.views.hasContent();
  }

  async closeLayers() {
    const { currentCustomerStore, modalStore, panelStore } = this.modules.rootStores;
    await this.modules.act(async () => {
      modalStore.hide();
      panelStore.onClose();
      panelStore.hidePicker();
      currentCustomerStore.setVerificationCodeModalVisible(false);
    });
  }

  /** All that went wrong since the last call. */
  async takeFaults() {
    const refusals = await this.network.takeRefusals();
    const faults = [...this.faults, ...refusals];
    this.faults.clear();
    return faults;
  }

  async stop() {
    this.drawn.unmount();
    await this.network.answers();
    this.cancelTimers();
  }

  /** What a component shows of a store goes stale unless it is an `observer`. */
  private checkRead(warning: string) {
    const drawn = this.modules.getDrawnComponent();
    const isOnce = () => /mountState|mountMemo|SyncExternalStore/.test(new Error().stack ?? '');
    if (drawn && !isOnce()) {
      this.faults.add(
        `${drawn} reads ${warning.match(/'.+'/)} as it is drawn: make it an observer`,
      );
    }
  }

  /** Lets answers and layouts come until nothing follows, and reads each drawing on the way. */
  private async settle() {
    for (let round = 0, quiet = 0; round < MOST_ROUNDS && quiet < QUIET_ROUNDS; round++) {
      this.readTexts();
      let events = 0;
      await this.modules.act(async () => {
        events = this.views.layOut() + (await this.network.answers());
        await new Promise((resolve) => setTimeout(resolve, ROUND_MS));
      });
      quiet = events ? 0 : quiet + 1;
    }
    this.readTexts();
  }

  private readTexts() {
    for (const fault of this.views.takeTextFaults()) this.faults.add(fault);
  }
}
