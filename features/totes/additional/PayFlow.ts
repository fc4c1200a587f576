import { makeObservable, observable } from 'mobx';
import { Poll } from '@/common/requests/Poll';
import { watchSession } from '@/common/requests/watchSession';
import type { Maybe } from '@/stores/records';

type PayStatus = 'UNPAID' | 'PROCESSING' | 'QUERYPAYMENTRESULT' | 'PAID';

export interface PayOutcome {
  status: 'PAID' | 'UNPAID';
  /** Why not, where the service said so. */
  message?: Maybe<string>;
}

interface Checkout {
  order?: Maybe<{ id: Maybe<string>; successful?: Maybe<boolean> }>;
  payment?: Maybe<{ gateway?: Maybe<string>; authorization_details?: Maybe<string> }>;
  errors?: Maybe<readonly { message: Maybe<string> }[]>;
}

interface OrderState {
  successful?: Maybe<boolean>;
  payment_failed?: Maybe<boolean>;
  payment_error_message?: Maybe<string>;
}

export interface PaySteps {
  checkOut(paymentMethodId: number): Promise<Maybe<Checkout>>;
  openPaymentApp(checkout: Checkout): Promise<Maybe<{ errCode?: number }>>;
  askOrder(id: Maybe<string>): Promise<Maybe<OrderState>>;
  /** Hears of each attempt's end, also after the screen has closed, but of none after a paid one. */
  onOutcome(outcome: PayOutcome): void;
}

const MOST_ORDER_QUERIES = 30;
const PAID = { status: 'PAID' } as const;
const UNPAID = { status: 'UNPAID' } as const;

/** Checks out, has her pay, and asks the order until it is paid. */
export class PayFlow {
  payState: PayStatus = 'UNPAID';
  isBlocking = false;

  /** The payment app called it paid and the service hasn't yet: another checkout would charge twice. */
  private unconfirmed?: Checkout['order'];
  /** The payment app has not answered for it, though she may have paid there. */
  private unanswered?: Checkout['order'];

  constructor(private readonly steps: PaySteps) {
    makeObservable(this, { payState: observable, isBlocking: observable });
  }

  /** One attempt. Nothing while another runs, or once it is paid. */
  async pay(paymentMethodId: number) {
    if (this.payState !== 'UNPAID') return;
    const isSameSession = watchSession();
    this.payState = 'PROCESSING';
    this.isBlocking = true;
    const outcome = await this.checkOutOrderAndPay(paymentMethodId).catch(() => UNPAID);
    this.isBlocking = false;
    if (this.moveTo(outcome.status) && isSameSession()) this.steps.onOutcome(outcome);
  }

  /** A payment app may never answer, so she may start again. The attempt goes on all the same. */
  onAppReturn() {
    if (this.payState !== 'PROCESSING') return;
    this.payState = 'UNPAID';
    this.isBlocking = false;
  }

  /** Paid is final, whatever an abandoned attempt brings later. */
  private moveTo(status: PayStatus): boolean {
    if (this.payState === 'PAID') return false;
    this.payState = status;
    return true;
  }

  private async checkOutOrderAndPay(paymentMethodId: number): Promise<PayOutcome> {
    if (this.unconfirmed) return this.queryPayResult(this.unconfirmed);
    if (this.unanswered && (await this.steps.askOrder(this.unanswered.id))?.successful) return PAID;

    const checkout = await this.steps.checkOut(paymentMethodId);
    const { order, errors, payment } = checkout ?? {};
    if (order?.successful) return PAID;
    if (errors?.[0]) return { ...UNPAID, message: errors[0].message };
    if (!order || !payment?.authorization_details) return UNPAID;

    this.unanswered = order;
    const answer = await this.steps.openPaymentApp({ payment });
    if (this.unanswered === order) this.unanswered = null;
    return answer?.errCode === 0 ? this.queryPayResult(order) : UNPAID;
  }

  private queryPayResult(order: NonNullable<Checkout['order']>): Promise<PayOutcome> {
    this.moveTo('QUERYPAYMENTRESULT');
    this.unconfirmed = order;
    return new Promise((resolve) => {
      const end = (outcome: PayOutcome) => {
        resolve(outcome);
        return 'done' as const;
      };
      new Poll().start({
        ask: () => this.steps.askOrder(order.id),
        onAnswer: (state) => {
          if (state?.successful) return end(PAID);
          if (!state?.payment_failed) return 'again';
          this.unconfirmed = null;
          return end({ ...UNPAID, message: state.payment_error_message });
        },
        onFailure: () => end(UNPAID),
        onLimit: () => end(UNPAID),
        waitMs: 0,
        limit: MOST_ORDER_QUERIES,
      });
    });
  }
}
