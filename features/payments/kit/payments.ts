import union from 'lodash/union';
import { observable } from 'mobx';
import { callSafely } from '@/api/failures';
import { watchSession } from '@/common/requests/watchSession';
import { requireSignIn } from '@/common/requireSignIn';
import { rootStores } from '@/stores';
import { session } from '@/stores/customer/session';
import type { Flow, Found, PaymentAttempt, Wish } from './Flow';
import { Payment, type PayState, UNKNOWN } from './Payment';
import { refreshPrices } from './PricePreview';
import type { Unpaid } from './Unpaid';

export interface PayScreen {
  /** What it offers to pay. */
  keys(): readonly string[];
  /** Both return whether she has been told. `success` names what was paid. */
  onPaid(news: Found, attempt: PaymentAttempt, success: string): boolean;
  onUnpaid(ending: Unpaid, attempt: PaymentAttempt): boolean;
}

/** As a start of the app would find it. */
const toAttempt = (flow: { name: string }, wish: Partial<Wish>): PaymentAttempt =>
  JSON.parse(
    JSON.stringify({
      ...wish,
      flow: flow.name,
      startedAt: Date.now(),
      customerId: session.customerId,
    }),
  );

/** All that she is paying, whatever screen began it, and the screens that hear how it ends. */
export class Payments {
  /** The latest first. */
  private readonly all = observable.array<Payment>([], { deep: false });
  /** Each as long as whoever has asked for it stands before the screen. */
  private readonly held = observable.map<string, () => boolean>({}, { deep: false });
  private readonly screens = new Set<PayScreen>();

  /** Observable. Of whatever concerns one of these. */
  stateOf(keys: readonly string[]): PayState {
    if (this.isHeld(keys)) return 'requesting';
    return this.about(keys).find(({ state }) => state !== 'free')?.state ?? 'free';
  }

  /** For the life of a screen. Returns what ends it. */
  listen(screen: PayScreen): () => void {
    this.screens.add(screen);
    return () => this.screens.delete(screen);
  }

  /**
   * The payment app opens only while this screen listens. What an earlier run has left is known once she
   * is named: see `resumePayments`.
   */
  pay<What>(flow: Flow<What>, wish: Wish<What>, screen: PayScreen): void {
    if (!requireSignIn() || !this.isFree(wish.keys)) return;
    const attempt = toAttempt(flow, wish);
    // Its order may have been tried from a page that knows nothing else of it.
    const isElder = (other: Payment) => other.isPaidBy(flow as Flow, attempt);
    const elders = union(this.about(wish.keys), this.all.filter(isElder));
    this.add(new Payment(this, flow as Flow, attempt)).start(screen, elders);
  }

  /** The order that an earlier try has left, and that this would pay. */
  findOrder<What>(flow: Flow<What>, wish: Partial<Wish<What>>): PaymentAttempt['order'] {
    const attempt = toAttempt(flow, wish);
    return this.all.find((elder) => elder.isPaidBy(flow as Flow, attempt))?.attempt.order;
  }

  /**
   * Does something to an order that mustn't be paid meanwhile, unless it has been paid already. Only the
   * task's own end or that of her session lets go of it: give it a `Sender` with `isDone`.
   */
  async hold(keys: readonly string[], task: () => Promise<unknown>): Promise<void> {
    if (!this.isFree(keys)) return;
    const isSameSession = watchSession();
    for (const key of keys) this.held.set(key, isSameSession);
    const outcome = await Payment.settle(this.about(keys), () => false);
    if (!isSameSession()) return;
    if (outcome === 'unknown') rootStores.appStore.showToast(UNKNOWN);
    if (outcome === 'unpaid') await task().catch(() => {});
    for (const key of keys) {
      if (this.held.get(key) === isSameSession) this.held.delete(key);
    }
  }

  /** Observable. Whether `hold` has one of these. */
  isHeld(keys: readonly string[]): boolean {
    return keys.some((key) => this.held.get(key)?.());
  }

  /** She hears of a payment. What is held was her own tap, and shows on its button. */
  private isFree(keys: readonly string[]): boolean {
    const isFree = this.stateOf(keys) === 'free';
    if (!isFree && !this.isHeld(keys)) rootStores.appStore.showToast('正在支付中，请稍候');
    return isFree;
  }

  /** At a start of the app, or when she has signed in again: where she was, it may be known still. */
  resume(flow: Flow, attempt: PaymentAttempt): void {
    const known = this.all.find(
      (other) => other.attempt.startedAt === attempt.startedAt && other.isSameSession(),
    );
    (known ?? this.add(new Payment(this, flow, attempt))).resume();
  }

  about(keys: readonly string[]): Payment[] {
    return this.all.filter(
      (payment) => !payment.isOver && keys.some((key) => payment.keys.includes(key)),
    );
  }

  has = (payment: Payment) => this.all.includes(payment);

  isOpen = (screen: PayScreen) => this.screens.has(screen);

  /**
   * Every screen that offers just these hears of it. The text is for wherever else she is. Returns whether
   * she has read of it.
   */
  tell(keys: readonly string[], say: (screen: PayScreen) => boolean, text?: string): boolean {
    let isTold = false;
    for (const screen of [...this.screens]) {
      if (!screen.keys().every((key) => keys.includes(key))) continue;
      callSafely(() => {
        isTold = say(screen) || isTold;
      });
    }
    if (text && !isTold) rootStores.appStore.showToast(text);
    refreshPrices();
    return isTold || !!text;
  }

  private add(payment: Payment): Payment {
    this.all.replace([payment, ...this.all.filter((other) => other.isSameSession())]);
    this.save();
    return payment;
  }

  remove(payment: Payment): void {
    this.all.remove(payment);
    this.save();
  }

  /** What isn't hers waits for whoever began it. */
  save(): void {
    const { paymentsStore } = rootStores;
    const { customerId } = session;
    if (!customerId) return;
    const hers = this.all.filter((payment) => payment.isSameSession());
    const others = paymentsStore.attempts.filter((attempt) => attempt.customerId !== customerId);
    paymentsStore.attempts = [...hers.map(({ attempt }) => attempt), ...others];
  }
}

export const payments = new Payments();
