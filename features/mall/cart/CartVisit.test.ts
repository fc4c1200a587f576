/*
 * Runs `CartVisit` against the real `mallStore` and a faked service, to check ticks, prices,
 * removals and size changes. Lines are written as letters, where a capital is a ticked one, so a
 * whole cart fits in a short string. `open` resets the store and the service, loads such a cart
 * and sets its ticks; a test then answers requests in the order it wants, often a late one last.
 * Each test closes its visit, which stops the polling and pricing.
 */
import { rootStores } from '@/stores';
import { forget } from '@/stores/forget';
import type { CartLine } from '@/stores/orders/MallStore';
import { fakeService, pass } from '@/testing/fakeService';
import { CartVisit } from './CartVisit';

// The two that are named stay real, while a test can skip a minute of the other timers.
jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'] });

const { mallStore } = rootStores;

/** "a" to "c" are in stock, "s" lacks its size, "o" is sold out, "x" off sale. */
const line = (id: string) => ({
  id,
  product: { id, disabled: id === 'x', swappable: id !== 'o' },
  product_size: { id, swappable: id !== 's' },
});
const cartOf = (signs: string) => ({ cart_items: [...signs].map(line) });

/** A capital is ticked. */
const shown = () =>
  mallStore.lines.map((own) => (mallStore.isTicked(own) ? own.id?.toUpperCase() : own.id)).join('');

const priced = (total_goods_price: number | null) => ({
  data: { preview_mall_order: { total_goods_price } },
});

let service: ReturnType<typeof fakeService>;
let cart: CartVisit;
let isInFront: boolean;
const onOrder = jest.fn();

/** The cart holds these lines, of which the capitals are ticked. */
async function open(signs: string) {
  onOrder.mockClear();
  forget(mallStore);
  service = fakeService();
  // The visit reads this through a function, so a test can still change it while a request is out.
  isInFront = true;
  cart = new CartVisit({ isInFront: () => isInFront, onOrder });
  const close = cart.open();
  await service.answer('mall_cart', { mall_cart: cartOf(signs.toLowerCase()) });
  // Capitals sort before "a", which picks out the ticked ones. This must follow the cart's answer,
  // when the lines are there.
  mallStore.tickedIds = [...signs].filter((sign) => sign < 'a').map((sign) => sign.toLowerCase());
  return close;
}

// Outside manage mode only "a" and "b" can be ticked, so "ABsox" already has all and the tap
// clears it. "sx" has nothing to tick, and an empty cart choice never counts as all.
test.each([
  ['Absox', false, 'ABsox', true],
  ['ABsox', false, 'absox', false],
  ['Absox', true, 'ABSOX', true],
  ['ABSOX', true, 'absox', false],
  ['sx', false, 'sx', false],
])('select-all of %s, managing: %s', async (before, isManage, after, hasAll) => {
  const close = await open(before);
  cart.isManage = isManage;
  cart.toggleAll();
  expect([shown(), cart.hasTickedAll]).toEqual([after, hasAll]);
  close();
});

test('a cart that is as she left it shows its offers, and new ones when it loads again', async () => {
  // This visit is opened and closed at once. The store isn't forgotten before the next, so that
  // one begins with the same lines.
  (await open('ab'))();
  service = fakeService();
  cart = new CartVisit({ isInFront: () => isInFront, onOrder });
  const close = cart.open();
  await service.answer('mall_cart', { mall_cart: cartOf('ab') });
  await service.answer('PreviewMallOrder', priced(0).data);
  expect(cart.preview).toEqual({ total_goods_price: 0 });

  cart.load();
  await service.answer('mall_cart', { mall_cart: cartOf('ab') });
  await service.answer('PreviewMallOrder', priced(5).data);
  expect(cart.preview).toEqual({ total_goods_price: 5 });
  close();

  // The offers live in the store and outlast the visit, but the price belongs to each visit's own
  // `pricing` and starts as null.
  const next = new CartVisit({ isInFront: () => isInFront, onOrder });
  expect([next.areOffersKnown, next.pricing.price]).toEqual([true, null]);
});

