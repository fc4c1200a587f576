import { makeObservable, observable } from 'mobx';
import { callSafely, NETWORK_MESSAGE } from '@/api/failures';
import { everLessOften } from '@/common/requests/everLessOften';
import { Poll } from '@/common/requests/Poll';
import { watchSession } from '@/common/requests/watchSession';
import { appState } from '@/platform/device/appState';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import { type PaymentAnswer, sendPayRequest } from './paymentService';

/**
 * - `free`: she can pay.
 * - `requesting`: from her tap until the payment app opens. Also while `hold` runs.
 * - `inApp`: WeChat Pay or Alipay is open.
 * - `checking`: the service is asked whether it was paid.
 * - `paid`: for good.
 */
export type PayState = 'free' | 'requesting' | 'inApp' | 'checking' | 'paid';

/** An order as the service knows it. */
export interface FoundOrder {
  id?: Maybe<string>;
  isPaid: boolean;
  /** The service has given this payment up. */
  hasFailed?: boolean;
  /** Why. */
  message?: Maybe<string>;
}

/** Null: the service knows of none. */
export type Found = FoundOrder | null;

export interface Refusal {
  message?: Maybe<string>;
  error_code?: Maybe<string>;
}

export interface OrderAnswer extends PaymentAnswer {
  order?: Maybe<{ id?: Maybe<string>; successful?: Maybe<boolean> }>;
  /** Some mutations refuse in plain texts. */
  errors?: Maybe<readonly Maybe<string | Refusal>[]>;
  /** Given up, but not by the service: she may be charged yet. */
  isUnclear?: boolean;
}

/** What is paid: each flow writes one. */
export interface Purchase {
  /** Makes the order, or pays the one found. Rejects when its answer got lost. */
  request(order: Found): Promise<Maybe<OrderAnswer>>;
  /** Asks the service what has become of it; with the order's id as soon as that is known. */
  find(id: Maybe<string>): Promise<Found>;
  /** For stores and events. Runs once, with or without a screen. */
  onPaid?(order: FoundOrder): void;
  /** A made order waits in a list of hers, so the next one of this kind is made beside it. */
  isListed?: boolean;
}

/** How an attempt ended without a payment. She can try again. */
export type Unpaid =
  | { reason: 'refused'; errors: readonly Refusal[] }
  /** The service or the payment app says so. */
  | { reason: 'unpaid'; message?: Maybe<string> }
  /** Nobody could say whether it was paid. */
  | { reason: 'unknown'; message: string };

export interface PayScreen {
  onPaid?(order: FoundOrder): void;
  onUnpaid?(ending: Unpaid): void;
}

/** Anything but an order can be bought again once it is paid. */
export type Subject =
  | 'plan'
  | 'planChange'
  | 'debt'
  | 'keptGarments'
  | 'additionalTote'
  | 'toteOrder'
  | 'mallCheckout'
  | `order ${string}`;

/** How long a payment app's answer may take once our app is in front again. */
const ANSWER_GRACE_MS = 500;
/** Before a second request: a payment app that never answered may have been paid all the same. */
const ROUNDS_IN_DOUBT = 3;
const ROUNDS_AFTER_LOST_ANSWER = 5;
const ROUNDS_AFTER_RETURN = 40;
/** From then on she can leave the wait. */
const PATIENT_ROUNDS = 8;

/** What she reads of an order that was found, whose making she never heard of. */
export const IS_MADE = '订单已提交，请核对后继续支付';
const UNKNOWN = '暂时无法确认上次支付的结果，请检查网络后再试';
const OVERDUE = '支付结果确认需要更长时间，完成后会自动更新';

/**
 * One attempt at a time for each thing that is paid, whatever screen began it. The service can't
 * tell two equal requests apart, so before anything is sent again it is asked whether it was paid.
 * A request that broke may even act after that: the last gap, which only the service could close.
 */
export class Payment {
  private static readonly all = new Map<Subject, Payment>();
  private static isSameSession?: () => boolean;

  /** A sign-out forgets them all. */
  static of(subject: Subject): Payment {
    if (!Payment.isSameSession?.()) {
      Payment.all.clear();
      Payment.isSameSession = watchSession();
    }
    const known = Payment.all.get(subject);
    if (known && (known.state !== 'paid' || subject.startsWith('order '))) return known;
    const payment = new Payment(subject);
    Payment.all.set(subject, payment);
    return payment;
  }

  state: PayState = 'free';
  /** A reported payment is still not confirmed. It is followed further, but she can go on. */
  isOverdue = false;
  private order: Found = null;
  private purchase?: Purchase;
  /** The latest attempt: its identity tells its late answers from those of the next. */
  private attempt = {};
  /** How often the service is asked before the next request. */
  private doubts = 0;
  private readonly screens = new Set<PayScreen>();
  private readonly poll = new Poll();
  private readonly isSameSession = watchSession();

  private constructor(private readonly subject: Subject) {
    makeObservable(this, { state: observable, isOverdue: observable });
  }

  get isFree() {
    return this.state === 'free';
  }

  get isPaid() {
    return this.state === 'paid';
  }

  /** From her tap until the payment app opens, and while its payment is being confirmed. */
  get isBusy() {
    return this.state === 'requesting' || this.state === 'checking';
  }

  /** For the life of a screen. Returns what ends it. */
  listen(screen: PayScreen): () => void {
    this.screens.add(screen);
    return () => this.screens.delete(screen);
  }

