// The whole app as a phone runs it, for what no screen in the browser's build can bring about.
import AsyncStorage from '@react-native-async-storage/async-storage';
import { CommonActions, useFocusEffect, useRoute } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { observable } from 'mobx';
import { observer } from 'mobx-react';
import { type ComponentType, useCallback, useEffect } from 'react';
import { ScreenStackItem } from 'react-native-screens';
import { navigationRef } from '@/common/navigation/navigationRef';
import { useLightStatusBar } from '@/common/navigation/useLightStatusBar';
import { showFullscreenImage } from '@/common/photoViewer/showFullscreenImage';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { useLeaveQuestion } from '@/common/ui/layers/useLeaveQuestion';
import { Text } from '@/common/ui/text/Text';
import { backKey } from '@/platform/device/backKey';
import { cookieJar } from '@/platform/device/cookieJar';
import { device } from '@/platform/device/device';
import { secureStore } from '@/platform/device/secureStore';
import { analytics } from '@/platform/sdk/analytics';
import { rootStores } from '@/stores';
import { session } from '@/stores/customer/session';
import { RootComponent } from './RootComponent';
import { type ScreenName, screens } from './screens';

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
// This watcher never reports a change, so no test hangs on the machine's own network. It still
// returns a function, for a caller that wants to stop watching.
jest.mock('@/platform/device/connectivity', () => ({
  connectivity: { watch: () => () => {} },
}));
jest.mock('react-native-webview', () => ({ WebView: () => null }));
// From here on delays run out only when a test moves the clock, which is what pass() is for.
jest.useFakeTimers();

const { appStore, currentCustomerStore, modalStore, panelStore, userPersonaStore, viewableStore } =
  rootStores;
let requests: string[];
/**
 * Newest first, the order in which Android asks its back listeners.
 */
let backListeners: (() => boolean)[];

/**
 * The async variant also lets promises settle between timers, so even pass(0) carries pending work
 * forward.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/**
 * A dispatched action takes any string as a route name, as a link would, where navigate() is
 * typed.
 */
const open = (name: string, params?: object) =>
  act(() => navigationRef.dispatch(CommonActions.navigate(name, params)));
/**
 * some() stops at the first listener that returns true, so a layer that handles the key keeps it
 * from those below.
 */
const pressBack = () => act(() => void backListeners.some((listener) => listener()));
const currentRoute = () => navigationRef.getCurrentRoute()?.name;
/**
 * Each request is kept as its address, a space and its body, so the text may stand in either.
 */
const sent = (text: string) => requests.filter((request) => request.includes(text));

/**
 * An entry of screens is a function that returns a module, hence the wrapping in default. The
 * tests call this before start(), so that the app draws the replacement from the beginning.
 */
const replaceScreen = (name: ScreenName, Screen: ComponentType) =>
  jest.spyOn(screens, name).mockReturnValue({ default: Screen } as never);

async function start() {
  render(<RootComponent />);
  await pass(10);
}

/**
 * The return type never lets it serve as a component, as an effect and as a branch of an
 * expression alike.
 */
function fail(): never {
  throw new Error('no such item');
}

// The stores are single objects that all tests here share, so what one test leaves in them has to
// be set back before the next.
beforeEach(async () => {
  requests = [];
  backListeners = [];
  // React also logs the errors that a boundary catches, and several tests cause them on purpose.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  // Screens hand each other callbacks, of which the navigation library warns.
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  // Notes the request first and then fails, so a test can see what was sent although nothing is
  // ever answered.
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, request) => {
    requests.push(`${address} ${request?.body}`);
    throw new Error('offline');
  });
  // Keeps the listeners within the test's reach. The returned function removes its own listener by
  // identity, so one that is never removed stays visible in the list.
  jest.spyOn(backKey, 'listen').mockImplementation((listener) => {
    backListeners = [listener, ...backListeners];
    return () => {
      backListeners = backListeners.filter((other) => other !== listener);
    };
  });
  currentCustomerStore.id = null;
  // Work that the change of customer sets off gets its turn before the storage is emptied; a save
  // that came later would reach the next start.
  await pass(0);
  await AsyncStorage.clear();
  // isGuided puts the app on the stack that starts at Home; without it the app starts at Guide.
  Object.assign(appStore, { isInstall: true, isGuided: true });
  // Else the home tab opens the persona's introduction over itself.
  userPersonaStore.portrait = { id: '3' } as never;
});