test('what can’t be bought counts in manage mode alone', async () => {
  const close = await open('AbSO');
  const counted = () => cart.countedLines.map(({ id }) => id).join('');
  // "s" and "o" are ticked in the store too, yet they can't be bought and so aren't counted.
  expect(counted()).toBe('a');
  cart.toggleManage();
  cart.toggleAll();
  expect(counted()).toBe('abso');
  cart.toggleManage();
  // Leaving manage mode keeps the ticks of "a" and "b" and drops those of "s" and "o".
  expect(shown()).toBe('ABso');
  close();
});

test('the checkout waits for the price of her ticks, and opens only in front', async () => {
  const close = await open('ab');
  // This asks for the price without a tick. The ticks change while it is out, so its answer must
  // neither become the price nor release the checkout.
  const overtaken = await service.request();
  cart.toggleAll();
  cart.submit();
  await overtaken.answer(priced(0));
  expect([cart.pricing.price, cart.isOrdering, onOrder.mock.calls.length]).toEqual([null, true, 0]);
  await (await service.request()).answer(priced(99));
  expect([cart.pricing.price, cart.isOrdering, onOrder.mock.calls.length]).toEqual([99, false, 1]);

  // Only "b" stays ticked. The price of 50 does arrive, but she has left the screen by then, so
  // the count of orders stays at 1.
  cart.toggle(line('a') as CartLine);
  cart.submit();
  isInFront = false;
  await (await service.request()).answer(priced(50));
  expect(onOrder).toHaveBeenCalledTimes(1);
  close();
});

test('a cart that can’t be loaded is not called empty', async () => {
  forget(mallStore);
  service = fakeService();
  service.answers.mall_cart = new Error('offline');
  cart = new CartVisit({ isInFront: () => true, onOrder });
  const close = cart.open();
  await pass(60_000);
  expect(cart.status).toBe('failing');
  close();
});

test('a late answer brings no deleted garment back, and a changed size keeps its tick', async () => {
  const close = await open('Ab');
  cart.load();
  // It is held back until the removal is answered, and still lists "b". Had it been taken, "b"
  // would be back in the cart.
  const late = await service.request();
  cart.remove([line('b') as CartLine]);
  const removed = { errors: [], mall_cart: cartOf('a') };
  await (await service.request()).answer({ data: { RemoveFromMallCart: removed } });
  await late.answer({ data: { mall_cart: cartOf('ab') } });
  expect(shown()).toBe('A');

  // The line's id is that of its size, so it changes from "a" to "c" and the tick has to move
  // along.
  cart.replaceSize('a', 'c');
  const replaced = {
    errors: [],
    mall_cart: { cart_items: [{ ...line('c'), product: { id: 'a' } }] },
  };
  await (await service.request()).answer({ data: { ReplaceForMallCart: replaced } });
  expect(shown()).toBe('C');
  close();
});

test('a double tap removes once, and a lost answer is looked up in the cart', async () => {
  const close = await open('ab');
  const { appStore } = rootStores;
  appStore.toastMessage = null;
  // Senders are kept by the ids they remove: both taps on "a" meet the same busy one, while "b"
  // has its own and goes out alongside.
  for (const id of ['a', 'a', 'b']) cart.remove([line(id) as CartLine]);
  await pass();
  const removals = service.sent('RemoveFromMallCart');
  expect(removals.map(({ variables }) => variables.input)).toEqual([
    { product_size_ids: ['a'] },
    { product_size_ids: ['b'] },
  ]);
  expect(cart.leaving).toEqual(['a', 'b']);

  // The removal may have worked although its answer was lost, so the cart is loaded again. It
  // lacks "a", hence no message, and only "b" is still leaving.
  await removals[0]?.fail();
  await service.answer('mall_cart', { mall_cart: cartOf('b') });
  expect([shown(), cart.leaving, appStore.toastMessage]).toEqual(['b', ['b'], null]);
  close();
});
