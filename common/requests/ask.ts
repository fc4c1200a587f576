import type { TadaDocumentNode } from 'gql.tada';
import { QNetwork } from '@/api/gateway';

/** A query as one step of a longer service, and as the paged loader takes it. */
export function ask<Data, Variables extends object>(
  document: TadaDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
  query: typeof QNetwork = QNetwork,
): Promise<Data> {
  return new Promise((resolve, reject) => {
    query(document, variables, ({ data }) => resolve(data), reject);
  });
}
