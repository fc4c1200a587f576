import type { TadaDocumentNode } from 'gql.tada';
import { QNetwork } from '@/api/gateway';
import { watchSession } from './watchSession';

/**
 * For what she didn't ask for herself: a failure isn't shown, and after a sign-out neither callback
 * runs. The promise never rejects: it says whether an answer has reached her.
 */
export function queryInBackground<Data, Variables extends object>(
  document: TadaDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
  onAnswer: (data: NoInfer<Data>) => void,
  onFailure?: () => void,
): Promise<boolean> {
  const isSameSession = watchSession();

  return new Promise((resolve) => {
    QNetwork(
      document,
      variables,
      ({ data }) => {
        resolve(isSameSession());
        if (isSameSession()) onAnswer(data);
      },
      () => {
        resolve(false);
        if (isSameSession()) onFailure?.();
      },
    );
  });
}
