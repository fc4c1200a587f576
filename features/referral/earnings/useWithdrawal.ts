import isMatch from 'lodash/isMatch';
import { SERVICE_TYPES } from '@/api';
import { ask } from '@/common/requests/ask';
import { useLoad } from '@/common/requests/useLoad';
import { useSender } from '@/common/requests/useSender';
import { useReturn } from '@/common/useReturn';
import { rootStores } from '@/stores';

export interface Payee {
  fullname: string;
  account: string;
}

async function askSalesman() {
  const answer = await ask(SERVICE_TYPES.salesman.SALESMAN, {});
  if (!answer.salesman) throw 'No record';
  rootStores.salesmanStore.updateSalesman(answer);
  return answer.salesman;
}

/** Whether a withdrawal is on its way to this account: another one may be what was in its way. */
async function isPending({ fullname, account }: Payee) {
  const [salesman, { salesman_withdraws: withdrawals }] = await Promise.all([
    askSalesman(),
    ask(SERVICE_TYPES.salesman.SALESMAN_WITHDRAWS, { page: 1, per_page: 1 }),
  ]);
  if (!withdrawals) throw 'No record';
  return !!salesman.has_pending_withdraw && isMatch(withdrawals[0] ?? {}, { fullname, account });
}

const getBalance = () => rootStores.salesmanStore.salesman?.balance;

/** Withdraws her whole balance, once. `onDone` runs only while her form stands. */
export function useWithdrawal(onDone: () => void) {
  const { salesmanStore } = rootStores;
  const sender = useSender();
  const load = useLoad(askSalesman);
  useReturn(() => void load());

  const send = (payee: Payee, balance: ReturnType<typeof getBalance>) =>
    sender.mutate(
      SERVICE_TYPES.salesman.WITHDRAWAL,
      { input: { ...payee, withdraw_channel: 'alipay' } },
      {
        // The whole balance is withdrawn, which may have grown or gone since she read it.
        lastLook: { read: getBalance, seen: balance, askAgain: askSalesman },
        isDone: () => isPending(payee),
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
