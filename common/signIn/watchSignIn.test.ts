/*
 * Signs customers in and out through the stores and notes what a `watchSignIn` handler finds
 * there. The noted values show that role, closet and coupons are in place, or gone, when it runs.
 */
import { rootStores } from '@/stores';
import { forgetCustomer } from '@/stores/customer/forgetCustomer';
import { storeCustomer } from '@/stores/customer/storeCustomer';
import { answered } from '@/testing/answered';
import { watchSignIn } from './watchSignIn';

const { closetStore, currentCustomerStore, couponStore } = rootStores;

const signIn = (id: string) =>
  storeCustomer(
    answered({
      me: {
        id,
        nickname: 'Lin',
        role: { type: 'fan' },
        closet: [{ id: '1' }],
        valid_coupons: [{}],
      },
    } as never),
  );

test('a sign-in and a sign-out are heard once, after all is stored', () => {
  const heard: unknown[] = [];
  const note = (event: string) =>
    heard.push([
      event,
      currentCustomerStore.id,
      currentCustomerStore.role,
      closetStore.closetIds.length,
      couponStore.validCoupons.length,
    ]);
  // Registered first, so its error comes before the second watcher's turn and must not keep that
  // one from running.
  const stopBroken = watchSignIn(() => ({
    onSignIn() {
      throw new Error('broken screen');
    },
  }));
  const stop = watchSignIn(() => ({ onSignIn: () => note('in'), onSignOut: () => note('out') }));
  jest.spyOn(console, 'warn').mockImplementation(() => {});

  // From null to '1' is heard; '1' again is no change; '1' to '2' has a former id, so neither
  // handler runs.
  for (const id of ['1', '1', '2']) signIn(id);
  forgetCustomer();
  forgetCustomer();
  stop();
  stopBroken();
  signIn('3');
  expect(heard).toEqual([
    ['in', '1', 'fan', 1, 1],
    ['out', null, null, 0, 0],
  ]);
});
