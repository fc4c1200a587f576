import { GONE_TOTE } from '@/common/loaders/isDoneInTote';
import { Sender } from '@/common/requests/Sender';
import { rootStores } from '@/stores';
import type { CurrentTote } from '@/stores/orders/TotesStore';
import { fakeService, pass } from '@/testing/fakeService';
import { sendBooking } from './sendBooking';
import type { ReturnForm } from './useReturnForm';

jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'] });

const heldTote = (scheduled_return: object, fields = {}) =>
  ({ id: 7, scheduled_return, ...fields }) as CurrentTote;
const at = (hour: number, address_1 = '海棠路') => ({
  scheduled_auto_pickup: { requested_pickup_at: `2030-05-06T${hour}:00:00+08:00`, address_1 },
});
const parcel = (shipping_code: string | null) => ({ scheduled_self_delivery: { shipping_code } });

const courier = {
  tote_id: '7',
  requested_pickup_at: '2030-05-06 11:00',
  pickup_address: { address_1: '海棠路' },
};
const keepsAll = { tote_free_service: { id: '1', return_slot_count: 0 } };
const refusal = { success: false, errors: [{ error_code: '', message: '你已更改过一次' }] };

// biome-ignore format: a table
test.each<[string, ReturnType<Parameters<typeof sendBooking>[2]>, CurrentTote | null, 'booked' | 'refused' | typeof GONE_TOTE]>([
  ['the courier at her time', courier, heldTote(at(11)), 'booked'],
  ['the courier at another time', courier, heldTote(at(13)), 'refused'],
  ['the courier at another door', courier, heldTote(at(11, '梧桐路')), 'refused'],
  ['the courier for another name', { ...courier, pickup_address: { address_1: '海棠路', full_name: '周雨桐' } }, heldTote(at(11)), 'refused'],
  ['no courier', courier, heldTote({}), 'refused'],
  ['the courier for free items alone', { ...courier, tote_id: undefined }, heldTote({}, { tote_free_purchase: { scheduled_return: at(11) } }), 'booked'],
  ['her parcel', { tote_id: '7' }, heldTote(parcel(null)), 'booked'],
  ['another parcel number', { tote_id: '7', shipping_code: 'SF1' }, heldTote(parcel('SF2')), 'refused'],
  ['what she keeps', keepsAll, heldTote({}, { tote_free_service: { return_slot_count: 0 } }), 'booked'],
  ['what she has yet to decide', keepsAll, heldTote({}, { tote_free_service: { return_slot_count: null } }), 'refused'],
  ['that it is gone', courier, null, GONE_TOTE],
])('after a refusal her tote tells: %s', async (_case, input, tote, outcome) => {
  const service = fakeService();
  const [onBooked, onRefused] = [jest.fn(), jest.fn()];
  const { appStore } = rootStores;
  appStore.toastMessage = null;
  service.answers.Totes = { totes: tote ? [tote] : [] };
  service.answers.ScheduleAutoPickup = { ScheduleAutoPickup: refusal };
  service.answers.ScheduleSelfDelivery = { ScheduleSelfDelivery: refusal };

  const navigation = {} as ReturnForm['navigation'];
  sendBooking({ sender: new Sender(), navigation }, 7, () => input, { onBooked, onRefused });
  await pass(0);
  const told = onBooked.mock.calls.length ? 'booked' : onRefused.mock.calls.length && 'refused';
  expect(told || appStore.toastMessage).toEqual(
    outcome === GONE_TOTE ? expect.objectContaining({ text: GONE_TOTE }) : outcome,
  );
});

test.each(['answered', 'failed at first', 'late', 'left'])(
  'the form stays until her totes tell of it: %s',
  async (end) => {
    const { currentCustomerStore, totesStore } = rootStores;
    Object.assign(currentCustomerStore, { id: '1001', isSubscriber: true });
    const totes = [heldTote({})];
    totesStore.current_totes = totes;
    const service = fakeService();
    const sender = new Sender();
    const outcomes = { onBooked: jest.fn(), onRefused: jest.fn() };
    sendBooking({ sender }, 7, () => ({ shipping_code: 'SF1' }), outcomes);
    await service.answer('Totes', { totes });
    await service.answer('ScheduleSelfDelivery', { ScheduleSelfDelivery: { success: true } });
    if (end === 'failed at first') {
      await service.fail('Totes');
      await pass(1000);
    }
    expect(sender.isBusy).toBe(true);
    expect(outcomes.onBooked).not.toHaveBeenCalled();

    const tell = () => service.answer('Totes', { totes: [heldTote(at(11))] });
    if (end === 'late') await pass(5000);
    else if (end === 'left') sender.isOpen = false;
    else await tell();
    expect(outcomes.onBooked).toHaveBeenCalled();
    expect(sender.isBusy).toBe(false);
    if (['late', 'left'].includes(end)) await tell();
  },
);
