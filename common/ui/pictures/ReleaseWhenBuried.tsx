import type { PropsWithChildren } from 'react';
import { useIsBuried } from './StackPlace';
import { ReleaseContext } from './useIsReleased';

/** What holds many pictures wraps itself in this: they go while its screen lies deep in the stack. */
export function ReleaseWhenBuried({ children }: PropsWithChildren) {
  return <ReleaseContext value={useIsBuried()}>{children}</ReleaseContext>;
}
