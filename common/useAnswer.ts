import type { TadaDocumentNode } from 'gql.tada';
import { useEffect, useState } from 'react';
import { QNetwork } from '@/api/gateway';

/**
 * Asks once when the view appears, and again only for other variables. The answer is undefined
 * until it arrives, and stays so when the request fails.
 */
export function useAnswer<Data, Variables extends object>(
  document: TadaDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
): Data | undefined {
  const question = JSON.stringify(variables);
  const [answer, setAnswer] = useState<Data>();

  useEffect(() => {
    let isWanted = true;
    QNetwork(document, JSON.parse(question), ({ data }) => isWanted && setAnswer(data));
    return () => {
      isWanted = false;
      setAnswer(undefined);
    };
  }, [document, question]);
  return answer;
}
