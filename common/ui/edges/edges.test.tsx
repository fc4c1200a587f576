/*
 * Renders the views that keep content clear of the system bars and the keyboard, and checks what
 * room they leave or where they scroll. The first half adds up the space below a button: `show`
 * supplies the insets, `send` plays the keyboard's events, and `roomBelowButton` measures the
 * result. The second half drives scrolling forms by hand, with layout, scroll and measuring
 * answers made up, and compares the calls of `scrollTo`. The keyboard's state outlives a rendered
 * tree, so it is closed again after each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { observable } from 'mobx';
import { createRef, type ReactElement } from 'react';
import {
  // biome-ignore lint/style/noRestrictedImports: the phone's keyboard reports through the emitter.
  DeviceEventEmitter,
  type HostInstance,
  Platform,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { keyboard } from '@/platform/device/keyboard';
import { rootStores } from '@/stores';
import { ServiceRatingPanel } from '../../customerService/ServiceRatingPanel';
import { Touchable } from '../buttons/Touchable';
import { OverlayPanel } from '../layers/OverlayPanel';
import { AboveKeyboard } from './AboveKeyboard';
import { BottomBar } from './BottomBar';
import { EdgesTaken } from './EdgesTaken';
import { FormFields } from './FormFields';
import { type Form, FormScrollView } from './FormScrollView';
import { KeyboardLiftScrollArea } from './KeyboardLiftScrollArea';
import { RequiredField } from './RequiredField';
import { SafeAreaView } from './SafeAreaView';

// No notch, and a navigation bar with three buttons.
const insets = { top: 24, right: 0, bottom: 48, left: 0 };
// Jest moves this above the imports and its factory may not refer to `insets`, so the 48 is
// repeated and the two must stay equal.
jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual('react-native-safe-area-context'),
  initialWindowMetrics: { insets: { bottom: 48 } },
}));
// Timers that the views start, such as those of animations, don't fire by themselves during a test
// or after it.
jest.useFakeTimers();

const show = (view: ReactElement) =>
  render(<SafeAreaInsetsContext value={insets}>{view}</SafeAreaInsetsContext>);

/**
 * `act` lets the state changes that follow from the event be rendered before the next line
 * measures.
 */
const send = (event: string, height: number) =>
  act(() =>
    DeviceEventEmitter.emit(`keyboard${event}`, { endCoordinates: { height }, duration: 0 }),
  );

/** What the views around the last button keep free below it. */
function roomBelowButton() {
  // Adds up from the button to the root. The last match counts, since a panel's background is
  // itself labelled "关闭" and is drawn before the content.
  let room = 0;
  for (
    let view = screen.getAllByLabelText(/保存|知道了|关闭/).at(-1)?.parent;
    view;
    view = view.parent
  ) {
    // A component and the native view it draws can carry the same style. Counting just the native
    // ones, whose type is a string, keeps 48 from becoming 96.
    if (typeof view.type !== 'string') continue;
    const style = StyleSheet.flatten(view.props.style) ?? {};
    // `SafeAreaView` makes its room with a border instead of a padding, so the border has to be
    // counted too.
    room += (style.paddingBottom ?? 0) + (style.borderBottomWidth ?? 0) + (style.marginBottom ?? 0);
  }
  return room;
}

const button = <View aria-label="保存" />;
const bar = <BottomBar>{button}</BottomBar>;
const form = <AboveKeyboard>{bar}</AboveKeyboard>;

// Without the closing event the next test would start with an open keyboard. Restoring the mocks
// also puts back the replaced `Platform.OS`.
afterEach(() => {
  send('DidHide', 0);
  jest.restoreAllMocks();
});

// Room made by a parent must not be made again by the bar within: a full safe area takes the 48
// and leaves 0, while one with just the top edge leaves all 48 to the bar.
test.each<[string, ReactElement]>(
  Object.entries({
    'a bar': bar,
    'a bar in a safe area': <SafeAreaView>{bar}</SafeAreaView>,
    'a bar under a safe top': <SafeAreaView edges={['top']}>{bar}</SafeAreaView>,
    'a panel': <OverlayPanel>{button}</OverlayPanel>,
    'a bar in a panel in a safe area': (
      <SafeAreaView>
        <OverlayPanel>{bar}</OverlayPanel>
      </SafeAreaView>
    ),
  }),
)('%s clears the system bar once', (_, view) => {
  show(view);
  expect(roomBelowButton()).toBe(48);
});

