import { totesChanged } from '@/common/events/facts';
import { sumYuan } from '@/common/yuan';
import { rootStores } from '@/stores';
import { updateBalance } from '../kit/accountQueries';
import type { Flow } from '../kit/Flow';
import { findOrder, NOT_CHARGED } from '../kit/findOrder';
import { payOrder, purchaseOverdraft } from '../kit/paymentService';

/** Settles the debt on her credit account. */
export const debtFlow: Flow<null> = {
  name: 'debt',
  success: () => '还款成功',
  request: ({ order, type }) => (order ? payOrder(order.id, null, type) : purchaseOverdraft(type)),
  find: async (attempt) => (attempt.order ? findOrder(attempt) : NOT_CHARGED),
  onPaid(_news, { price }) {
    const { currentCustomerStore: customer } = rootStores;
    const balance = customer.balance ?? 0;
    // Else she could settle it again until the new one has come.
    if (balance < 0) customer.balance = Math.min(0, sumYuan(balance, price));
    updateBalance();
    totesChanged();
  },
};
