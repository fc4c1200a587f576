import type { TadaDocumentNode } from 'gql.tada';
import { useEffect, useState } from 'react';
import type { Maybe } from '@/stores/records';
import { ask } from './requests/ask';
import { everLessOften } from './requests/everLessOften';
import { usePoll } from './requests/usePoll';

/**
 * For what a screen is empty without: asks again, ever less often, until `read` finds it in an
 * answer. Undefined until then. `read` must stay the same function.
 */
export function useNeededAnswer<Data, Variables extends object, Found extends object>(
  document: TadaDocumentNode<Data, Variables>,
  read: (data: Data) => Maybe<Found>,
  variables = {} as NoInfer<Variables>,
): Found | undefined {
  const question = JSON.stringify(variables);
  const [found, setFound] = useState<Found>();
  const poll = usePoll();

  useEffect(() => {
    poll.start({
      ask: () => ask(document, JSON.parse(question)),
      waitMs: everLessOften,
      onAnswer(data) {
        const wanted = read(data);
        if (!wanted) return 'again';
        setFound(wanted);
        return 'done';
      },
    });
    return () => setFound(undefined);
  }, [document, question, read, poll]);
  return found;
}
