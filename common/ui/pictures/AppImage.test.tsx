/*
 * Checks what `AppImage` hands to `CachedImage`, when its native view is kept, and when a covered
 * screen lets its pictures go. The navigation state is mocked, so the last test can bury a screen
 * by changing `mockState` and rendering again, without a real navigator.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { CachedImage } from '@/platform/views/CachedImage';
import { AppImage } from './AppImage';
import { ReleaseWhenBuried } from './ReleaseWhenBuried';
import { StackPlace } from './StackPlace';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outside variables only if
 * their names begin with `mock`.
 */
let mockState = { type: 'stack', routes: [{ key: '' }] };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigationState: (select: (state: object) => unknown) => select(mockState),
}));

const uri = 'https://pictures.test/a.jpg';
/**
 * Undefined when no `CachedImage` is drawn, as for the empty address below.
 */
const drawn = () => screen.UNSAFE_queryByType(CachedImage)?.props;

// `unCompress` leaves the picture's address bare, but its placeholder is still scaled, to its own
// width of 50. A placeholder is passed on only where both it and the picture have an address.
test.each([
  [{ source: { uri }, qWidth: 300 }, `${uri}?imageMogr2/thumbnail/300x/quality/75`, undefined],
  [
    { source: { uri }, unCompress: true, defaultSource: { uri, width: 50 } },
    uri,
    `${uri}?imageMogr2/thumbnail/50x/quality/75`,
  ],
  [{ source: { uri }, unCompress: true, defaultSource: 7 }, uri, undefined],
  [{ source: 7, qWidth: 300, defaultSource: { uri } }, 7, undefined],
  [{ source: { uri: '' } }, undefined, undefined],
])('%j loads %p behind %p', (props, source, placeholder) => {
  render(<AppImage {...props} />);
  expect([drawn()?.source, drawn()?.placeholder]).toEqual([source, placeholder]);
});

test.each([
  ['another garment never shows the last one', { uri }, { uri: `${uri}?b` }, false],
  ['a drawing of the app changes in its place', 7, 8, true],
  ['it stands there until her portrait has come', 7, { uri }, true],
  ['the same in a browser', { uri: '/a.svg' }, { uri: 'data:b' }, true],
])('%s', (_case, before, after, isKept) => {
  // The same instance after a new render means the view was updated in place; another one means it
  // was mounted afresh.
  const view = () => screen.UNSAFE_getByType(Image).instance;
  render(<AppImage source={before} />);
  const first = view();
  screen.rerender(<AppImage source={after} />);
  expect(view() === first).toBe(isKept);
});

test('a screen drops its pictures a moment after two others lie on it', () => {
  jest.useFakeTimers();
  const onScreen = () => (
    <NavigationRouteContext value={{ key: 'b', name: 'Details' }}>
      <StackPlace>
        <ReleaseWhenBuried>
          <AppImage source={{ uri }} />
        </ReleaseWhenBuried>
      </StackPlace>
    </NavigationRouteContext>
  );
  render(onScreen());
  // The screen's own key is b. In `abc` one route lies on it, in `abcd` two, and in a `tab` state
  // the later routes don't count as lying on it.
  const shows = ['stack abc', 'stack abcd', 'stack abc', 'tab abcd'].map((state) => {
    const [type = '', keys = ''] = state.split(' ');
    mockState = { type, routes: [...keys].map((key) => ({ key })) };
    screen.rerender(onScreen());
    // Read before the timers move, to show that the pictures go after a delay and not at once.
    const atOnce = !!drawn();
    act(() => jest.advanceTimersByTime(200));
    return [atOnce, !!drawn()];
  });
  expect(shows).toEqual([
    [true, true],
    [true, false],
    [true, true],
    [true, true],
  ]);
});
