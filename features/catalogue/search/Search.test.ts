/*
 * Drives one search through two reports with analytics mocked, and reads back the attributes that
 * each report sent.
 */
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { Search } from './Search';

jest.mock('@/common/analytics/AnalyticsTracker', () => ({
  AnalyticsTracker: { onEvent: jest.fn() },
}));

test('a report counts each product seen once, and only what happened since the one before', () => {
  const search = new Search('风衣', false);
  search.noteSeen([{ id: '1' }, { id: '2' }]);
  // Product 2 is seen twice, so four sightings count as three products.
  search.noteSeen([{ id: '2' }, { id: '3' }]);
  search.noteTap();
  search.report(20);
  // Product 1 counts again, because the first report emptied the set.
  search.noteSeen([{ id: '1' }]);
  search.report(5);

  const reports = jest.mocked(AnalyticsTracker.onEvent).mock.calls;
  expect(reports.map(([event]) => event?.attributes)).toMatchObject([
    { browse_product_amount: 3, click_product_amount: 1, result_amount: 20 },
    { browse_product_amount: 1, click_product_amount: 0, result_amount: 5 },
  ]);
});
