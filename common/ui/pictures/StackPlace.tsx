import { useNavigationState, useRoute } from '@react-navigation/native';
import { createContext, type PropsWithChildren, use, useEffect, useState } from 'react';

/** Redrawing it at once would hold up the transition that buries it. */
const BURIED_AFTER_MS = 200;

const BuriedContext = createContext(false);

/** True while two or more screens lie on this one. Under a single one a swipe back shows it at once. */
export const useIsBuried = () => use(BuriedContext);

/** Around each screen, for all that is in it. Tabs lie beside each other: they share their parent's fate. */
export function StackPlace({ children }: PropsWithChildren) {
  const { key } = useRoute();
  const isParentBuried = useIsBuried();
  const isDeep = useNavigationState(
    ({ type, routes }) =>
      type === 'stack' && routes.slice(0, -2).some((route) => route.key === key),
  );
  const [isSettled, setIsSettled] = useState(false);
  useEffect(() => {
    if (!isDeep) return;
    const timer = setTimeout(() => setIsSettled(true), BURIED_AFTER_MS);
    return () => {
      clearTimeout(timer);
      setIsSettled(false);
    };
  }, [isDeep]);
  return <BuriedContext value={isParentBuried || (isDeep && isSettled)}>{children}</BuriedContext>;
}
