import { NavigationContext } from '@react-navigation/native';
import { observer } from 'mobx-react';
import { type PropsWithChildren, use, useCallback, useSyncExternalStore } from 'react';
import { RestContext } from '../ui/motion/RestContext';
import type { EndWatch } from './EndWatch';

/** A panel stands outside the navigator, and is always in front. */
function useIsInFront() {
  const navigation = use(NavigationContext);
  const listen = useCallback(
    (tell: () => void) => {
      const endings = [
        navigation?.addListener('focus', tell),
        navigation?.addListener('blur', tell),
      ];
      return () => {
        for (const end of endings) end?.();
      };
    },
    [navigation],
  );
  return useSyncExternalStore(listen, () => navigation?.isFocused() ?? true);
}

/** What lies under a list, and is drawn long before she gets there. */
export const ListFoot = observer(({ end, children }: PropsWithChildren<{ end: EndWatch }>) => {
  const isInFront = useIsInFront();
  return <RestContext value={!end.isNear || !isInFront}>{children}</RestContext>;
});
