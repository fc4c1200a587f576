import { makeObservable, observable, reaction } from 'mobx';
import {
  Payment,
  type PayScreen,
  type Subject,
  type Unpaid,
} from '@/features/payments/kit/Payment';
import { rootStores } from '@/stores';
import { PayMethod } from './PayMethod';
import { type Pending, showPendingSuccess } from './parts/PendingSuccess';

const SUCCESS_MS = 800;

/**
 * What the plan screens share in paying: the app is covered while the service confirms it, and once
 * the success has played she is led on.
 */
export abstract class PayingScreen implements PayScreen {
  /** In the order of their opening. */
  private static readonly all = new Set<PayingScreen>();

  payment: Payment;
  protected readonly method = new PayMethod();
  private pending: Pending | null = null;
  private stop = () => {};

  constructor(private readonly subject: Subject) {
    this.payment = Payment.of(subject);
    makeObservable(this, { payment: observable.ref });
  }

  protected abstract leadOn(): void;

  protected get isWaiting(): boolean {
    return this.payment.state === 'checking' && !this.payment.isOverdue;
  }

  protected get isOpen() {
    return PayingScreen.all.has(this);
  }

  /** A link can open a plan screen above another: only the upper one acts. */
  private get isUppermost() {
    return [...PayingScreen.all].filter(({ subject }) => subject === this.subject).at(-1) === this;
  }

  /** For the life of the screen. Returns what ends it. */
  open(): () => void {
    PayingScreen.all.add(this);
    this.follow();
    return () => {
      PayingScreen.all.delete(this);
      this.stop();
    };
  }

  onPaid(): void {
    if (!this.isUppermost) {
      // What was paid above can be paid again here.
      this.stop();
      this.payment = Payment.of(this.subject);
      this.follow();
      return;
    }
    this.pending?.playSuccess();
    setTimeout(() => {
      this.pending?.hide();
      if (this.isOpen) this.leadOn();
    }, SUCCESS_MS);
  }

  onUnpaid(ending: Unpaid): void {
    const { message } = ending.reason === 'refused' ? (ending.errors[0] ?? {}) : ending;
    // A payment that she broke off brings no text.
    if (message && this.isUppermost) rootStores.appStore.showToast(message, 'error');
  }

  private follow() {
    const stopListening = this.payment.listen(this);
    const stopWatching = reaction(
      () => this.isWaiting || this.payment.isPaid,
      (isCovered) => {
        if (!isCovered) this.pending?.hide();
        else if (this.isUppermost) this.pending = showPendingSuccess();
      },
      { fireImmediately: true },
    );
    this.stop = () => {
      stopListening();
      stopWatching();
      this.pending?.hide();
    };
  }
}
