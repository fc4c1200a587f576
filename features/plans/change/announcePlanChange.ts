import { customerChanged, totesChanged } from '@/common/events/facts';

/** She has another plan now. */
export function announcePlanChange() {
  customerChanged();
  totesChanged();
}
