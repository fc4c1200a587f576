/*
 * Checks which rows the list header draws for each kind of list, that a chip follows a list
 * changed in place, and that the guide bubble shows only once. The tests share the root stores, so
 * the state they rely on is set again before each of them.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { rootStores } from '@/stores';
import { ProductListHeader } from './ProductListHeader';

const BUBBLE = '为你优先展示合身商品';

const header = (props: Partial<ComponentProps<typeof ProductListHeader>>) => (
  <ProductListHeader filters={{}} updateFilters={() => {}} {...props} />
);

// Tapping the bubble sets a flag in a shared store, which would otherwise carry over into a later
// test.
beforeEach(() => {
  jest.useFakeTimers();
  rootStores.filtersTermsStore.occasions = [{ 1016: '精英职场' }];
  rootStores.currentCustomerStore.isValidSubscriber = true;
  Object.assign(rootStores.guideStore, {
    fitFirstBubbleGuide: false,
    fitFirstBubblePlaying: false,
  });
});

test.each([
  [{}, '热门单品 连衣裙 手镯 黑色 精英职场 寒冷'],
  [{ filterType: 'clothing', hasTitle: false }, '连衣裙 黑色 精英职场 寒冷'],
  [{ filterType: 'accessory' }, '热门单品 手镯 黑色 精英职场'],
  [{ filterType: 'occasion', hasTitle: false, hiddenColors: true }, '连衣裙 寒冷'],
  [{ filterType: 'mall' }, '连衣裙 手镯 寒冷'],
  [{ filterType: 'mall', collectionProductType: 'accessory' }, '手镯 寒冷'],
])('with %j it has the rows of %s', (props, expected) => {
  render(header(props));
  // The join follows this array's order, not the order on the screen. A text that is drawn twice
  // makes queryByText throw, so a doubled row fails too.
  const samples = ['热门单品', '连衣裙', '手镯', '黑色', '精英职场', '寒冷', BUBBLE];
  expect(samples.filter((text) => screen.queryByText(text)).join(' ')).toBe(expected);
});

test('a chip follows a list that was changed in place', () => {
  const color_families: string[] = [];
  render(header({ filters: { color_families } }));
  // The array keeps its identity, so the chip can only turn chosen if the header reads the
  // contents anew.
  color_families.push('black');
  screen.rerender(header({ filters: { color_families } }));
  expect(screen.getByRole('button', { name: '黑色' })).toBeSelected();
});

test('the bubble plays in the first header only, until it is tapped', () => {
  const clothing = header({ filterType: 'clothing' });
  render(<View>{clothing}</View>);
  screen.rerender(
    <View>
      {clothing}
      {clothing}
    </View>,
  );
  expect(screen.getAllByText(BUBBLE)).toHaveLength(1);

  fireEvent.press(screen.getByText(BUBBLE));
  expect(screen.queryByText(BUBBLE)).toBeNull();
  expect(rootStores.guideStore.fitFirstBubbleGuide).toBe(true);
});
