/*
 * Drives SectionPlaces without any view, on faked timers. `open` plays one visit: it saves heights
 * in the store, builds the places, opens what is near the top and sends one request per section.
 * The tests then answer, scroll or let time pass, and read the outcome as lists of keys.
 */
import { autorun } from 'mobx';
import { rootStores } from '@/stores';
import { SectionPlaces, type SectionShape } from './SectionPlaces';

jest.useFakeTimers();

const ORDER = ['banner', 'closet', 'photos'];
const WINDOW_HEIGHT = 800;
// Jest lifts this above the constants, so it can't use `WINDOW_HEIGHT`: keep the two heights
// equal.
jest.mock('@/stores/app/UIScreen', () => ({ UIScreen: { window: { width: 400, height: 800 } } }));

const shapesOf = (height: number): Record<string, SectionShape> => ({
  banner: { top: 0, height, content: 'saved' },
  closet: { top: 0, height },
  photos: { top: 0, height, content: 'saved' },
});

function open(heights: Record<string, number> = {}, shapeHeight = 100) {
  // Must come first: the constructor copies the saved heights.
  rootStores.bannerHomeStore.sectionHeights = heights;
  const places = new SectionPlaces();
  const shapes = shapesOf(shapeHeight);
  const scrollTo = (offset: number) => {
    for (;;) {
      // Ends because `approach` doesn't name a section that is already open.
      const next = places.approach(ORDER, shapes, offset);
      if (!next) return;
      places.open(next);
    }
  };
  scrollTo(0);
  const answers = Object.fromEntries(ORDER.map((key) => [key, places.expect(key)]));
  const at = (place: string) =>
    ORDER.filter((key) => places.placeOf(key, ORDER, shapes[key]?.content) === place);
  const near = () => ORDER.filter((key) => places.isNear(key));
  return {
    places,
    scrollTo,
    near,
    at,
    shown: () => at('shown'),
    answer: (key: string) => answers[key]?.(),
  };
}

test('at the first visit the sections appear from the top', () => {
  const { shown, answer } = open();
  answer('closet');
  expect(shown()).toEqual([]);
  answer('banner');
  expect(shown()).toEqual(['banner', 'closet']);
});

test('one that keeps failing gives its place up after some seconds, until its answer comes', () => {
  const { at, shown, answer } = open();
  // This news sets `isServed`, so the silent two are given up after 8 seconds and no longer hold
  // back the photos.
  answer('photos');
  expect(at('awaited')).toEqual(ORDER);
  jest.advanceTimersByTime(10_000);
  expect([at('given up'), shown()]).toEqual([['banner', 'closet'], ['photos']]);
  answer('banner');
  expect(shown()).toEqual(['banner', 'photos']);
});

test('while nothing at all is answered, the places stay', () => {
  const { places, at } = open();
  // Neither an end without news nor a section without requests sets `isServed`.
  places.expect('card')(false);
  places.check('title');
  jest.advanceTimersByTime(10_000);
  expect(at('awaited')).toEqual(ORDER);
});

test('a section shows what it has when one of its questions keeps failing', () => {
  const { places, shown, answer } = open();
  // With two requests under way, one answer leaves one, and only the timer completes the banner.
  places.expect('banner');
  answer('banner');
  expect(shown()).toEqual([]);
  jest.advanceTimersByTime(10_000);
  expect(shown()).toEqual(['banner']);
});

test('once all is answered, no section is redrawn for the end of the patience', () => {
  const { shown, answer } = open();
  for (const key of ORDER) answer(key);
  const draw = jest.fn(() => void shown());
  const stop = autorun(draw);
  jest.advanceTimersByTime(10_000);
  stop();
  expect(draw).toHaveBeenCalledTimes(1);
});

test('at the next visit what is saved shows at once, and each has its last height', () => {
  const first = open();
  first.answer('banner');
  first.answer('photos');
  for (const key of ORDER) first.places.measure(key, 100);
  // The debounced saving runs after 1 second and leaves out the closet, which is still unanswered.
  jest.runOnlyPendingTimers();
  const { sectionHeights } = rootStores.bannerHomeStore;
  expect(sectionHeights).toEqual({ banner: 100, photos: 100 });

  const { shown, answer } = open(sectionHeights);
  expect(shown()).toEqual(['banner']);
  answer('closet');
  expect(shown()).toEqual(ORDER);
});

test('a section is near within a window of what she sees, and sooner once she scrolls', () => {
  const { places, near, scrollTo } = open({}, WINDOW_HEIGHT);
  // The closet starts at 800, just where the window ends. One window ahead ends at 1600, where the
  // photos start; from offset 1, two end at 2401.
  expect(near()).toEqual(['banner']);
  places.lookAhead();
  scrollTo(0);
  expect(near()).toEqual(['banner', 'closet']);
  scrollTo(1);
  expect(near()).toEqual(ORDER);
});

test('what is saved waits until she scrolls', () => {
  // The banner takes no room, so the closet is in view. The photos, at 900, are within one window
  // ahead but have saved content.
  const { places, near, scrollTo } = open({ banner: 0, closet: 900, photos: 900 });
  places.lookAhead();
  scrollTo(0);
  expect(near()).toEqual(['banner', 'closet']);
  scrollTo(1);
  expect(near()).toEqual(ORDER);
});
