import type { Sum } from '@/common/yuan';
import type { PaymentAttempt } from '@/stores/orders/PaymentsStore';
import type { Maybe } from '@/stores/records';
import type { PaymentAnswer } from './paymentService';
import type { Unpaid } from './Unpaid';

export type { PaymentAttempt, Wish } from '@/stores/orders/PaymentsStore';

export interface Refusal {
  message?: Maybe<string>;
  error_code?: Maybe<string>;
}

export interface OrderAnswer extends PaymentAnswer {
  order?: Maybe<{
    id?: Maybe<string>;
    successful?: Maybe<boolean>;
    summary?: Maybe<{ total_amount?: Maybe<number> }>;
  }>;
  /** Some mutations refuse in plain texts. */
  errors?: Maybe<readonly Maybe<string | Refusal>[]>;
}

/**
 * How a purchase stands, as the service says:
 * - `charging`: it charges her by itself.
 * - `open`: it can still be paid.
 * - `closed`: it never will be, as it was cancelled, has run out or was given up.
 * - `unmade`: there is no such purchase yet. Its request may be on its way.
 */
export type Standing = 'paid' | 'charging' | 'open' | 'closed' | 'unmade';

export interface Found {
  standing: Standing;
  /** Why it is closed. */
  message?: Maybe<string>;
  /** The order that was made, where the answer that named it got lost. */
  made?: PaymentAttempt['order'];
}

/** One way to buy something. It holds no state: all that it needs is in the attempt. */
export interface Flow<What = unknown, Before = unknown, News extends Found = Found> {
  /** By which a start of the app finds it again: see `resumePayments`. */
  name: string;
  /** What she reads where no screen of it is in front, so that she takes it for nothing else. */
  success(attempt: PaymentAttempt<What, Before>): string;
  /** Where its order can be paid, for who has left before the payment app could open. */
  waiting?: string;
  /** What was ordered before can't be paid again: each request makes another. */
  isNewEachTime?: boolean;
  /** Its orders are paid with the promo code in `what.code`. */
  hasCodes?: boolean;
  /**
   * Whether an order that waits is what she wants now, whatever it costs. Without this, only the very same
   * at the same price is.
   */
  isSame?(ordered: What, wanted: What): boolean;

  /** Makes the order. Rejects when the answer got lost. */
  request(attempt: PaymentAttempt<What, Before>): Promise<Maybe<OrderAnswer>>;
  /**
   * Whether its request may do something that no payment app shows her: a charge by contract, or an order
   * that then waits. At a price of 0 it always may. Asked at her tap only: `attempt.isUnseen` keeps it.
   */
  isUnseen?(attempt: PaymentAttempt<What>): boolean;
  /** Before such a request: what tells `findNew` afterwards whether it has arrived. */
  look?(attempt: PaymentAttempt<What>): Promise<Before>;
  /**
   * What it costs by now: before such a request, and before an order is paid that an earlier try has left.
   * Rejects with the reason where it can't be had any more.
   */
  getPrice?(attempt: PaymentAttempt<What>): Promise<Sum>;
  /**
   * How it stands where no order is known, after such a request: its answer got lost, or nothing was
   * due. Get this wrong, and she is charged twice. Rejects where the answer says nothing.
   */
  findNew(attempt: PaymentAttempt<What, Before>): Promise<News>;
  /** How its order stands, where `findOrder` doesn't know it all. Rejects where the answer says nothing. */
  findOrder?(attempt: PaymentAttempt<What, Before>): Promise<News>;

  /** For reports. Runs whenever a payment is asked for, also where an order that was made before is paid. */
  onTry?(attempt: PaymentAttempt<What, Before>): void;
  /** The same for each try that ended without a payment, with or without a screen. */
  onUnpaid?(ending: Unpaid, attempt: PaymentAttempt<What, Before>): void;
  /** For stores and events. Runs once, with or without a screen. */
  onPaid?(news: News, attempt: PaymentAttempt<What, Before>): void;
}
