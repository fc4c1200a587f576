/*
 * Checks which image component `CachedImage` draws with, and how often it loads a picture that
 * fails. No picture is fetched: the tests call the `onLoad` and `onError` props of the drawn
 * component themselves, and fake timers pass the waits between tries.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Image as PackageImage } from 'expo-image';
import { Image } from 'react-native';
import { Avatar } from '@/common/ui/pictures/Avatar';
import { CapturedView } from '@/common/ui/pictures/CapturedView';
import { CachedImage } from './CachedImage';
import { retryPictures } from './pictureRetries';

const drawn = () => screen.UNSAFE_queryAllByType(PackageImage).map(({ props }) => props);

test('a picture that she may enlarge keeps its pixels while it is in front', () => {
  const page = (isEnlarged: boolean) => (
    <CachedImage source="https://pictures.test/a.jpg" description="" isEnlarged={isEnlarged} />
  );
  render(page(true));
  expect(drawn()).toHaveLength(1);
  act(() => drawn()[0]?.onLoad({ source: { width: 400, height: 600 } }));
  // The second picture, at full size, comes only after the first has loaded, and goes once
  // `isEnlarged` is false.
  expect(drawn().map(({ allowDownscaling }) => allowDownscaling)).toEqual([undefined, false]);
  screen.rerender(page(false));
  expect(drawn()).toHaveLength(1);
});

test.each([
  ['https://pictures.test/a.jpg', 0],
  [null, 1],
])('in a captured view, an avatar from %p needs %i pictures of the package', (url, count) => {
  render(
    <CapturedView ref={null}>
      <Avatar url={url} />
    </CapturedView>,
  );
  expect(drawn()).toHaveLength(count);
  // One picture in all: with an address the toolkit's `Image` draws it, without one the package's
  // does.
  expect(screen.UNSAFE_queryAllByType(Image)).toHaveLength(1 - count);
});

test.each([
  ['the package', false, PackageImage],
  ['the toolkit, for a capture', true, Image],
])('a picture of %s is tried five times, and again when she returns', (_, isCaptured, View) => {
  jest.useFakeTimers();
  const reload = jest.spyOn(PackageImage.prototype, 'reloadAsync').mockResolvedValue();
  // The spy may still hold the calls of the row before, which would count as loads here.
  reload.mockClear();
  render(
    <CachedImage source="https://pictures.test/a.jpg" description="" isCaptured={isCaptured} />,
  );
  const view = () => screen.UNSAFE_getByType(View as typeof PackageImage);
  const mounted = new Set<unknown>();
  // The package's view reloads in place, while the captured one is mounted anew under another key;
  // the sum counts both. An instance is only noticed if this runs while it is mounted, so call it
  // after each wait.
  const countLoads = () => mounted.add(view().instance).size + reload.mock.calls.length;
  const wait = () => act(() => jest.advanceTimersByTime(20_000));
  // The package's handler reads `source` from the event itself, the toolkit's from `nativeEvent`,
  // so the events below carry both.
  const size = { source: { width: 1, height: 1 } };
  const endAll = (event: 'onLoad' | 'onError') => {
    let loads: number;
    do {
      loads = countLoads();
      act(() => view().props[event]({ ...size, nativeEvent: size }));
      wait();
    } while (countLoads() > loads);
  };

  // Stops with the sixth load, the first plus five retries, still unanswered.
  while (countLoads() < 6) {
    act(() => view().props.onError({ ...size, nativeEvent: size }));
    wait();
  }
  // She returns while the last try is under way, which fails as well.
  retryPictures();
  wait();
  expect(countLoads()).toBe(6);
  endAll('onError');
  // The return during the sixth load counts once that load has failed, and grants five more: 6 +
  // 5.
  expect(countLoads()).toBe(11);
  retryPictures();
  wait();
  endAll('onLoad');
  retryPictures();
  wait();
  // The return after the eleventh failure brought one load, which succeeded, so the last return
  // adds none.
  expect(countLoads()).toBe(12);
});
