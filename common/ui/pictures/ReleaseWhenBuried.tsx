import { useNavigationState, useRoute } from '@react-navigation/native';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { ReleaseContext } from './useIsReleased';

/** Redrawing it at once would hold up the transition that buries it. */
const RELEASE_AFTER_MS = 200;

/**
 * A screen of the stack wraps itself in this to drop its pictures while two or more screens lie on it.
 * Under a single one it keeps them, as a swipe back shows it at once.
 */
export function ReleaseWhenBuried({ children }: PropsWithChildren) {
  const { key } = useRoute();
  const isBuried = useNavigationState(({ routes }) =>
    routes.slice(0, -2).some((route) => route.key === key),
  );
  const [isReleased, setIsReleased] = useState(false);
  useEffect(() => {
    if (!isBuried) return;
    const timer = setTimeout(() => setIsReleased(true), RELEASE_AFTER_MS);
    return () => {
      clearTimeout(timer);
      setIsReleased(false);
    };
  }, [isBuried]);
  return <ReleaseContext value={isBuried && isReleased}>{children}</ReleaseContext>;
}
