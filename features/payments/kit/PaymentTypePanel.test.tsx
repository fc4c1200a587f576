import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { observable, runInAction } from 'mobx';
import { rootStores } from '@/stores';
import { PaymentTypePanel } from './PaymentTypePanel';

test.each([
  ['the same', 100, [['wechat_native', 100]]],
  ['another', 110, []],
])('a tap while the price is asked again pays it only if it is %s', (_case, next, paid) => {
  const price = observable.box<number | null>(100);
  const pay = jest.fn();
  const setPrice = (value: number | null) => act(() => runInAction(() => price.set(value)));
  const getPrice = () => price.get();
  const props = { getPrice, pay, changeType() {}, onHide() {} };
  render(<PaymentTypePanel {...props} type="wechat_native" />);
  setPrice(null);
  fireEvent.press(screen.getByText('确认支付  ￥100'));
  setPrice(next);
  expect(pay.mock.calls).toEqual(paid);
  expect(rootStores.appStore.toastMessage?.text).toBe(
    next === 100 ? undefined : '价格有变化，请核对后继续支付',
  );
});
