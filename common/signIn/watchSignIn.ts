import { reaction } from 'mobx';
import { callSafely } from '@/api/failures';
import { rootStores } from '@/stores';

export interface SignInHandlers {
  onSignIn?(): void;
  onSignOut?(): void;
}

/**
 * The handlers run once the stores hold all of her record, or nothing of it. They don't when the
 * same customer renews her session. Returns the function that ends it.
 */
export function watchSignIn(getHandlers: () => SignInHandlers): () => void {
  return reaction(
    () => rootStores.currentCustomerStore.id,
    (id) => callSafely(() => (id ? getHandlers().onSignIn?.() : getHandlers().onSignOut?.())),
  );
}
