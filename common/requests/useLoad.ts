import { useState } from 'react';
import { useLatest } from '@/platform/useLatest';
import { askUntilFound } from './askUntilFound';
import { usePoll } from './usePoll';
import { watchSession } from './watchSession';

/** One question or several, each with what is done with its answer: `ask(…).then(store)`. */
type Requests = () => Promise<unknown> | Promise<unknown>[];

/**
 * For what a view keeps in a store or draws when it comes. Returns the function that loads it, and
 * repeats a failed round until all is answered. A call while a round is out adds one more, as what
 * she asks for may have changed. The promise ends with the first round.
 */
export function useLoad(request: Requests): () => Promise<void> {
  const latest = useLatest(request);
  const poll = usePoll();

  const [load] = useState(() => {
    let firstRound: Promise<void> | undefined;
    let isOutdated = false;
    let isSameSession = watchSession();
    async function playRound(): Promise<true> {
      // What else is asked for at this moment needs no round of its own.
      await null;
      isOutdated = false;
      const outcomes = await Promise.allSettled([latest.current()].flat());
      if (isOutdated) return playRound();
      for (const outcome of outcomes) {
        if (outcome.status === 'rejected') throw outcome.reason;
        // Of `queryInBackground`.
        if ([outcome.value].flat().includes(false)) throw 'Not answered';
      }
      return true;
    }
    function begin() {
      const round = new Promise<void>((resolve) =>
        askUntilFound(
          poll,
          () => playRound().finally(resolve),
          () => {},
        ),
      ).finally(() => {
        if (firstRound === round) firstRound = undefined;
      });
      return round;
    }
    return () => {
      // What was asked for the last customer fails.
      if (!isSameSession()) firstRound = undefined;
      isSameSession = watchSession();
      isOutdated = true;
      firstRound ??= begin();
      return firstRound;
    };
  });
  return load;
}
