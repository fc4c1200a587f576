/*
 * Shows the two ways to pay and a button with the price, and hands type and price to the caller's
 * `pay`. The price is read through `getPrice` during render, so the observer renders again when an
 * observable behind it changes. A tap without a price starts a wait, which ends with the payment,
 * with a notice of another price, or with a network message after `LONGEST_PRICE_MS`. Once `pay`
 * has been called, the panel ignores further choices and taps.
 */
import { observer } from 'mobx-react';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NETWORK_MESSAGE } from '@/api/failures';
import { colors, fontSize, space } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import { PAYMENT_METHODS, type PaymentType } from './PAYMENT_METHODS';
import { REPRICED } from './Payment';
import { PaymentTypeItem, type PaymentTypeRow } from './PaymentTypeItem';
import { LONGEST_PRICE_MS } from './PricePreview';

const { type: TYPE, icon } = PAYMENT_METHODS;

const WECHAT: PaymentTypeRow = {
  type: TYPE.WECHAT_NATIVE,
  title: '微信支付',
  picture: icon.WECHAT,
};
const ALIPAY: PaymentTypeRow = {
  type: TYPE.ALIPAY_NATIVE,
  title: '支付宝支付',
  badge: '支持花呗',
  picture: icon.ALIPAY,
};

/**
 * Inclusive: with a WeChat contract the button reads "免密支付" at 499 and "确认支付" at 500. It decides
 * the words only, not how she is charged.
 */
const MOST_WITHOUT_PASSWORD = 499;

export interface PaymentTypeChoice {
  /** It may change under her eyes. Null while the next one is awaited. */
  getPrice(): number | null;
  /** Selected when the panel opens. */
  type: PaymentType;
  /**
   * Changes the order of the rows, not which one is selected.
   */
  alipayFirst?: boolean;
  /** Whether that would be charged through her password-free contract. */
  isContract?(type: PaymentType, price: number): boolean;
  changeType(type: PaymentType): void;
  /** Runs once at most, with what the button said. */
  pay(type: PaymentType, price: number): void;
}

interface Props extends PaymentTypeChoice {
  onHide(): void;
}

/** Lets her choose how to pay. Paying is up to the caller. */
export const PaymentTypePanel = observer((props: Props) => {
  const { getPrice, type, alipayFirst, isContract, changeType, pay, onHide } = props;
  const price = getPrice();
  const [selected, setSelected] = useState(type);
  // The last known price. It keeps a figure on the button while `getPrice` gives null, and is what
  // the next price is compared with.
  const [latest, setLatest] = useState(price ?? 0);
  const shown = price ?? latest;
  /** She has tapped while the next price is awaited. */
  const [isWaiting, setIsWaiting] = useState(false);
  // The panel still takes taps while it slides away.
  const hasConfirmed = useRef(false);
  const needsNoPassword =
    shown <= MOST_WITHOUT_PASSWORD &&
    selected === TYPE.WECHAT_NATIVE &&
    isContract?.(selected, shown);

  // `isWaiting` and `latest` are still those of this render, whatever the setters above have been
  // given. So if the button said 100 and she tapped during the gap, a new 100 goes on to
  // `confirm`, while 110 only updates the button and tells her: she has to tap again.
  useEffect(() => {
    if (price === null) return;
    setLatest(price);
    setIsWaiting(false);
    if (!isWaiting) return;
    if (price === latest) confirm();
    else rootStores.appStore.showToast(REPRICED);
  }, [price]);

  // The cleanup stops the timer when the price comes in time or the panel goes away. A price that
  // comes after the timeout finds `isWaiting` false and pays nothing.
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => {
      setIsWaiting(false);
      rootStores.appStore.showToast(NETWORK_MESSAGE);
    }, LONGEST_PRICE_MS);
    return () => clearTimeout(timer);
  }, [isWaiting]);

  const words = needsNoPassword ? '免密支付' : '确认支付';

  // Still works during a wait: the payment then goes to the type that is selected when the price
  // arrives.
  function select(chosen: PaymentType) {
    if (hasConfirmed.current) return;
    setSelected(chosen);
    changeType(chosen);
  }

  // Called by the button and by the price effect. The ref is set before `pay`, because it counts
  // at once, where a state would wait for the next render and let a quick second tap through.
  function confirm() {
    if (hasConfirmed.current) return;
    if (price === null) return setIsWaiting(true);
    hasConfirmed.current = true;
    pay(selected, price);
    onHide();
  }

  return (
    <View style={styles.panel}>
      <Text style={styles.heading}>请选择支付方式</Text>
      <View role="radiogroup" style={styles.rows}>
        {(alipayFirst ? [ALIPAY, WECHAT] : [WECHAT, ALIPAY]).map((row) => (
          <PaymentTypeItem
            key={row.type}
            row={row}
            isSelected={row.type === selected}
            onSelect={select}
          />
        ))}
      </View>
      <Button title={`${words}  ¥${shown}`} isBusy={isWaiting} onPress={confirm} />
    </View>
  );
});

export function showPaymentTypePanel(props: Omit<Props, 'onHide'>) {
  // `hide` gets the very element that `show` got. The arrow may name `panel` because it runs only
  // after the assignment.
  const { panelStore } = rootStores;
  // Only this panel: `pay` may have shown another.
  const panel = <PaymentTypePanel {...props} onHide={() => panelStore.hide(panel)} />;
  panelStore.show(panel);
}

const styles = StyleSheet.create({
  panel: { paddingHorizontal: 20, paddingBottom: space.medium },
  heading: {
    paddingVertical: 18,
    fontSize: fontSize.large,
    fontWeight: '600',
    color: colors.text,
    textAlign: 'center',
  },
  rows: { marginBottom: space.large },
});
