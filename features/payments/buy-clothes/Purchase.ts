import { makeObservable, observable } from 'mobx';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_PRODUCT_ORDER } from '@/api/groups/orders';
import { ask } from '@/common/requests/ask';
import { mutate } from '@/common/requests/mutate';
import { Poll } from '@/common/requests/Poll';
import type { Answer, Maybe } from '@/stores/records';
import { PAY_STATUS, type PayStatus } from '../checkout/PAY_STATUS';
import { PAYMENT_METHODS, type PaymentType } from '../kit/PAYMENT_METHODS';
import { getPaymentId, getPreferredPaymentId, isContractPaymentId } from '../kit/paymentIds';
import { sendPayRequest } from '../kit/paymentService';

const POLL_MS = 2000;
const PATIENT_ROUNDS = 30;

export interface Basket {
  itemIds: string[];
  code: Maybe<string>;
  price: Maybe<number>;
  type: PaymentType;
}

export interface PlacedOrder {
  id: string;
  basket: Basket;
}

interface Listener {
  onOrdered(order: PlacedOrder): void;
  onPaid(order: PlacedOrder, answer: Answer<typeof QUERY_PRODUCT_ORDER, 'order'>): void;
  onFailed(): void;
}

/** One request for an order. Its identity tells its late answers from those of the next. */
interface Attempt {
  /** The app started it after a failed one, without a tap of hers. */
  isAutomatic: boolean;
  isInPaymentApp?: boolean;
}

/** Buys tote items: makes the order, has it paid, and asks until the service says that it is. */
export class Purchase {
  state: PayStatus;
  /** The poll has gone on for so long that she may leave. */
  isOverdue = false;
  private attempt: Attempt | null = null;
  private isOpen = true;
  private readonly poll = new Poll();

  constructor(
    private readonly listener: Listener,
    isBought = false,
  ) {
    this.state = isBought ? PAY_STATUS.PAID : PAY_STATUS.UNPAID;
    makeObservable(this, { state: observable, isOverdue: observable });
  }

  get holdsScreen() {
    const isAsking = this.state === PAY_STATUS.QUERYPAYMENTRESULT && !this.isOverdue;
    return isAsking || this.state === PAY_STATUS.PROCESSING;
  }

  pay(basket: Basket) {
    if (this.state === PAY_STATUS.UNPAID) this.buy(basket, { isAutomatic: false });
  }

  /** The payment app may never answer. If it does so later, that still counts. */
  appReturned() {
    if (this.state === PAY_STATUS.PROCESSING && this.attempt?.isInPaymentApp) {
      this.state = PAY_STATUS.UNPAID;
    }
  }

  /** Call it as the screen opens. Returns the function to call as it closes. */
  open() {
    this.isOpen = true;
    return () => {
      this.isOpen = false;
      this.poll.stop();
    };
  }

  private async buy(basket: Basket, attempt: Attempt) {
    this.attempt = attempt;
    this.state = PAY_STATUS.PROCESSING;
    const isLatest = () => this.isOpen && this.attempt === attempt;
    const override = attempt.isAutomatic ? PAYMENT_METHODS.id.WECHAT_NATIVE_PAYMENT_ID : null;
    const methodId = getPaymentId(basket.type, getPreferredPaymentId(), override, basket.price);
    const input = {
      tote_product_ids: basket.itemIds,
      payment_method_id: methodId,
      ...(basket.code ? { promo_code: basket.code } : {}),
    };

    const answer = await mutate(SERVICE_TYPES.totes.MUTATION_MULTI_TOTE_TRANSACTION, {
      input,
    }).then(
      (data) => data.CreateMultiToteTransaction,
      () => null,
    );
    if (!isLatest()) return;
    if (!answer?.order?.id) return this.fail();
    const order = { id: answer.order.id, basket };
    this.listener.onOrdered(order);

    if (isContractPaymentId(methodId)) return this.watch(order, { isContractCharge: true });
    if (!answer.payment?.authorization_details) {
      return this.watch(order, { isLastTry: attempt.isAutomatic });
    }
    attempt.isInPaymentApp = true;
    const outcome = await sendPayRequest(answer);
    if (outcome?.errCode !== 0) return isLatest() ? this.fail() : undefined;
    if (this.isOpen && (this.state as PayStatus) !== PAY_STATUS.PAID) this.watch(order, {});
  }

  private watch(order: PlacedOrder, { isContractCharge = false, isLastTry = false }) {
    // An attempt that she began before this payment was reported goes no further.
    this.attempt = null;
    this.isOverdue = false;
    this.state = PAY_STATUS.QUERYPAYMENTRESULT;

    const goOn = (round: number) => {
      if (round >= PATIENT_ROUNDS) this.isOverdue = true;
      return 'again' as const;
    };
    this.poll.start({
      ask: () => ask(SERVICE_TYPES.orders.QUERY_PRODUCT_ORDER, { id: order.id }),
      waitMs: POLL_MS,
      onFailure: (_message, round) => goOn(round),
      onAnswer: ({ order: answer }, round) => {
        if (answer?.successful) {
          this.state = PAY_STATUS.PAID;
          this.listener.onPaid(order, answer);
          return 'done';
        }
        // What a payment app has reported as paid is never bought again for being slow.
        const isGivenUp = isContractCharge && round === PATIENT_ROUNDS;
        if (!answer || !(answer.payment_failed || isGivenUp)) return goOn(round);
        if (isLastTry) this.fail();
        else this.buy(order.basket, { isAutomatic: true });
        return 'done';
      },
    });
  }

  private fail() {
    this.state = PAY_STATUS.UNPAID;
    this.listener.onFailed();
  }
}
