import { useRef } from 'react';
import { rootStores } from '@/stores';

/** Lets one tap count until `release`, and none while the panel closes. */
export function useOneTap() {
  const isTaken = useRef(false);

  return {
    take() {
      if (isTaken.current || rootStores.panelStore.panel?.isClosing) return false;
      isTaken.current = true;
      return true;
    },
    release() {
      isTaken.current = false;
    },
  };
}
