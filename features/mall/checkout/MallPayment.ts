import { makeObservable, observable, when } from 'mobx';
import { SERVICE_TYPES } from '@/api';
import { queryInBackground } from '@/common/requests/queryInBackground';
import { toastFirstError } from '@/common/requests/toastFirstError';
import type { PaymentType } from '@/features/payments/kit/PAYMENT_METHODS';
import { Payment, type PayScreen, type Unpaid } from '@/features/payments/kit/Payment';
import { parsePaymentId } from '@/features/payments/kit/paymentIds';
import { toastUnpaid } from '@/features/payments/kit/toastUnpaid';
import type { Maybe } from '@/stores/records';
import { cancelOrder } from '../orders/cancelOrder';
import { type MallOrder, NewMallOrder, type OrderInput, toPurchase } from './mallPurchases';
import type { OrderLine } from './OrderLine';

interface Screen {
  onPaid(orderId: Maybe<string>): void;
  close(): void;
}

/** The order of a checkout or of an order's page, and how she pays or cancels it. */
export class MallPayment implements PayScreen {
  order: MallOrder | null = null;
  paymentMethod: PaymentType = 'wechat_native';
  hasCreatedOrder = false;
  private isOpen = true;
  private own: Payment | null = null;
  private stopListening = () => {};
  private stopWaiting = () => {};

  constructor(private readonly screen: Screen) {
    makeObservable<this, 'own'>(this, { order: observable.ref, own: observable.ref });
  }

  /** Before her first tap it shows whether another checkout is still being ordered. */
  get payment() {
    return this.own ?? Payment.of('mallCheckout');
  }

  /** Returns the function that closes it. */
  open = () => () => {
    this.isOpen = false;
    this.stopListening();
    this.stopWaiting();
  };

  /** After a failure the screen keeps its spinner, and she can go back. */
  load(id: Maybe<string>) {
    this.listenTo(Payment.of(`order ${id}`));
    queryInBackground(SERVICE_TYPES.orders.QUERY_MALL_ORDER, { id }, ({ order }) => {
      this.order = order;
    });
  }

  create(draft: OrderInput, lines: readonly OrderLine[]) {
    const input = { ...draft, payment_method_id: parsePaymentId(this.paymentMethod) };
    const show = (order: MallOrder) => {
      this.order = order;
      this.hasCreatedOrder = true;
      return this.isOpen;
    };
    const payment = Payment.of('mallCheckout');
    this.listenTo(payment);
    payment.pay(new NewMallOrder(input, lines, show), this);
  }

  payAgain() {
    if (this.order) this.payment.pay(toPurchase(this.order, this.paymentMethod), this);
  }

  cancel() {
    cancelOrder(this.order?.id, () => this.isOpen && this.screen.close());
  }

  /** She may be paying at this very moment: then `closeOrder` runs only if that ends unpaid. */
  onTimeUp(closeOrder: () => void) {
    this.stopWaiting();
    this.stopWaiting = when(() => this.payment.isFree, closeOrder);
  }

  onPaid = () => this.screen.onPaid(this.order?.id);

  onUnpaid = (ending: Unpaid) => {
    if (!this.order && ending.reason === 'refused') {
      toastFirstError(ending.errors);
      return this.screen.close();
    }
    toastUnpaid(ending);
    // An order that was found may have an attempt of its own.
    if (this.order) this.listenTo(Payment.of(`order ${this.order.id}`));
  };

  private listenTo(payment: Payment) {
    this.stopListening();
    this.own = payment;
    this.stopListening = payment.listen(this);
  }
}