// Takes back spies and replaced properties, but not the values that a test has assigned to a
// store.
afterEach(() => jest.restoreAllMocks());

describe('start-up', () => {
  // The first one here: the later ones find every store read already.
  test('a lost session leaves nothing of what was saved for her', async () => {
    currentCustomerStore.id = '7';
    await AsyncStorage.setItem('salesmanStore', JSON.stringify({ salesman: { id: '9' } }));
    // A customer is known, yet the jar holds no cookie and no copy was saved with her: that counts
    // as a lost session.
    jest.spyOn(cookieJar, 'read').mockResolvedValue({});
    await start();
    // A document read only after the sign-out could still bring the salesman back, so the check
    // waits a second longer.
    await pass(1000);
    expect([currentCustomerStore.id, rootStores.salesmanStore.salesman]).toEqual([null, null]);
  });

  test('connects the gateway before the first query', async () => {
    await start();
    // Picks the options, the second argument, of the first query. If there was none, the empty
    // array leaves query undefined and the expectation fails instead of the destructuring.
    const [, query] =
      jest.mocked(fetch).mock.calls.find(([to]) => `${to}`.endsWith('test/api/query')) ?? [];
    expect(query?.headers).toMatchObject({ 'mv-version': appStore.currentVersion });
  });

  test('a jar that cannot be read sends it on to the saved copy of the session', async () => {
    const cookie = { name: '_mivora_session', value: 'abc' };
    Object.assign(currentCustomerStore, { id: '7', cookie });
    // Only the copy kept in the customer's store can fill the jar here, as reading the jar fails
    // below.
    const restore = jest.spyOn(cookieJar, 'restore').mockResolvedValue(true);
    jest.spyOn(cookieJar, 'read').mockRejectedValue(new Error('no jar'));
    await start();
    expect(currentRoute()).toBe('Home');
    expect(restore).toHaveBeenCalledWith(expect.any(String), expect.objectContaining(cookie));
    expect(currentCustomerStore.id).toBe('7');
  });

  test('a phone that locks while it starts signs nobody out', async () => {
    const cookie = { name: '_mivora_session' };
    Object.assign(currentCustomerStore, { id: '7', cookie });
    jest.spyOn(cookieJar, 'read').mockResolvedValue({});
    // The jar is as empty as for a lost session, but the secret cannot be read either. Not knowing
    // must not count as signed out.
    const readSecret = jest.spyOn(secureStore, 'get').mockRejectedValue(new Error('locked'));
    await start();
    await pass(1000);
    // Without this the test would also pass if start-up never asked for the secret.
    expect(readSecret).toHaveBeenCalled();
    expect(currentCustomerStore.id).toBe('7');
  });

  // The two brands differ only in case: the exact spelling decides, and only 'oppo' turns the
  // pictures off.
  test.each([
    ['oppo', false],
    ['OPPO', true],
  ])('on an Android phone by %s animated pictures are on: %s', async (brand, expected) => {
    jest.replaceProperty(device, 'os', 'android');
    jest.replaceProperty(device, 'brand', brand);
    // Starts as true, so a false afterwards can only come from start-up.
    appStore.dynamicSwitch = true;
    await start();
    expect(appStore.dynamicSwitch).toBe(expected);
  });
});

