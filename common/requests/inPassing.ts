/**
 * For what nobody misses: a receipt, a count for the reports, something fetched before she needs it.
 * Whatever she sees is asked for until it comes: see `useNeededAnswer`, `useLoad`, `usePagedList`.
 */
import type { TadaDocumentNode } from 'gql.tada';
import { GET, Mutate, QNetwork } from '@/api/gateway';
import type { NothingElse } from '@/api/NothingElse';

/** Asks once. */
export function askInPassing<Data, Variables extends object, Sent extends NoInfer<Variables>>(
  document: TadaDocumentNode<Data, Variables>,
  variables: Sent & NothingElse<Sent, Variables>,
  onAnswer: (data: Data) => void,
): void {
  QNetwork(document, variables, ({ data }) => onAnswer(data));
}

/** The same for a JSON document at an address. */
export function askAddressInPassing(address: string, onAnswer: (document: unknown) => void): void {
  GET(address, {}, onAnswer);
}

/** Sends once, whatever comes of it. */
export function sendInPassing<Data, Variables extends object, Sent extends NoInfer<Variables>>(
  document: TadaDocumentNode<Data, Variables>,
  variables: Sent & NothingElse<Sent, Variables>,
  onAnswer?: (data: Data) => void,
): void {
  Mutate(document, variables, ({ data }) => onAnswer?.(data));
}
