import { reaction, untracked } from 'mobx';
import { useCallback, useSyncExternalStore } from 'react';

/**
 * Asks the stores a yes-or-no question about one subject, and redraws only when the answer turns.
 * An observer would redraw every card of a list for a change that concerns one of them.
 */
export function useStoreAnswer<Subject>(ask: (subject: Subject) => boolean, subject: Subject) {
  const subscribe = useCallback(
    (onChange: () => void) => reaction(() => ask(subject), onChange),
    [ask, subject],
  );
  return useSyncExternalStore(subscribe, () => untracked(() => ask(subject)));
}
