/*
 * Covers the three steps behind the from-prices: which garments can be bought, how an order's
 * savings are spread over them, and which known prices are shown. The functions take plain values,
 * so no store or request is involved.
 */
import type { CurrentTote } from '@/stores/orders/TotesStore';
import { buyableProducts, getFromPrices, selectFromPrices, type ToteProduct } from './fromPrices';

test('only what is with her can be bought', () => {
  const tote = (status: string, ...tote_products: (object | null)[]) =>
    ({ progress_status: { status }, tote_products }) as CurrentTote;
  // The shipped tote adds nothing. The null entry and the items bought or returned are skipped,
  // which leaves 3 and 4.
  const totes = [
    tote('shipped', { id: 1 }),
    tote('delivered', { id: 2, transition_state: 'purchased' }, { id: 3 }),
    tote('scheduled_return', { id: 4 }, null, { id: 5, transition_state: 'returned' }),
  ];
  expect(buyableProducts(totes).map(({ id }) => id)).toEqual([3, 4]);
});

// The expected prices scale each garment by final_price over the sum of final_price and the
// savings. In the second row that is 150 / (150 + 50 + 40 + 60) = 0.5, so 199 gives 99.5, shown as
// 100, and 101 gives 50.5, shown as 51. In the last row the sum is 0 and no prices come back.
test.each([
  ['no savings', 300, 0, 0, null, { 1: '199', 2: '101', 3: '0' }],
  ['every kind of saving, halves up', 150, 50, 40, 60, { 1: '100', 2: '51', 3: '0' }],
  ['nothing left to pay', 0, 300, 0, null, { 1: '0', 2: '0', 3: '0' }],
  ['no amounts at all', 0, 0, 0, null, {}],
])('from-prices with %s', (_, final_price, cash_price, promo_code_price, tiered, prices) => {
  // The ids are 1 to 3, and the third garment has no price of its own, so it comes out as 0.
  const products = [199, 101, null].map(
    (modified_price, index) =>
      ({ id: index + 1, transition_info: { modified_price } }) as ToteProduct,
  );
  const tiered_percent_discount = tiered ? { display_name: '', discount_amount: tiered } : null;
  expect(
    getFromPrices(products, { final_price, cash_price, promo_code_price, tiered_percent_discount }),
  ).toEqual(prices);
});

test('a garment that she has bought has no from-price, and a new one waits for its own', () => {
  const products = [{ id: 2 }, { id: 3 }] as ToteProduct[];
  const known = { 1: '199', 2: '101' };
  // The result follows the products and not the known prices, so garment 1 drops out. Garment 3
  // has no known price: true as the last argument gives it an empty text, and false leaves it out.
  expect(selectFromPrices(products, known, true)).toEqual({ 2: '101', 3: '' });
  expect(selectFromPrices(products, known, false)).toEqual({ 2: '101' });
});