describe('drawing errors', () => {
  // The first throws before anything is on the screen, the second after its first drawing was
  // already committed. Both have to count as failing while it opens.
  test.each<[string, ComponentType]>([
    ['while drawing', fail],
    ['in its first effect', () => void useEffect(fail, [])],
  ])('a screen that fails as it opens (%s) is reported and closed', async (_, Broken) => {
    replaceScreen('Privacy', Broken);
    await start();
    open('AboutUs');
    open('Privacy');
    await pass(10);
    expect(currentRoute()).toBe('AboutUs');
    // Exactly one report: the screen is closed, not drawn again to fail once more.
    expect(sent('/static/err?stack=')).toHaveLength(1);
  });

  test('an open screen that a link names again without its parameters is closed', async () => {
    // Draws nothing as long as it has parameters and throws without them.
    replaceScreen('Privacy', () => (useRoute().params ? null : fail()));
    await start();
    open('AboutUs');
    act(() => navigationRef.navigate('Privacy', { section: 1 }));
    await pass(10);
    // Arrives at the route that is already open and leaves it without parameters, so an old screen
    // fails because of a navigation.
    open('Privacy');
    await pass(10);
    expect(currentRoute()).toBe('AboutUs');
  });

  test('a later error rebuilds the app', async () => {
    // Breaks the screen without any navigation, so closing it is not the answer and the whole app
    // starts again at Home.
    const isBroken = observable.box(false);
    replaceScreen(
      'Privacy',
      observer(() => (isBroken.get() ? fail() : null)),
    );
    await start();
    open('Privacy');
    act(() => isBroken.set(true));
    await pass(10);
    expect(currentRoute()).toBe('Home');

    const [report = '', ...more] = sent('/static/err');
    expect(more).toEqual([]);
    // Cuts the body off the noted request; what remains is the address, whose stack parameter
    // holds JSON.
    const stack = new URL(report.split(' ')[0] ?? '').searchParams.get('stack') ?? '';
    expect(JSON.parse(stack).componentStack.length).toBeLessThanOrEqual(2000);
  });

  test('an error that keeps coming back ends on a page whose retry drops what was saved', async () => {
    const { citiesStore } = rootStores;
    // A saved value of a wrong type, on which Home fails at each drawing until it is gone.
    Object.assign(citiesStore, { currentCityname: true });
    replaceScreen('Home', () =>
      typeof citiesStore.currentCityname === 'boolean' ? fail() : <Text>mended</Text>,
    );
    await start();
    // The boundary draws again after the first two catches. The third within ten seconds stops it,
    // so there is no fourth report.
    for (const _ of [1, 2, 3]) await pass(10);
    expect(sent('/static/err')).toHaveLength(3);

    fireEvent.press(screen.getByText('重试'));
    await pass(10);
    // Appears only if the retry has reset currentCityname, as Home would fail again otherwise.
    expect(screen.getByText('mended')).toBeTruthy();
  });
});

