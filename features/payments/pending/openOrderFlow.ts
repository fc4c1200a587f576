import type { Maybe } from '@/stores/records';
import type { Flow } from '../kit/Flow';
import { findOrder } from '../kit/findOrder';
import { payOrder } from '../kit/paymentService';
import { announcePaidOrder } from './announcePaidOrder';

interface What {
  code: Maybe<string>;
  /** For the report: the items' sum less her credit. */
  amounts: string;
}

/** Pays an open order. */
export const openOrderFlow: Flow<What> = {
  name: 'openOrder',
  success: () => '支付成功',
  request: ({ order, what, type }) => payOrder(order?.id, what.code, type, true),
  async find(attempt) {
    const { isPaid } = await findOrder(attempt);
    // A failure may be that of an earlier payment.
    return { isPaid };
  },
  onPaid: (_news, { order, what }) => announcePaidOrder(order?.id, what.amounts),
};
