import { SERVICE_TYPES } from '@/api';
import { ask } from '@/common/requests/ask';
import { useSender } from '@/common/requests/useSender';
import { rootStores } from '@/stores';

export interface Payee {
  fullname: string;
  account: string;
}

/** Her record tells whether a withdrawal is on its way. */
async function isPending() {
  const answer = await ask(SERVICE_TYPES.salesman.SALESMAN, {});
  if (!answer.salesman) throw 'No record';
  rootStores.salesmanStore.updateSalesman(answer);
  return !!answer.salesman.has_pending_withdraw;
}

/** Withdraws her whole balance, once. `onDone` runs only while her form stands. */
export function useWithdrawal(onDone: () => void) {
  const { salesmanStore } = rootStores;
  const sender = useSender();

  const send = (payee: Payee) =>
    sender.mutate(
      SERVICE_TYPES.salesman.WITHDRAWAL,
      { input: { ...payee, withdraw_channel: 'alipay' } },
      {
        isDone: isPending,
        failureText: '提现失败，请重试',
        onAnswer({ CreateSalesmanWithdraw: outcome }) {
          if (outcome?.salesman) salesmanStore.updateSalesman(outcome);
        },
        onDone() {
          salesmanStore.updateWithdrawal(payee.fullname, payee.account);
          if (sender.isOpen) onDone();
        },
      },
    );
  return { sender, send };
}
