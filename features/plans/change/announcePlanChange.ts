import { totesChanged } from '@/common/events/facts';
import { reloadCustomer } from '@/stores/customer/storeCustomer';

/** Tells the app that she has another plan now. Her new record follows if it can be had. */
export function announcePlanChange() {
  reloadCustomer();
  totesChanged();
}
