/*
 * Checks which size ProductPage.currentSize gives to the actions, from the tote, the stock, a tap
 * and the advice. Nothing is drawn and open() isn't called, so no request goes out, and the tests
 * set product and fit by hand.
 */
import type { ProductDetail } from '@/common/products/ProductDetail';
import { rootStores } from '@/stores';
import type { ToteCart } from '@/stores/orders/ToteCartStore';
import { ProductPage } from './ProductPage';

const size = (id: string, swappable: boolean) => ({ id, swappable, size: { name: id } });

test.each<[string, string, { isHeld: boolean; isInStock: boolean; isMall?: boolean }]>([
  ['M', 'is in her tote', { isHeld: true, isInStock: true }],
  ['M', 'is in her tote, and sold out for others', { isHeld: true, isInStock: false }],
  ['M', 'was taken out again', { isHeld: false, isInStock: true }],
  ['no size', 'was taken out, and it was the last', { isHeld: false, isInStock: false }],
  ['no size', 'is in her tote, but she buys', { isHeld: true, isInStock: true, isMall: true }],
])('the actions take %s when M %s', (taken, _, { isHeld, isInStock, isMall = false }) => {
  const inTote = { product: { id: '1' }, product_size: size('M', true) };
  const hold = (items: object[]) => {
    rootStores.toteCartStore.toteCart = { clothing_items: items } as ToteCart;
  };
  // The tote must be filled before the page is made, as the constructor takes the held size from
  // it.
  hold([inTote]);
  const page = new ProductPage({ item: { id: '1' } }, isMall);
  page.product = { id: '1', product_sizes: [size('M', isInStock)] } as ProductDetail;
  // The page still remembers M, but the tote no longer excuses it from being out of stock: with
  // isInStock false, currentSize turns null.
  if (!isHeld) hold([]);
  expect(page.currentSize?.id ?? 'no size').toBe(taken);
});

test('an advised size goes with its advice, one that she tapped stays', () => {
  const sizes = ['M', 'L'].map((id) => size(id, true));
  // The tote left by the cases above holds product 1, so product 2 starts without a held size and
  // the advice counts.
  const page = new ProductPage({ item: { id: '2' } }, false);
  page.product = { id: '2', product_sizes: sizes } as ProductDetail;
  const takenAfter = (name: string) => {
    page.fit = { recommended_size: { name } } as ProductPage['fit'];
    return page.currentSize?.id;
  };
  expect([takenAfter('M'), takenAfter('L')]).toEqual(['M', 'L']);
  page.chooseSize(sizes[1] as never);
  expect(takenAfter('M')).toBe('L');
});
