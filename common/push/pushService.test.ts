import { createElement } from 'react';
import { type PushNotification, push } from '@/platform/sdk/push';
import { standIns } from '@/platform/sdk/standIns';
import { rootStores } from '@/stores';
import { visitorTags } from '@/stores/customer/visitorTags';
import { sentEvents } from '../analytics/sentEvents';
import { listenTo } from '../events/events';
import type { AppNavigation } from '../navigation/AppNavigation';
import { initJPush, removeJPushEventListeners } from './pushService';

type Extras = PushNotification['extras'];

const { currentCustomerStore } = rootStores;
const PAGE = 'https://app.mivora.test/spring';
const FLAG = { isFromNotification: true };

let steps: unknown[][];
const step =
  (name: string) =>
  (...args: unknown[]) =>
    void steps.push([name, ...args]);
/**
 * Only the name and the parameters of a dispatched action are kept, as one `open` step. The cast
 * is needed because the service gets nothing of the navigation but `dispatch`.
 */
const navigation = {
  dispatch: ({ payload }: { payload: { name: string; params?: object } }) =>
    void steps.push(['open', payload.name, payload.params]),
} as unknown as AppNavigation;
// Registered once for all tests. That works although `steps` is replaced before each of them,
// since `step` looks the variable up when the event comes.
for (const event of ['totesChanged', 'featuredPostsChanged'] as const) {
  listenTo(event, step(event));
}

const notify = (notificationEventType: PushNotification['notificationEventType'], extras: Extras) =>
  standIns.emit('push', 'notification', { notificationEventType, extras });
/**
 * Puts the method in front of its arguments, so that a call reads as `['setAlias', { alias,
 * sequence }]`.
 */
const pushCalls = () =>
  standIns.calls.filter(({ sdk }) => sdk === 'push').map(({ method, args }) => [method, ...args]);

beforeEach(() => {
  steps = [];
  // No id and no topic make her a visitor who hasn't been tagged yet.
  Object.assign(currentCustomerStore, { id: null, hasTopic: false });
  standIns.reset();
});
// The listeners are kept in a variable of the module, which outlives a test.
afterEach(removeJPushEventListeners);

// Each row holds a name, the extras and the steps expected, in their order: a refresh comes before
// the screen opens. `route_params` is JSON text, and where it can't be parsed or isn't an object,
// the route opens with the flag alone. Targets given as a link open without the flag.
test.each<[string, Extras, unknown[][]]>([
  [
    'a route with parameters',
    { route_name: 'Details', route_params: '{"id":7}' },
    [['open', 'Details', { id: 7, ...FLAG }]],
  ],
  [
    'the record of a tote',
    { route_name: 'RateTote', route_params: '{"tote":{"id":7,"state":"delivered"}}' },
    [['open', 'RateTote', { toteId: 7, ...FLAG }]],
  ],
  ...['{oops', '"text"', '[1]', 'null'].map((route_params): [string, Extras, unknown[][]] => [
    `a route with the parameters ${route_params}`,
    { route_name: 'Details', route_params },
    [['open', 'Details', FLAG]],
  ]),
  [
    'an outfit photo',
    { route_name: 'CustomerPhotoDetails', route_params: '{"id":3}' },
    [['featuredPostsChanged'], ['open', 'CustomerPhotoDetails', { id: 3, ...FLAG }]],
  ],
  [
    'a pickup order, whatever route it names',
    { route_name: 'Home', route_params: '{"id":5}', event: 'notify_scheduled_pickup_order_change' },
    [['totesChanged'], ['open', 'Totes', { action: { scheduleReturn: { id: 5 } }, ...FLAG }]],
  ],
  ['the totes', { route_name: 'Totes' }, [['totesChanged'], ['open', 'Totes', FLAG]]],
  [
    'a rich link beside a route',
    { route_name: 'Totes', jpush_pri_rich_url: PAGE },
    [['open', 'WebPage', { uri: PAGE }]],
  ],
  [
    'a link that names a screen',
    { route_name: 'https://app.mivora.test/brands/12' },
    [['open', 'Brand', { brandId: '12' }]],
  ],
  ['no target', { event: 'notify_scheduled_pickup_order_change' }, []],
  ['no extras', undefined, []],
])('a tapped notification with %s', async (_, extras, expected) => {
  await initJPush(navigation);
  notify('notificationOpened', extras);

  expect(steps).toEqual(expected);
  // The click is recorded whenever there are extras, also when they name no target. `toEqual`
  // takes an undefined `_event` for a missing one, so rows without an event pass too.
  expect(sentEvents()).toEqual(
    extras ? [['click_notification', { _event: extras.event, push_url: extras.route_name }]] : [],
  );
});

