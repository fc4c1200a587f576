import { SERVICE_TYPES } from '@/api';
import { testClient } from '../../testClient';

const { QUERY_TOTES, QUERY_TOTE_STATE_TIPS } = SERVICE_TYPES.totes;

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
  await act('deliverTote', { hoursAgo: 49 });
  expect(await tip()).toBe('urgently_return_prev_tote_with_free_service');

  await act('bookToteReturn', { toteId: 3007 });
  await act('collectTote', {});
  expect(await tip()).toBeUndefined();
  expect(await totes('history')).toEqual([]);

  await act('receiveTote', {});
  expect(await totes('history')).toMatchObject([{ id: 3007, state: 'complete' }]);
  expect(await totes('current')).toMatchObject([{ id: 3008 }]);
});
