import { observable } from 'mobx';
import { callSafely } from '@/api/failures';
import { rootStores } from '@/stores';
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

/** All that she is paying, whatever screen began it, and the screens that hear how it ends. */
export class Payments {
  /** The latest first. */
  private readonly all = observable.array<Payment>([], { deep: false });
  private readonly held = observable.set<string>();
  private readonly screens = new Set<PayScreen>();

  /** Observable. Of whatever concerns one of these. */
  stateOf(keys: readonly string[]): PayState {
    if (keys.some((key) => this.held.has(key))) return 'requesting';
    return this.about(keys).find(({ state }) => state !== 'free')?.state ?? 'free';
  }

  /** For the life of a screen. Returns what ends it. */
  listen(screen: PayScreen): () => void {
    this.screens.add(screen);
    return () => this.screens.delete(screen);
  }

  /** Nothing unless free. The payment app opens only while this screen listens. */
  pay<What>(flow: Flow<What>, wish: Wish<What>, screen: PayScreen): void {
    if (this.stateOf(wish.keys) !== 'free') return;
    const elders = this.about(wish.keys);
    // As a start of the app would find it.
    const attempt = JSON.parse(JSON.stringify({ ...wish, flow: flow.name, startedAt: Date.now() }));
    this.add(new Payment(this, flow as Flow, attempt)).start(screen, elders);
  }

  /** Does something to an order that mustn't be paid meanwhile, unless it has been paid already. */
  async hold(keys: readonly string[], task: () => Promise<unknown>): Promise<void> {
    if (this.stateOf(keys) !== 'free') return;
    for (const key of keys) this.held.add(key);
    const outcome = await Payment.settle(this.about(keys), () => false);
    if (outcome === 'unknown') rootStores.appStore.showToast(UNKNOWN);
    if (outcome === 'unpaid') await task().catch(() => {});
    for (const key of keys) this.held.delete(key);
  }

  /** At a start of the app. */
  resume(flow: Flow, attempt: PaymentAttempt): void {
    this.add(new Payment(this, flow, attempt)).resume();
  }

  about(keys: readonly string[]): Payment[] {
    return this.all.filter(
      (payment) => !payment.isOver && keys.some((key) => payment.keys.includes(key)),
    );
  }

  has = (payment: Payment) => this.all.includes(payment);

  isOpen = (screen: PayScreen) => this.screens.has(screen);

  /** Every screen that offers just these hears of it. The text is for wherever else she is. */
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
    return isTold;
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

  save(): void {
    const hers = this.all.filter((payment) => payment.isSameSession());
    rootStores.paymentsStore.attempts = hers.map(({ attempt }) => attempt);
  }
}

export const payments = new Payments();
