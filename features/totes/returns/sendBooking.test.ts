import { NETWORK_MESSAGE } from '@/api/failures';
import { Sender } from '@/common/requests/Sender';
import { rootStores } from '@/stores';
import { fakeService, pass } from '@/testing/fakeService';
import type { ReturnedTote } from './ReturnedTote';
import { sendBooking } from './sendBooking';

jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'] });

const heldTote = (scheduled_return: object, fields = {}) =>
  ({ id: 7, scheduled_return, ...fields }) as ReturnedTote;
const at = (hour: number) => ({
  scheduled_auto_pickup: { requested_pickup_at: `2030-05-06T${hour}:00:00`, address_1: '海棠路' },
});

// biome-ignore format: a table
test.each<[string, ReturnedTote, ReturnedTote | null, 'booked' | '提交失败' | typeof NETWORK_MESSAGE]>([
  ['a first courier', heldTote({}), heldTote(at(11)), 'booked'],
  ['another time', heldTote(at(11)), heldTote(at(13)), 'booked'],
  ['a time that never arrived', heldTote(at(11)), heldTote(at(11)), '提交失败'],
  ['what she keeps', heldTote({}, { tote_free_service: { return_slot_count: null } }),
    heldTote({}, { tote_free_service: { return_slot_count: 0 } }), 'booked'],
  ['a tote that is not found', heldTote({}), null, NETWORK_MESSAGE],
])('after a lost answer the tote tells: %s', async (_case, before, after, outcome) => {
  const service = fakeService();
  const onBooked = jest.fn();
  rootStores.appStore.toastMessage = null;
  service.answers.Totes = { totes: after ? [after] : [] };
  service.answers.ScheduleAutoPickup = new Error('lost');

  const form = { sender: new Sender() };
  const input = { requested_pickup_at: '2030-05-06 11:00' };
  sendBooking(form, before, input, { onBooked, onRefused: jest.fn() });
  await pass(20_000);
  expect([onBooked.mock.calls.length, rootStores.appStore.toastMessage]).toEqual(
    outcome === 'booked' ? [1, null] : [0, expect.objectContaining({ text: outcome })],
  );
});

test('a booked return shows on its tote, though the first reload fails', async () => {
  const { currentCustomerStore, totesStore } = rootStores;
  Object.assign(currentCustomerStore, { id: '1001', isSubscriber: true });
  const service = fakeService();
  const outcomes = { onBooked: jest.fn(), onRefused: jest.fn() };
  sendBooking({ sender: new Sender() }, heldTote({}), { shipping_code: 'SF1' }, outcomes);
  await service.answer('ScheduleSelfDelivery', { ScheduleSelfDelivery: { success: true } });
  expect(outcomes.onBooked).toHaveBeenCalled();

  await service.fail('Totes');
  await pass(1000);
  const booked = heldTote(at(11));
  await service.answer('Totes', { totes: [booked] });
  expect(totesStore.current_totes).toEqual([booked]);
});
