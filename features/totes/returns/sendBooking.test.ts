import { Sender } from '@/common/requests/Sender';
import { rootStores } from '@/stores';
import { fakeService, pass } from '@/testing/fakeService';
import { sendBooking } from './sendBooking';

jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'] });

test('a booked return shows on its tote, though the first reload fails', async () => {
  const { currentCustomerStore, totesStore } = rootStores;
  Object.assign(currentCustomerStore, { id: '1001', isSubscriber: true });
  const service = fakeService();
  const onBooked = jest.fn();
  sendBooking(new Sender(), { requested_pickup_at: '2024-05-01' } as never, {
    onBooked,
    onRefused() {},
  });
  await service.answer('ScheduleAutoPickup', { ScheduleAutoPickup: { errors: [], success: true } });
  expect(onBooked).toHaveBeenCalled();

  await service.fail('Totes');
  await pass(1000);
  const booked = { id: 4, scheduled_return: { tote: { id: 9 } } };
  await service.answer('Totes', { totes: [booked] });
  expect(totesStore.current_totes).toEqual([booked]);
});
