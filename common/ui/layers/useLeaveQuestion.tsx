import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { type ReactElement, useEffect, useRef } from 'react';
import { rootStores } from '@/stores';

/**
 * Asks before a screen closes with something that would be lost, whatever closes it: the back
 * button, the back key, a swipe, a push that leads elsewhere. `isNeeded` reads observables in an
 * `observer`. Once it says no, an open question goes and the screen may close at once.
 */
export function useLeaveQuestion(
  isNeeded: () => boolean,
  draw: (leave: () => void) => ReactElement,
) {
  const { modalStore } = rootStores;
  const navigation = useNavigation();
  const question = useRef<ReactElement>(undefined);
  const asks = isNeeded();

  usePreventRemove(asks, ({ data: { action } }) => {
    const leave = () => navigation.dispatch(action);
    // Saved a moment ago, and not drawn since.
    if (!isNeeded()) return leave();
    question.current = draw(leave);
    modalStore.show(question.current);
  });

  useEffect(() => {
    if (!asks) return;
    return () => {
      if (question.current) modalStore.hide(question.current);
    };
  }, [asks, modalStore]);
}