test('a tapped notification that the SDK hands over as it starts is heard', async () => {
  // The notification comes from within `init`, so it is lost unless the listeners were added
  // before that call.
  jest
    .spyOn(push, 'init')
    .mockImplementationOnce(() => notify('notificationOpened', { route_name: 'Details' }));
  await initJPush(navigation);
  expect(steps).toEqual([['open', 'Details', FLAG]]);
});

test('nothing covers what a tapped notification opens, but for a wait that ends by itself', async () => {
  const { modalStore } = rootStores;
  await initJPush(navigation);
  currentCustomerStore.setVerificationCodeModalVisible(true);
  // A popup that she may cancel gives way to the screen, while one that she can't cancel stays:
  // `modalVisible` is false in the first round and true in the second.
  for (const allowCancel of [true, false]) {
    modalStore.show(createElement('popup'), allowCancel);
    notify('notificationOpened', { route_name: 'Details' });
    expect(modalStore.modalVisible).toBe(!allowCancel);
  }
  // The second popup is still up here, and the store is shared with the other tests.
  modalStore.hide();
  expect(currentCustomerStore.loginModalVisible).toBe(false);
});

test('an arriving notification opens nothing, and one for the totes refreshes them', async () => {
  await initJPush(navigation);
  notify('notificationArrived', { route_name: 'Details' });
  notify('notificationArrived', { route_name: 'Totes' });
  // One check covers both arrivals, as `steps` adds up: the first left nothing, the second only
  // its event.
  expect(steps).toEqual([['totesChanged']]);
});

test('a visitor is tagged at the first start only, a customer named by her id', async () => {
  await initJPush(navigation);
  await initJPush(navigation);
  // `hasTopic` goes back to false, so that only her id can keep the visitor's tags away.
  Object.assign(currentCustomerStore, { id: '1001', hasTopic: false });
  await initJPush(navigation);

  expect(pushCalls()[0]).toEqual(['init', { appKey: '', channel: 'mivora', production: true }]);
  // The filter drops `init` and `initCrashHandler`. What remains is alias and tags from the first
  // start, then an alias alone from the second, as `updateTopic(true)` has run, and her id as the
  // alias from the third.
  expect(pushCalls().filter(([method]) => !String(method).startsWith('init'))).toEqual([
    ['setAlias', { alias: '', sequence: 1 }],
    ['addTags', { tags: visitorTags(), sequence: 2 }],
    ['setAlias', { alias: '', sequence: 1 }],
    ['setAlias', { alias: '1001', sequence: 1 }],
  ]);
});

test('a start that is stopped while it waits never listens', async () => {
  // Not awaited: the start must still be waiting for the channel when it is stopped.
  const cancelled = initJPush(navigation);
  removeJPushEventListeners();
  await Promise.all([cancelled, initJPush(navigation)]);
  notify('notificationOpened', { route_name: PAGE });
  // Two steps would mean that the stopped start had added its listeners beside those of the next
  // one. It finds another array in `running` than its own and returns.
  expect(steps).toHaveLength(1);

  // The same without a later start: `running` is then undefined, which isn't the array of this
  // start either.
  const last = initJPush(navigation);
  removeJPushEventListeners();
  await last;
  notify('notificationOpened', { route_name: PAGE });
  expect(steps).toHaveLength(1);
});
