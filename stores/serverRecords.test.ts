/*
 * Checks how stores turn records from the service, and what she does herself, into the state that
 * views and reports read: order, duplicates, gaps and null lists. The stores are shared by all
 * cases, so a case that depends on a clean start calls forget or reset first, or overwrites the
 * field it is about. Expected values are mostly written as short lists of ids or letters, which
 * makes a wrong order easy to spot.
 */
import { autorun } from 'mobx';
import { answered } from '@/testing/answered';
import { getStatisticsStruct } from './catalogue/getStatisticsStruct';
import { forget, reset } from './forget';
import { rootStores } from './index';

// The page type follows the index: a number, even 0, means a list and is reported counting from 1,
// while null or a missing index means a detail page.
test.each([
  [
    { column: 'Clothing', router: 'Details', variables: { id: 123 } },
    {
      column_name: 'Clothing',
      router: 'Details',
      filter_and_sort: '{"id":123}',
      page_type: 'detail',
    },
  ],
  [{ column: '', router: '', variables: null, index: null }, { page_type: 'detail' }],
  [{ index: 0 }, { page_type: 'list', index: 1 }],
])('the report data %j', (report, struct) => {
  // Strict, because an empty text or null must leave its key out, and toEqual would let a key with
  // undefined pass.
  expect(getStatisticsStruct(report)).toStrictEqual(struct);
});

// A city picked again moves to the front without a second copy. A new one pushes out the oldest,
// D, so the list stays at four.
test.each([
  ['ABCD', 'B', 'BACD'],
  ['ABCD', 'E', 'EABC'],
])('the recent cities %s and a pick of %s', (history, name, expected) => {
  const { citiesStore } = rootStores;
  citiesStore.cityHistory = [...history].map((each) => ({ name: each }));
  citiesStore.markCurrentCityIntoHistory({ name });
  expect(citiesStore.cityHistory.map((city) => city.name).join('')).toBe(expected);
});

// The ids are the positions in the list of days. Ids 0 and 3 share 2 March, and 3 comes first as
// the later of the two.
test('hot collections: newest first, and of equals the later one', () => {
  const { collectionsHotStore: store } = rootStores;
  const days = ['2024-03-02', '2024-03-09', '2024-03-01', '2024-03-02'];
  store.updateHot(days.map((activated_since, id) => ({ id, activated_since })) as never);
  expect(store.collections.map(({ id }) => id)).toEqual([1, 3, 0, 2]);
});

describe('likes', () => {
  const { customerPhotosStore: store, currentCustomerStore: customer } = rootStores;
  const like = { id: '1', liked: true, likes_count: 1 };
  const fans = [{ id: '7' }] as never[];

  // Fans missing from an answer mean that it did not ask for them, so the known ones stay; an
  // empty list is a real answer and replaces them.
  test.each([
    [undefined, fans],
    [[], []],
  ])('a photo that comes with the fans %j has %j', (like_customers, expected) => {
    store.updateLikesStatus([{ ...like, like_customers: fans }]);
    store.updateLikesStatus([{ ...like, likes_count: 2, like_customers }]);
    expect(store.likesStatus[1]).toEqual({ liked: true, likes_count: 2, like_customers: expected });
  });

  test('a reader sees each change, and a like only while she is signed in', () => {
    // The cases above have left a status for photo 1, and the first value seen has to be the
    // default.
    forget(store);
    const seen: unknown[] = [];
    // autorun runs once immediately and then after each change of what it has read. Three values
    // therefore mean the start, the stored like and the sign-in; the count shows before she is
    // signed in, the like itself does not.
    const stop = autorun(() => seen.push(store.getLikeStatus('1')));
    store.updateLikesStatus([like]);
    customer.id = '7';
    stop();
    expect(seen).toMatchObject([
      { liked: false, likes_count: 0 },
      { liked: false, likes_count: 1 },
      { liked: true, likes_count: 1 },
    ]);
  });
});

// Id 2 comes twice, and one call leaves none of it; 9 was never followed and is passed over. Of 3
// and 1 only 3 is added, behind the 1 that is already there.
test('followed ids join once and leave with all their copies', () => {
  const { customerFollowStore: store } = rootStores;
  store.updateFollowData([1, 2, 2].map((id) => ({ follow_customer: { id } })) as never);
  store.unfollowCustomers([2, 9]);
  store.updateFollowCustomerIds([3, 1]);
  expect(store.currentCustomerFollowCustomerIds).toEqual([1, 3]);
});

