/*
 * Runs useGuide against a page that is never rendered: targets are registered by hand, and their
 * measurements come from a variable that a test can change. Each test draws the page, offers the
 * guide, advances fake time and reads from modalStore whether the guide came. One table varies
 * where the target stands and what stirs it, the other holds the guide back with unfinished
 * requests.
 */
import { renderHook } from '@testing-library/react-native';
import { networkActivity } from '@/api/networkActivity';
import { rootStores } from '@/stores';
import { findOut } from '../requests/findOut';
import { retryFailedPolls } from '../requests/Poll';
import { touchWatch } from '../unasked/touches';
import { type GuideTarget, guideTarget } from './guideTargets';
import { useGuide } from './useGuide';

const PHONE = { x: 0, y: 0, width: 375, height: 667 };
const HEADER = 64;
/** Which parts of the page there are, and where. */
let page: Partial<Record<GuideTarget, { y: number; height: number }>>;
/**
 * The registered views live in a module-wide map that outlasts a test. Unless these clean-ups run,
 * the next test would still find the old targets.
 */
let ends: (() => void)[];

/**
 * The frame is asked for anew at each measurement, so assigning to page moves a target that is
 * already registered.
 */
function put(name: Parameters<typeof guideTarget>[0], getFrame: () => typeof PHONE) {
  const measureInWindow = (tell: (...frame: number[]) => void) => {
    const { x, y, width, height } = getFrame();
    tell(x, y, width, height);
  };
  ends.push(guideTarget(name).ref({ measureInWindow }));
}

function drawPage(parts: typeof page) {
  page = parts;
  put('app', () => PHONE);
  // Leaves 64 to 604 free for the target. One at 300 with a height of 123 ends at 423 and fits;
  // one at 20 starts too high, and one at 500 ends at 623, too low.
  put('purchase page', () => ({ ...PHONE, y: HEADER, height: 540 }));
  for (const name of Object.keys(parts) as GuideTarget[]) {
    // Only y and height come from the part; x and width stay those of the phone.
    put(name, () => ({ ...PHONE, ...page[name] }) as typeof PHONE);
  }
}

const { modalStore } = rootStores;
const comeTo = (route: string) => {
  modalStore.currentRoute = route;
};
function offerGuide() {
  renderHook(() => useGuide('ToteBuyClothes', () => ({ column: 'buyClothes' })));
}

beforeEach(() => {
  jest.useFakeTimers();
  ends = [];
  modalStore.hide();
  // Going by way of Home makes the route change even if the last test ended on the same page, so
  // each test begins with a fresh visit.
  comeTo('Home');
  comeTo('ToteBuyClothes');
});
afterEach(() => {
  for (const end of ends) end();
});

const touch = () => touchWatch.onTouchEndCapture({ nativeEvent: { touches: [] } } as never);

test.each<[string, typeof page, (() => void) | null, boolean]>([
  ['stands whole', { 'garments to buy': { y: 300, height: 123 } }, null, true],
  ['stands half under the header', { 'garments to buy': { y: 20, height: 123 } }, null, false],
  ['reaches under the bar', { 'garments to buy': { y: 500, height: 123 } }, null, false],
  ['has no sizes yet', {}, null, false],
  [
    'is moving',
    { 'garments to buy': { y: 300, height: 123 } },
    () => {
      // One pixel up a turn takes the target from 300 to 288 in twelve turns. It stays whole on
      // the screen throughout, so only the movement can hold the guide back.
      page = {
        ...page,
        'garments to buy': { y: (page['garments to buy']?.y ?? 0) - 1, height: 123 },
      };
    },
    false,
  ],
  ['is under her finger', { 'garments to buy': { y: 300, height: 123 } }, touch, false],
])('where what it explains %s', async (_place, parts, stir, comes) => {
  drawPage(parts);
  offerGuide();
  for (let turn = 0; turn < 12; turn++) {
    stir?.();
    await jest.advanceTimersByTimeAsync(400);
  }
  expect(modalStore.modalVisible).toBe(comes);
  // A row without a stir has nothing left to change. For the others the stirring has now stopped,
  // and the guide must still come.
  if (!stir) return;

  await jest.advanceTimersByTimeAsync(4000);
  expect(modalStore.modalVisible).toBe(true);
});

test.each<[string, () => () => void]>([
  [
    'an answer that may move the page',
    () => {
      networkActivity.begin();
      return networkActivity.end;
    },
  ],
  [
    'what became of a change of hers, though the first question failed',
    () => {
      let isUp = false;
      findOut(async () => {
        if (!isUp) throw 'offline';
      });
      return () => {
        // Set before the retry, so that the repeated question finds it true and no longer throws.
        isUp = true;
        retryFailedPolls();
      };
    },
  ],
])('it waits for %s', async (_what, begin) => {
  drawPage({ 'garments to buy': { y: 300, height: 123 } });
  const end = begin();
  offerGuide();
  await jest.advanceTimersByTimeAsync(3000);
  expect(modalStore.modalVisible).toBe(false);

  end();
  await jest.advanceTimersByTimeAsync(4000);
  expect(modalStore.modalVisible).toBe(true);
});
