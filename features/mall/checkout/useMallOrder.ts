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
import { mallOrderFlow, nameLines, toParcel } from './mallOrderFlow';

/**
 * The order of a checkout or of an order's page, as the service tells it whenever she returns, and how
 * she pays or cancels it. Without an id the page has yet to order what `getGoods` names. Use it in an
 * `observer`.
 */
export function useMallOrder(
  { navigation }: ScreenProps<'MallShoppingCartCheckOrder' | 'MallMyOrdersDetail'>,
  knownId: Maybe<string>,
  getGoods = (): readonly string[] => [],
) {
  const [madeId, setMadeId] = useState<string>();
  const id = knownId ?? madeId;
  const [pricing] = useState(
    () =>
      new PricePreview(SERVICE_TYPES.orders.QUERY_MALL_ORDER, ({ order }) => {
        // Only what she has yet to pay must have its price. Any other order shows without.
        const isDue = !order || getOrderState(order)?.barAction === 'pay';
        return order?.summary?.total_amount ?? (isDue ? null : 0);
      }),
  );
  useEffect(() => {
    if (id) pricing.ask({ id });
    return () => pricing.stop();
  }, [pricing, id]);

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
      toastUnpaid(ending);
      if (!id) setMadeId(order?.id);
      if (!id && !order && ending.reason === 'refused') close();
    },
  });

  const order = pricing.latest?.order ?? null;
  return {
    id,
    order,
    /** How it stands with the order, for `Awaited`. */
    answer: pricing.search,
    checkout,
    hasMadeOrder: !!madeId,

    payOrder() {
      const describe = () => {
        const order = pricing.latest?.order;
        if (!id || order?.mall_order_state !== 'unpaid') return undefined;
        const { promo_code, line_items: lines, shipping_address } = order;
        const parcel = toParcel(lines, shipping_address);
        return { what: { code: promo_code?.code, title: nameLines(lines), parcel }, order: { id } };
      };
      checkout.pay(mallOrderFlow, describe, pricing);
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
