/*
 * Follows one list through a renewal and checks which pages of garments useFreshGarments asks for,
 * and which records it replaces.
 */
import { act, renderHook } from '@testing-library/react-native';
import range from 'lodash/range';
import { runInAction } from 'mobx';
import { session } from '@/stores/customer/session';
import { fakeService, settle } from '@/testing/fakeService';
import { useFreshGarments } from './useFreshGarments';

const ROW_HEIGHT = 300;
const garment = (number: number) => ({
  __typename: 'Product',
  id: String(number),
  type: 'Clothing',
  title: '连衣裙',
  brand: null,
  category: null,
  catalogue_photos: null,
  swappable: true,
});

test('far down a list grown old, each page of garments is asked for once, as she comes to it', async () => {
  const service = fakeService();
  const data = range(60).map(garment);
  const { result } = renderHook(() =>
    useFreshGarments(data, (index) => Math.floor(index / 2) * ROW_HEIGHT),
  );
  const see = (first: number) =>
    act(async () => {
      result.current.see([first, first + 2]);
      await settle();
    });
  const asked = () => service.requests.map(({ variables }) => Object(variables.filters).ids[0]);

  // Item 30 lies at 4500, far enough down, but nothing has grown old yet, so no request goes out.
  await see(30);
  expect(asked()).toEqual([]);
  // The renewal makes the garments old. Items 30 and 32 are in view, so the page from 20 to 39 is
  // asked for.
  await act(async () => {
    runInAction(() => void session.renewals++);
    await settle();
  });
  const products = range(20, 40).map((id) => ({ ...garment(id), swappable: id !== 31 }));
  await act(async () =>
    (await service.request()).answer({ data: { product_hybrid: { products } } }),
  );
  // Garments whose answer brings no change keep their very records; only 31 gets a new one.
  expect(result.current.items.filter((item, index) => item !== data[index])).toEqual([
    { ...garment(31), swappable: false },
  ]);

  // The page of 26 has been answered, 0 is at the top, which is left to the loader, and 42 opens
  // the page from 40.
  for (const first of [26, 0, 42]) await see(first);
  expect(asked()).toEqual(['20', '40']);
});
