/*
 * Toasts only the first error's message, and nothing if that one has none.
 */
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';

export function toastFirstError(errors: Maybe<readonly { message?: Maybe<string> }[]>): void {
  const message = errors?.[0]?.message;
  if (message) rootStores.appStore.showToastWithOpacity(message);
}
