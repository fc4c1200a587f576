/*
 * Checks the order in which the feed's lists are merged, by comparing ids. Ages are counted back
 * from the present, and the random source is passed in where the result depends on it.
 */
import { mixFirstPage, mixLaterPage } from './mixFeed';

const hoursAgo = (hours: number) => new Date(Date.now() - hours * 3_600_000).toISOString();
/**
 * The default age of 100 hours stands for an entry that is no longer fresh, while the cases use 1
 * or 2 hours for fresh ones.
 */
const product = (id: string, age = 100) => ({
  __typename: 'Product',
  id,
  activated_at: hoursAgo(age),
});
const many = (prefix: string, count: number, age?: number) =>
  Array.from({ length: count }, (_, index) => product(`${prefix}${index}`, age));
const ids = (entries: readonly { id: string }[]) => entries.map(({ id }) => id);

// Five fresh entries leave room for 20 - 5 = 15. With 24 the difference is negative and must count
// as none.
test.each([
  [5, 15],
  [20, 0],
  [24, 0],
])('%i fresh entries are topped up with %i newly stocked ones', (freshCount, added) => {
  const [old, fresh, stocked, back] = [
    many('o', 2),
    many('f', freshCount, 1),
    many('s', 30),
    many('b', 40),
  ];
  const mixed = mixFirstPage([...old, ...fresh], {
    current_active_new_hybrid_extend: { active_new_in_stock_products: stocked },
    product_just_in_stock: { items: back.map((entry) => ({ product: entry })) },
  });
  expect(ids(mixed)).toEqual(
    ids([...fresh, ...stocked.slice(0, added), ...old, ...back.slice(0, 15)]),
  );
});

test('photos and collections stay behind the fresh entries, and nothing shows twice', () => {
  const shownPhoto = {
    __typename: 'CustomerPhotoV2',
    id: '1',
    displayed_in_new_arrival_at: hoursAgo(2),
  };
  const mix = {
    current_active_new_hybrid_extend: {
      active_new_in_stock_products: [product('1')],
      best_featured_customer_photos: [{ __typename: 'CustomerPhotoV2', id: 'photo' }, shownPhoto],
      ensembles: [{ __typename: 'BrowseCollection', id: 'topic' }],
    },
  };
  const mixWith = (random: number) =>
    ids(mixFirstPage([product('old'), shownPhoto], mix, () => random));
  // With 0 each extra goes to the front of the rest, so the last one put in, the topic, leads it.
  // The photo shown already is dropped, but the product with the same id 1 stays.
  expect(mixWith(0)).toEqual(['1', 'topic', 'photo', '1', 'old']);
  // Even the highest draw lands before the last entry, so the old product remains at the end.
  expect(mixWith(0.999)).toEqual(['1', '1', 'photo', 'topic', 'old']);
});

test('season products are spent on later pages, one before every two entries', () => {
  const queue = many('s', 3);
  // Both calls share the queue: the first takes s0 and s1, which leaves s2 for the second and
  // nothing for b2.
  expect(ids(mixLaterPage(many('a', 3), queue))).toEqual(['s0', 'a0', 'a1', 's1', 'a2']);
  expect(ids(mixLaterPage(many('b', 3), queue))).toEqual(['s2', 'b0', 'b1', 'b2']);
});
