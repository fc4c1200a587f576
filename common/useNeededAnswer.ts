import type { TadaDocumentNode } from 'gql.tada';
import { useCallback, useEffect, useState } from 'react';
import type { Maybe } from '@/stores/records';
import { ask } from './requests/ask';
import { askUntilFound, type Search } from './requests/askUntilFound';
import { usePoll } from './requests/Poll';

const ASKING = { status: 'asking' } as const;

export type NeededAnswer<Found> = Search<Found> & {
  /** For "try again", and where it may have changed: what was found stays until the new answer. */
  askAgain(): void;
};

/**
 * What a screen is empty without, where it takes more than one question. Until it is found, the screen
 * draws `Awaited`. `request` must stay the same function.
 */
export function useNeeded<Found>(
  request: (isFirst: boolean) => Promise<Maybe<Found>>,
): NeededAnswer<Found> {
  const [search, setSearch] = useState<Search<Found>>(ASKING);
  const poll = usePoll();

  const askAgain = useCallback(() => {
    const tell = (next: Search<Found>) =>
      setSearch((held) => (held.found !== undefined && next.found === undefined ? held : next));
    tell(ASKING);
    askUntilFound(poll, request, tell);
  }, [request, poll]);
  useEffect(() => {
    setSearch(ASKING);
    askAgain();
  }, [askAgain]);
  return { ...search, askAgain };
}

/** The same for one question, as `read` finds it in the answer. `read` must stay the same function. */
export function useNeededAnswer<Data, Variables extends object, Found>(
  document: TadaDocumentNode<Data, Variables>,
  read: (data: Data) => Maybe<Found>,
  variables = {} as NoInfer<Variables>,
  mayBeCached = false,
): NeededAnswer<Found> {
  const question = JSON.stringify(variables);
  return useNeeded(
    useCallback(
      // The cache may hold the very answer that is doubted.
      async (isFirst) =>
        read(await ask(document, JSON.parse(question), { mayBeCached: mayBeCached && isFirst })),
      [document, question, read, mayBeCached],
    ),
  );
}
