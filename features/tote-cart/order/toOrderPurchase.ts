import { SERVICE_TYPES } from '@/api';
import { NETWORK_MESSAGE } from '@/api/failures';
import { cityChanged, toteCartChanged, toteOrdered } from '@/common/events/facts';
import { ask } from '@/common/requests/ask';
import { mutate } from '@/common/requests/mutate';
import type { PaymentType } from '@/features/payments/kit/PAYMENT_METHODS';
import {
  type Found,
  type FoundOrder,
  IS_MADE,
  type Purchase,
} from '@/features/payments/kit/Payment';
import { parsePaymentId } from '@/features/payments/kit/paymentIds';
import { payOrder } from '@/features/payments/kit/paymentService';
import type { Maybe } from '@/stores/records';
import type { OrderDraft } from './OrderDraft';
import type { PlacedTote } from './OrderParams';

/** Paid, or free from the start. */
export interface PlacedOrder extends FoundOrder {
  tote?: Maybe<PlacedTote>;
}

/** Pays the draft's pending order, or checks the cart out as it stands in the draft now. */
export function toOrderPurchase(draft: OrderDraft, paymentType: PaymentType): Purchase {
  const { preview, lastToteId } = draft;
  const input = {
    shipping_address: draft.addressInput,
    payment_method_id: parsePaymentId(paymentType),
    subscription_type_express_type_id: draft.currentExpress?.id,
  };
  let placed: PlacedOrder | undefined;
  let isMadeUnseen = false;

  async function checkOut() {
    // Its address and price may be others than those that she has just confirmed.
    if (isMadeUnseen) return { errors: [{ message: IS_MADE }] };
    const { ToteCartCheckoutV2: answer } = await mutate(
      SERVICE_TYPES.totes.MUTATION_TOTE_CART_CHECKOUT,
      { input },
    );
    if (answer?.order) toteCartChanged();
    else if (answer?.success) {
      placed = { isPaid: true, tote: answer.tote };
      return { order: { successful: true } };
    }
    return answer;
  }

  /** The order may be another than the last known one: the answer that named it got lost. */
  async function findMade(lastId: Maybe<string>): Promise<Found> {
    const answer = await ask(SERVICE_TYPES.toteCart.QUERY_PREVIEW_TOTE_PREMIUM_SERVICE_FEE, {});
    // An answer without herself says nothing of her orders.
    if (!answer.me) throw NETWORK_MESSAGE;
    const { needs_payment_tote_premium_service_fee: order, latest_rental_tote: tote } = answer;
    isMadeUnseen = !!order && !preview?.id;
    if (order) {
      // No payment app has opened yet for one that nobody knew of.
      const hasFailed = order.id !== lastId && { hasFailed: true, message: IS_MADE };
      return { id: order.id, isPaid: false, ...hasFailed };
    }
    return tote && tote.id !== lastToteId ? ({ isPaid: true, tote } as PlacedOrder) : null;
  }

  return {
    request: () => (preview?.id ? payOrder(preview.id, null, paymentType) : checkOut()),

    async find(id) {
      if (placed) return placed;
      const { order } = id ? await ask(SERVICE_TYPES.orders.QUERY_PLACE_ORDER, { id }) : {};
      if (!order?.successful) return findMade(id ?? preview?.id);
      // It is paid, and its tote follows in a moment.
      if (!order.tote) throw 'no tote yet';
      return { id, isPaid: true, tote: order.tote } as PlacedOrder;
    },

    onPaid({ tote }: PlacedOrder) {
      toteOrdered();
      if (tote?.is_first_tote) cityChanged();
    },
  };
}
