import { totesChanged } from '@/common/events/facts';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import { usePaymentChoice } from '../checkout/usePaymentChoice';
import { getBalance, updateBalance } from '../kit/accountQueries';
import type { PaymentType } from '../kit/PAYMENT_METHODS';
import type { Purchase } from '../kit/Payment';
import { purchaseOverdraft } from '../kit/paymentService';
import { toastUnpaid } from '../kit/toastUnpaid';
import { usePayment } from '../kit/usePayment';

/** It is paid once the service tells a better balance than the one that she saw. */
function toPurchase(type: PaymentType): Purchase {
  const { currentCustomerStore } = rootStores;
  const owed = currentCustomerStore.balance ?? 0;
  let balance: Maybe<number>;
  return {
    request: () => purchaseOverdraft(type),
    async find() {
      const { me } = (await getBalance()).data;
      balance = me?.credit_account?.balance;
      if (typeof balance !== 'number') throw new Error('The service names no balance.');
      return balance > owed ? { isPaid: true } : null;
    },
    onPaid() {
      updateBalance(balance);
      totesChanged();
    },
  };
}

/** Asks how she pays her debt. Use it in an `observer`. */
export function useRepayment(onRepaid: () => void) {
  const choosePayment = usePaymentChoice();
  const { payment, pay, renew } = usePayment('debt', {
    onPaid() {
      renew();
      onRepaid();
    },
    onUnpaid(ending) {
      // A payment that she broke off needs no word.
      if (ending.reason !== 'unpaid') toastUnpaid(ending);
    },
  });

  return {
    isRepaying: !payment.isFree,
    repay() {
      const price = Math.abs(rootStores.currentCustomerStore.balance ?? 0);
      choosePayment({ price }, (type) => pay(toPurchase(type)));
    },
  };
}
