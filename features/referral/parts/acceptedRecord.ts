import type { Salesman } from '@/stores/customer/SalesmanStore';
import type { Maybe } from '@/stores/records';

interface Outcome {
  success: Maybe<boolean>;
  salesman: Maybe<Salesman>;
}

/** Her new record, if the service did what she asked. Anything less counts as a failed request. */
export const acceptedRecord = (outcome: Maybe<Outcome>) =>
  outcome && outcome.success !== false ? outcome.salesman : null;
