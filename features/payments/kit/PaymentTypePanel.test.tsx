/*
 * Plays one story three times: the price is 100, goes away, she taps, and a price comes back after
 * some seconds. Either `pay` is called or a toast tells her why not.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { observable, runInAction } from 'mobx';
import { rootStores } from '@/stores';
import { PaymentTypePanel } from './PaymentTypePanel';

jest.useFakeTimers();

// The columns are the next price, the seconds until it comes, the calls of `pay` and the toast. In
// the last row 21 seconds exceed the 20 of `LONGEST_PRICE_MS`, so even an unchanged 100 pays
// nothing.
test.each([
  ['it is the same', 100, 1, [['wechat_native', 100]], undefined],
  ['it is another', 110, 1, [], '价格有变化，请核对后继续支付'],
  ['it comes late', 100, 21, [], '网络异常，请稍后重试'],
])('a tap while the price is asked again, where %s', (_case, next, seconds, paid, told) => {
  const price = observable.box<number | null>(100);
  const pay = jest.fn();
  const setPrice = (value: number | null) => act(() => runInAction(() => price.set(value)));
  const getPrice = () => price.get();
  const props = { getPrice, pay, changeType() {}, onHide() {} };
  render(<PaymentTypePanel {...props} type="wechat_native" />);
  setPrice(null);
  fireEvent.press(screen.getByText('确认支付  ¥100'));
  act(() => jest.advanceTimersByTime(seconds * 1000));
  setPrice(next);
  expect(pay.mock.calls).toEqual(paid);
  expect(rootStores.appStore.toastMessage?.text).toBe(told);
});
