import type { VariablesOf } from 'gql.tada';
import { makeObservable, observable } from 'mobx';
import { DeviceEventEmitter } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { MUTATION_CREATE_MALL_ORDER } from '@/api/groups/mall';
import type { QUERY_MALL_ORDER } from '@/api/groups/orders';
import { ask } from '@/common/requests/ask';
import { Poll } from '@/common/requests/Poll';
import { queryInBackground } from '@/common/requests/queryInBackground';
import { Sender } from '@/common/requests/Sender';
import { toastFirstError } from '@/common/requests/toastFirstError';
import { watchSession } from '@/common/requests/watchSession';
import type { PaymentType } from '@/features/payments/kit/PAYMENT_METHODS';
import { parsePaymentId } from '@/features/payments/kit/paymentIds';
import { type PaymentOutcome, payOrder, sendRequest } from '@/features/payments/kit/paymentService';
import type { PayStatus } from '@/features/tote-cart/kit/order/OrderConfirmBar';
import { appState } from '@/platform/device/appState';
import { rootStores } from '@/stores';
import type { Answer, Maybe } from '@/stores/records';
import { MALL_EVENTS } from '../MALL_EVENTS';

export type MallOrder = Answer<typeof QUERY_MALL_ORDER, 'order'>;
export type OrderInput = VariablesOf<typeof MUTATION_CREATE_MALL_ORDER>['input'];

/** How long a payment app's answer may take once the app is in front again. */
const ANSWER_GRACE_MS = 500;

interface Screen {
  onPaid(orderId: Maybe<string>): void;
  goBack(): void;
}

/** Creates or loads an order, and takes it through payment and poll, or cancels it. */
export class MallPayment {
  payStatus: PayStatus = 'BEFORE_PAY';
  order: MallOrder | null = null;
  paymentMethod: PaymentType = 'wechat_native';
  hasCreatedOrder = false;
  private isOpen = true;
  /** The payment that runs: until its result comes, or she is back without one. */
  private running: Promise<unknown> | null = null;
  /** Closes the order whose time is up. Set while a running payment puts that off. */
  private closeOrder?: () => void;
  private returnTimer?: ReturnType<typeof setTimeout>;
  private readonly creating = new Sender();
  private readonly cancelling = new Sender();
  private readonly poll = new Poll();

  constructor(private readonly screen: Screen) {
    makeObservable(this, { payStatus: observable, order: observable.ref });
  }

  /** From here on nothing pays again or cancels. */
  get isPaid() {
    return this.payStatus === 'PAYING' || this.payStatus === 'QUERYING_PAY_RESULT';
  }

  get canPay() {
    return this.isOpen && !this.isPaid && !this.running;
  }

  /** Returns the function that closes it. */
  open = () => {
    this.isOpen = true;
    const stopListening = appState.listen((status) => {
      clearTimeout(this.returnTimer);
      if (status === 'active') this.returnTimer = setTimeout(this.onReturn, ANSWER_GRACE_MS);
    });
    return () => {
      this.isOpen = false;
      stopListening();
      clearTimeout(this.returnTimer);
      this.poll.stop();
    };
  };

  /** After a failure the screen keeps its spinner, and she can go back. */
  load(id: Maybe<string>) {
    queryInBackground(SERVICE_TYPES.orders.QUERY_MALL_ORDER, { id }, ({ order }) => {
      this.order = order;
    });
  }

  /** While one request is unanswered, it only shows the button busy again. */
  create(draft: OrderInput) {
    // The first answer may have come while she chose how to pay.
    if (this.order) return this.payAgain();
    this.payStatus = 'CHECKING_PAY';
    const input = { ...draft, payment_method_id: parsePaymentId(this.paymentMethod) };
    this.creating.mutate(
      SERVICE_TYPES.mall.MUTATION_CREATE_MALL_ORDER,
      { input },
      {
        mayCharge: true,
        onAnswer: ({ CreateMallOrder: answer }) => {
          if (answer?.errors?.length) {
            toastFirstError(answer.errors);
            DeviceEventEmitter.emit(MALL_EVENTS.orderRefused, {
              code: answer.errors[0]?.error_code,
            });
            return this.leave();
          }
          this.order = answer?.order ?? null;
          this.hasCreatedOrder = !!this.order;
          DeviceEventEmitter.emit(MALL_EVENTS.orderCreated);
          // If she has left, the order waits in her list.
          if (!this.isOpen) return;
          if (this.order) this.follow(sendRequest(answer));
          else this.fail();
        },
        // The free button tells her that she may try again.
        onFailure: () => {
          this.payStatus = 'BEFORE_PAY';
        },
      },
    );
  }

  payAgain() {
    if (!this.order || !this.canPay) return;
    this.follow(
      payOrder(this.order.id, this.order.promo_code?.code ?? null, this.paymentMethod, true),
    );
  }

  /** A refusal shows nothing: the order stays on the screen, with its buttons. */
  cancel() {
    if (this.isPaid) return;
    const input = { order_id: this.order?.id };
    this.cancelling.mutate(
      SERVICE_TYPES.toteCart.MUTATION_CANCEL_ORDER,
      { input },
      {
        onAnswer: ({ CancelOrder: answer }) => {
          if (!answer?.success) return;
          this.leave();
          DeviceEventEmitter.emit(MALL_EVENTS.orderCancelled);
        },
      },
    );
  }

  /** She may be paying at this very moment: then `closeOrder` runs only if that ends unpaid. */
  onTimeUp(closeOrder: () => void) {
    if (this.isPaid) return;
    if (this.running) this.closeOrder = closeOrder;
    else closeOrder();
  }

  /** She is back from the payment app without its answer. A late one still counts. */
  private onReturn = () => {
    if (this.payStatus === 'CHECKING_PAY') {
      if (this.hasCreatedOrder) this.fail();
      else this.payStatus = 'BEFORE_PAY';
    }
    if (this.running) this.endUnpaid();
  };

  private async follow(payment: Promise<PaymentOutcome<unknown>>) {
    const isSameSession = watchSession();
    clearTimeout(this.returnTimer);
    this.running = payment;
    const outcome = await payment;
    if (!this.isOpen || !isSameSession() || this.isPaid) return;
    if (outcome?.errCode === 0) return this.awaitPaidOrder();
    // The failure of an earlier try says nothing about the one that runs now.
    if (this.running && this.running !== payment) return;
    this.fail();
    this.endUnpaid();
  }

  private fail() {
    rootStores.appStore.showToast('支付失败', 'error');
    this.payStatus = 'BEFORE_PAY';
  }

  private endUnpaid() {
    const { closeOrder } = this;
    this.running = null;
    this.closeOrder = undefined;
    closeOrder?.();
  }

  /** She has paid, so neither a limit nor a failed request ends this. */
  private awaitPaidOrder() {
    const id = this.order?.id;
    this.running = null;
    this.payStatus = 'PAYING';
    this.poll.start({
      firstWaitMs: 500,
      waitMs: 1000,
      ask: () => {
        this.payStatus = 'QUERYING_PAY_RESULT';
        return ask(SERVICE_TYPES.orders.QUERY_MALL_ORDER, { id });
      },
      onAnswer: ({ order }) => {
        if (!order?.successful) return 'again';
        this.screen.onPaid(id);
        return 'done';
      },
    });
  }

  private leave() {
    if (this.isOpen) this.screen.goBack();
  }
}
