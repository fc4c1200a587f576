/*
 * Renders one card against the real root stores and moves those stores from product to product, to
 * see what the card shows and when it redraws. `beforeEach` points the stores at product 1, so the
 * card of product 7 starts out of the closet, the tote, the focus and the view. Fake timers let
 * the label test step through a pass.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Profiler } from 'react';
import { rootStores } from '@/stores';
import type { ToteCart } from '@/stores/orders/ToteCartStore';
import { answered } from '@/testing/answered';
import { ProductCard, type ProductCardProps } from './ProductCard';

jest.useFakeTimers();

const { appStore, closetStore, daqStore, toteCartStore, viewableStore } = rootStores;
const DRESS = {
  id: '7',
  type: 'Clothing',
  title: '连衣裙',
  brand: null,
  swappable: true,
  category: { name: 'dresses' },
  catalogue_photos: ['a', 'b_CU', 'c'].map((url) => ({ medium_url: url, giant_url: url })),
  feed: { items: ['热门', '显瘦'].map((title) => ({ title, icon_url: null, type: null })) },
};

/**
 * Clears the profiler's calls from mounting, so the returned mock counts later redraws only.
 */
function show(props: Partial<ProductCardProps<typeof DRESS>> = {}) {
  const onRender = jest.fn();
  render(
    <Profiler id="card" onRender={onRender}>
      <ProductCard
        product={DRESS}
        style={{ width: 180, height: 315 }}
        addShoppingCarButton
        isViewableFeed
        isViewableImageAnimated
        {...props}
      />
    </Profiler>,
  );
  return onRender.mockClear();
}

/**
 * Makes one product the answer to all four stores at once. A single `act` lets the effects settle
 * before the test goes on.
 */
function turnTo(id: string) {
  act(() => {
    closetStore.updateClosetIds(answered({ closet: [{ id }] }));
    viewableStore.updateOnfocusIndex(id);
    daqStore.viewableArray = [{ id }];
    toteCartStore.updateToteCart(answered({ clothing_items: [{ product: { id } }] } as ToteCart));
  });
}

beforeEach(() => {
  appStore.dynamicSwitch = true;
  turnTo('1');
});

// Going from 1 to 2 changes four stores but none of this card's answers; going to 7 changes them
// all.
test('a card redraws for its own product, and for no other', () => {
  const onRender = show();
  turnTo('2');
  expect(onRender).not.toHaveBeenCalled();

  turnTo('7');
  expect(screen.getByLabelText('移出愿望衣橱')).toBeTruthy();
  expect(screen.getByLabelText('已加入衣箱')).toBeTruthy();
  expect(screen.getByTestId('playing-photo')).toBeTruthy();
  expect(screen.getByText('热门')).toBeTruthy();
});

// Each case takes away one condition, while `turnTo('7')` still puts the card in focus.
test.each([
  ['on a list that has still photos', { isViewableImageAnimated: false }, true],
  ['of a product that is out', { product: { ...DRESS, swappable: false } }, true],
  ['once she has switched that off', {}, false],
])('no photo plays %s', (_, props, dynamicSwitch) => {
  appStore.dynamicSwitch = dynamicSwitch;
  show(props);
  turnTo('7');
  expect(screen.queryByTestId('playing-photo')).toBeNull();
});

// A pass takes 600 + 2000 + 600 = 3200 ms, so 3500 ms is enough to reach the second label.
test('a card in an odd place runs its labels backwards, and starts anew when it returns', () => {
  show({ index: 1 });
  turnTo('7');
  expect(screen.getByText('显瘦')).toBeTruthy();
  act(() => jest.advanceTimersByTime(3500));
  expect(screen.getByText('热门')).toBeTruthy();

  turnTo('1');
  turnTo('7');
  expect(screen.getByText('显瘦')).toBeTruthy();
});

// The button is there and can be pressed in both cases; only the swappable product reaches the
// callback, along with its index.
test.each([
  [true, [[DRESS, 3]]],
  [false, []],
])('the add button of a product with swappable %s', (swappable, calls) => {
  const toteCartAddProduct = jest.fn();
  show({ product: { ...DRESS, swappable }, index: 3, toteCartAddProduct });
  fireEvent.press(screen.getByLabelText('加入衣箱'));
  expect(toteCartAddProduct.mock.calls).toEqual(calls);
});
