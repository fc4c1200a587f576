import { rootStores } from '@/stores';
import { fakeService, settle } from '@/testing/fakeService';
import type { AppNavigation } from '../navigation/AppNavigation';
import { handlePageMessage } from './handlePageMessage';

const host = {
  navigation: {} as AppNavigation,
  offerTitle() {},
  keepShare() {},
  share() {},
  onRoomMade() {},
};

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
