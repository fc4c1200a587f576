import { useState } from 'react';
import { useLatest } from '@/platform/useLatest';
import { askUntilFound } from './askUntilFound';
import { usePoll } from './usePoll';

/**
 * For what a view keeps in a store or draws when it comes. Returns the function that loads it, and
 * repeats a failed round until all is answered. `request` is made of `queryInBackground`. A call
 * while a round is out adds one more, as what she asks for may have changed. The promise ends with
 * the first round.
 */
export function useLoad(request: () => Promise<boolean | boolean[]>): () => Promise<void> {
  const latest = useLatest(request);
  const poll = usePoll();

  const [load] = useState(() => {
    let firstRound: Promise<void> | undefined;
    let isOutdated = false;
    async function playRound(): Promise<true> {
      isOutdated = false;
      const answered = [await latest.current()].flat();
      if (isOutdated) return playRound();
      if (answered.includes(false)) throw 'Not answered';
      return true;
    }
    return () => {
      isOutdated = true;
      firstRound ??= new Promise<void>((resolve) =>
        askUntilFound(
          poll,
          () => playRound().finally(resolve),
          () => {},
        ),
      ).finally(() => {
        firstRound = undefined;
      });
      return firstRound;
    };
  });
  return load;
}
