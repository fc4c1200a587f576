import { fakeService, settle } from '@/testing/fakeService';
import type { AppNavigation } from '../navigation/AppNavigation';
import { handlePageMessage } from './handlePageMessage';

const host = {
  navigation: {} as AppNavigation,
  offerTitle() {},
  keepShare() {},
  share() {},
};

test.each(['query_customer', 'query_coupons', 'query_purchase_credit'])(
  'a page that asks 200 times for %s gets one answer, and one for the rest',
  async (type) => {
    const service = fakeService();
    const ask = () => handlePageMessage(JSON.stringify({ type }), host);
    for (let count = 0; count < 200; count += 1) ask();
    await settle();
    expect(service.requests).toHaveLength(1);

    await service.requests[0]?.answer('', 500);
    await settle();
    expect(service.requests).toHaveLength(2);
    await service.requests[1]?.answer({ data: { me: null } });
    await settle();
    expect(service.requests).toHaveLength(2);

    ask();
    await settle();
    expect(service.requests).toHaveLength(3);
  },
);
