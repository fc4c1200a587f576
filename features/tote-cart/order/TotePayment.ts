import { makeObservable, observable } from 'mobx';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_PLACE_ORDER } from '@/api/groups/orders';
import { ask } from '@/common/requests/ask';
import { Poll } from '@/common/requests/Poll';
import { Sender } from '@/common/requests/Sender';
import { watchSession } from '@/common/requests/watchSession';
import type { PaymentType } from '@/features/payments/kit/PAYMENT_METHODS';
import { parsePaymentId } from '@/features/payments/kit/paymentIds';
import { type PaymentOutcome, payOrder, sendRequest } from '@/features/payments/kit/paymentService';
import { rootStores } from '@/stores';
import type { Answer, Maybe, Member } from '@/stores/records';
import { refreshToteCart } from '../cart/loadCart';
import type { PayStatus } from '../kit/order/OrderConfirmBar';
import type { OrderDraft } from './OrderDraft';
import type { OrderError } from './orderErrors';

export type PlacedTote = Member<Answer<typeof QUERY_PLACE_ORDER, 'order'>, 'tote'>;

export const USED_TELEPHONE = 'error_used_telephone';

interface OrderOutcomes {
  /** Also after the screen has closed. */
  onPlaced(tote: Maybe<PlacedTote>): void;
  onRefused(errors: readonly OrderError[]): void;
  onCancelled(): void;
}

/** Takes a draft through checkout, payment and poll, or cancels its pending order. */
export class TotePayment {
  payStatus: PayStatus = 'BEFORE_PAY';
  paymentMethod: PaymentType = 'wechat_native';
  isOpen = true;
  private hasCheckedOut = false;
  private unansweredPayments = 0;
  private readonly checkingOut = new Sender();
  private readonly cancelling = new Sender();
  private readonly poll = new Poll();

  constructor(
    private readonly draft: OrderDraft,
    private readonly outcomes: OrderOutcomes,
  ) {
    makeObservable(this, { payStatus: observable });
  }

  /** From here on nothing cancels the order. */
  get isPaid() {
    return this.payStatus === 'PAYING' || this.payStatus === 'QUERYING_PAY_RESULT';
  }

  /** While one is unanswered, it only shows the button busy again. */
  checkout(): void {
    if (this.isPaid) return;
    this.payStatus = 'CHECKING_PAY';
    const input = {
      shipping_address: this.draft.addressInput,
      payment_method_id: parsePaymentId(this.paymentMethod),
      subscription_type_express_type_id: this.draft.currentExpress?.id,
    };
    this.checkingOut.mutate(
      SERVICE_TYPES.totes.MUTATION_TOTE_CART_CHECKOUT,
      { input },
      {
        mayCharge: true,
        onAnswer: ({ ToteCartCheckoutV2: answer }) => {
          this.hasCheckedOut = true;
          if (answer?.order) {
            this.draft.doubtPreview();
            refreshToteCart();
            // If she has left, the order waits behind "下单衣箱".
            if (this.isOpen) this.awaitPayment(sendRequest(answer), answer.order.id);
          } else if (answer?.success) this.outcomes.onPlaced(answer.tote);
          else if (this.isOpen) this.refuse(answer?.errors ?? []);
        },
        onFailure: () => {
          // The order may exist all the same.
          this.draft.doubtPreview();
          this.payStatus = 'BEFORE_PAY';
        },
      },
    );
  }

  payPendingOrder(): void {
    if (this.isPaid) return;
    const id = this.draft.preview?.id;
    this.awaitPayment(payOrder(id, null, this.paymentMethod, false), id);
  }

  /** A refusal shows nothing: the order stays on the screen, with its button. */
  cancel(): void {
    if (this.isPaid) return;
    this.cancelling.mutate(
      SERVICE_TYPES.toteCart.MUTATION_CANCEL_ORDER,
      { input: { order_id: this.draft.preview?.id } },
      {
        onAnswer: ({ CancelOrder: answer }) => {
          if (!answer?.success) return;
          refreshToteCart();
          if (this.isOpen) this.outcomes.onCancelled();
        },
      },
    );
  }

  /** She may be paying at this very moment. */
  onTimeUp(): void {
    if (this.unansweredPayments === 0) this.cancel();
  }

  /** She may come back from the payment app without its answer. A late one still counts. */
  onAppReturn(): void {
    if (this.payStatus !== 'CHECKING_PAY') return;
    this.payStatus = 'BEFORE_PAY';
    if (this.hasCheckedOut) this.draft.makePreview();
  }

  close(): void {
    this.isOpen = false;
    this.poll.stop();
  }

  private refuse(errors: readonly OrderError[]) {
    // With a telephone that another account uses, she can't order at all.
    if (errors[0]?.error_code !== USED_TELEPHONE) this.payStatus = 'BEFORE_PAY';
    this.outcomes.onRefused(errors);
  }

  private async awaitPayment(payment: Promise<PaymentOutcome<unknown>>, id: Maybe<string>) {
    const isSameSession = watchSession();
    this.unansweredPayments += 1;
    const outcome = await payment;
    this.unansweredPayments -= 1;
    if (!this.isOpen || !isSameSession() || this.isPaid) return;
    if (outcome?.errCode === 0) return this.awaitTote(id);

    rootStores.appStore.showToast('支付失败', 'error');
    this.payStatus = 'BEFORE_PAY';
    this.draft.makePreview();
  }

  /** She has paid, so neither a limit nor a failed request ends this. */
  private awaitTote(id: Maybe<string>) {
    this.payStatus = 'PAYING';
    this.poll.start({
      firstWaitMs: 500,
      waitMs: 1000,
      ask: () => {
        this.payStatus = 'QUERYING_PAY_RESULT';
        return ask(SERVICE_TYPES.orders.QUERY_PLACE_ORDER, { id });
      },
      onAnswer: ({ order }) => {
        if (!order?.successful || !order.tote) return 'again';
        this.outcomes.onPlaced(order.tote);
        return 'done';
      },
    });
  }
}
