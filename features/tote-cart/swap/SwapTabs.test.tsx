/*
 * Mounts one list screen at a time in a real navigator, over a fake service, and compares the
 * variables of the queries that it sends. `show` first writes a customer into the shared store,
 * then renders and lets pending work settle. After that `asked` gives the product queries in the
 * order they were sent, so a test can act on the screen and read it again. Taps, saved filters and
 * store changes run inside `act`, so that their effects are done before anything is compared.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { emit } from '@/common/events/events';
import { rootStores } from '@/stores';
import { fakeService, pass } from '@/testing/fakeService';
import MyClosetContainer from '../closet/MyClosetContainer';
import { SwapTabs } from './SwapTabs';

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
// These two stay real, so work scheduled through them still runs while the other timers stand
// still.
jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'] });

const Stack = createNativeStackNavigator();
/**
 * The wish closet is no swap tab. It joins them here so that the same tables can cover it.
 */
const LISTS = { ...SwapTabs, Wishes: MyClosetContainer };

const planFor = (occasion: string) => ({ subscription: { subscription_type: { occasion } } });
/**
 * With this occasion code the list starts on slot 942. The code 'none' further down matches no
 * tile.
 */
const MEMBER = { id: '5', isSubscriber: true, ...planFor('jyzc') };
const GUEST = { isSubscriber: false };

/**
 * The customer has to be in the store before rendering, since the first query is built from it.
 * `customer` comes last, so its fields win over MEMBER's.
 */
async function show(name: keyof typeof LISTS, params?: object, customer?: object) {
  Object.assign(rootStores.currentCustomerStore, MEMBER, customer);
  const service = fakeService();
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name={name} component={LISTS[name] as ComponentType} initialParams={params} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(() => pass());
  return {
    service,
    // Requests without `filters` drop out here and don't count as product queries.
    asked: () => service.requests.flatMap(({ variables }) => (variables.filters ? variables : [])),
  };
}

/**
 * Each case is spread over this, so a `filter_terms` of its own replaces the empty one and is not
 * added to it.
 */
const UNFILTERED = { page: 1, per_page: 20, filter_terms: [], color_families: [], temperature: [] };
const inStock = (sort: string, ...filter_terms: string[]) => ({
  in_stock: true,
  sort,
  filter_terms,
});
/**
 * The order of the ids matters, as arrays are compared place by place.
 */
const slots = (...ids: number[]) => ({
  product_search_sections: [{ product_search_slots: ids.map((id) => ({ id, selected: true })) }],
});

// biome-ignore format: one line a case
test.each<[string, keyof typeof LISTS, object, object, object, object]>([
  ['the wish closet', 'Wishes', {}, {}, { sort: 'closet_stock_first' }, {}],
  ['wishes as a tab', 'Closet', {}, {}, { sort: 'closet_stock_first', filter_terms: ['clothing'] }, {}],
  ['wishes for an accessory slot', 'Closet', { type: 'accessory' }, {}, { sort: 'closet_stock_first', filter_terms: ['accessory'] }, {}],
  ['all perfect scores', 'Satisfied', { type: 'all' }, {}, { sort: 'perfect_stock_first' }, {}],
  ['perfect clothes', 'Satisfied', { type: 'clothing' }, {}, { sort: 'perfect_stock_first', filter_terms: ['clothing'] }, {}],
  ['clothing', 'Clothing', {}, {}, inStock('season_first_and_newest', 'clothing'), {}],
  ['clothing without a plan', 'Clothing', {}, GUEST, inStock('area_based_popularity_recommended', 'clothing'), {}],
  ['accessories', 'Accessory', {}, {}, { ...inStock('season_first_and_newest', 'accessory'), temperature: undefined }, {}],
  ["her plan's occasion", 'Occasion', {}, {}, inStock('newest'), { search_context: slots(942) }],
  ['an occasion without a tile', 'Occasion', {}, { ...GUEST, ...planFor('none') }, inStock('newest'), {}],
])('the first query of %s', async (_case, name, params, customer, filters, others) => {
  const { asked } = await show(name, params, customer);
  // `toEqual` treats an undefined field as absent. That is how the accessories case says that no
  // temperature is sent.
  expect(asked()).toEqual([{ filters: { ...UNFILTERED, ...filters }, search_context: null, ...others }]);
});

test.each(['Wishes', 'Closet', 'Satisfied'] as const)(
  '%s asks only once she signs in',
  async (name) => {
    // A null id stands for signed out, and setting it below is the whole sign-in as far as the
    // list can tell.
    const { service, asked } = await show(name, {}, { ...GUEST, id: null });
    expect(service.requests).toEqual([]);
    await act(() => {
      rootStores.currentCustomerStore.id = '5';
      return pass(1);
    });
    expect(asked()).toHaveLength(1);
  },
);

test('the panel can drop the occasion, and the list leaves its first sort', async () => {
  const { asked } = await show('Occasion');
  const filters = { filter_selections: [], temperature: ['cold'] };
  await act(() => {
    // The name has to equal the `list` of the occasion kind. With no selections the slot goes, and
    // the changed filter turns 'newest' into the season sort.
    emit('filtersSaved', { list: 'swapOccasion', filters });
    return pass();
  });
  expect(asked()[1]).toEqual({
    filters: { ...UNFILTERED, ...inStock('season_first_and_newest'), temperature: ['cold'] },
    search_context: null,
  });
});

const at = (...ids: number[]) => ({ search_context: slots(...ids) });

// Each row expects one query more than it has taps, the first being sent on opening. In the first
// row 942 gives way to 1019, and the second tap adds 942 behind it. An empty object matches
// whatever query stands there.
test.each([
  [
    'gives way to the first that she chooses',
    '都市浪漫 精英职场',
    [at(942), at(1019), at(1019, 942)],
  ],
  ['is back once she has dropped hers', '都市浪漫 都市浪漫', [at(942), at(1019), at(942)]],
  [
    'stays where she has chosen it herself',
    '精英职场 都市浪漫 精英职场',
    [at(942), {}, at(1019), at(1019, 942)],
  ],
])("her plan's occasion %s", async (_case, taps, expected) => {
  // Each entry maps a slot id to the label that is pressed below.
  rootStores.filtersTermsStore.occasions = [{ 1019: '都市浪漫' }, { 942: '精英职场' }];
  const { asked } = await show('Occasion');
  for (const name of taps.split(' ')) {
    // One `act` for each tap, so that its query is out before the next tap.
    await act(() => {
      fireEvent.press(screen.getByText(name));
      return pass();
    });
  }
  expect(asked()).toMatchObject(expected);
});

test('new perfect scores ask for the page after the last one', async () => {
  const { service, asked } = await show('Satisfied');
  const page = await service.request(0);
  // Even an empty page counts as the last one, so the event leads to page 2 and not to page 1
  // again.
  await act(() => page.answer({ data: { products: [] } }));
  await act(() => {
    emit('perfectClosetChanged');
    return pass();
  });
  expect(asked()).toMatchObject([{ filters: { page: 1 } }, { filters: { page: 2 } }]);
});