describe('navigation', () => {
  test('a change closes the panel and stops the playing picture', async () => {
    await start();
    open('Brand', { brandId: '1' });
    act(() => panelStore.show(<Text>sizes</Text>));
    // Any index from 0 up would do as the playing picture; -1 means that none plays.
    viewableStore.updateOnfocusIndex(12);

    open('Details', { item: { id: '101' } });
    // Leaves the panel time to slide out, as its content stays until then.
    await pass(300);
    expect(screen.queryByText('sizes')).toBeNull();
    expect(viewableStore.onFocusIndex).toBe(-1);
  });

  test('the other stack starts at its first route, even from a route that both have', async () => {
    await start();
    // The navigation library keeps a route whose name also exists in the new set of screens, so
    // this one would survive the change of stacks by itself.
    open('UserPersona');
    act(() => {
      appStore.isGuided = false;
    });
    await pass(10);
    expect(currentRoute()).toBe('Guide');
  });

  test('after an ended session the app knows that she is on the home, and tells it once', async () => {
    await start();
    open('AboutUs');
    // Spied on only now, so that the views before the session ended do not count.
    const views = jest.spyOn(analytics, 'trackViewScreen');
    act(() => session.end());
    await pass(10);
    expect(modalStore.currentRoute).toBe('Home');
    // She is on the home already, so the second end must not add a view.
    act(() => session.end());
    await pass(10);
    expect(views.mock.calls.map(([name]) => name)).toEqual(['Home']);
  });

  test('before she agrees the app knows where she is, and tells nobody', async () => {
    await start();
    act(() => {
      appStore.userAgreementAccepted = false;
    });
    const views = jest.spyOn(analytics, 'trackViewScreen');
    open('AppAuthority');
    expect(modalStore.currentRoute).toBe('AppAuthority');
    expect(views).not.toHaveBeenCalled();
  });

  // Other ids leave JoinMember the same page, so it counts once; another uri makes WebPage a
  // different page, so it counts twice.
  test('a page is told again once it shows something else, not for new parameters', async () => {
    await start();
    const views = jest.spyOn(analytics, 'trackViewScreen');
    open('JoinMember');
    open('JoinMember', { ids: ['33'] });
    open('WebPage', { uri: 'https://a.test' });
    open('WebPage', { uri: 'https://b.test' });
    expect(views.mock.calls.map(([name]) => name)).toEqual(['JoinMember', 'WebPage', 'WebPage']);
  });

  test('a screen hears when it is covered, uncovered and closed', async () => {
    const heard: boolean[] = [];
    replaceScreen('Privacy', () => {
      // useFocusEffect runs again whenever its callback changes. A stable one makes each entry
      // stand for a real change of focus.
      const hear = useCallback(() => {
        heard.push(true);
        return () => void heard.push(false);
      }, []);
      useFocusEffect(hear);
      return null;
    });
    await start();
    // Opened gives true, covered by AboutUs false, in front again true, and closed on the way to
    // Home false.
    for (const route of ['Privacy', 'AboutUs', 'Privacy', 'Home']) open(route);
    expect(heard).toEqual([true, false, true, false]);
  });

  test('the search opens the keyboard again only when its screen stands there', async () => {
    await start();
    open('SearchInput');
    await pass(10);
    const focus = screen.getByPlaceholderText('海量单品等你来搜').parent?.instance.focus;
    // The number of routes while the search is in front. It still finds the search's own stack
    // item after another screen has been pushed.
    const place = navigationRef.getRootState()?.routes.length ?? 0;
    // No native side runs here to say that a screen has appeared, so the test calls the handler
    // itself.
    const arrive = () =>
      act(() => screen.UNSAFE_getAllByType(ScreenStackItem)[place - 1]?.props.onAppear());

    open('SearchProductResult', { keyword: '裙' });
    // Forgets the focus calls from the opening, so that only those after it count.
    focus.mockClear();
    // The phone tells late of a screen that she has left in haste.
    arrive();
    act(() => navigationRef.goBack());
    await pass(1000);
    expect(currentRoute()).toBe('SearchInput');
    // Neither the late message nor the way back may open the keyboard; only the message that
    // follows does.
    expect(focus).not.toHaveBeenCalled();
    arrive();
    expect(focus).toHaveBeenCalledTimes(1);
  });

  describe('a form with something to lose', () => {
    // Observable, so that the form draws again and weighs its question anew when the text changes.
    const input = observable.box('');
    const Form = observer(() => {
      useLeaveQuestion(
        () => !!input.get(),
        (leave) => <CustomAlertView message="sure?" other={[{ title: 'leave', onClick: leave }]} />,
      );
      return null;
    });

    beforeEach(async () => {
      replaceScreen('Privacy', Form);
      await start();
      // The last test may have left words behind; the form has to open with nothing to lose.
      input.set('');
      open('AboutUs');
      open('Privacy');
      act(() => input.set('words'));
    });

    test.each<[string, () => unknown, string]>([
      ['its own button', () => act(() => navigationRef.goBack()), 'AboutUs'],
      ['a push to a screen below', () => open('AboutUs'), 'AboutUs'],
      ['a push to a tab', () => open('Mall'), 'Mall'],
      ['a push to a tab, under another screen', () => [open('AppAuthority'), open('Mall')], 'Mall'],
    ])('asks before it closes by %s', async (_, close, next) => {
      close();
      // The route is still there: the navigation is held back until she answers.
      expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toContain('Privacy');
      fireEvent.press(screen.getByText('leave'));
      await pass(10);
      // Leaving carries out the very navigation that was held back, not merely a step back.
      expect(currentRoute()).toBe(next);
      expect(screen.queryByText('sure?')).toBeNull();
    });

    test('takes its question back once all is saved, and closes at once', async () => {
      act(() => navigationRef.goBack());
      expect(screen.getByText('sure?')).toBeTruthy();
      act(() => input.set(''));
      expect(screen.queryByText('sure?')).toBeNull();

      act(() => input.set('more'));
      // Both happen before React can draw again, so the question has to read the input at that
      // moment and not rely on the last drawing.
      act(() => {
        input.set('');
        navigationRef.goBack();
      });
      expect(currentRoute()).toBe('AboutUs');
    });
  });
});

