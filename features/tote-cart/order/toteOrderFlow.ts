import { SERVICE_TYPES } from '@/api';
import { NETWORK_MESSAGE } from '@/api/failures';
import { cityChanged, toteCartChanged, toteOrdered } from '@/common/events/facts';
import { ask } from '@/common/requests/ask';
import { mutate } from '@/common/requests/mutate';
import type { Flow, Found } from '@/features/payments/kit/Flow';
import { IS_MADE } from '@/features/payments/kit/Payment';
import { parsePaymentId } from '@/features/payments/kit/paymentIds';
import type { Maybe } from '@/stores/records';
import type { toShippingAddressInput } from '../kit/addresses/shippingAddressFilter';
import type { PlacedTote } from './OrderParams';

const LONGEST_SETTLING_MS = 10 * 60_000;

/** What an order of her tote cart concerns. */
export const TOTE_ORDER = ['toteOrder'];

interface What {
  address?: ReturnType<typeof toShippingAddressInput>;
  expressId: Maybe<string>;
}

interface Before {
  /** Her newest tote, unless that answer lacked it. */
  id: Maybe<number>;
  /** Which of her totes the cart was for. */
  nthTote: Maybe<number>;
}

export interface PlacedOrder extends Found {
  tote?: Maybe<PlacedTote>;
}

/** Her pending order, her newest tote, and which one her cart is for. */
async function getStanding() {
  const answer = await ask(SERVICE_TYPES.toteCart.QUERY_PREVIEW_TOTE_PREMIUM_SERVICE_FEE, {});
  // An answer without herself says nothing of her orders.
  if (!answer.me) throw NETWORK_MESSAGE;
  const { needs_payment_tote_premium_service_fee: pending, latest_rental_tote: tote } = answer;
  return { pending, tote, nthTote: answer.me.tote_cart?.nth_tote };
}

export async function isToteOrderCancelled(id: Maybe<string>): Promise<boolean> {
  const { order } = await ask(SERVICE_TYPES.orders.QUERY_PLACE_ORDER, { id });
  if (!order) throw NETWORK_MESSAGE;
  return !order.successful && (await getStanding()).pending?.id !== id;
}

/** Checks her tote cart out, or pays the pending order that this has made. */
export const toteOrderFlow: Flow<What, Before, PlacedOrder> = {
  name: 'toteOrder',
  success: () => '下单成功',

  // It waits to be paid.
  isUnseen: () => true,

  async look() {
    const { pending, tote, nthTote } = await getStanding();
    // Its address and price may be others than those that she has just confirmed.
    if (pending) throw IS_MADE;
    return { id: tote?.id, nthTote };
  },

  async request({ what, type }) {
    const input = {
      shipping_address: what.address,
      payment_method_id: parsePaymentId(type),
      subscription_type_express_type_id: what.expressId,
    };
    const { ToteCartCheckoutV2: answer } = await mutate(
      SERVICE_TYPES.totes.MUTATION_TOTE_CART_CHECKOUT,
      { input },
    );
    if (answer?.order) toteCartChanged();
    // Nothing was due, and the tote is made already.
    else if (answer?.success) return { order: { successful: true } };
    return answer;
  },

  async findNew({ before }) {
    const { pending, tote } = await getStanding();
    if (pending?.id) {
      return { standing: 'open', made: { id: pending.id, price: pending.summary?.total_amount } };
    }
    const isNew = before?.id
      ? tote && tote.id !== before.id
      : before?.nthTote === 1 && tote?.is_first_tote;
    return isNew ? { standing: 'paid', tote } : { standing: 'unmade' };
  },

  async findOrder({ order: known, isInDoubt, isCharged, startedAt }) {
    const askOrder = async () =>
      (await ask(SERVICE_TYPES.orders.QUERY_PLACE_ORDER, { id: known?.id })).order;
    let order = await askOrder();
    if (order && !order.successful) {
      const { pending } = await getStanding();
      if (pending?.id === known?.id) return { standing: 'open' };
      // It is paid by now, or was cancelled, unless what she has paid is still being settled.
      order = await askOrder();
      const isSettling = (isInDoubt || isCharged) && Date.now() - startedAt < LONGEST_SETTLING_MS;
      if (order && !order.successful) return { standing: isSettling ? 'unmade' : 'closed' };
    }
    if (!order) return { standing: 'unmade' };
    // Its tote follows in a moment.
    return { standing: order.tote ? 'paid' : 'charging', tote: order.tote };
  },

  onPaid({ tote }) {
    toteOrdered();
    if (tote?.is_first_tote) cityChanged();
  },
};
