import { act, renderHook } from '@testing-library/react-native';
import { rootStores } from '@/stores';
import { fakeService, settle } from '@/testing/fakeService';
import { useHeightAndWeight } from './useHeightAndWeight';

test('her late profile fills in only what she has not picked meanwhile', async () => {
  const service = fakeService();
  Object.assign(rootStores.currentCustomerStore, { id: '5', style: { height_inches: 160 } });
  const { result } = renderHook(() => useHeightAndWeight(() => ({ height_inches: 160 })));
  await act(settle);
  act(() => result.current.pick({ height_inches: 166 }));

  const style = { height_inches: 160, weight: 46 };
  await act(async () => service.requests[0]?.answer({ data: { me: { style } } }));
  expect(result.current.shown).toEqual({ height_inches: 166, weight: 46 });
  expect(result.current.forSaving()).toEqual({ height_inches: 166, weight: 46 });
});