describe('layers', () => {
  // An iPhone asks the screen in front, and in the tabs the one that holds them.
  test("an iPhone's status bar follows what lies on top", async () => {
    // The last stack item is the one in front. A hidden bar goes before its style.
    const look = async () => {
      await pass(10);
      const top = screen.UNSAFE_getAllByType(ScreenStackItem).at(-1);
      return top?.props.statusBarHidden ? 'hidden' : top?.props.statusBarStyle;
    };
    replaceScreen('Home', function DarkHome() {
      useLightStatusBar();
      return null;
    });
    await start();
    expect(await look()).toBe('light');

    act(() => currentCustomerStore.setVerificationCodeModalVisible(true));
    expect(await look()).toBe('dark');
    act(() => currentCustomerStore.setVerificationCodeModalVisible(false));
    expect(await look()).toBe('light');

    open('Privacy');
    expect(await look()).toBe('dark');
    act(() => showFullscreenImage(0, []));
    expect(await look()).toBe('hidden');
    act(() => modalStore.hide());
    expect(await look()).toBe('dark');
  });

  test('the back key closes a modal only where that is allowed', async () => {
    await start();
    // The second argument forbids closing, so the key leaves the modal standing.
    act(() => modalStore.show(<Text>busy</Text>, false));
    pressBack();
    expect(screen.getByText('busy')).toBeTruthy();

    act(() => modalStore.show(<Text>done</Text>));
    pressBack();
    expect(screen.queryByText('done')).toBeNull();
    // With no layer open nothing may listen any longer, else the key would be swallowed.
    expect(backListeners).toEqual([]);
  });

  test('the back key closes the sign-in form before what a push has opened under it', async () => {
    await start();
    act(() => currentCustomerStore.setVerificationCodeModalVisible(true));
    act(() => modalStore.show(<Text>guide</Text>));
    pressBack();
    // One press closes one layer: the sign-in form goes, the modal under it stays.
    expect([currentCustomerStore.loginModalVisible, modalStore.modalVisible]).toEqual([
      false,
      true,
    ]);
    // The stores outlive the test, so the modal is closed and gets time to go before the next one.
    act(() => modalStore.hide());
    await pass(400);
  });

  test('a panel shown while the last one closes stays open', async () => {
    await start();
    act(() => panelStore.show(<Text>sizes</Text>));
    pressBack();
    // In the middle of the closing, which has ended after 300 ms.
    await pass(100);
    act(() => panelStore.show(<Text>share</Text>));
    // Long enough for the first panel's closing to end; that end must not take the new panel with
    // it.
    await pass(1000);
    expect(screen.getByText('share')).toBeTruthy();

    pressBack();
    await pass(300);
    expect(screen.queryByText('share')).toBeNull();
  });

  test("a toast gets its own full time, whatever the last one's was", async () => {
    await start();
    act(() => appStore.showToast('复制成功'));
    await pass(2000);
    act(() => appStore.showToast('支付失败', 'error'));
    // The second toast is 2900 ms old here, and 4900 ms have gone by since the first. After 3400
    // ms of its own its time is over.
    await pass(2900);
    expect(screen.getByText('支付失败')).toBeTruthy();
    await pass(500);
    // It slides out.
    await pass(350);
    expect(screen.queryByText('支付失败')).toBeNull();
  });
});
