import { useRef } from 'react';
import { SERVICE_TYPES } from '@/api';
import { NETWORK_MESSAGE } from '@/api/failures';
import { useSender } from '@/common/requests/useSender';
import { rootStores } from '@/stores';
import type { Salesman } from '@/stores/customer/SalesmanStore';
import type { Maybe } from '@/stores/records';
import { acceptedRecord } from '../parts/acceptedRecord';

interface Payee {
  fullname: string;
  account: string;
}

/** Withdraws her whole balance, once. `onDone` runs only while her form stands. */
export function useWithdrawal(onDone: () => void) {
  const { appStore, salesmanStore } = rootStores;
  const sender = useSender();
  /** Sent, and nobody knows what came of it. */
  const inDoubt = useRef<Payee>(null);

  function finish(salesman: Salesman, { fullname, account }: Payee) {
    salesmanStore.updateWithdrawal(fullname, account);
    salesmanStore.updateSalesman(salesman);
    if (sender.isOpen) onDone();
  }

  const send = (payee: Payee) =>
    sender.mutate(
      SERVICE_TYPES.salesman.WITHDRAWAL,
      { input: { ...payee, withdraw_channel: 'alipay' } },
      {
        mayCharge: true,
        failureText: null,
        onAnswer({ CreateSalesmanWithdraw: outcome }) {
          const refusal = outcome?.errors?.[0];
          const salesman = refusal ? null : acceptedRecord(outcome);
          if (salesman) finish(salesman, payee);
          else findOut(payee, refusal?.message);
        },
        onFailure: () => findOut(payee),
      },
    );

  /** Perhaps only the answer got lost: her record tells. */
  function findOut(payee: Payee, refusal?: Maybe<string>) {
    inDoubt.current = payee;
    if (refusal) appStore.showToastWithOpacity(refusal);
    sender.query(
      SERVICE_TYPES.salesman.SALESMAN,
      {},
      {
        onAnswer({ salesman }) {
          if (!salesman) return appStore.showToastWithOpacity(NETWORK_MESSAGE);
          inDoubt.current = null;
          salesmanStore.updateSalesman(salesman);
          if (refusal) return;
          if (salesman.has_pending_withdraw) finish(salesman, payee);
          else appStore.showToastWithOpacity('提现失败，请重试');
        },
      },
    );
  }

  return {
    sender,
    send,
    /** Asks what came of an earlier try. False if that is known. */
    clearUp() {
      if (inDoubt.current) findOut(inDoubt.current);
      return !!inDoubt.current;
    },
  };
}
