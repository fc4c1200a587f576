import { standIns } from '@/platform/sdk/standIns';
import { rootStores } from '@/stores';
import { session } from '@/stores/customer/session';
import { forget } from '@/stores/forget';
import { fakeService, settle } from '@/testing/fakeService';
import { sentEvents } from '../../analytics/sentEvents';
import { Column } from '../../viewability/Column';
import type { ListReportData } from '../list/ListItem';
import { toggleCloset } from './toggleCloset';

const { closetStore, currentCustomerStore } = rootStores;
const DRESS = { id: '7', title: '碎花连衣裙', brand: { id: '4', name: null } };
let service: ReturnType<typeof fakeService>;

const sent = async (place?: number) => JSON.parse(String((await service.request(place)).body));

async function accept(place?: number) {
  const { operationName } = await sent(place);
  await (await service.request(place)).answer({ data: { [operationName]: {} } });
}

const refuse = async (place: number) => (await service.request(place)).fail(new Error('offline'));

beforeEach(() => {
  service = fakeService();
  standIns.reset();
  forget(closetStore);
  currentCustomerStore.id = '1';
});

test('a visitor is asked to sign in, and nothing else happens', async () => {
  currentCustomerStore.id = null;
  const onChangeClosetStatus = jest.fn();
  toggleCloset(DRESS, { onChangeClosetStatus });
  await settle();

  expect(currentCustomerStore.loginModalVisible).toBe(true);
  expect([closetStore.closetIds, service.requests]).toEqual([[], []]);
  expect(onChangeClosetStatus).not.toHaveBeenCalled();
});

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
  expect(updateClosetStatus.mock.calls).toEqual([['7', true, report]]);
  expect(sentEvents()).toMatchObject([
    ['closet_add', { title: DRESS.title, brand_id: '4', first_category: '', ...attributes }],
  ]);
  await accept();
});

test('quick taps show at once and send alternating requests', async () => {
  const onChangeClosetStatus = jest.fn();
  const shown = [0, 1, 2].map(() => {
    toggleCloset(DRESS, { onChangeClosetStatus });
    return closetStore.closetIds.length;
  });

  expect(shown).toEqual([1, 0, 1]);
  expect(onChangeClosetStatus.mock.calls).toEqual([[true], [false], [true]]);
  for (const [place, name] of ['AddToCloset', 'RemoveFromCloset', 'AddToCloset'].entries()) {
    expect((await sent(place)).operationName).toBe(name);
    await accept(place);
  }
});

// "+0" accepts the first tap's request, "-1" fails the second's. A heart is ♥ or ♡.
test.each([
  ['a failed add', '♡', '-0', '♡'],
  ['a failed removal', '♥', '-0', '♥'],
  ['a failure that a later tap overtook', '♡', '-0 +1 +2', '♥♥♥'],
  ['a failure after an accepted tap', '♡', '+0 -1', '♡♥'],
  ['two failures', '♡', '-0 -1', '♡♡'],
  ['two failures, the later one first', '♥', '-1 -0', '♥♥'],
  ['a failure before an earlier tap is accepted', '♡', '-1 +0', '♡♥'],
  ['a failure after answers out of order', '♡', '+1 +0 -2', '♥♥♡'],
])('%s: from %s, the answers %s show %s', async (_, before, order, expected) => {
  closetStore.updateClosetIds({ closet: before === '♥' ? [DRESS] : [] });
  const answers = order.split(' ');
  for (const _tap of answers) toggleCloset(DRESS);

  let shown = '';
  for (const [outcome, place] of answers) {
    await (outcome === '+' ? accept : refuse)(Number(place));
    shown += closetStore.closetIds.includes('7') ? '♥' : '♡';
  }
  expect(shown).toBe(expected);
});

test("a failure after she has signed out doesn't fill the next customer's closet", async () => {
  closetStore.updateClosetIds({ closet: [DRESS] });
  toggleCloset(DRESS);
  session.person += 1;
  await refuse(0);

  expect(closetStore.closetIds).toEqual([]);
});
