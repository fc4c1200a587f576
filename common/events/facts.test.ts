/*
 * Checks that the facts bring the stores up to date even when the first answer to a request is
 * lost. Each test states a fact against a fake service, lets the requests fail, moves the time on
 * and then looks at the stores that `rootStores` shares.
 */
import { rootStores } from '@/stores';
import { fakeService, pass } from '@/testing/fakeService';
import { cityChanged, toteOrdered } from './facts';

jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'] });

test('after an order nobody says that she has no totes, though their first answer is lost', async () => {
  const { currentCustomerStore, totesStore } = rootStores;
  const subscription = { tote_entry_state: 'cart_guide' };
  Object.assign(currentCustomerStore, { id: '1001', isSubscriber: true, subscription });
  // An empty list says that she has no totes, whereas null says that it isn't known. The order
  // must turn the one into the other, and the failed request must not bring the empty list back.
  totesStore.current_totes = [];
  const service = fakeService();

  toteOrdered();
  await service.fail('Totes');
  expect(totesStore.current_totes).toBeNull();
  expect(currentCustomerStore.subscription?.tote_entry_state).toBe('default');

  await pass(1000);
  await service.answer('Totes', { totes: [{ id: 4 }] });
  expect(totesStore.current_totes).toEqual([{ id: 4 }]);
  // The lost request and its repetition.
  expect(service.sent('Totes')).toHaveLength(2);
});

test('in another city the lists get their season, terms, texts and banners, though each answer is lost once', async () => {
  const { copyWritingStore, currentCustomerStore, filtersTermsStore, productsOccasionStore } =
    rootStores;
  const service = fakeService();
  const answers = {
    season_sort_switch: {
      season_sort_switch: { options: [], selected_option: '夏季' },
      season_change_prompt: { option: '夏季' },
    },
    product_search_context: {
      product_search_context: { product_search_sections: [{ name: '品类' }] },
    },
    QueryCopywritingAdjustments: { copywriting_adjustments: { searching_feature: true } },
    BannerGroup: { banner_group: { banners: [1, 2, 3, 4].map((id) => ({ id })) } },
  };

  // Every operation fails at first. The real answers replace the errors only after the first
  // round, so whatever the stores hold at the end came from a repeated request.
  for (const operation of Object.keys(answers)) service.answers[operation] = new Error('offline');
  cityChanged();
  await pass();
  Object.assign(service.answers, answers);
  await pass(1000);
  expect([
    currentCustomerStore.season_sort_switch.selected_option,
    filtersTermsStore.product_search_sections.length,
    copyWritingStore.searching_feature,
    productsOccasionStore.clothingListTopBanner?.length,
    productsOccasionStore.accessoryListTopBanner?.length,
  ]).toEqual(['夏季', 1, true, 4, 4]);
});
