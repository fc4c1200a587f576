import { createContext, type PropsWithChildren, use, useMemo } from 'react';
import type { EdgeInsets } from 'react-native-safe-area-context';

/** How many points lie between a view and each edge of the window. */
export const TakenContext = createContext<EdgeInsets>({ top: 0, right: 0, bottom: 0, left: 0 });

type Props = PropsWithChildren<Partial<EdgeInsets>>;

/**
 * Tells its children how far their parent has moved them in from the edges, so that they don't
 * make the same room again for a system bar or the keyboard.
 */
export function EdgesTaken({ top = 0, right = 0, bottom = 0, left = 0, children }: Props) {
  const outer = use(TakenContext);
  const taken = useMemo(
    () => ({
      top: outer.top + top,
      right: outer.right + right,
      bottom: outer.bottom + bottom,
      left: outer.left + left,
    }),
    [outer, top, right, bottom, left],
  );
  return <TakenContext value={taken}>{children}</TakenContext>;
}
