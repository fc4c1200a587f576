import { intercept } from 'mobx';
import { callbackErrors } from '@/api/callbackErrors';
import type { RootStores } from '@/stores';

export interface SignInHandlers {
  onSignIn?(): void;
  onSignOut?(): void;
}

/**
 * The handlers run before the new `id` is stored: it, and the fields that the store assigns after
 * it, still hold the old values. Returns the function that ends it.
 */
export function watchSignIn(
  customer: RootStores['currentCustomerStore'],
  getHandlers: () => SignInHandlers,
) {
  return intercept(customer, 'id', (change) => {
    const id = change.newValue || null;
    if (id !== (customer.id || null)) {
      try {
        if (id) getHandlers().onSignIn?.();
        else getHandlers().onSignOut?.();
      } catch (error) {
        // One screen's fault must not abort the customer's update half-way.
        console.error(error);
        callbackErrors.report(error);
      }
    }
    return change;
  });
}
