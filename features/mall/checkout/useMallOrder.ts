import { useEffect, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { PricePreview } from '@/features/payments/kit/PricePreview';
import { toastUnpaid } from '@/features/payments/kit/toastUnpaid';
import { useCheckout } from '@/features/payments/kit/useCheckout';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import { cancelMallOrder } from '../orders/cancelMallOrder';
import { getOrderState } from '../orders/orderRules';
import { mallOrderFlow, nameLines } from './mallOrderFlow';

/**
 * The order of a checkout or of an order's page, as the service tells it whenever she returns, and how
 * she pays or cancels it. Without an id the page has yet to make one of these goods. Use it in an
 * `observer`.
 */
export function useMallOrder(
  { navigation }: ScreenProps<'MallShoppingCartCheckOrder' | 'MallMyOrdersDetail'>,
  firstId: Maybe<string>,
  getGoods = (): readonly string[] => [],
) {
  const [id, setId] = useState(firstId);
  const [preview] = useState(
    () =>
      new PricePreview(SERVICE_TYPES.orders.QUERY_MALL_ORDER, ({ order }) => {
        // Only what she has yet to pay must have its price. Any other order shows without.
        const isDue = !order || getOrderState(order)?.barAction === 'pay';
        return order?.summary?.total_amount ?? (isDue ? null : 0);
      }),
  );
  useEffect(() => {
    if (id) preview.ask({ id });
    return () => preview.stop();
  }, [preview, id]);

  function close() {
    // Time may be up under the chooser.
    if (navigation.isFocused()) rootStores.panelStore.hide();
    navigation.goBack();
  }

  const checkout = useCheckout(navigation, {
    getKeys: () => [id ? `order ${id}` : `goods ${getGoods().join()}`],
    onPaid(_news, { order }) {
      if (navigation.isFocused()) navigation.replace('MallPaymentSuccess', { id: order?.id });
      else close();
    },
    onUnpaid(ending, { order }) {
      const made = id ?? order?.id;
      toastUnpaid(ending);
      if (!made && ending.reason === 'refused') close();
      setId(made);
    },
  });

  const order = preview.latest?.order ?? null;
  return {
    order,
    /** How it stands with the order, for `Awaited`. */
    answer: preview.search,
    checkout,
    hasMadeOrder: id !== firstId,

    payOrder() {
      const describe = () => {
        const order = preview.latest?.order;
        if (!order || !id) return undefined;
        const what = { code: order.promo_code?.code, title: nameLines(order.line_items) };
        return { what, order: { id } };
      };
      checkout.pay(mallOrderFlow, describe, preview);
    },

    cancel: () => cancelMallOrder(id, close),

    onTimeUp() {
      function tell() {
        rootStores.appStore.showToast('支付超时，订单已取消');
        close();
      }
      checkout.whenFree(() => cancelMallOrder(id, tell, order?.expected_cancel_at));
    },
  };
}
