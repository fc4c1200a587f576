import type { TadaDocumentNode } from 'gql.tada';
import { useEffect, useState } from 'react';
import type { Maybe } from '@/stores/records';
import { ask } from './paging/ask';
import { usePoll } from './requests/usePoll';

const LONGEST_WAIT_S = 8;

/**
 * For what a screen is empty without: asks again, ever less often, until `read` finds it in an
 * answer. Undefined until then. `read` must stay the same function.
 */
export function useNeededAnswer<Data, Found extends object>(
  document: TadaDocumentNode<Data, Record<string, never>>,
  read: (data: Data) => Maybe<Found>,
): Found | undefined {
  const [found, setFound] = useState<Found>();
  const poll = usePoll();

  useEffect(() => {
    poll.start({
      ask: () => ask(document, {}),
      waitMs: (round) => Math.min(round, LONGEST_WAIT_S) * 1000,
      onAnswer(data) {
        const wanted = read(data);
        if (!wanted) return 'again';
        setFound(wanted);
        return 'done';
      },
    });
  }, [document, read, poll]);
  return found;
}
