/*
 * Drives the panel, modal and toast stores without rendering anything. The panel tests pair a real
 * `OverlayPanel` with fake timers, so a close stays pending until the timers run, and they replace
 * the back key by a set of handlers. The modal and toast tests need only a fresh store and check
 * what one message leaves behind for the next and which defaults apply.
 */
import { createElement } from 'react';
import { OverlayPanel } from '@/common/ui/layers/OverlayPanel';
import { backKey } from '@/platform/device/backKey';
import { AppStore } from './AppStore';
import { ModalStore } from './ModalStore';
import { PanelStore } from './PanelStore';
import { ANIMATION_TYPES } from './panelAnimations';
import { type ToastKind, ToastStyles } from './ToastStyles';

// The panel's class is only driven here, never drawn.
jest.mock('@/common/ui/edges/BottomBar', () => ({}));

const first = createElement('first');
const second = createElement('second');

describe('panel', () => {
  const backKeyHandlers = new Set<() => boolean>();
  // Stops at the first handler that returns true; false means that nobody took the key, as when
  // the set is empty.
  const pressBack = () => [...backKeyHandlers].some((handler) => handler());
  let store: PanelStore;

  beforeEach(() => {
    jest.useFakeTimers();
    backKeyHandlers.clear();
    jest.spyOn(backKey, 'listen').mockImplementation((handler) => {
      backKeyHandlers.add(handler);
      return () => backKeyHandlers.delete(handler);
    });

    store = new PanelStore();
    // `onClose` is passed detached from its store, so it must already be bound for the end of the
    // closing to reach that store.
    store.setPanelTag(new OverlayPanel({ onClose: store.onClose }));
  });

  afterEach(() => jest.useRealTimers());

  test('the back key closes it, and then goes back again', () => {
    store.show(first);
    store.show(second);
    expect(pressBack()).toBe(true);
    // The content stays while the panel slides out; only `onClose`, after the timers, clears it
    // and removes the handler.
    expect(store.children).toBe(second);
    jest.runAllTimers();
    expect(store).toMatchObject({ panelVisible: false, children: null });
    expect(pressBack()).toBe(false);
  });

  test('a locked panel swallows the back key', () => {
    store.show(first, { backgroundDisabled: true });
    expect(pressBack()).toBe(true);
    jest.runAllTimers();
    expect(store.panelVisible).toBe(true);
  });

  test('options replace all settings; without options they stay', () => {
    store.show(first, { backgroundDisabled: true, animationType: ANIMATION_TYPES.FADE_OUT });
    store.show(second);
    expect(store.backgroundDisabled).toBe(true);
    // Null becomes undefined, which leaves the choice to the panel's default, and the omitted lock
    // falls back to false.
    store.show(first, { animationType: null });
    expect(store).toMatchObject({ backgroundDisabled: false, animationType: undefined });
  });

  test('what opens beside a floating card neither floats nor is locked', () => {
    store.show(first, { componentType: 'Float', backgroundDisabled: true });
    store.show(second);
    expect(store).toMatchObject({ componentType: null, backgroundDisabled: false });
  });

  test('shown while another closes, it stays and inherits no settings', () => {
    store.show(first, { animationType: ANIMATION_TYPES.SLIDE_LEFT, backgroundDisabled: true });
    // The timers haven't run yet, so the next `show` meets a closing panel: it resets the settings
    // and cancels the close, which would otherwise remove `second`.
    store.hide();
    store.show(second);
    jest.runAllTimers();
    expect(store.children).toBe(second);
    expect(store).toMatchObject({
      animationType: ANIMATION_TYPES.SLIDE_UP,
      backgroundDisabled: false,
    });
  });

  // `second` is showing in each row. `first` is an element but not the current one, so `hide`
  // ignores it; the event is no element and closes the panel like a call without arguments.
  test.each([
    ['a replaced content', first, true],
    ['the shown content', second, false],
    ["a button's event", { nativeEvent: {} } as never, false],
  ])('hiding with %s', (_, argument, staysOpen) => {
    store.show(first);
    store.show(second);
    store.hide(argument);
    jest.runAllTimers();
    expect(store.panelVisible).toBe(staysOpen);
  });

  test('without a drawn panel it closes at once', () => {
    store.setPanelTag(null);
    store.show(first);
    store.hide();
    expect(store.panelVisible).toBe(false);
  });
});

test('a modal inherits neither the lock nor the fade of the one before', () => {
  const store = new ModalStore();
  store.show(first, false);
  expect(store.isAllowCancel).toBe(false);
  store.hide();
  store.fadeShow(second);
  expect(store).toMatchObject({ modalVisible: true, isAllowCancel: true, animationType: 'fade' });
  expect(store.children).toBe(second);
  store.hide();
  // Empty content doesn't open the modal, and the fade is gone since `hide` reset it.
  store.show(null);
  expect(store).toMatchObject({ modalVisible: false, animationType: 'none' });
});

// Without a kind the message is bare text, and even the 500 is dropped. A duration of 0 gives way
// to the default of 3000, and an unknown kind looks like `info`.
test.each([
  [undefined, 500, {}],
  ['error', 0, { ...ToastStyles.error, duration: 3000 }],
  ['unheard-of', 500, { ...ToastStyles.info, duration: 500 }],
])('a toast of kind %s for %i ms', (kind, duration, expected) => {
  const store = new AppStore();
  store.showToast('你好', kind as ToastKind, duration);
  expect(store.toastMessage).toEqual({ text: '你好', ...expected });
});