// Ids given as text become numbers, and null answers are skipped. The content is dropped where an
// option was chosen, as with 45; an option id of 0 stands for no option, so there the content is
// reported and the id left out.
test('persona answers are reported flat, in order, with whole-number ids', () => {
  const { userPersonaStore: store } = rootStores;
  expect(store.reportAnswers).toEqual([]);
  store.updatePortraitAnswers({
    userAge: { portrait_question_id: '12', portrait_option_id: '45', content: '25-30' },
    marriage: null,
    userSize: [
      { portrait_question_id: 7, portrait_option_id: 20 },
      null,
      { portrait_question_id: '8', portrait_option_id: 0, content: '165,50' },
    ],
  });
  expect(store.reportAnswers).toStrictEqual([
    { portrait_question_id: 12, portrait_option_id: 45 },
    { portrait_question_id: 7, portrait_option_id: 20 },
    { portrait_question_id: 8, content: '165,50' },
  ]);
});

describe('the styling service', () => {
  const { recommendServiceStore: store } = rootStores;
  const banner = (id: string | null) => (id ? { id } : null) as never;
  beforeEach(() => reset(store));

  test('favourites come and go with the looks', () => {
    const recommend_styling_favorite = { visual_keep_units: [{ id: '1' }] };
    store.update(answered({ recommend_styling_service: { recommend_styling_favorite } } as never));
    expect(store.favoriteUnits).toEqual([{ id: '1' }]);
    // A service that is null takes its favourites along, while the state beside it is still
    // stored.
    store.update(answered({ state: 'opened', recommend_styling_service: null } as never));
    expect([store.state, store.favoriteUnits]).toEqual(['opened', []]);
  });

  // A second reminder is followed by another once a day has passed: 24 hours are enough, 20 are
  // not. After three there are no more, however long ago the last was. Another service starts
  // afresh, even at 0 hours, and without a service nothing is due.
  test.each([
    // times shown for service 1, hours since, the service of the next add → due
    [2, 24, '1', true],
    [2, 20, '1', false],
    [3, 99, '1', false],
    [3, 0, '2', true],
    [1, 99, null, false],
  ])('reminded %i times, last %i hours ago, then %j: due %s', (times, hours, next, isDue) => {
    store.updateRecommendServiceBanner(banner('1'));
    // The reminders are stamped with the current time, so the clock is set back while they are
    // shown and is real again when the due time is judged.
    jest.useFakeTimers({ now: Date.now() - hours * 3_600_000 });
    for (let shown = 0; shown < times; shown++) store.updateRecommendServiceRemind();
    jest.useRealTimers();
    store.updateRecommendServiceBanner(banner(next));
    expect(store.isReminderDue()).toBe(isDue);
  });
});

describe('the gift of a mall order', () => {
  const { mallStore: store } = rootStores;
  const plan = (id: number, join_state: boolean, giftId?: number) => ({
    id,
    join_state,
    incentives: giftId ? [{ incentive_item: { id: giftId } }] : null,
  });

  // Plans that are null leave the choice alone, but a list without a joined plan for gift 12
  // clears both ids. In the third row plan 3 is not joined, plan 4 gives 13 and plan 5 gives
  // nothing. In the last one plans 4 and 5 both give 12, and the later of them, 5, is taken.
  test.each([
    [null, ['12', '3']],
    [[], [null, null]],
    [
      [plan(3, false, 12), plan(4, true, 13), plan(5, true)],
      [null, null],
    ],
    [
      [plan(4, true, 12), plan(5, true, 12), plan(6, false, 12)],
      ['12', '5'],
    ],
  ])('after a preview with the plans %j', (gift_operation_plans, ids) => {
    // Given as numbers, the ids are kept as text.
    store.updateSelectedGiftId(12, 3);
    store.updatePreview({ gift_operation_plans } as never);
    expect([store.selectedGiftId, store.giftPlanId]).toEqual(ids);
  });

  // The choices lie in one record, the product under the gift's id and its size under the id with
  // "_size", so 13 must not leak into gift 12. Before any choice the result is null; with choices
  // but no gift selected it is an empty object.
  test('only the colour and size of the chosen gift count', () => {
    expect(store.checkedGiftProduct).toBeNull();
    store.updateSelectedGiftProducts({ 12: 'red', '12_size': 'M', 13: 'blue' } as never);
    store.updateSelectedGiftId(12);
    expect(store.checkedGiftProduct).toEqual({ product: 'red', product_size: 'M' });
    store.updateSelectedGiftId();
    expect(store.checkedGiftProduct).toEqual({});
  });
});
