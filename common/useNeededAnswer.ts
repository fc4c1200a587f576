import type { TadaDocumentNode } from 'gql.tada';
import { useCallback, useEffect, useState } from 'react';
import type { Maybe } from '@/stores/records';
import { ask } from './requests/ask';
import { askUntilFound, type Search } from './requests/askUntilFound';
import { usePoll } from './requests/usePoll';

const ASKING = { status: 'asking' } as const;

export type NeededAnswer<Found> = Search<Found> & {
  /** Begins anew, for "try again". */
  askAgain(): void;
};

/**
 * What a screen is empty without, as `read` finds it in the answer. Until it is found, the screen
 * draws `Awaited`. `read` must stay the same function.
 */
export function useNeededAnswer<Data, Variables extends object, Found>(
  document: TadaDocumentNode<Data, Variables>,
  read: (data: Data) => Maybe<Found>,
  variables = {} as NoInfer<Variables>,
  mayBeCached = false,
): NeededAnswer<Found> {
  const question = JSON.stringify(variables);
  const [search, setSearch] = useState<Search<Found>>(ASKING);
  const poll = usePoll();

  const begin = useCallback(() => {
    setSearch(ASKING);
    askUntilFound(
      poll,
      // The cache may hold the very answer that is doubted.
      async (isFirst) =>
        read(await ask(document, JSON.parse(question), { mayBeCached: mayBeCached && isFirst })),
      setSearch,
    );
  }, [document, question, read, mayBeCached, poll]);
  useEffect(begin, [begin]);
  return { ...search, askAgain: begin };
}
