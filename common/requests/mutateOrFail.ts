import type { TadaDocumentNode } from 'gql.tada';
import { mutate } from './mutate';
import { refusalIn } from './refusalIn';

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
