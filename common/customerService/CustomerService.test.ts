import { toMoment } from '@/platform/clocks';
import { standIns } from '@/platform/sdk/standIns';
import { rootStores } from '@/stores';
import { settle } from '@/testing/fakeService';
import { CustomerService } from './CustomerService';

jest.mock('./ServiceRatingPanel', () => ({ ServiceRatingPanel: () => null }));
jest.useFakeTimers({ doNotFake: ['setImmediate'] });

const { appStore, currentCustomerStore, modalStore, panelStore } = rootStores;

test('the staff see the device until she signs in, then her', () => {
  CustomerService.toCustomerService();
  Object.assign(currentCustomerStore, { id: '7', nickname: '小鹿' });
  CustomerService.toCustomerService();
  expect(standIns.calls).toMatchObject([
    { method: 'updateCustomer', args: [{ nickname: '', sdk_token: appStore.guid }] },
    { method: 'entryChat' },
    { method: 'updateCustomer', args: [{ nickname: '小鹿', sdk_token: '7' }] },
    { method: 'entryChat' },
  ]);
});

test.each([
  ['12:00:00', 15, false],
  ['08:59:00', 16, false],
  ['08:59:50', 16, true],
  ['21:59:00', 16, true],
  ['21:59:50', 16, false],
])('a chat from %s for %i seconds asks for a rating: %s', async (time, seconds, isAsked) => {
  panelStore.panelVisible = false;
  // The time doubles as the route's name, so each case runs on a different route.
  modalStore.currentRoute = time;
  jest.setSystemTime(toMoment(`2024-03-15 ${time}`));
  standIns.answerNext('customerChat', 'entryChat', undefined);
  CustomerService.toCustomerService();
  // Moves the clock before the chat's promise can run its handlers: 08:59:50 plus 16 seconds is
  // judged at 09:00:06, within staffed hours, and exactly 15 seconds is not yet long enough.
  jest.advanceTimersByTime(seconds * 1000);
  await settle();
  await jest.advanceTimersByTimeAsync(2000);
  expect(panelStore.panelVisible).toBe(isAsked);
});
