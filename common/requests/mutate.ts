import type { TadaDocumentNode } from 'gql.tada';
import { Mutate } from '@/api/gateway';
import { refusalIn } from './refusalIn';

/** A mutation as one step of a longer service. It rejects with the failure's message. */
export function mutate<Data, Variables extends object>(
  document: TadaDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
): Promise<Data> {
  return new Promise((resolve, reject) => {
    Mutate(document, variables, ({ data }) => resolve(data), reject);
  });
}

/** The same as `mutate`, but a refusal rejects too, with the service's words. */
export async function mutateOrFail<Data extends object, Variables extends object>(
  document: TadaDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
): Promise<Data> {
  const data = await mutate(document, variables);
  const words = refusalIn(data);
  if (words !== undefined) throw words;
  return data;
}
