import type { TadaDocumentNode } from 'gql.tada';
import { GET, QCacheFirst, QNetwork } from '@/api/gateway';
import type { NothingElse } from '@/api/NothingElse';

interface Options {
  /** An answer that she has seen before will do. */
  mayBeCached?: boolean;
}

/** One question to the service. It rejects with the failure's message. */
export function ask<Data, Variables extends object, Sent extends NoInfer<Variables>>(
  document: TadaDocumentNode<Data, Variables>,
  variables: Sent & NothingElse<Sent, Variables>,
  { mayBeCached = false }: Options = {},
): Promise<Data> {
  return new Promise((resolve, reject) => {
    const query = mayBeCached ? QCacheFirst : QNetwork;
    query(document, variables, ({ data }) => resolve(data), reject);
  });
}

/** The same for a JSON document at an address, such as the help centre's texts. */
export const askAddress = <Body>(address: string): Promise<Body> =>
  new Promise<Body>((resolve, reject) => {
    GET<Body>(address, {}, resolve, () => reject('Not answered'));
  });
