/*
 * Checks that the alerts on the return screen appear one per visit and don't repeat. `openForm`
 * fakes the service's answer, sets the route and mounts the hook; the tests then move fake time
 * and switch `modalStore.currentRoute` to play her leaving and coming back.
 */
import { act, renderHook } from '@testing-library/react-native';
import { rootStores } from '@/stores';
import { session } from '@/stores/customer/session';
import type { CurrentTote } from '@/stores/orders/TotesStore';
import { fakeService, pass } from '@/testing/fakeService';
import { useOpeningAlerts } from './useOpeningAlerts';

const { modalStore, totesStore } = rootStores;

/** She has an unpaid order. */
async function openForm(tote = {}) {
  // Has to come before the hook is rendered, so that the timers it starts are the fake ones that
  // `pass` moves on.
  jest.useFakeTimers();
  const service = fakeService();
  const next_tote_status = { can_create_tote: false, final_code: 'NEED_PAYMENT' };
  service.answers.NextToteStatus = { me: { id: '1', subscription: { id: '1', next_tote_status } } };
  modalStore.currentRoute = 'ToteReturn';
  renderHook(() => useOpeningAlerts({} as never, tote as CurrentTote, false));
  await act(pass);
  return service;
}

test('she reads of an unpaid order once, however often it is asked for', async () => {
  const service = await openForm();
  await pass(3000);
  expect(modalStore.modalVisible).toBe(true);

  modalStore.hide();
  // Makes the hook ask again, hence the two requests expected below. The second answer is the
  // same, yet the alert must stay closed.
  session.renewals += 1;
  modalStore.currentRoute = 'Home';
  modalStore.currentRoute = 'ToteReturn';
  await act(pass);
  await pass(3000);
  expect(service.sent('NextToteStatus')).toHaveLength(2);
  expect(modalStore.modalVisible).toBe(false);
});

test('at her next visit she reads which free selection goes along, as soon as she rests', async () => {
  // Meets each condition for the question: exactly two totes held, both delivered, and a tote
  // number of 2, which is below the limit of 4.
  const delivered = { progress_status: { status: 'delivered' } };
  totesStore.current_totes = [delivered, delivered] as CurrentTote[];
  const hint = { state: 'schedule_with_prev_tote' };
  await openForm({ scheduled_return: { tote_free_service: { hint } }, customer_nth_tote: 2 });
  // Both alerts are due from the start. The first visit shows the unpaid order, and the
  // selection's notice has to wait for the second.
  for (const words of ['待付款', 'raz']) {
    modalStore.currentRoute = 'Home';
    modalStore.currentRoute = 'ToteReturn';
    await pass(2000);
    expect(modalStore.children).toHaveProperty('props.message', expect.stringContaining(words));
    modalStore.hide();
  }
});