// The inset is added to the caller's own sizes: 60 + 48 = 108 for the height and 8 + 48 = 56 for
// the bottom padding.
test('a bar keeps its own height and padding above the system bar', () => {
  show(<BottomBar testID="bar" style={{ height: 60, paddingVertical: 8 }} />);
  expect(screen.getByTestId('bar')).toHaveStyle({ height: 108, paddingBottom: 56 });
});

// The same keyboard, 300 points high, as each system reports it.
describe.each([
  ['ios', ['WillShow', 300], ['WillHide', 300]],
  ['android', ['DidShow', 252], ['DidHide', 0]],
] as const)('the keyboard on %s', (os, [shows, shownHeight], [hides, hiddenHeight]) => {
  beforeEach(() => void jest.replaceProperty(Platform, 'OS', os));

  // The numbers are the room with the keyboard open and then closed. Android's 252 leaves out the
  // navigation bar: 252 + 48 = 300. Above a tab bar of 102 that has already been taken, 300 - 102
  // = 198 remain, and at rest 48 - 102 is held at 0. The rating panel has 16 more in both states.
  test.each<[string, ReactElement, number, number]>([
    ['a form', form, 300, 48],
    ['a form in a safe area', <SafeAreaView key="">{form}</SafeAreaView>, 300, 48],
    [
      'a form over the tab bar',
      <EdgesTaken key="" bottom={102}>
        {form}
      </EdgesTaken>,
      198,
      0,
    ],
    [
      'the rating panel',
      <OverlayPanel key="">
        <ServiceRatingPanel />
      </OverlayPanel>,
      316,
      64,
    ],
  ])('lifts %s just above itself', (_, view, lifted, resting) => {
    show(view);
    send(shows, shownHeight);
    expect(roomBelowButton()).toBe(lifted);
    send(hides, hiddenHeight);
    expect(roomBelowButton()).toBe(resting);
  });

  // The event comes before the form is mounted, so the height has to be remembered, not just
  // passed on to listeners.
  test('lifts a form that appears while it is open', () => {
    send('DidShow', shownHeight);
    show(form);
    expect(roomBelowButton()).toBe(300);
  });

  // On Android just "Did" events are sent here, yet listeners for "Will" must hear them, with 252
  // turned into 300. A hiding keyboard counts as 0 even where the event still says 300.
  test('is announced to those who ask for "Will"', () => {
    const heights: number[] = [];
    const removers = (['WillShow', 'WillHide'] as const).map((event) =>
      keyboard.listen(event, ({ height }) => heights.push(height)),
    );
    send(shows, shownHeight);
    send(hides, hiddenHeight);
    for (const remove of removers) remove();
    expect(heights).toEqual([300, 0]);
  });
});

function showForm(form: ReactElement) {
  render(form);
  const scrollView = screen.UNSAFE_getByType(ScrollView);
  // The toolkit's stand-in has no content view.
  scrollView.instance.getInnerViewRef.mockReturnValue({});
  // Tells the scroll view that it is now 300 points high, which is what an opening keyboard would
  // leave of it.
  const layOut = () =>
    fireEvent(scrollView, 'layout', { nativeEvent: { layout: { height: 300 } } });
  // `mockClear` returns the mock itself, so the calls are counted from here on.
  return { scrollView, layOut, scrollTo: scrollView.instance.scrollTo.mockClear() };
}

// The field ends at 540, and 540 - 300 = 240 would just show it; the expected 260 leaves 20 below.
// For a height of 400 that sum gives 620, which would hide the field's top, so 500 is the limit.
// From 400 the view already shows 400 to 700.
test.each([
  ['a covered field into view', { top: 500, height: 40, offset: 0 }, [[{ y: 260 }]]],
  ['a field higher than itself to its top', { top: 500, height: 400, offset: 0 }, [[{ y: 500 }]]],
  ['nothing for a field in view', { top: 500, height: 40, offset: 400 }, []],
])('a form that shrinks to 300 points scrolls %s', (_, { top, height, offset }, expected) => {
  // Answers at once with left, top, width and height, relative to the content.
  const field: Pick<HostInstance, 'measureLayout'> = {
    measureLayout: (_content, answer) => answer(0, top, 100, height),
  };
  jest.spyOn(keyboard, 'getFocusedField').mockReturnValue(field as HostInstance);
  const { scrollView, layOut, scrollTo } = showForm(<FormScrollView />);
  fireEvent.scroll(scrollView, { nativeEvent: { contentOffset: { y: offset } } });
  layOut();
  expect(scrollTo.mock.calls).toEqual(expected);
});

