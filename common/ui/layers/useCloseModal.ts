import { useState } from 'react';
import { rootStores } from '@/stores';

/**
 * For a control inside the modal layer: closes the modal, then runs the action, which may open
 * another. Does nothing once its own content has been closed or replaced, drawn though it still is.
 */
export function useCloseModal() {
  const { modalStore } = rootStores;
  const [ownKey] = useState(() => modalStore.contentKey);

  return (action?: (() => void) | null) => {
    if (modalStore.contentKey !== ownKey) return;
    modalStore.hide();
    action?.();
  };
}
