import type { ReactNode } from 'react';

/** A phone's system draws the alert itself. */
export function NativeAlertHost(): ReactNode {
  return null;
}
