import type { Maybe } from '@/stores/records';
import type { Refusal } from './Flow';

/** How an attempt ended without a payment. She can try again. */
export type Unpaid =
  | { reason: 'refused'; errors: readonly Refusal[] }
  /** The service says so. `failed`: it had begun to charge her. */
  | { reason: 'unpaid' | 'failed'; message?: Maybe<string> }
  /** She is back from a payment app that said nothing, and the service knows of no payment yet. */
  | { reason: 'unclear' }
  /** The same after a visit to WeChat to sign. */
  | { reason: 'away' }
  /** Nobody could say whether it was paid. */
  | { reason: 'unknown'; message: string }
  /** It costs something else than what she has confirmed. */
  | { reason: 'repriced'; price: number; confirm(type: string): void };
