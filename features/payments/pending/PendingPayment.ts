import { makeObservable, observable } from 'mobx';
import { SERVICE_TYPES } from '@/api';
import { ask } from '@/common/requests/ask';
import { Poll } from '@/common/requests/Poll';
import type { PendingOrder } from '@/stores/orders/OrdersStore';
import type { Maybe } from '@/stores/records';
import { PAY_STATUS, type PayStatus } from '../checkout/PAY_STATUS';
import type { PaymentType } from '../kit/PAYMENT_METHODS';
import { payOrder } from '../kit/paymentService';

interface Listener {
  onPaid(stillOpen: readonly PendingOrder[]): void;
  onFailed(): void;
}

/** Pays an open order, and asks until the service no longer lists it. */
export class PendingPayment {
  state: PayStatus = PAY_STATUS.UNPAID;
  private attempts = 0;
  private isReportedPaid = false;
  private isOpen = true;
  private readonly poll = new Poll();

  constructor(
    private readonly orderId: Maybe<string>,
    private readonly listener: Listener,
  ) {
    makeObservable(this, { state: observable });
  }

  async pay(code: Maybe<string>, type: PaymentType) {
    if (this.state !== PAY_STATUS.UNPAID) return;
    this.state = PAY_STATUS.PROCESSING;
    const attempt = ++this.attempts;
    const outcome = await payOrder(this.orderId, code, type, true);
    if (!this.isOpen || this.isReportedPaid) return;

    if (outcome?.errCode === 0) this.watch();
    else if (attempt === this.attempts) {
      this.state = PAY_STATUS.UNPAID;
      this.listener.onFailed();
    }
  }

  /** The payment app may never answer. If it does so later, that still counts. */
  appReturned() {
    if (this.state === PAY_STATUS.PROCESSING) this.state = PAY_STATUS.UNPAID;
  }

  /** Call it as the screen opens. Returns the function to call as it closes. */
  open() {
    this.isOpen = true;
    return () => {
      this.isOpen = false;
      this.poll.stop();
    };
  }

  private watch() {
    this.isReportedPaid = true;
    this.state = PAY_STATUS.QUERYPAYMENTRESULT;
    this.poll.start({
      ask: () => ask(SERVICE_TYPES.orders.QUERY_ORDERS, { needs_payment: true }),
      firstWaitMs: 500,
      waitMs: 1000,
      onAnswer: ({ orders }) => {
        // An answer without the list proves nothing.
        if (!orders || orders.some(({ id }) => id === this.orderId)) return 'again';
        this.state = PAY_STATUS.PAID;
        this.listener.onPaid(orders);
        return 'done';
      },
    });
  }
}
