import isEqual from 'lodash/isEqual';
import { makeObservable, observable, when } from 'mobx';
import { NETWORK_MESSAGE } from '@/api/failures';
import { type LastLook, OUTDATED, Sender } from '@/common/requests/Sender';
import { watchSession } from '@/common/requests/watchSession';
import { rootStores } from '@/stores';
import type { Flow, Found, PaymentAttempt, Wish } from './Flow';
import { PAYMENT_METHODS, type PaymentType } from './PAYMENT_METHODS';
import { IS_MADE, type PayState, REPRICED, UNSENT } from './Payment';
import { type PaymentTypeChoice, showPaymentTypePanel } from './PaymentTypePanel';
import { type AskedPrice, whenPriced } from './PricePreview';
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
  /** There is only one way to pay it, which needs no panel. */
  isChosen?: boolean;
  /** The panel opens. */
  onChoose?(): void;
  /** Nothing is due, so no panel asks her: in place of paying. */
  onFree?(): void;
  /** At whatever else she agrees to. */
  lastLook?: LastLook;
}

/** The paying side of one page: asks how she pays, and hears how that ends. */
export class Checkout implements PayScreen {
  /** What she was charged, once she has paid all that the page offers. */
  paidPrice: number | null = null;
  /** For what she pays now. */
  private choice: Pick<PaymentTypeChoice, 'alipayFirst' | 'isContract'> = {};
  private stopWaiting = () => {};
  /** Busy from her tap until all that she agrees to is known. */
  private readonly sender = new Sender();

  constructor(
    private readonly getPage: () => CheckoutPage,
    /** How she pays: what she chose last. */
    private type: PaymentType = PAYMENT_METHODS.type.DEFAULT_PAYMENT_NATIVE,
  ) {
    makeObservable(this, { paidPrice: observable });
  }

  /** Observable. */
  get state(): PayState | 'paid' {
    if (this.paidPrice !== null) return 'paid';
    return this.sender.isBusy ? 'requesting' : payments.stateOf(this.keys());
  }

  /** She can change what she buys, and buy it. */
  get isFree(): boolean {
    return this.state === 'free';
  }

  /** She has confirmed a price, which stays as it is. */
  get isConfirmed(): boolean {
    return this.paidPrice !== null || payments.stateOf(this.keys()) !== 'free';
  }

  /** Her latest try, under way or not. It may have made an order, which can still be paid. */
  get tried(): PaymentAttempt | undefined {
    return payments.about(this.keys())[0]?.attempt;
  }

  keys = () => this.getPage().getKeys();

  /** For the life of the page. Returns what ends it. */
  open = (): (() => void) => {
    this.sender.isOpen = true;
    const isSameSession = watchSession();
    const stopListening = payments.listen(this);
    return () => {
      // What she has tapped still waits here.
      const isWaiting = this.sender.isBusy && this.paidPrice === null;
      if (isWaiting && isSameSession()) rootStores.appStore.showToast(UNSENT);
      this.sender.isOpen = false;
      this.stopWaiting();
      stopListening();
    };
  };

  /** Once what she is paying has ended unpaid, if the page is still open. */
  whenFree(task: () => void): void {
    this.stopWaiting();
    this.stopWaiting = when(() => this.isFree, task);
  }

  /**
   * Asks how she wants to pay, unless nothing is due. She agrees only to a price that holds: until it is
   * there, her tap is remembered. `describe` then says what she buys; nothing, if that can't be bought.
   * It is asked once more when she has chosen. Where it says another thing by then, she has to look again.
   */
  pay<What>(
    flow: Flow<What>,
    describe: () => Pick<Wish<What>, 'what' | 'order'> | undefined,
    price: AskedPrice,
    { lastLook, ...choice }: Choice = {},
  ): void {
    if (!this.isFree) return;
    const lookAgain = () => rootStores.appStore.showToast(OUTDATED);
    const { seen } = price;
    const choose = () => {
      if (!this.getPage().isInFront()) return rootStores.appStore.showToast(UNSENT);
      if (price.price === null) return;
      const wish = describe();
      if (!wish) return lookAgain();
      const toWish = (type: PaymentType, confirmed: number) => {
        return { ...wish, keys: this.keys(), type, price: confirmed };
      };
      const pay = (type: PaymentType, confirmed: number) =>
        payments.pay(flow, toWish(type, confirmed), this);
      // An order that exists is paid in a payment app.
      const isContract = (type: PaymentType, confirmed: number) =>
        !!choice.isContract && !payments.findOrder(flow, toWish(type, confirmed));
      this.choice = { alipayFirst: choice.alipayFirst, isContract };
      if (!price.price && choice.onFree) return choice.onFree();
      if (!price.price || choice.isChosen) {
        // Nothing else would show her the sum.
        return price.price === seen ? pay(this.type, price.price) : lookAgain();
      }
      choice.onChoose?.();
      this.choose(
        () => price.price,
        (type, confirmed) => (isEqual(wish, describe()) ? pay(type, confirmed) : lookAgain()),
      );
    };
    if (price.price !== null && !lastLook) choose();
    else {
      const onAnswer = () => this.sender.isOpen && choose();
      this.sender.run(() => this.awaitPrice(price), { lastLook, onAnswer });
    }
  }

  private async awaitPrice(price: AskedPrice) {
    if (price.status === 'failed') price.askAgain();
    await whenPriced(price);
    // Who has left has read that it ends here.
    if (price.price === null && this.sender.isOpen) throw NETWORK_MESSAGE;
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
      if (attempt.order) this.choice = { ...this.choice, isContract: undefined };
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
