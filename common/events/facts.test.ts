import { rootStores } from '@/stores';
import { fakeService, pass } from '@/testing/fakeService';
import { toteOrdered } from './facts';

jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'] });

test('after an order nobody says that she has no totes, though their first answer is lost', async () => {
  const { currentCustomerStore, totesStore } = rootStores;
  const subscription = { tote_entry_state: 'cart_guide' };
  Object.assign(currentCustomerStore, { id: '1001', isSubscriber: true, subscription });
  totesStore.current_totes = [];
  const service = fakeService();

  toteOrdered();
  await service.fail('Totes');
  expect(totesStore.current_totes).toBeNull();
  expect(currentCustomerStore.subscription?.tote_entry_state).toBe('default');

  await pass(1000);
  await service.answer('Totes', { totes: [{ id: 4 }] });
  expect(totesStore.current_totes).toEqual([{ id: 4 }]);
  expect(service.sent('Totes')).toHaveLength(2);
});
