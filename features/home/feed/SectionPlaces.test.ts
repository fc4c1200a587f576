import { autorun } from 'mobx';
import { rootStores } from '@/stores';
import { SectionPlaces } from './SectionPlaces';

jest.useFakeTimers();

const ORDER = ['banner', 'closet', 'photos'];

function open(heights: Record<string, number> = {}) {
  rootStores.bannerHomeStore.sectionHeights = heights;
  const places = new SectionPlaces();
  places.start();
  const answers = Object.fromEntries(ORDER.map((key) => [key, places.expect(key)]));
  const shown = () =>
    ORDER.filter((key) => !places.isHeld(key, ORDER, key === 'banner' ? 'saved' : undefined));
  return { places, shown, answer: (key: string) => answers[key]?.() };
}

test('at the first visit the sections appear from the top', () => {
  const { shown, answer } = open();
  answer('closet');
  expect(shown()).toEqual([]);
  answer('banner');
  expect(shown()).toEqual(['banner', 'closet']);
});

test('one whose answer hangs holds up the others for some seconds only', () => {
  const { shown, answer } = open();
  answer('photos');
  jest.advanceTimersByTime(10_000);
  expect(shown()).toEqual(['photos']);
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
  jest.runOnlyPendingTimers();
  const { sectionHeights } = rootStores.bannerHomeStore;
  expect(sectionHeights).toEqual({ banner: 100, photos: 100 });

  const { shown, answer } = open(sectionHeights);
  expect(shown()).toEqual(['banner']);
  answer('closet');
  expect(shown()).toEqual(['banner', 'closet']);
});