  /** Nothing unless free. The payment app opens only while this screen listens. */
  pay(purchase: Purchase, screen: PayScreen): void {
    if (!this.isFree) return;
    this.begin('requesting');
    this.purchase = purchase;
    if (this.doubts === 0) this.send(screen);
    else {
      this.ask(this.doubts, (found) => {
        if (found === undefined) this.end({ reason: 'unknown', message: UNKNOWN });
        else this.send(screen);
      });
    }
  }

  /** Keeps it from being paid while something else happens to it: a cancellation, a signature. */
  async hold(task: () => Promise<unknown>): Promise<void> {
    if (!this.isFree) return;
    const attempt = this.begin('requesting');
    await task().catch(() => {});
    if (this.isLatest(attempt) && this.state === 'requesting') this.letHerTryAgain();
  }

  private begin(state: PayState) {
    this.poll.stop();
    this.state = state;
    this.isOverdue = false;
    this.attempt = {};
    return this.attempt;
  }

  private async send(screen: PayScreen) {
    const { attempt, purchase, order } = this;
    let answer: Maybe<OrderAnswer>;
    try {
      answer = await purchase?.request(order);
    } catch (failure) {
      if (this.isLatest(attempt)) this.lookForOrder(String(failure));
      return;
    }
    if (!this.isLatest(attempt)) return;

    if (answer?.errors?.length && !answer.order?.successful) {
      const errors = answer.errors.map((error) =>
        typeof error === 'string' ? { message: error } : (error ?? {}),
      );
      if (answer.isUnclear) this.doubts = 1;
      return this.end({ reason: 'refused', errors });
    }
    if (!answer?.order) return this.lookForOrder(NETWORK_MESSAGE);
    if (answer.order.id) this.remember({ id: answer.order.id, isPaid: false });
    // Nothing was due, or her contract is being charged.
    if (answer.order.successful || !answer.payment?.authorization_details) this.follow();
    // She has left meanwhile: the order waits where unpaid orders wait.
    else if (this.screens.has(screen)) this.openApp(answer);
    else this.state = 'free';
  }

  /** The answer got lost, which is no refusal: the order may have been made, and even charged. */
  private lookForOrder(message: string) {
    this.state = 'checking';
    this.doubts = ROUNDS_IN_DOUBT;
    this.ask(ROUNDS_AFTER_LOST_ANSWER, (found) =>
      this.end(
        found ? { reason: 'unpaid', message: found.message } : { reason: 'unknown', message },
      ),
    );
  }

  private async openApp(answer: PaymentAnswer) {
    const { attempt } = this;
    this.state = 'inApp';
    this.doubts = ROUNDS_IN_DOUBT;
    const stopListening = appState.listen((status) => {
      if (status === 'active') setTimeout(() => this.returned(attempt), ANSWER_GRACE_MS);
    });
    const outcome = await sendPayRequest(answer);
    stopListening();

    if (!this.isSameSession() || this.isPaid) return;
    if (outcome?.errCode === 0) this.follow();
    else if (outcome?.isUnclear) this.returned(attempt);
    // The failure of an earlier try says nothing about the one that runs now.
    else if (this.attempt === attempt) {
      this.doubts = 1;
      this.end({ reason: 'unpaid', message: outcome?.error });
    }
  }

  /** She is back without the payment app's answer. A late one still counts. */
  private returned(attempt: object) {
    if (!this.isLatest(attempt) || this.state !== 'inApp') return;
    this.letHerTryAgain();
  }

  private letHerTryAgain() {
    this.state = 'free';
    if (this.doubts === ROUNDS_IN_DOUBT) this.ask(ROUNDS_AFTER_RETURN, () => {});
  }

  /** Reported as paid, or charged by contract: followed to its end, with or without a screen. */
  private follow() {
    this.begin('checking');
    this.ask(undefined, (found) => this.end({ reason: 'unpaid', message: found?.message }));
  }

  /**
   * Asks ever less often until the service says that it is paid. `onUnpaid` hears that it has
   * failed, or after the last round what was found last: undefined if no question was answered.
   */
  private ask(limit: number | undefined, onUnpaid: (found?: Found) => void) {
    const { purchase } = this;
    if (!purchase) return;
    let last: Found | undefined;
    const goOn = (round: number) => {
      if (round === PATIENT_ROUNDS && this.state === 'checking') this.letHerGoOn();
      return 'again' as const;
    };
    this.poll.start({
      ask: () => purchase.find(this.order?.id),
      waitMs: everLessOften,
      limit,
      onFailure: (_message, round) => goOn(round),
      onAnswer: (found, round) => {
        last = found;
        if (found) this.remember(found);
        if (found?.isPaid) this.finish(found);
        else if (found?.hasFailed) onUnpaid(found);
        else return goOn(round);
        return 'done';
      },
      onLimit: () => onUnpaid(last),
    });
  }

  /** Whatever screen shows the order from now on shares this attempt. */
  private remember(order: FoundOrder) {
    this.order = order;
    if (!order.id) return;
    Payment.all.set(`order ${order.id}`, this);
    if (this.purchase?.isListed) Payment.all.delete(this.subject);
  }

  private letHerGoOn() {
    this.isOverdue = true;
    if (this.screens.size) rootStores.appStore.showToast(OVERDUE);
  }

  private finish(order: FoundOrder) {
    this.begin('paid');
    callSafely(() => this.purchase?.onPaid?.(order));
    for (const screen of [...this.screens]) callSafely(() => screen.onPaid?.(order));
  }

  private end(ending: Unpaid) {
    this.begin('free');
    for (const screen of [...this.screens]) callSafely(() => screen.onUnpaid?.(ending));
  }

  private isLatest(attempt: object) {
    return this.attempt === attempt && this.isSameSession();
  }
}
