/*
 * Describes to `Payment` how an open order is paid: what to request, and how to find out
 * afterwards whether it went through.
 */
import type { PendingOrder } from '@/stores/orders/OrdersStore';
import type { Maybe } from '@/stores/records';
import { findItemOrder } from '../checkout/findItemOrder';
import type { PaymentType } from '../kit/PAYMENT_METHODS';
import type { Purchase } from '../kit/Payment';
import { payOrder } from '../kit/paymentService';
import { announcePaidOrder } from './announcePaidOrder';

/** Pays an open order. */
export const toPurchase = (
  order: PendingOrder,
  code: Maybe<string>,
  type: PaymentType,
): Purchase => ({
  request: () => payOrder(order.id, code, type, true),
  async find() {
    // Just these two fields are passed on; anything else `findItemOrder` says stays here.
    const { id, isPaid } = await findItemOrder(order.id);
    // A failure may be that of an earlier payment.
    return { id, isPaid };
  },
  onPaid: () => announcePaidOrder(order),
});
