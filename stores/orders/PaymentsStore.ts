import { defineStore } from '../defineStore';
import type { Maybe } from '../records';

/** What she has confirmed. */
export interface Wish<What = unknown> {
  /** Exactly what is paid. */
  what: What;
  /** What it concerns: whatever else concerns one of these has to wait for it. */
  keys: readonly string[];
  /** How she pays. */
  type: string;
  /** What the button said. */
  price: number;
  /** One that has been made, with its sum. */
  order?: { id: string; price?: Maybe<number> };
}

/** One purchase, from her tap until the service has said how it ended. */
export interface PaymentAttempt<What = unknown, Before = unknown> extends Wish<What> {
  flow: string;
  startedAt: number;
  /** Who pays. */
  customerId?: string | null;
  /** As things stood at her tap, its request may charge her or make an order without a payment app. */
  isUnseen?: boolean;
  /** What the service said of her right before the order was made, where only that tells. */
  before?: Before;
  /** She was in a payment app for it, which hasn't said that she broke it off. */
  isInDoubt?: boolean;
  /** By what the payment app says, or by her contract: it is never asked for again meanwhile. */
  isCharged?: boolean;
}

/** What she is paying, so that a start of the app finds it again. What another was paying waits for her. */
export class PaymentsStore {
  attempts: readonly PaymentAttempt[] = [];
  /** What is charged once she signs the contract that she was last sent to sign. */
  chargeToSign: string | null = null;

  constructor() {
    defineStore<PaymentsStore>(this, {
      // Until she signs out, which `forgetCustomer` knows.
      keeps: 'all',
      saved: { key: 'payments', fields: { attempts: 'whole', chargeToSign: 'whole' } },
    });
  }
}
