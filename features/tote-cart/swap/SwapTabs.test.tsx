import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { QNetwork } from '@/api/gateway';
import { emit } from '@/common/events/events';
import { rootStores } from '@/stores';
import MyClosetContainer from '../closet/MyClosetContainer';
import { SwapTabs } from './SwapTabs';

jest.mock('@/api/gateway', () => ({ ...jest.requireActual('@/api/gateway'), QNetwork: jest.fn() }));
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.useFakeTimers();

const Stack = createNativeStackNavigator();
const LISTS = { ...SwapTabs, Wishes: MyClosetContainer };

const planFor = (occasion: string) => ({ subscription: { subscription_type: { occasion } } });
const MEMBER = { id: '5', isSubscriber: true, ...planFor('jyzc') };
const GUEST = { isSubscriber: false };

function show(name: keyof typeof LISTS, params?: object, customer?: object) {
  Object.assign(rootStores.currentCustomerStore, MEMBER, customer);
  jest.mocked(QNetwork).mockClear();
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name={name} component={LISTS[name] as ComponentType} initialParams={params} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
}

const asked = () =>
  jest
    .mocked(QNetwork)
    .mock.calls.map(([, variables]) => variables as { filters?: object })
    .filter((variables) => variables.filters);

const UNFILTERED = { page: 1, per_page: 20, filter_terms: [], color_families: [], temperature: [] };
const inStock = (sort: string, ...filter_terms: string[]) => ({
  in_stock: true,
  sort,
  filter_terms,
});
const SLOT_942 = {
  product_search_sections: [{ product_search_slots: [{ id: 942, selected: true }] }],
};

// biome-ignore format: one line a case
test.each<[string, keyof typeof LISTS, object, object, object, object]>([
  ['the wish closet', 'Wishes', {}, {}, { sort: 'closet_stock_first' }, { in_closet: true }],
  ['wishes as a tab', 'Closet', {}, {}, { sort: 'closet_stock_first', filter_terms: ['clothing'] }, { in_closet: true }],
  ['wishes for an accessory slot', 'Closet', { type: 'accessory' }, {}, { sort: 'closet_stock_first', filter_terms: ['accessory'] }, { in_closet: true }],
  ['all perfect scores', 'Satisfied', { type: 'all' }, {}, { sort: 'perfect_stock_first' }, { in_perfect_closet: true }],
  ['perfect clothes', 'Satisfied', { type: 'clothing' }, {}, { sort: 'perfect_stock_first', filter_terms: ['clothing'] }, { in_perfect_closet: true }],
  ['clothing', 'Clothing', {}, {}, inStock('season_first_and_newest', 'clothing'), {}],
  ['clothing without a plan', 'Clothing', {}, GUEST, inStock('area_based_popularity_recommended', 'clothing'), {}],
  ['accessories', 'Accessory', {}, {}, { ...inStock('season_first_and_newest', 'accessory'), temperature: undefined }, {}],
  ["her plan's occasion", 'Occasion', {}, {}, inStock('newest'), { search_context: SLOT_942 }],
  ['an occasion without a tile', 'Occasion', {}, { ...GUEST, ...planFor('none') }, inStock('newest'), {}],
])('the first query of %s', (_case, name, params, customer, filters, others) => {
  show(name, params, customer);
  expect(asked()).toEqual([{ filters: { ...UNFILTERED, ...filters }, search_context: null, ...others }]);
});

test.each(['Wishes', 'Closet', 'Satisfied'] as const)('%s asks only once she signs in', (name) => {
  show(name, {}, { ...GUEST, id: null });
  expect(QNetwork).not.toHaveBeenCalled();
  act(() => {
    rootStores.currentCustomerStore.id = '5';
    jest.advanceTimersByTime(1);
  });
  expect(asked()).toHaveLength(1);
});

test('the panel can drop the occasion, and the list leaves its first sort', () => {
  show('Occasion');
  const filters = { filter_selections: [], temperature: ['cold'] };
  act(() => emit('filtersSaved', { list: 'swapOccasion', filters }));
  expect(asked()[1]).toEqual({
    filters: { ...UNFILTERED, ...inStock('season_first_and_newest'), temperature: ['cold'] },
    search_context: null,
  });
});

test('new perfect scores ask for the page after the last one', async () => {
  show('Satisfied');
  const answer = jest.mocked(QNetwork).mock.calls[0]?.[2];
  await act(async () => answer?.({ data: { products: [] } } as never));
  act(() => emit('perfectClosetChanged'));
  expect(asked()).toMatchObject([{ filters: { page: 1 } }, { filters: { page: 2 } }]);
});
