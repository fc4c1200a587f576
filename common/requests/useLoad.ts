import { useCallback, useEffect, useState } from 'react';
import { useLatest } from '@/platform/useLatest';
import { Load } from './loadUntilAnswered';
import { useRenewal } from './useRenewal';

/** One question or several, each with what is done with its answer: `ask(…).then(store)`. */
type Requests = () => Promise<unknown> | Promise<unknown>[];

/** All are heard before a failure among them counts. */
async function allOf(requests: Promise<unknown> | Promise<unknown>[]) {
  const outcomes = await Promise.allSettled([requests].flat());
  const failure = outcomes.find(({ status }) => status === 'rejected');
  if (failure && 'reason' in failure) throw failure.reason;
}

/**
 * For what a view keeps in a store or draws when it comes. Returns the function that loads it, and
 * repeats a failed round until all is answered. A call while a round is out adds one more, as what
 * she asks for may have changed. The promise ends with the first round.
 */
export function useLoad(request: Requests): () => Promise<void> {
  const latest = useLatest(request);
  const [load] = useState(() => new Load());
  useEffect(() => () => load.stop(), [load]);
  useRenewal(load.renew);
  return useCallback(() => load.start(() => allOf(latest.current())), [load, latest]);
}
