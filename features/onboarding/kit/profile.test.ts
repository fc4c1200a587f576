/*
 * Covers what her profile saves and shows: nickname, measures, birthday, marriage and home city.
 * The saving tests set the answers of a fake service, call the save, then look at the requests or
 * at the shared stores. The others compare what a function returns for a given input.
 */
import { rootStores } from '@/stores';
import { fakeService, settle } from '@/testing/fakeService';
import { getCityPair, getNewShippingAddress, PROVINCE_CITIES } from './homeCity';
import { toMarriageLabels } from './marriageLabels';
import { saveMeasures, saveNickname, saveStyle } from './profileService';

const { appStore, currentCustomerStore } = rootStores;

// The columns after the name of the case are the nickname to save, the errors that the service
// answers with, the number of requests, and the nickname stored in the end.
test.each([
  ['an unchanged name sends nothing', '小满', [], 0, '小满'],
  ['a new name is stored', '满满', [], 1, '满满'],
  ['a refused name is told, and not stored', '管理员', ['昵称不可用'], 1, '小满'],
])('%s', async (_name, nickname, errors, requests, stored) => {
  currentCustomerStore.nickname = '小满';
  const service = fakeService();
  service.answers.UpdateCustomer = { UpdateCustomer: { errors } };
  // Both outcomes become a list, empty or holding the rejection, so one comparison with `errors`
  // covers them.
  const refusal = await saveNickname(nickname).then(
    () => [],
    (words) => [words],
  );
  expect(refusal).toEqual(errors);
  expect([service.requests.length, currentCustomerStore.nickname]).toEqual([requests, stored]);
});

// The answer holds the weight alone, and the shape must survive: an answer is merged into the
// stored style and does not replace it.
test('new measures have her sizes reckoned again, and join her stored style', async () => {
  currentCustomerStore.style = { shape: 'Pear' };
  const service = fakeService();
  service.answers.updateStyle = { UpdateStyle: { style: { weight: 50 } } };
  await saveMeasures({ weight: 50 });
  expect(service.requests[0]?.variables).toEqual({
    input: { weight: 50, rescheduled_product_sizer: true },
  });
  expect(currentCustomerStore.style).toEqual({ shape: 'Pear', weight: 50 });
});

// The service answers normally in both cases. What gives the ignored one away is that the day it
// returns, 1994-05-18, is not the day sent.
test.each([
  ['takes', '1990-05-03', false],
  ['ignores', '1994-05-18', true],
])('a birthday that the service %s', async (_case, birthday, isTold) => {
  // The store is shared, so a message left from an earlier save would count as told.
  appStore.toastMessage = null;
  const service = fakeService();
  service.answers.updateStyle = { UpdateStyle: { style: { birthday } } };
  await saveStyle({ birthday: '1990-05-03T00:00:00.000Z' });
  // `saveStyle` starts loading the birthday summary without waiting for it, so that request can
  // still be open when the save resolves.
  await settle();
  expect(!!appStore.toastMessage).toBe(isTold);
});

// After a failed save the stored style is asked for. If it has the day that was sent, the save
// counts as done; otherwise the first failure is passed on.
test.each([
  ['has arrived', '1990-05-03', true],
  ['was lost too', '1994-05-18', false],
])('a birthday whose answer got lost, and that %s', async (_case, birthday, isSaved) => {
  const service = fakeService();
  service.answers.updateStyle = new Error('offline');
  service.answers.me = { me: { id: '1', style: { birthday } } };
  const saved = saveStyle({ birthday: '1990-05-03T00:00:00.000Z' });
  if (isSaved) await saved;
  else await expect(saved).rejects.toBeDefined();
  // When the failure stands, the day found by asking must not reach the store.
  expect(currentCustomerStore.style.birthday === birthday).toBe(isSaved);
});

// Both fields have to match the same entry, so a combination without a label gives none, and so
// does an empty style.
test.each([
  [{ mom: false, marital_status: 'married' }, ['已婚未育']],
  [{ mom: true, marital_status: 'unmarried' }, []],
  [{}, []],
])('%j reads %j', (style, labels) => {
  expect(toMarriageLabels(style)).toEqual(labels);
});

// A city without a province gives no pair. The short 上海 gets its full name, as the wheel has it.
test.each([
  [{ city: '深圳市' }, []],
  // As it stands in some stored addresses.
  [{ state: '上海', city: '上海市' }, ['上海市', '上海市']],
])('the city of %j is %j on the wheel', (address, pair) => {
  expect(getCityPair(address)).toEqual(pair);
});

// biome-ignore format: a table
test.each([
  [['北京市', '北京市'], null, { zip_code: expect.stringMatching(/^100/), address_1: '', telephone: '' }],
  [['福建省', '福州市'], { city: '深圳市', address_1: '海棠路18号' }, { address_1: '' }],
  [['火星', '一号基地'], null, { zip_code: '518001' }],
  [['上海市', '上海市'], { city: '上海市', address_1: '海棠路18号', zip_code: '518052' }, { address_1: '海棠路18号', zip_code: expect.stringMatching(/^200/) }],
])('the address for %j', (pair, current, address) => {
  // `toMatchObject` compares just the fields that a case names. The street survives when the city
  // stays the same, and an unknown city gets the default postal code.
  expect(getNewShippingAddress(pair, current)).toMatchObject({ state: pair[0], city: pair[1], ...address });
});

test('the city wheel has its own order in places', () => {
  const cities: Record<string, string[]> = Object.assign({}, ...PROVINCE_CITIES);
  expect(Object.values(cities).flat()).toHaveLength(371);
  expect(cities.北京市).toEqual(['北京市']);
  // With 石家庄市 at index 0, 辛集市 sorts at 0.5 and so comes before the city at index 1.
  expect(cities.河北省?.slice(0, 3)).toEqual(['石家庄市', '辛集市', '唐山市']);
  expect(cities.湖北省?.slice(-4)).toEqual(['仙桃市', '潜江市', '天门市', '神农架林区']);
  // Its sort key is the length of the list, which is above every index.
  expect(cities.海南省?.at(-1)).toBe('三沙市');
});
