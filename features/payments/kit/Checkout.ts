import { makeObservable, observable } from 'mobx';
import { rootStores } from '@/stores';
import type { Flow, Found, PaymentAttempt, Wish } from './Flow';
import { PAYMENT_METHODS, type PaymentType } from './PAYMENT_METHODS';
import { IS_MADE, type PayState, REPRICED } from './Payment';
import { showPaymentTypePanel } from './PaymentTypePanel';
import { type PayScreen, payments } from './payments';
import { toastUnpaid } from './toastUnpaid';
import type { Unpaid } from './Unpaid';

export interface CheckoutPage {
  /** What it offers to pay. */
  getKeys(): readonly string[];
  /** Nothing that she has opened covers it. */
  isInFront(): boolean;
  /** She can buy the same again. */
  isRepeatable?: boolean;
  /** Also while it is covered. */
  onPaid?(news: Found, attempt: PaymentAttempt, success: string): void;
  /** Only while she sees the page. In place of a toast. */
  onUnpaid?(ending: Unpaid, attempt: PaymentAttempt): void;
}

interface Choice {
  alipayFirst?: boolean;
  /** She holds a password-free contract. */
  isContract?: boolean;
}

/** The paying side of one page: asks how she pays, and hears how that ends. */
export class Checkout implements PayScreen {
  /** What she was charged, once she has paid all that the page offers. */
  paidPrice: number | null = null;
  /** For what she pays now. */
  private choice: Choice = {};

  constructor(
    private readonly getPage: () => CheckoutPage,
    /** How she pays: what she chose last. */
    private type: PaymentType = PAYMENT_METHODS.type.DEFAULT_PAYMENT_NATIVE,
  ) {
    makeObservable(this, { paidPrice: observable });
  }

  /** Observable. */
  get state(): PayState | 'paid' {
    return this.paidPrice !== null ? 'paid' : payments.stateOf(this.keys());
  }

  get isFree(): boolean {
    return this.state === 'free';
  }

  keys = () => this.getPage().getKeys();

  /** For the life of the page. Returns what ends it. */
  open = (): (() => void) => payments.listen(this);

  /** Asks how she wants to pay, unless nothing is due. Nothing happens until the price is known. */
  pay<What>(
    flow: Flow<What>,
    wish: Pick<Wish<What>, 'what' | 'order'>,
    getPrice: () => number | null,
    choice: Choice = {},
  ): void {
    const price = getPrice();
    if (price === null || !this.isFree) return;
    this.choice = choice;
    const keys = this.keys();
    const pay = (type: PaymentType, confirmed: number) =>
      payments.pay(flow, { ...wish, keys, type, price: confirmed }, this);
    if (price > 0) this.choose(getPrice, pay);
    else pay(this.type, price);
  }

  /** Without asking. */
  start<What>(flow: Flow<What>, wish: Pick<Wish<What>, 'what' | 'order'>, price: number): void {
    payments.pay(flow, { ...wish, keys: this.keys(), type: this.type, price }, this);
  }

  onPaid(news: Found, attempt: PaymentAttempt, success: string): boolean {
    const { isInFront, isRepeatable, onPaid } = this.getPage();
    if (!isRepeatable) this.paidPrice = attempt.order?.price ?? attempt.price;
    const isSeen = isInFront();
    onPaid?.(news, attempt, success);
    return isSeen;
  }

  onUnpaid(ending: Unpaid, attempt: PaymentAttempt): boolean {
    const { isInFront, onUnpaid = toastUnpaid } = this.getPage();
    if (!isInFront()) return false;
    if (ending.reason !== 'repriced') onUnpaid(ending, attempt);
    else {
      rootStores.appStore.showToast(attempt.order ? IS_MADE : REPRICED);
      // An order that exists is paid in a payment app.
      if (attempt.order) this.choice = { ...this.choice, isContract: false };
      this.choose(() => ending.price, ending.confirm);
    }
    return true;
  }

  private choose(getPrice: () => number | null, pay: (type: PaymentType, price: number) => void) {
    showPaymentTypePanel({
      ...this.choice,
      getPrice,
      pay,
      type: this.type,
      changeType: (type) => {
        this.type = type;
      },
    });
  }
}
