/*
 * Checks how cart changes behave when answers are lost, refused or overlap. Each test sets a shown
 * cart and a fake service, starts changes through the public functions, then answers or fails the
 * requests by name. What counts in the end is the cart that the service reports under me, which
 * may differ from the one shown.
 */
import { NETWORK_MESSAGE } from '@/api/failures';
import { rootStores } from '@/stores';
import type { ToteCart } from '@/stores/orders/ToteCartStore';
import { fakeService, pass } from '@/testing/fakeService';
import { addToteCartSlot } from '../cart/cartEdits';
import { addProductToToteCart, removeFromToteCart } from './cartItemChanges';
import { isChanging } from './changeCart';

// These two stay real, while the other timers stand still unless a test moves them.
jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'] });

const { appStore, toteCartStore } = rootStores;

/**
 * Only the size ids are filled in, hence the cast; a missing accessory list counts as empty.
 */
const cartOf = (...sizeIds: string[]) =>
  ({ clothing_items: sizeIds.map((id) => ({ product_size: { id } })) }) as ToteCart;
const heldSizes = () =>
  toteCartStore.toteCart?.clothing_items?.map(({ product_size }) => product_size?.id);

/** The cart as the app shows it, and as the service has it whenever it is asked. */
function start(shown: ToteCart, real = shown) {
  // The stores are shared by all the tests, so what the last one left must go.
  appStore.toastMessage = null;
  toteCartStore.toteCart = shown;
  const service = fakeService();
  service.answers.me = { me: { tote_cart: real } };
  return service;
}

// In the first row the service's cart holds b, so the add counts once and no toast appears; in the
// second it holds only a, so she sees the network message.
test.each([
  ['was made', cartOf('a', 'b'), 1, null],
  ['was not made', cartOf('a'), 0, NETWORK_MESSAGE],
])('after a lost answer the cart tells that the change %s', async (_, real, added, text) => {
  const service = start(cartOf('a'), real);
  const onAdded = jest.fn();
  addProductToToteCart('b', false, onAdded);
  await service.fail('addToToteCart');
  await pass();
  expect([onAdded.mock.calls.length, appStore.toastMessage?.text ?? null]).toEqual([added, text]);
  // The shown cart has been replaced by the service's own.
  expect(heldSizes()).toEqual(real.clothing_items?.map(({ product_size }) => product_size?.id));
});

test('a refusal is told in the words of the service, and what she did before is none', async () => {
  const service = start(cartOf('a'));
  const refusal = { success: false, errors: [{ message: '衣箱放不下了' }] };
  addProductToToteCart('b');
  await service.answer('addToToteCart', { AddToToteCart: refusal });
  await pass();
  expect(appStore.toastMessage?.text).toBe('衣箱放不下了');

  appStore.toastMessage = null;
  // The service now has an empty cart: the removal is refused, yet a is gone as she wished, so no
  // error is shown.
  service.answers.me = { me: { tote_cart: cartOf() } };
  removeFromToteCart('a');
  await service.answer('removeFromToteCart', { RemoveFromToteCart: refusal });
  await pass();
  expect([heldSizes(), appStore.toastMessage]).toEqual([[], null]);
});

test('her taps wait for each other, and two on one button are one change', async () => {
  const service = start(cartOf());
  const sent = () => service.requests.map(({ operation }) => operation);
  addToteCartSlot('clothing');
  addToteCartSlot('clothing');
  addProductToToteCart('a');
  await pass();
  // The second tap on the slot button is dropped, while the add is held back until the first
  // change has its answer.
  expect(sent()).toEqual(['addToteCartSlot']);
  // A change counts as running from the tap on, even while its request still waits.
  expect(['more clothing', 'size a'].map(isChanging)).toEqual([true, true]);

  const tote_cart = { ...cartOf(), premium_clothing_slot_count: 1 };
  await service.answer('addToteCartSlot', { AddToteCartSlot: { tote_cart } });
  await pass();
  expect(sent()).toEqual(['addToteCartSlot', 'addToToteCart']);

  await service.answer('addToToteCart', { AddToToteCart: { tote_cart: cartOf('a') } });
  await pass();
  expect(['more clothing', 'size a'].map(isChanging)).toEqual([false, false]);
});
