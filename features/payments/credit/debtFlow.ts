/*
 * Describes to the checkout how a credit debt is priced, paid and confirmed. The service's balance
 * is asked for anew both before the payment and, where its outcome is unclear, afterwards.
 */
import { SERVICE_TYPES } from '@/api';
import { NETWORK_MESSAGE } from '@/api/failures';
import { totesChanged } from '@/common/events/facts';
import { ask } from '@/common/requests/ask';
import { sumYuan } from '@/common/yuan';
import { rootStores } from '@/stores';
import { updateBalance } from '../kit/accountQueries';
import type { Flow } from '../kit/Flow';
import { purchaseOverdraft } from '../kit/paymentService';

async function askDebt() {
  const balance = (await ask(SERVICE_TYPES.me.QUERY_ME_BALANCE, {})).me?.credit_account?.balance;
  // A missing balance must not pass for 0, which `findNew` would take as paid.
  if (typeof balance !== 'number') throw NETWORK_MESSAGE;
  return Math.max(0, -balance);
}

/** Settles the debt on her credit account. */
export const debtFlow: Flow<null> = {
  name: 'debt',
  success: () => '还款成功',
  async getPrice() {
    const debt = await askDebt();
    if (debt === 0) throw '账户已没有欠款';
    return debt;
  },
  request: ({ type }) => purchaseOverdraft(type),
  findNew: async () => ({ standing: (await askDebt()) === 0 ? 'paid' : 'unmade' }),
  onPaid(_news, { price }) {
    const { currentCustomerStore: customer } = rootStores;
    // A balance of -30 with 30 paid becomes 0, and so does -30 with 50 paid, as the result is
    // capped there.
    const balance = customer.balance ?? 0;
    // Else she could settle it again until the new one has come.
    if (balance < 0) customer.balance = Math.min(0, sumYuan(balance, price));
    updateBalance();
    totesChanged();
  },
};
