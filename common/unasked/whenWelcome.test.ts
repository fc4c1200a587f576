/*
 * Drives `whenWelcome` through the app's stores on fake timers: a test lets guests knock, moves
 * the clock and reads from `opened` who came, in order. Visits, touches and waiting guests are
 * module state that outlives a test, so the hooks begin a visit before each test and call off its
 * guests afterwards.
 */
import { observable } from 'mobx';
import { networkActivity } from '@/api/networkActivity';
import { keyboard } from '@/platform/device/keyboard';
import { standIns } from '@/platform/sdk/standIns';
import { rootStores } from '@/stores';
import { session } from '@/stores/customer/session';
import { touchWatch } from './touches';
import { whenWelcome } from './whenWelcome';

const { currentCustomerStore, modalStore, panelStore } = rootStores;
const ends: (() => void)[] = [];
/**
 * Observable, so that `choose` runs again after a push and a guest that has come names nothing at
 * later visits.
 */
const opened = observable<string>([]);

type Kind = Parameters<typeof whenWelcome>[0]['kind'];

const knock = (kind: Kind, open: () => unknown = () => {}, measure?: () => Promise<unknown>) =>
  ends.push(
    whenWelcome({
      kind,
      place: 'Home',
      choose: () => !opened.includes(kind) && kind,
      measure,
      open(wish) {
        opened.push(wish);
        return open();
      },
    }),
  );

const fingers = (length: number) => ({ nativeEvent: { touches: Array(length) } }) as never;
/**
 * Enough for one rest: the look at 200 ms takes a first view, five more find it the same, and the
 * seventh opens at 1400 ms. The async form lets each look's `measure` settle before the next look.
 */
const rest = (ms = 2000) => jest.advanceTimersByTimeAsync(ms);
const comeTo = (route: string) => {
  modalStore.currentRoute = route;
};

beforeEach(() => {
  jest.useFakeTimers();
  opened.clear();
  // Two changes, since a visit begins only when the route changes, and the last test may have
  // ended on Home.
  comeTo('Closet');
  comeTo('Home');
});
afterEach(() => {
  for (const end of ends.splice(0)) end();
});

test.each<[string, () => () => void]>([
  [
    'another screen',
    () => {
      comeTo('Details');
      return () => comeTo('Home');
    },
  ],
  [
    'a dialog',
    () => {
      modalStore.show('question');
      return () => modalStore.hide();
    },
  ],
  [
    'a panel',
    () => {
      panelStore.show('filters' as never);
      return () => panelStore.onClose();
    },
  ],
  [
    'a picker',
    () => {
      panelStore.showPickerWithConfig({} as never);
      return () => panelStore.hidePicker();
    },
  ],
  [
    'the sign-in form',
    () => {
      currentCustomerStore.setLoginModalVisible(true);
      return () => currentCustomerStore.setLoginModalVisible(false);
    },
  ],
  [
    'the keyboard',
    () => {
      const typing = jest.spyOn(keyboard, 'isOpen').mockReturnValue(true);
      return () => typing.mockRestore();
    },
  ],
  [
    'an answer',
    () => {
      networkActivity.begin();
      return networkActivity.end;
    },
  ],
  [
    'another app',
    () => {
      standIns.isAway = true;
      return () => {
        standIns.isAway = false;
      };
    },
  ],
  [
    'her taps',
    () => {
      // Between two taps fit four or five looks, fewer than the seven it takes to open.
      const tapping = setInterval(() => touchWatch.onTouchEndCapture(fingers(0)), 900);
      return () => clearInterval(tapping);
    },
  ],
  [
    'a finger that lies on the screen',
    () => {
      touchWatch.onTouchStartCapture(fingers(1));
      return () => touchWatch.onTouchEndCapture(fingers(0));
    },
  ],
])('it waits for %s', async (_what, begin) => {
  const end = begin();
  knock('popup');
  await rest(5000);
  expect(opened).toEqual([]);

  end();
  await rest();
  expect(opened).toEqual(['popup']);
});

// The request sets the popup's resting looks back to zero, so both guests are ripe at the same
// look and the order of `KINDS` decides.
test('what an answer has brought comes before the less important that had waited for it', async () => {
  knock('popup');
  await rest(500);
  networkActivity.begin();
  await rest(500);
  knock('unpaid fee');
  networkActivity.end();
  await rest();
  expect(opened).toEqual(['unpaid fee']);
});

// The cancel reports no finger, yet looks go on stirring until 2000 ms. Only then is a first view
// taken, so the popup opens at 3200 ms instead of 1600.
test('Android hides the finger that scrolls: it has longer to let go', async () => {
  touchWatch.onTouchStartCapture(fingers(1));
  touchWatch.onTouchCancelCapture(fingers(0));
  knock('popup');
  await rest(2500);
  expect(opened).toEqual([]);
  await rest();
  expect(opened).toEqual(['popup']);
});

// By 2800 ms fourteen looks await the picture, which answers them all at 3100. They are stale by
// then and dropped: counted, they would open the popup at 3200, right after the touch at 2900. It
// comes at 4400.
test('a picture that was long on its way gives her no less rest', async () => {
  const picture = new Promise((resolve) => setTimeout(resolve, 3100, 'loaded'));
  knock(
    'popup',
    () => {},
    () => picture,
  );
  await rest(2900);
  touchWatch.onTouchEndCapture(fingers(0));
  await rest(900);
  expect(opened).toEqual([]);
  await rest();
  expect(opened).toEqual(['popup']);
});

test('the most important comes first, and the rest at other visits', async () => {
  for (const kind of ['guide', 'popup', 'card', 'unpaid fee'] as const) knock(kind);
  // Long enough even for a guide, which needs fifteen resting looks and so about 3400 ms.
  await rest(9000);
  expect(opened).toEqual(['unpaid fee']);
  for (const kind of ['card', 'popup', 'guide']) {
    comeTo('Details');
    comeTo('Home');
    await rest(9000);
    expect(opened.at(-1)).toBe(kind);
  }
});

test.each([
  [
    'another screen',
    () => {
      comeTo('Details');
      comeTo('Home');
    },
  ],
  ['a sign-in', () => session.confirm('1')],
  ['a sign-out', () => session.end()],
])('once one thing has come it sleeps until %s', async (_what, beginVisit) => {
  const atRest = jest.getTimerCount();
  for (const kind of ['popup', 'card'] as const) knock(kind);
  await rest(5000);
  expect(opened).toEqual(['card']);
  // The popup still waits but may not come on this visit, so the interval is cleared.
  expect(jest.getTimerCount()).toBe(atRest);

  beginVisit();
  await rest(5000);
  expect(opened).toEqual(['card', 'popup']);
});

test('a change of hers that is never answered holds it up for a minute', async () => {
  networkActivity.follow(new Promise(() => {}));
  knock('popup');
  await rest(59_000);
  expect(opened).toEqual([]);
  await rest(3000);
  expect(opened).toEqual(['popup']);
});

test('what came to nothing leaves the visit to the next', async () => {
  knock('popup');
  // False gives the visit back. The popup began again from zero when the card opened, so it needs
  // another full rest, until about 2800 ms.
  knock('card', () => false);
  await rest(5000);
  expect(opened).toEqual(['card', 'popup']);
});
