import { rootStores } from '@/stores';
import { fakeService, settle } from '@/testing/fakeService';
import type { AppNavigation } from '../navigation/AppNavigation';
import { routeTable } from '../navigation/routeTable';
import { handlePageMessage } from './handlePageMessage';

const navigate = jest.fn();
const host = {
  url: 'https://app.mivora.test',
  navigation: { navigate } as unknown as AppNavigation,
  offerTitle() {},
  keepShare() {},
  share() {},
  onRoomMade() {},
};

test.each([
  ['https://app.mivora.test/paid', ['AboutUs', 'Paid']],
  ['https://shop.test/paid', ['AboutUs']],
  ['https://app.mivora.test@shop.test', ['AboutUs']],
])('a page of %s can open %j', (url, opened) => {
  Object.assign(routeTable, { AboutUs: {}, Paid: { isOutcome: true } });
  navigate.mockClear();
  for (const route_name of ['AboutUs', 'Paid']) {
    handlePageMessage(JSON.stringify({ type: 'link', route_name }), { ...host, url });
  }
  expect(navigate.mock.calls.map(([name]) => name)).toEqual(opened);
});

test.each([
  ['query_customer', 'me'],
  ['query_coupons', 'AllPromoCodesAndCoupon'],
  ['query_purchase_credit', 'me'],
])('a page that asks 200 times for %s sends one request', async (type, operation) => {
  rootStores.currentCustomerStore.id = '1001';
  const service = fakeService();
  for (let count = 0; count < 200; count += 1) {
    handlePageMessage(JSON.stringify({ type }), host);
  }
  await settle();
  expect(service.requests.map((request) => request.operation)).toEqual([operation]);
});
