import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';

/** Her own id is a text, an author's a number. */
export function isCurrentCustomer(customer: Maybe<{ id?: Maybe<string | number> }>): boolean {
  const { id } = rootStores.currentCustomerStore;
  return !!id && String(customer?.id) === id;
}
