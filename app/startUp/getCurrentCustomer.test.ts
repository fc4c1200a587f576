/*
 * Runs `getCurrentCustomer` on a fake clock against a jar without her cookie and a secure store
 * that throws until a set time. The faked answers name no customer until the copy is back in the
 * jar, so each case shows whether she stays signed in or ends as a visitor.
 */
import { connectGateway } from '@/api/connectGateway';
import { renewSession } from '@/common/signIn/renewSession';
import { cookieJar } from '@/platform/device/cookieJar';
import { secureStore } from '@/platform/device/secureStore';
import { rootStores } from '@/stores';
import { newCookieRecord } from '@/stores/customer/CookieRecord';
import { session } from '@/stores/customer/session';
import { getCurrentCustomer } from './getCurrentCustomer';

// After the title: the millisecond at which the store opens, the one at which the network is
// there, and the final state with its customer.
test.each([
  ['opens again in time', 5000, 0, 'current 7'],
  ['is broken', Number.POSITIVE_INFINITY, 0, 'visitor null'],
  ['is broken, and she begins offline', Number.POSITIVE_INFINITY, 60_000, 'visitor null'],
])(
  'the jar has lost her session, and the secure store with its copy %s',
  async (_, opensAt, onlineAt, end) => {
    jest.useFakeTimers({ now: 0, doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
    connectGateway({ ...rootStores, session, renewSession });
    session.restore('7');
    rootStores.currentCustomerStore.cookie = newCookieRecord();
    let isInJar = false;
    jest.spyOn(secureStore, 'get').mockImplementation(async () => {
      if (Date.now() < opensAt) throw new Error('locked');
      return 'secret';
    });
    jest.spyOn(cookieJar, 'read').mockResolvedValue({});
    jest.spyOn(cookieJar, 'restore').mockImplementation(async () => {
      isInJar = true;
      return true;
    });
    jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
      if (Date.now() < onlineAt) throw new Error('offline');
      const data = { me: isInJar ? { id: '7' } : null, salesman: null, mall_cart: null };
      return new Response(JSON.stringify({ data }));
    });

    getCurrentCustomer();
    await jest.advanceTimersByTimeAsync(4000);
    // At 4000 ms the store is still locked in every case, and she must not be signed out yet.
    expect(session.state).toBe('saved');
    // Counted from `onlineAt`, as failed requests are no answers and use up none of the eight.
    await jest.advanceTimersByTimeAsync(onlineAt + 90_000);
    expect(`${session.state} ${session.customerId}`).toBe(end);
  },
);
