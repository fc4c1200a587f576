import type { TadaDocumentNode } from 'gql.tada';
import { useNeededAnswer } from './useNeededAnswer';

const readAll = <Data>(data: Data) => data;

/**
 * For what a view adds to its screen: undefined until it comes, and nobody is told of a failure.
 * It is asked for as what a screen needs.
 */
export const useAnswer = <Data, Variables extends object>(
  document: TadaDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
): Data | undefined => useNeededAnswer<Data, Variables, Data>(document, readAll, variables).found;
