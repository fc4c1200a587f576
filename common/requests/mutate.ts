import type { TadaDocumentNode } from 'gql.tada';
import { Mutate } from '@/api/gateway';

/** A mutation as one step of a longer service. It rejects with the failure's message. */
export function mutate<Data, Variables extends object>(
  document: TadaDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
): Promise<Data> {
  return new Promise((resolve, reject) => {
    Mutate(document, variables, ({ data }) => resolve(data), reject);
  });
}
