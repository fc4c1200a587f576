import { reaction } from 'mobx';
import { callSafely } from '@/api/failures';
import { rootStores } from '@/stores';

export interface SignInHandlers {
  onSignIn?(): void;
  onSignOut?(): void;
}

/**
 * The handlers run once the stores hold all of her record, or nothing of it. Neither does when the
 * same customer renews her session, nor when another takes her place: then all screens are built
 * anew. Returns the function that ends it.
 */
export function watchSignIn(getHandlers: () => SignInHandlers): () => void {
  return reaction(
    () => rootStores.currentCustomerStore.id,
    (id, formerId) =>
      callSafely(() => {
        if (!id) getHandlers().onSignOut?.();
        else if (!formerId) getHandlers().onSignIn?.();
      }),
  );
}
