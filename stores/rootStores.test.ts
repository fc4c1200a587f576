/*
 * Drives the shared stores through their update methods and checks what their readers then find.
 * The cases work on one rootStores object, so what one of them writes is still there for the next.
 * Partial records are cast to the full types, and answers go through answered because storeAnswer
 * throws, outside production, for a record without an age.
 */
import { DAQ_ORIGIN } from '@/api/DAQ_ORIGIN';
import { answered } from '@/testing/answered';
import type { ViewableRecord } from './app/ViewableRecord';
import { rootStores } from './index';
import type { Banner } from './records';

// The two items take slots 1 and 2, which makes 3, and a list that is null counts as 0. The second
// update, with null, must leave the cart in place.
test('the tote cart counts slots, not items, and outlasts an answer without a cart', () => {
  const { toteCartStore } = rootStores;
  const cart = { clothing_items: [{ slot: 1 }, { slot: 2 }], accessory_items: null };
  toteCartStore.updateToteCart(answered(cart as never));
  toteCartStore.updateToteCart(null);
  expect(toteCartStore).toMatchObject({
    toteCart: cart,
    nowClothingCount: 3,
    nowAccessoryCount: 0,
  });
});

test('the mall cart sets apart what is no longer sold', () => {
  const { mallStore } = rootStores;
  const lines = [{ product: { disabled: true } }, { product: { disabled: false } }];
  mallStore.updateAllItems({ cart_items: lines as never }, answered({}));
  expect([mallStore.disable_cart_items, mallStore.cart_items]).toEqual([[lines[0]], [lines[1]]]);
  // Unlike the tote cart, the mall cart is emptied by null, in both of its lists.
  mallStore.updateAllItems(null, answered({}));
  expect([mallStore.disable_cart_items, mallStore.cart_items]).toEqual([[], []]);
});

// Of six banners the first four are kept. Three are too few to fill the row, so "abcd" stays
// instead of being replaced, and clearing one position leaves the other alone.
test('a row above a list takes four banners or stays as it is', () => {
  const { productsOccasionStore: store } = rootStores;
  const banners = (ids: string) => [...ids].map((id) => ({ id }) as Banner);
  store.updateData(banners('abcdef'), 'clothing_list_top');
  store.updateData(banners('xyz'), 'clothing_list_top');
  store.updateData(banners('ghij'), 'accessory_list_top');
  expect(store.accessoryListTopBanner).toEqual(banners('ghij'));
  store.clearData('accessory_list_top');
  expect([store.clothingListTopBanner, store.accessoryListTopBanner]).toEqual([
    banners('abcd'),
    [],
  ]);
});

test("a position's banners go to its list of the home tab, and an unknown one's nowhere", () => {
  const { bannerHomeStore: store } = rootStores;
  const banners = [{ id: '1' } as Banner];
  // Names the members of the store that hold something, so a banner that landed in a wrong list
  // would show up as well.
  const filled = () => Object.entries(store).flatMap(([name, list]) => (list.length ? name : []));
  store.updateBanners('secondary_banner', banners);
  store.updateBanners('home_occasion_6_31', banners);
  expect(filled()).toEqual(['secondaryBannersData']);
  // Without banners the position's list is emptied.
  store.updateBanners('secondary_banner');
  expect(filled()).toEqual([]);
});

describe('the personal recommendation', () => {
  const { recommendStore: store } = rootStores;
  const items = [{ id: '1', kind: 'fashion' }, { id: '2' }];
  // Each case starts from the same two items, as both of them change the store.
  beforeEach(() => store.updatePresonalRecommend(answered({ id: '9', items } as never)));

  // The like is merged into item 1, which keeps its kind although the update does not carry it.
  // Item 3 is not in the list, so that call changes nothing, not even the browse_state that comes
  // with it.
  test('takes a like without losing what the answer lacks, and none for an unknown item', () => {
    store.updatePresonalRecommendItemLikeStatus(
      { id: '1', like_status: 'like' },
      { id: '9', browse_state: 'browsing' },
    );
    store.updatePresonalRecommendItemLikeStatus({ id: '3' }, { browse_state: 'finshied' });
    expect(store.presonalRecommendItems).toEqual([{ ...items[0], like_status: 'like' }, items[1]]);
    expect(store.presonalRecommend).toMatchObject({ id: '9', browse_state: 'browsing' });
  });

  test('goes as a whole when its banner does', () => {
    // The total is lifted out of the summary, and rec_at is read back as recommend_at.
    store.updatePresonalRecommendBanner({ rec_at: '2024-03-15', summary: { total: 2 } } as never);
    expect(store.presonalRecommendBanner).toMatchObject({ total: 2, recommend_at: '2024-03-15' });
    store.updatePresonalRecommendBanner();
    expect(store).toMatchObject({
      presonalRecommend: null,
      presonalRecommendBanner: null,
      presonalRecommendItems: [],
    });
  });
});

test('the visitor id is made once', () => {
  // Taken off the store before it is called, so getGUID has to work without its receiver.
  const { getGUID } = rootStores.appStore;
  // The form of a random UUID in capitals: the third group starts with the version, 4, and the
  // fourth with 8, 9, A or B.
  expect(getGUID()).toMatch(/^[\dA-F]{8}-[\dA-F]{4}-4[\dA-F]{3}-[89AB][\dA-F]{3}-[\dA-F]{12}$/);
  expect(getGUID()).toBe(getGUID());
});

describe('viewability', () => {
  const { daqStore } = rootStores;
  const record = (id: string) => ({ id, endTime: null }) as ViewableRecord;

  // Records a and b are closed at 1000 and c is added at 1001. Deleting up to 1000 includes that
  // very moment, so a and b go and c stays; without a time all of them go.
  test('open records are closed together, and dropped up to a time', () => {
    jest.useFakeTimers({ now: 1000 });
    daqStore.viewableItems.set('a_0', record('a')).set('b_1', record('b'));
    daqStore.finishAllOfViewableItems();
    jest.setSystemTime(1001);
    daqStore.addViewableItemRecord(record('c'));
    // The clock is only needed while the records get their end times.
    jest.useRealTimers();
    const waiting = () => daqStore.viewableItemsRecord.map(({ id }) => id);

    expect([daqStore.viewableItems.size, waiting()]).toEqual([0, ['a', 'b', 'c']]);
    daqStore.deleteRecordByEndTime(new Date(1000));
    expect(waiting()).toEqual(['c']);
    daqStore.deleteRecordByEndTime();
    expect(waiting()).toEqual([]);
  });

  // The second call follows at once, before the rejection of the first can be handled, so the data
  // has to be given up on sending and not on success. toMatchObject also compares the length of
  // the array, which is what proves that there was a single post.
  test("the styling service's records are posted once, even when that fails", () => {
    const post = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('offline'));
    daqStore.recommendService = { start_time: new Date(0), data: [] };
    daqStore.submitRecommendServiceViewability();
    daqStore.submitRecommendServiceViewability();
    expect(post.mock.calls).toMatchObject([
      [
        `${DAQ_ORIGIN}/recommend_service`,
        { method: 'POST', body: '{"start_time":"1970-01-01T00:00:00.000Z","data":[]}' },
      ],
    ]);
  });
});
