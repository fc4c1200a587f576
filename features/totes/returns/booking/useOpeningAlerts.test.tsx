import { act, renderHook } from '@testing-library/react-native';
import { rootStores } from '@/stores';
import { session } from '@/stores/customer/session';
import type { CurrentTote } from '@/stores/orders/TotesStore';
import { fakeService, pass } from '@/testing/fakeService';
import { useOpeningAlerts } from './useOpeningAlerts';

test('she reads of an unpaid order once, however often it is asked for', async () => {
  jest.useFakeTimers();
  const service = fakeService();
  const next_tote_status = { can_create_tote: false, final_code: 'NEED_PAYMENT' };
  service.answers.NextToteStatus = { me: { id: '1', subscription: { id: '1', next_tote_status } } };
  const { modalStore } = rootStores;
  modalStore.currentRoute = 'ToteReturn';
  renderHook(() => useOpeningAlerts({} as never, {} as CurrentTote, false));
  await act(pass);
  await pass(3000);
  expect(modalStore.modalVisible).toBe(true);

  modalStore.hide();
  session.renewals += 1;
  modalStore.currentRoute = 'Home';
  modalStore.currentRoute = 'ToteReturn';
  await act(pass);
  await pass(3000);
  expect(service.sent('NextToteStatus')).toHaveLength(2);
  expect(modalStore.modalVisible).toBe(false);
});
