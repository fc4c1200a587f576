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
let ends: (() => void)[];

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
  put('product page', () => ({ ...PHONE, y: HEADER, height: 540 }));
  for (const name of Object.keys(parts) as GuideTarget[]) {
    put(name, () => ({ ...PHONE, ...page[name] }) as typeof PHONE);
  }
}

const { modalStore } = rootStores;
const comeTo = (route: string) => {
  modalStore.currentRoute = route;
};
function offerGuide() {
  renderHook(() => useGuide('Details', () => ({ column: 'productDetails' })));
}

beforeEach(() => {
  jest.useFakeTimers();
  ends = [];
  modalStore.hide();
  comeTo('Home');
  comeTo('Details');
});
afterEach(() => {
  for (const end of ends) end();
});

const BUTTON = { y: 610, height: 44 };
const touch = () => touchWatch.onTouchStartCapture();

test.each<[string, typeof page, (() => void) | null, boolean]>([
  ['stands whole', { 'product sizes': { y: 300, height: 123 } }, null, true],
  ['stands half under the header', { 'product sizes': { y: 20, height: 123 } }, null, false],
  ['reaches under the bar', { 'product sizes': { y: 500, height: 123 } }, null, false],
  ['has no sizes yet', {}, null, false],
  [
    'is moving',
    { 'product sizes': { y: 300, height: 123 } },
    () => {
      page = { ...page, 'product sizes': { y: (page['product sizes']?.y ?? 0) - 1, height: 123 } };
    },
    false,
  ],
  ['is under her finger', { 'product sizes': { y: 300, height: 123 } }, touch, false],
])('where what it explains %s', async (_place, parts, stir, comes) => {
  drawPage({ 'product button': BUTTON, ...parts });
  offerGuide();
  for (let turn = 0; turn < 8; turn++) {
    stir?.();
    await jest.advanceTimersByTimeAsync(400);
  }
  expect(modalStore.modalVisible).toBe(comes);
  if (!stir) return;

  await jest.advanceTimersByTimeAsync(2000);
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
        isUp = true;
        retryFailedPolls();
      };
    },
  ],
])('it waits for %s', async (_what, begin) => {
  drawPage({ 'product sizes': { y: 300, height: 123 }, 'product button': BUTTON });
  const end = begin();
  offerGuide();
  await jest.advanceTimersByTimeAsync(3000);
  expect(modalStore.modalVisible).toBe(false);

  end();
  await jest.advanceTimersByTimeAsync(2000);
  expect(modalStore.modalVisible).toBe(true);
});
