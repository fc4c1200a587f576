/*
 * Checks how a renewal ends once the session is over: the same customer goes on, or another one, a
 * closed form or a sign-out ends it. The stores are real, and each case acts on them while
 * renewals are waiting.
 */
import { rootStores } from '@/stores';
import { forgetCustomer } from '@/stores/customer/forgetCustomer';
import { storeCustomer } from '@/stores/customer/storeCustomer';
import { renewSession } from './renewSession';

const { currentCustomerStore: customer } = rootStores;

const signIn = (id: string) => {
  storeCustomer({ me: { id }, salesman: null, mall_cart: null } as never);
  customer.setVerificationCodeModalVisible(false);
};

beforeEach(() => {
  forgetCustomer();
  signIn('7');
});

// Columns: the name, what happens meanwhile, whether she goes on, the id left in the store, and by
// how much the sign-out count grows.
test.each<[string, () => void, boolean, string | null, number]>([
  ['the same customer signs in', () => signIn('7'), true, '7', 0],
  ['another customer signs in', () => signIn('8'), false, '8', 1],
  ['she closes the form', () => customer.setVerificationCodeModalVisible(false), false, null, 1],
  ['she was signing out', forgetCustomer, false, null, 1],
])('when %s', async (_, act, goesOn, id, signOuts) => {
  const { signOutCount } = customer;
  // Two requests may find the session ended at once; both must get the same outcome, with at most
  // one sign-out. The form is already up on the next line, as renewSession runs synchronously to
  // its wait.
  const outcomes = Promise.all([renewSession(), renewSession()]);
  expect(customer).toMatchObject({ id: '7', needsSignIn: true, loginModalVisible: true });
  act();
  expect(await outcomes).toEqual([goesOn, goesOn]);
  expect(customer).toMatchObject({ id, loginModalVisible: false });
  expect(customer.signOutCount - signOutCount).toBe(signOuts);
});

test('a session that had ended before the start is given up without a form', async () => {
  // With nothing opened yet, this state takes the idle branch.
  customer.session = 'saved';
  expect(await renewSession()).toBe(false);
  expect(customer).toMatchObject({ id: null, loginModalVisible: false });
});
