/*
 * Gives heights and weights to `calSize` and checks both the letter and the event sent on the way.
 * With the tracker mocked, a size from the table, which reports nothing, can be told from one
 * chosen outside it.
 */
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { calSize } from './sizeCalculators';

jest.mock('@/common/analytics/AnalyticsTracker', () => ({
  AnalyticsTracker: { onEvent: jest.fn() },
}));

const onEvent = jest.mocked(AnalyticsTracker.onEvent);
// Otherwise the calls of earlier cases would add up in the list compared below.
beforeEach(() => onEvent.mockClear());

// 152 cm at 105 jin falls in a gap: the rows for 100 to 109 jin leave out 150 to 154 cm.
test.each<[height: number | string, jin: number, mode: number, size?: string, event?: string]>([
  [160, 100, 3, 'M', undefined],
  ['169', 99, 6, 'S', undefined],
  [150, 85, 3, 'XS', undefined],
  [157, 125, 3, 'L', undefined],
  [150, 125, 3, 'XL', undefined],
  [152, 105, 3, 'XS', 'under_size'],
  [176, 99, 3, 'XS', 'under_size'],
  [180, 119, 3, 'XS', 'under_size'],
  [180, 120, 3, 'XL', 'over_size'],
  [160, 150, 3, 'XL', 'over_size'],
  [180, 120, 2, undefined, undefined],
  [160, 100, 7, undefined, undefined],
])('%s cm and %s jin in mode %s give %s and report %s', (height, jin, mode, size, event) => {
  expect(calSize(height, jin, mode)).toBe(size);
  expect(onEvent.mock.calls.map(([sent]) => sent?.id)).toEqual(event ? [event] : []);
});
