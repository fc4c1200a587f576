import { rootStores } from '@/stores';
import type { CartLine } from '@/stores/orders/MallStore';
import { fakeService } from '@/testing/fakeService';
import { CartVisit } from './CartVisit';

jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'] });

const { mallStore } = rootStores;
const line = (id: string) =>
  ({
    id,
    product: { id: 'p', swappable: true },
    product_size: { id, swappable: true },
  }) as CartLine;
const priced = (total_goods_price: number) => ({
  data: { preview_mall_order: { total_goods_price } },
});
const total = () => mallStore.preview_mall_order?.total_goods_price;

let service: ReturnType<typeof fakeService>;
let cart: CartVisit;
let isInFront: boolean;
const onOrder = jest.fn();

beforeEach(async () => {
  onOrder.mockClear();
  mallStore.reset();
  service = fakeService();
  isInFront = true;
  cart = new CartVisit({ isInFront: () => isInFront, onOrder });
  cart.enter();
  await (await service.request()).answer({ data: { mall_cart: { cart_items: [line('1')] } } });
});

test('the checkout waits for the latest preview, and an overtaken one is dropped', async () => {
  cart.toggleAll();
  cart.submit();
  await (await service.request(1)).answer(priced(0));
  expect([total(), cart.previewing, onOrder.mock.calls.length]).toEqual([undefined, true, 0]);

  await (await service.request(2)).answer(priced(99));
  expect([total(), cart.previewing, onOrder.mock.calls.length]).toEqual([99, false, 1]);
});

test('a covered cart opens nothing, and loads again only if another screen changed it', async () => {
  cart.toggleAll();
  cart.submit();
  isInFront = false;
  await (await service.request()).answer(priced(99));
  expect([total(), cart.previewing, onOrder.mock.calls.length]).toEqual([99, false, 0]);

  const sentBefore = service.requests.length;
  cart.enter();
  expect(service.requests).toHaveLength(sentBefore);
  mallStore.updateCartItems([line('1'), line('2')]);
  cart.enter();
  expect(String((await service.request()).body)).toContain('mall_cart');
});

test('a changed size keeps its tick, and outlasts a preview that was out', async () => {
  cart.toggleAll();
  const preview = await service.request();
  cart.replaceSize('1', '2');
  const ReplaceForMallCart = { errors: [], mall_cart: { cart_items: [line('2')] } };
  await (await service.request()).answer({ data: { ReplaceForMallCart } });
  await preview.answer(priced(99));

  expect(mallStore.checkedItems.map(({ id }) => id)).toEqual(['2']);
});

test('a double tap removes once, while another removal may be out beside it', async () => {
  const sentBefore = service.requests.length;
  for (const id of ['1', '1', '2']) cart.remove([line(id)]);
  await service.request();
  const removals = service.requests.slice(sentBefore).map(({ variables }) => variables.input);
  expect(removals).toEqual([{ product_size_ids: ['1'] }, { product_size_ids: ['2'] }]);
});
