/*
 * Follows the fee flag through a failed request and a later answer: it is in doubt after the first
 * and true again after the second.
 */
import { rootStores } from '@/stores';
import { fakeService, pass } from '@/testing/fakeService';
import { queryFeeDue } from './tabRequests';

test('a fee that was due opens nothing until the service has said so again', async () => {
  jest.useFakeTimers();
  const service = fakeService();
  const { currentCustomerStore, popupsStore } = rootStores;
  currentCustomerStore.id = '1';
  popupsStore.isFeeDue = true;

  queryFeeDue();
  await service.fail('QueryMustDoItem');
  expect(popupsStore.isFeeDue).toBeNull();

  // Fake time passes here, so that the query is sent again after its failure.
  await pass(10_000);
  const must_do_item = { __typename: 'MustDoItemPayTotePremiumServiceFee', order: { id: '1' } };
  await service.answer('QueryMustDoItem', { must_do_item });
  expect(popupsStore.isFeeDue).toBe(true);
});
