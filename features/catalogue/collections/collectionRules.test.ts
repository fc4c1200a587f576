/*
 * Checks `getFixedFilters` against the shared stores, one row for each kind of customer. Every row
 * writes its customer, answered surveys and size answers into the stores before the call, so
 * nothing carries over from the row before.
 */
import { rootStores } from '@/stores';
import type { CollectionParams } from './CollectionParams';
import { getFixedFilters } from './collectionRules';

const VISITOR = { id: null, isSubscriber: false, style: {} };
const REGISTERED = { ...VISITOR, id: '5' };
const PERSONAL = { isPersonalClosetCollection: true };
/**
 * Three answers, of which the rules take the first two: a visitor gets S and XL, and "165,60" is
 * dropped.
 */
const userSize = ['S', 'XL', '165,60'].map((content) => ({ portrait_question_id: 1, content }));

// biome-ignore format: one line a case
test.each<[string, Partial<CollectionParams>, object, (string | number)[], object]>([
  ['an ordinary collection', { sort: '' }, VISITOR, [], { per_page: 14 }],
  ["the opener's order", { sort: 'newest', collectionKey: 'age', collection: { id: '7', activated_since: '2024-03-01' } }, VISITOR, [], { per_page: 14, sort: 'newest', sort_portrait_key: 'age', activated_since: '2024-03-01' }],
  ["a visitor's own: her sizes, not her measures", PERSONAL, VISITOR, ['8'], { per_page: 20, in_stock_in_sizes: ['S', 'XL'] }],
  ['its survey answered', PERSONAL, VISITOR, [7], { per_page: 14, in_stock_in_sizes: ['S', 'XL'] }],
  ['signed in: the sizes of her profile', PERSONAL, { ...REGISTERED, style: { dress_size: 10, top_size: 'Medium' } }, [], { per_page: 20, in_stock_in_sizes: ['L', 'M'] }],
  ['signed in without sizes', PERSONAL, REGISTERED, [], { per_page: 20, in_stock_in_sizes: [] }],
  ["a subscriber's own", PERSONAL, { ...REGISTERED, isSubscriber: true }, [], { per_page: 14 }],
])('%s', (_case, params, customer, showedQuestionIds, filters) => {
  Object.assign(rootStores.currentCustomerStore, customer);
  Object.assign(rootStores.userPersonaStore, { showedQuestionIds, portraitAnswers: { userSize } });
  // The row's `params` may replace the default collection, and its `filters` the default order.
  // `toEqual` skips undefined properties, so a row needn't list filters that are unset.
  expect(getFixedFilters({ collection: { id: '7' }, ...params })).toEqual({ sort: 'display_order', ...filters });
});
