import type { Maybe } from '@/stores/records';
import type { Flow } from '../kit/Flow';
import { findOrder } from '../kit/findOrder';
import { announcePaidOrder } from './announcePaidOrder';

interface What {
  code: Maybe<string>;
  /** As she knows the garments. */
  title: string;
  /** For the report: the items' sum less her credit. */
  amounts: string;
}

/** Pays an order that the service has made. */
export const openOrderFlow: Flow<What> = {
  name: 'openOrder',
  success: ({ what }) => `${what.title}支付成功`,
  hasCodes: true,
  request: async () => null,
  findNew: async () => ({ standing: 'closed' }),
  async findOrder(attempt) {
    const found = await findOrder(attempt);
    // The failure may be that of an earlier payment.
    return found.standing === 'closed' ? { standing: 'open' } : found;
  },
  onPaid: (_news, { order, what }) => announcePaidOrder(order?.id, what.amounts),
};
