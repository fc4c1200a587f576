import { filterSameProducts } from './filterSameProducts';

const items = (ids: number[]) => ids.map((id) => ({ id }));

test.each([
  // items shown (their ids count from 0), what stays of the page
  [19, [30, 4, 5, 30]],
  [20, [30, 30]],
  [25, [30, 4, 30]],
])('with %i shown', (count, kept) => {
  const shown = items([...Array(count).keys()]);
  expect(filterSameProducts(shown, items([30, 4, 5, 30]))).toEqual(items(kept));
});

test('with a window and a key of its own', () => {
  const [a, b] = [{ code: 'a' }, { code: 'b' }];
  expect(filterSameProducts([a, b], [a, b], 1, 'code')).toEqual([a]);
});
