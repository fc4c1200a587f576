/*
 * Plays list changes, single items and marked actions into the tracker with the real root stores,
 * then reads what was posted from the bodies that the fake service received. Records open when an
 * item comes into view, close when it leaves or when all are finished, and only then can be
 * posted. The clock is faked, so begin and end times are exact.
 */
import { DAQ_ORIGIN } from '@/api/DAQ_ORIGIN';
import { standIns } from '@/platform/sdk/standIns';
import { rootStores } from '@/stores';
import { fakeService } from '@/testing/fakeService';
import * as tracker from './viewabilityTracker';

jest.useFakeTimers();

let service: ReturnType<typeof fakeService>;

/**
 * The key is built from the same id and index each time, so a later change with `isViewable` false
 * closes the record that an earlier one opened. Fields in `item` override the defaults.
 */
const change = (id: string, index: number, isViewable = true, item = {}) => ({
  item: { id, swappable: true, ...item },
  key: tracker.getCurrentItemKey(id, index),
  index,
  isViewable,
});
const posts = () => service.requests.map(({ body }) => JSON.parse(String(body)).data);

/**
 * Closing has to come first, because posting takes only records that have ended. The result is the
 * latest post, or an empty list if nothing was sent.
 */
function leaveAndPost() {
  tracker.finishAllOfViewableItems();
  tracker.postRecord();
  return posts().at(-1) ?? [];
}

// The app is brought back to the foreground because one case below leaves it, and the tracker
// ignores most reports while the app isn't active.
beforeEach(() => {
  service = fakeService();
  standIns.returnToApp();
  rootStores.appStore.anonymousId = 'device';
  jest.setSystemTime(new Date('2024-03-15T08:00:00Z'));
});

test('a list seen and left arrives as one post', () => {
  const getReportData = () => ({ column: 'Clothing', variables: { page: 1 } });
  const look = change('6', 1, true, { __typename: 'Look' });
  // Item 7 is reported as not viewable without ever having been seen, so it must leave no record.
  tracker.viewableItemsChanged([change('5', 0), look, change('7', 2, false)], getReportData);
  jest.advanceTimersByTime(2000);
  tracker.viewableItemsChanged([change('5', 0, false)], getReportData);
  tracker.updateViewableItemStatus(look.key, { id: '6', pushToDetail: true });
  jest.advanceTimersByTime(1000);
  leaveAndPost();
  // The records left the store with the first post, so this call finds nothing. The single request
  // expected below shows that none is sent twice.
  tracker.postRecord();

  expect(service.requests).toMatchObject([
    { address: DAQ_ORIGIN, method: 'POST', headers: { 'Content-Encoding': 'gzip' } },
  ]);
  // Item 5 was in view for the first two seconds. Its list index 0 is posted as 1, since posted
  // positions count from one.
  const seen = {
    id: '5',
    userId: 'device',
    beginTime: '2024-03-15T08:00:00.000Z',
    endTime: '2024-03-15T08:00:02.000Z',
    index: 1,
    list: true,
    variables: { page: 1 },
    column: 'Clothing',
    pushToDetail: false,
    addToShoppingCar: false,
    closet: false,
    type: 'Product',
    stock: 1,
    version: rootStores.appStore.currentVersion,
  };
  // Item 6 stayed open until everything was finished, one second after item 5 had left, so it ends
  // at 08:00:03.
  const opened = { id: '6', index: 2, type: 'Look', stock: null, pushToDetail: true };
  expect(posts()).toEqual([[seen, { ...seen, ...opened, endTime: '2024-03-15T08:00:03.000Z' }]]);
});

test.each<[string, () => void, object[]]>([
  [
    'an action on an item without an open record makes one',
    () =>
      tracker.updateViewableItemStatus('5_0', { id: '5', closet: true }, { index: 0, stock: 0 }),
    [{ id: '5', closet: true, index: 1, stock: 0, type: 'Product' }],
  ],
  [
    'an item shown alone keeps only its latest record, found by its id',
    () => {
      // The second call replaces the record of the first, so stock -2 never arrives. The number 5
      // and the string '5' lead to the same record.
      tracker.viewableSingleRecord({ id: 5, stock: -2 });
      tracker.viewableSingleRecord({ id: 5, stock: 2 });
      tracker.updateViewableItemStatus('5', { id: 5, addToShoppingCar: true });
    },
    [{ stock: 2, index: null, list: false, addToShoppingCar: true }],
  ],
  [
    'look books record only the looks that are drawn',
    () =>
      tracker.viewableItemsLookBooks([
        { ...change('banner', 0), index: null },
        { ...change('a', 2), section: { footerStatus: 'CLOSED' } },
        { ...change('b', 3), section: { footerStatus: 'CLOSED' } },
        { ...change('c', 3), section: { footerStatus: 'OPEN' } },
      ]),
    [{ id: 'a', type: 'Look', column: 'LookBooks' }, { id: 'c' }],
  ],
  [
    "a product's page records the items inside its sections and rows",
    () =>
      tracker.viewableItemsInProductDetails(
        (
          [
            { key: 'SimilarProduct', index: 2, items: [{ id: 'a' }, { id: 'b' }] },
            'Look',
            'OtherProducts',
            'Sizes',
          ] as const
        ).map((item) => ({ item, isViewable: true })),
        {
          other_products_in_catalog_photos: [{ id: 'c' }],
          primary_looks: [{ id: 'd' }, { id: 'e' }],
        },
      ),
    [
      { id: 'c', index: 1, column: 'Outfits' },
      { id: 'd', index: null, column: 'ProductLookBook', type: 'Look' },
      { id: 'a', index: 5, column: 'SimilarProducts' },
      { id: 'b', index: 6 },
    ],
  ],
  [
    'in the background only photo lists are heard',
    () => {
      // The photo function has no check for the active state, unlike the two calls before it, so
      // only 'c' is recorded.
      standIns.leaveApp();
      tracker.viewableItemsChanged([change('a', 0)]);
      tracker.viewableSingleRecord({ id: 'b' });
      tracker.viewableItemsCustomerPhotos([change('c', 0)], 'MyCustomerPhotos');
    },
    [{ id: 'c', type: 'CustomerPhoto', column: 'MyCustomerPhotos' }],
  ],
])('%s', (_, browse, expected) => {
  browse();
  // The number of records must match exactly, but each record is compared only in the fields that
  // its row names.
  expect(leaveAndPost()).toMatchObject(expected);
});

test('a thousand waiting records are posted at the next change', () => {
  // One id serves for all, as the index makes the keys differ: 5_0 to 5_999.
  const changes = Array.from({ length: 1000 }, (_, index) => change('5', index));
  tracker.viewableItemsChanged(changes);
  tracker.finishAllOfViewableItems();
  // The tracker checks the batch before it records: 1000 closed records reach the limit and are
  // posted, then item 6 opens and goes alone in the second post. The clock hasn't moved, but
  // records that end at the very moment of posting are included.
  tracker.viewableItemsChanged([change('6', 0)]);
  leaveAndPost();
  expect(posts().map((records) => records.length)).toEqual([1000, 1]);
});
