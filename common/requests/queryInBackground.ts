import type { TadaDocumentNode } from 'gql.tada';
import { SIGNED_OUT_MESSAGE } from '@/api/failures';
import { QNetwork } from '@/api/gateway';

/**
 * For what she didn't ask for herself: a failure isn't shown, and after a sign-out neither callback
 * runs. The promise tells whether it was answered, and never rejects.
 */
export function queryInBackground<Data, Variables extends object>(
  document: TadaDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
  onAnswer: (data: NoInfer<Data>) => void,
  onFailure?: () => void,
): Promise<boolean> {
  return new Promise((resolve) => {
    QNetwork(
      document,
      variables,
      ({ data }) => {
        resolve(true);
        onAnswer(data);
      },
      (message) => {
        resolve(false);
        if (message !== SIGNED_OUT_MESSAGE) onFailure?.();
      },
    );
  });
}
