/*
 * Ties one `MallPayment` to the screen that shows the order. Both a new order and a loaded one
 * pass through `choose`, which opens the chooser of payment types and starts the payment only from
 * its `pay` callback.
 */
import { useEffect, useState } from 'react';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { showPaymentTypePanel } from '@/features/payments/kit/PaymentTypePanel';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import { MallPayment } from './MallPayment';
import type { OrderInput } from './mallPurchases';
import type { OrderLine } from './OrderLine';

/** The payment of the screen's order, and the two ways to the chooser of payment types. */
export function useMallPayment({
  navigation,
}: ScreenProps<'MallShoppingCartCheckOrder' | 'MallMyOrdersDetail'>) {
  function close() {
    // Time may be up under the chooser.
    if (navigation.isFocused()) rootStores.panelStore.hide();
    // The panel goes first, as it belongs to the app's store and not to this screen.
    navigation.goBack();
  }

  // The initializer runs once, so re-renders keep the same payment and its state.
  const [payment] = useState(
    () =>
      new MallPayment({
        onPaid: (id) => navigation.replace('MallPaymentSuccess', { id }),
        close,
      }),
  );
  useEffect(payment.open, []);

  function choose(price: Maybe<number>, pay: () => void) {
    // A price that is not loaded yet opens nothing, but 0 does pass. A payment that is not free
    // keeps a second one from starting.
    if (price == null || !payment.payment.isFree) return;
    showPaymentTypePanel({
      price,
      type: payment.paymentMethod,
      // The choice is kept on the payment itself, so the next opening of the chooser starts from
      // it.
      changeType: (type) => {
        payment.paymentMethod = type;
      },
      pay,
    });
  }

  return {
    payment,
    close,
    payNewOrder: (price: number, input: OrderInput, lines: readonly OrderLine[]) =>
      choose(price, () => payment.create(input, lines)),
    payLoadedOrder: () => choose(payment.order?.summary?.total_amount, () => payment.payAgain()),
  };
}
