import { standIns } from '@/platform/sdk/standIns';
import { rootStores } from '@/stores';
import { forget } from '@/stores/forget';
import { answered } from '@/testing/answered';
import { fakeService, settle } from '@/testing/fakeService';
import { sentEvents } from '../../analytics/sentEvents';
import { Column } from '../../viewability/Column';
import type { ListReportData } from '../list/ListItem';
import { toggleCloset } from './toggleCloset';

const { closetStore, currentCustomerStore } = rootStores;
const DRESS = { id: '7', title: '碎花连衣裙', brand: { id: '4', name: null } };
let service: ReturnType<typeof fakeService>;

const sent = async (place?: number) => JSON.parse(String((await service.request(place)).body));

/**
 * Answers one request with success. The operation name is read from the request's own body, so the
 * reply fits whichever mutation was sent.
 */
async function accept(place?: number) {
  const { operationName } = await sent(place);
  await (await service.request(place)).answer({ data: { [operationName]: {} } });
}

beforeEach(() => {
  service = fakeService();
  standIns.reset();
  forget(closetStore);
  currentCustomerStore.id = '1';
});

test('a visitor is asked to sign in, and nothing else happens', async () => {
  // Undoes the sign-in from beforeEach.
  currentCustomerStore.id = null;
  const onChangeClosetStatus = jest.fn();
  toggleCloset(DRESS, { onChangeClosetStatus });
  await settle();

  expect(currentCustomerStore.loginModalVisible).toBe(true);
  expect([closetStore.closetIds, service.requests]).toEqual([[], []]);
  expect(onChangeClosetStatus).not.toHaveBeenCalled();
});

// Each row holds the report, the statistics_struct expected in the request and the attributes
// expected in the event. For the list, index 0 is sent as 1 and the variables as a JSON string.
// Without a report the struct is undefined, the route is empty and the type falls back to
// 'detail'.
test.each<[string, ListReportData | undefined, object | undefined, object]>([
  ['nowhere', undefined, undefined, { route: '', type: 'detail' }],
  [
    'a product page',
    { router: 'Details' },
    { router: 'Details', page_type: 'detail' },
    { route: 'Details', type: 'detail' },
  ],
  [
    'the top of a list',
    { index: 0, column: Column.LookBooks, variables: { page: 1 } },
    { page_type: 'list', index: 1, column_name: Column.LookBooks, filter_and_sort: '{"page":1}' },
    { route: '', type: 'list', column_name: Column.LookBooks },
  ],
])('an add from %s says so', async (_, report, statistics_struct, attributes) => {
  const updateClosetStatus = jest.fn();
  toggleCloset(DRESS, { getReportData: () => report, updateClosetStatus });

  expect((await sent()).variables.input).toEqual({ product_ids: ['7'], statistics_struct });
  // Called in the first case too, with an undefined report: it is the presence of getReportData
  // that counts, not what it returns.
  expect(updateClosetStatus.mock.calls).toEqual([['7', true, report]]);
  expect(sentEvents()).toMatchObject([
    ['closet_add', { title: DRESS.title, brand_id: '4', first_category: '', ...attributes }],
  ]);
  // Leaves no tap on this product unanswered, since the next cases tap the same one again.
  await accept();
});

// The closet starts as 1 and 7; the taps take 7 out and put 8 in, and neither is answered yet. The
// new record lists 2 and 7, so 1 gives way to 2, while 7 stays out and 8 stays in.
test('her record tells of the closet, but not of a garment that she is tapping', async () => {
  closetStore.updateClosetIds(answered({ closet: [{ id: '1' }, DRESS] }));
  toggleCloset(DRESS);
  toggleCloset({ id: '8' });
  closetStore.updateClosetIds(answered({ closet: [{ id: '2' }, DRESS] }));
  expect(closetStore.closetIds).toEqual(['2', '8']);
});
