import type { TadaDocumentNode } from 'gql.tada';
import isEqual from 'lodash/isEqual';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useLatest } from '@/platform/useLatest';
import type { Maybe } from '@/stores/records';
import { ask } from './requests/ask';
import { askUntilFound, type Search } from './requests/askUntilFound';
import { usePoll } from './requests/Poll';
import { useRenewal } from './requests/useRenewal';

const ASKING = { status: 'asking' } as const;

export type NeededAnswer<Found> = Search<Found> & {
  /**
   * For "try again", and where it may have changed (`useReturn`, `lastLook`): what was found stays until
   * the new answer, and an equal one draws nothing. Resolves with what the screen shows by then.
   */
  askAgain(): Promise<Found | undefined>;
};

/**
 * What a screen is empty without, where it takes more than one question. Until it is found, the screen
 * draws `Awaited`. It is asked anew for another `subject`.
 */
export function useNeeded<Found>(
  request: (isFirst: boolean) => Promise<Maybe<Found>>,
  subject?: Maybe<string>,
): NeededAnswer<Found> {
  const latest = useLatest(request);
  const [search, setSearch] = useState<Search<Found>>(ASKING);
  const held = useRef(search);
  /** Who asks while a question is under way hears of its successor. */
  const waiting = useRef<((found?: Found) => void)[]>([]);
  const poll = usePoll();

  const askAgain = useCallback(() => {
    const isKnown = held.current.found !== undefined;
    const show = (next: Search<Found>) => {
      if (isEqual(next, held.current)) return;
      held.current = next;
      setSearch(next);
    };
    const hear = (next: Search<Found>) => {
      if (!isKnown || next.status !== 'failing') show(next);
      for (const tell of waiting.current.splice(0)) tell(held.current.found);
    };
    if (!isKnown) show(ASKING);
    askUntilFound(poll, (isFirst) => latest.current(isFirst), hear, isKnown);
    return new Promise<Found | undefined>((resolve) => waiting.current.push(resolve));
  }, [latest, poll]);
  // Another subject is another question.
  useEffect(() => {
    held.current = ASKING;
    setSearch(ASKING);
    askAgain();
  }, [askAgain, subject]);
  useRenewal(askAgain);
  return { ...search, askAgain };
}

/** The same for one question, as `read` finds it in the answer. */
export function useNeededAnswer<Data, Variables extends object, Found>(
  document: TadaDocumentNode<Data, Variables>,
  read: (data: Data) => Maybe<Found>,
  variables = {} as NoInfer<Variables>,
  mayBeCached = false,
): NeededAnswer<Found> {
  const question = JSON.stringify(variables);
  return useNeeded(
    // The cache may hold the very answer that is doubted.
    async (isFirst) =>
      read(await ask(document, JSON.parse(question), { mayBeCached: mayBeCached && isFirst })),
    question,
  );
}
