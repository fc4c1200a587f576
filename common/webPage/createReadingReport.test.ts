import { toMoment } from '@/platform/clocks';
import { AnalyticsTracker } from '../analytics/AnalyticsTracker';
import { createReadingReport } from './createReadingReport';

const onEvent = jest.spyOn(AnalyticsTracker, 'onEvent').mockImplementation();
const reports = () => onEvent.mock.calls.map(([event]) => event?.attributes);

beforeEach(() => onEvent.mockClear());

test.each([
  [2499, '0%'],
  [2500, '25%'],
  [5000, '50%'],
  [9899, '75%'],
  [9900, '100%'],
  [12_600, '100%'],
])('read down to %d of 10000 and back up: %s', (bottom, percent) => {
  const reading = createReadingReport('/a');
  reading.onScroll({ bottom, contentHeight: 9000 });
  reading.onScroll({ bottom: 700, contentHeight: 10_000 });
  reading.finish();
  expect(reports()).toMatchObject([{ percent, offset_height: bottom, content_height: 10_000 }]);
});

test('each scrolled page is reported once, from where the last report ended', () => {
  jest.useFakeTimers({ now: toMoment('2024-03-05 14:00') });
  const reading = createReadingReport('/unread');
  for (const [url, bottom] of [
    ['/a', 1000],
    ['/b', 300],
  ] as const) {
    jest.advanceTimersByTime(10_000);
    reading.onAddress(url);
    reading.onScroll({ bottom, contentHeight: 1000 });
    reading.onAddress(url);
  }
  reading.finish();
  reading.finish();
  expect(reports()).toMatchObject([
    {
      url: '/a',
      percent: '100%',
      begin_time: '2024/03/05 14:00:00',
      end_time: '2024/03/05 14:00:20',
    },
    { url: '/b', percent: '25%', begin_time: '2024/03/05 14:00:20' },
  ]);
});
