/*
 * Plays whole tote returns against a fresh test client: each test seeds the totes, moves them with
 * actions or the app's own mutations, and reads the result back through queries. The steps within
 * a test build on one another, so their order matters. With a newer tote seeded, 3007 is the older
 * one and 3008 the newer, and lists come newest first.
 */
import { SERVICE_TYPES } from '@/api';
import { dateIn } from '../../core/dates';
import { testClient } from '../../testClient';

const {
  MUTATION_SCHEDULE_AUTO_PICKUP,
  MUTATION_SCHEDULE_SELF_DELIVERY,
  QUERY_TOTES,
  QUERY_TOTE_STATE_TIPS,
} = SERVICE_TYPES.totes;

test("the older of two totes takes the newer one's free items with it, and only then is past", async () => {
  const { post, ask } = await testClient();
  const act = (action: string, details: object) => post('/_service/do', { action, ...details });
  const totes = async (filter: string) => (await ask(QUERY_TOTES, { filter })).data.totes;
  const tip = async () =>
    (await ask(QUERY_TOTE_STATE_TIPS)).data.tote_state_tips.tote_return_validation.errors[0]
      ?.error_code;
  await post('/_service/seed', { newerTote: 'delivered', freeItems: 'selection', pastTotes: 0 });

  const [, older] = await totes('current');
  expect(older.scheduled_return).toMatchObject({
    tote: { id: 3007 },
    tote_free_service: { id: '3008' },
  });
  expect(await tip()).toBe('return_prev_tote_with_free_service');
  // No toteId, so this reaches the newest tote, 3008. 49 hours is just past the two days after
  // which the tip turns urgent.
  await act('deliverTote', { hoursAgo: 49 });
  expect(await tip()).toBe('urgently_return_prev_tote_with_free_service');

  // The id is needed: without it the booking would go to 3008.
  await act('bookToteReturn', { toteId: 3007 });
  // Needs no id, because return steps prefer the tote that has a booking, here 3007.
  await act('collectTote', {});
  expect(await tip()).toBeUndefined();
  // Collected is not yet received, so the tote isn't past.
  expect(await totes('history')).toEqual([]);

  await act('receiveTote', {});
  expect(await totes('history')).toMatchObject([{ id: 3007, state: 'complete' }]);
  expect(await totes('current')).toMatchObject([{ id: 3008 }]);
});

test('a tote may go back at once when the next one has come, and free clothes that went along are gone', async () => {
  const { post, ask } = await testClient();
  const act = (action: string, details = {}) => post('/_service/do', { action, ...details });
  const current = async () =>
    (await ask('{ totes { id scheduled_at tote_products { transition_state } } }')).data.totes;
  await post('/_service/seed', { newerTote: 'shipped', freeItems: 'selection', pastTotes: 0 });
  await act('deliverTote', { toteId: 3007 });
  // Index 1 is the older tote. It keeps its return time as long as 3008 is only shipped.
  expect((await current())[1].scheduled_at).toEqual(expect.any(String));
  await act('deliverTote');
  expect(await current()).toMatchObject([
    { scheduled_at: expect.any(String) },
    { scheduled_at: null },
  ]);

  // The pickup is booked for 3007 but names the free selection of 3008, with two slots, as going
  // along.
  const input = {
    tote_id: 3007,
    requested_pickup_at: `${dateIn(1)} 11:00`,
    pickup_address: { city: '上海市', address_1: '安福路1号' },
    tote_free_service: { id: '3008', return_slot_count: 2 },
  };
  await ask(MUTATION_SCHEDULE_AUTO_PICKUP, { input });
  await act('receiveTote');
  const [{ tote_products }] = await current();
  const gone = tote_products.filter(
    (item: { transition_state: string }) => item.transition_state === 'returned',
  );
  // Two slots went back, so two items of 3008 are marked returned, though the action received
  // 3007.
  expect(gone).toHaveLength(2);
});

test('a tote that she sends back alone takes its free clothes along unasked', async () => {
  const { post, ask } = await testClient();
  const current = async () => (await ask(QUERY_TOTES, { filter: 'current' })).data.totes[0];
  await post('/_service/seed', { freeItems: 'selection' });
  expect((await current()).scheduled_return.tote_free_service).toBeNull();

  const input = { tote_id: 3007, shipping_code: null };
  // The input says nothing of free clothes, yet the tote's own selection must end up with both
  // slots counted as returning.
  await ask(MUTATION_SCHEDULE_SELF_DELIVERY, { input });
  expect((await current()).tote_free_service).toMatchObject({
    return_slot_count: 2,
    hint: { tote_page_return_remind: null },
  });
});
