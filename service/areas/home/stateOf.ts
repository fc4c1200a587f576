import type { Answer } from '../../core/Answer';
import { dateIn } from '../../core/dates';

export function stateOf({ on_hold, billing_date }: Answer<'Subscription'>) {
  if (on_hold) return 'on_hold';
  // Before the first paid period the date is "N/A".
  return billing_date && billing_date < dateIn(0) ? 'disabled' : 'active';
}