// She reads at 100, the open keyboard brings the form to 260, and a drag takes it to 300. If
// dragging doesn't close the keyboard, its hiding leads back to 100; if it does, the form must not
// jump under her finger.
test.each([
  ['goes back to where she was reading', 'none', [[{ y: 100 }]]],
  ['stays where a swipe has closed it', 'on-drag', []],
] as const)('a lifted form whose keyboard goes %s', (_, keyboardDismissMode, expected) => {
  const { scrollView, scrollTo } = showForm(
    <KeyboardLiftScrollArea keyboardDismissMode={keyboardDismissMode} />,
  );
  const scroll = (y: number) =>
    fireEvent.scroll(scrollView, { nativeEvent: { contentOffset: { y } } });
  scroll(100);
  send('WillShow', 300);
  scroll(260);
  fireEvent(scrollView, 'scrollBeginDrag');
  scroll(300);
  send('WillHide', 300);
  expect(scrollTo.mock.calls).toEqual(expected);
});

// The target is 500 - 300 / 6 = 450, the middle of the upper third. From 250 the field's top is
// 250 down and has to move; from 400 it is 100 down, just within the third; from 510 it is 10
// above the view.
test.each([
  ['comes into its upper third from below', 0, [[{ y: 450 }]]],
  ['comes there from its lower edge', 250, [[{ y: 450 }]]],
  ['stays where she sees its top, however high it is', 400, []],
  ['comes back from above', 510, [[{ y: 450 }]]],
])('the first empty field of a refused form of 300 points %s', (_, offset, expected) => {
  const form = createRef<Form>();
  const withEmpty = (...empty: string[]) => (
    <FormScrollView ref={form}>
      {['name', 'city', 'trade'].map((name) => (
        <RequiredField key={name} testID={name} isEmpty={empty.includes(name)} />
      ))}
    </FormScrollView>
  );
  const { scrollView, layOut, scrollTo } = showForm(withEmpty('trade'));
  // `city` becomes empty after `trade` but stands above it. Setting a key that a `Map` already
  // holds keeps its place, so `city` must still be found first.
  screen.rerender(withEmpty('trade', 'city'));
  const city = screen.UNSAFE_getAllByType(View).find(({ props }) => props.testID === 'city');
  const measureLayout: HostInstance['measureLayout'] = (_content, answer) =>
    answer(0, 500, 100, 400);
  // Throws if the view wasn't found, so a wrong lookup can't go unnoticed.
  Object.assign(city?.instance, { measureLayout });
  layOut();
  fireEvent.scroll(scrollView, { nativeEvent: { contentOffset: { y: offset } } });

  form.current?.showEmptyField();
  expect(scrollTo.mock.calls).toEqual(expected);
});

test('fields that are being sent take no change, by touch, on the wheels or by the keyboard', () => {
  const { panelStore } = rootStores;
  const dismiss = jest.spyOn(keyboard, 'dismiss');
  const sender = observable({ isBusy: false });
  const onPress = jest.fn();
  render(
    <FormFields sender={sender}>
      <Touchable testID="city" onPress={onPress} />
    </FormFields>,
  );
  const tap = () => fireEvent.press(screen.getByTestId('city', { includeHiddenElements: true }));
  // The picker is open before the sending starts, so finding it hidden later shows that the
  // sending closed it.
  panelStore.showPickerWithConfig({ data: [] });

  act(() => void Object.assign(sender, { isBusy: true }));
  tap();
  expect([onPress.mock.calls.length, panelStore.pickerVisible]).toEqual([0, false]);
  expect(dismiss).toHaveBeenCalled();
  act(() => void Object.assign(sender, { isBusy: false }));
  tap();
  // Exactly one call: the tap made during the sending is dropped, not kept for later.
  expect(onPress).toHaveBeenCalledTimes(1);
});
