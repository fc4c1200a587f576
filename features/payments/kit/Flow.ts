import type { PaymentAttempt } from '@/stores/orders/PaymentsStore';
import type { Maybe } from '@/stores/records';
import type { PaymentAnswer } from './paymentService';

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

/** What the service says of an attempt. */
export interface Found {
  isPaid: boolean;
  /** The service is charging her by itself. */
  isCharging?: boolean;
  /** It won't be paid any more: the service has given it up, or nothing could have charged her. */
  hasFailed?: boolean;
  /** Why. */
  message?: Maybe<string>;
  /** The order that was made, where the answer that named it got lost. */
  madeId?: Maybe<string>;
}

/** One way to buy something. It holds no state: all that it needs is in the attempt. */
export interface Flow<What = unknown, Before = unknown, News extends Found = Found> {
  /** By which a start of the app finds it again: see `resumePayments`. */
  name: string;
  /** What she reads where no screen of it is in front, so that she takes it for nothing else. */
  success(attempt: PaymentAttempt<What, Before>): string;
  /** The same where she has left before the payment app could open. */
  waiting?: string;
  /** What was ordered before can't be paid again: each request makes another. */
  isNewEachTime?: boolean;
  /** For an order that may be charged without a payment app: what the service says before it. */
  look?(attempt: PaymentAttempt<What>): Promise<Before>;
  /** Pays the attempt's order, or makes one. Rejects when the answer got lost. */
  request(attempt: PaymentAttempt<What, Before>): Promise<Maybe<OrderAnswer>>;
  /** Null: the service knows of no such purchase. Rejects where its answer says nothing. */
  find(attempt: PaymentAttempt<What, Before>): Promise<News | null>;
  /** For stores and events. Runs once, with or without a screen. */
  onPaid?(news: News, attempt: PaymentAttempt<What, Before>): void;
}
