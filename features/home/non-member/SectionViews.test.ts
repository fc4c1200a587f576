/*
 * Plays short visits against SectionViews and compares the events it sends. Each case is a list of
 * steps, which play runs one after another on a fake clock, turning a list of rows into the view
 * change that a list would report.
 */
import { sentEvents } from '@/common/analytics/sentEvents';
import { toMoment } from '@/platform/clocks';
import { standIns } from '@/platform/sdk/standIns';
import type { FeedRow } from '../feed/feedRows';
import { PHOTOS, SectionViews } from './SectionViews';

// Date is faked as well, so the times that SectionViews takes from Date.now() follow the clock
// that play sets and moves.
jest.useFakeTimers();

/**
 * Rows are compared by identity in play, so a photo row that stays in view must be the same object
 * in both steps.
 */
const row = (index: number): FeedRow => ({ key: 'CustomerPhoto', index, items: [] });
const [first, second] = [row(0), row(1)];

/** The rows that are in view from then on, or something that she does. A second passes after each. */
type Step = FeedRow[] | ((views: SectionViews) => void);

const leave: Step = (views) => views.onFocusChange(false);
const comeBack: Step = (views) => views.onFocusChange(true);
/**
 * A tap makes the next leave harmless to the open records. In the case below the section opens at
 * 0 s, the leave at 2 s keeps it, and the one at 4 s sends it with 4 seconds and 1 click.
 */
const tap = (key: string) => (views: SectionViews) => views.onClick(key);

/**
 * Sends nothing of its own at the end. A section still in view after the last step has no record,
 * like FashionCases in the first case.
 */
function play(steps: Step[]) {
  standIns.reset();
  jest.setSystemTime(toMoment('2025-03-01 10:00'));
  const views = new SectionViews();
  let before: FeedRow[] = [];

  for (const step of steps) {
    if (Array.isArray(step)) {
      const viewableItems = step.map((item) => ({ item, isViewable: true }));
      const gone = before.filter((item) => !step.includes(item));
      views.onViewChange({
        viewableItems,
        changed: gone.map((item) => ({ item, isViewable: false })),
      });
      before = step;
    } else step(views);
    // NewArrival in the first case opens at 0 s and goes at the third step, hence its 2 seconds.
    jest.advanceTimersByTime(1000);
  }
  return sentEvents().map(([, record]) => record);
}

// biome-ignore format: one line a case
test.each<[string, Step[], [column: string, seconds: number, clicks: number][]]>([
  ['a section that stays is not restarted', [['NewArrival'], ['NewArrival', 'FashionCases'], ['FashionCases']], [['NewArrival', 2, 0]]],
  ['the banners are not measured', [['TopBanner', 'NoviceGuide'], [], leave], []],
  ['photo rows pass without a record', [[first], [second], []], []],
  ['the photos end at a section, not at their tag bar', [[first], ['Bottom'], ['FashionCases']], [[PHOTOS, 2, 0]]],
  ['two photo rows that go send one record', [[first, second], ['FashionCases']], [[PHOTOS, 1, 0]]],
  ['a tap keeps the record open while she is away', [['NewArrival'], tap('NewArrival'), leave, comeBack, leave], [['NewArrival', 4, 1]]],
  ['another tab sends all', [['FashionCases', first], leave], [['FashionCases', 1, 0], [PHOTOS, 1, 0]]],
])('%s', (_, steps, records) => {
  // Other fields of a record, such as its times, are ignored, but the number of records must
  // match, so a surplus one fails the case.
  expect(play(steps)).toMatchObject(
    records.map(([column, seconds, click]) => ({ column, duration: seconds * 1000, click })),
  );
});

test('a record names its times to the second', () => {
  expect(play([['NewArrival'], []])).toMatchObject([
    { start_time: '2025-03-01 10:00:00', end_time: '2025-03-01 10:00:01' },
  ]);
});
