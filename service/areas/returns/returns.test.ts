/*
 * Sends bookings for one seeded tote through the API and checks each refusal. The order of the
 * steps matters, because refused tries change nothing while accepted ones use up what is allowed.
 */
import { SERVICE_TYPES } from '@/api';
import { dateIn } from '../../core/dates';
import { testClient } from '../../testClient';

const { MUTATION_SCHEDULE_AUTO_PICKUP, MUTATION_SCHEDULE_SELF_DELIVERY } = SERVICE_TYPES.totes;

test('a booking is refused outside the windows, after one change, and once it is collected', async () => {
  const { post, ask } = await testClient();
  const pickup = async (days: number, hour: number) => {
    const pickup_address = { city: '上海市', address_1: '安福路1号' };
    const input = {
      tote_id: 3007,
      requested_pickup_at: `${dateIn(days)} ${hour}:00`,
      pickup_address,
    };
    const { data } = await ask(MUTATION_SCHEDULE_AUTO_PICKUP, { input });
    return data.ScheduleAutoPickup.errors[0]?.error_code;
  };
  await post('/_service/seed', {});

  expect(await pickup(-2, 9)).toBe('error_pickup_time_past');
  expect(await pickup(2, 21)).toBe('error_pickup_time_too_late');
  // This booking is the first and the next one is its single change, so the try after them is
  // refused.
  expect(await pickup(2, 19)).toBeUndefined();
  expect(await pickup(2, 9)).toBeUndefined();
  expect(await pickup(2, 11)).toBe('error_already_changed');
  await post('/_service/do', { action: 'collectTote' });
  // The same request as before now gets another error, as collection is checked first.
  expect(await pickup(2, 11)).toBe('error_already_collected');

  const { data } = await ask(MUTATION_SCHEDULE_SELF_DELIVERY, {
    input: { tote_id: 3007, shipping_code: 'SF12' },
  });
  expect(data.ScheduleSelfDelivery.errors[0].error_code).toBe('error_shipping_code_wrong_pattern');
});
