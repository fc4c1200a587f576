import { useEffect, useMemo } from 'react';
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

interface Purchase {
  /** What it has yet to order, while the page has no id. */
  getGoods(): readonly string[];
  /** In place of closing the page. */
  onCancelled?(): void;
}

/**
 * The order of a checkout or of an order's page, as the service tells it whenever she returns, and how
 * she pays or cancels it. Use it in an `observer`.
 */
export function useMallOrder(
  { navigation }: ScreenProps<'MallShoppingCartCheckOrder' | 'MallMyOrdersDetail'>,
  id: Maybe<string>,
  purchase?: Purchase,
) {
  const pricing = useMemo(
    () =>
      new PricePreview(SERVICE_TYPES.orders.QUERY_MALL_ORDER, ({ order }) => {
        // Only what she has yet to pay must have its price. Any other order shows without.
        const isDue = !order || getOrderState(order)?.barAction === 'pay';
        return order?.summary?.total_amount ?? (isDue ? null : 0);
      }),
    [id],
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
  const onCancelled = purchase?.onCancelled ?? close;

  const checkout = useCheckout(navigation, {
    getKeys: () => [id ? `order ${id}` : `goods ${purchase?.getGoods().join()}`],
    onPaid(_news, { order }) {
      if (navigation.isFocused()) navigation.replace('MallPaymentSuccess', { id: order?.id });
      else close();
    },
    onUnpaid(ending, { order }) {
      toastUnpaid(ending);
      if (!id && !order && ending.reason === 'refused') close();
    },
  });

  const order = pricing.latest?.order ?? null;
  return {
    order,
    /** How it stands with the order, for `Awaited`. */
    answer: pricing.search,
    checkout,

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

    cancel: () => cancelMallOrder(id, onCancelled),

    onTimeUp() {
      function tell() {
        rootStores.appStore.showToast('支付超时，订单已取消');
        onCancelled();
      }
      checkout.whenFree(() => cancelMallOrder(id, tell, order?.expected_cancel_at));
    },
  };
}
