import { initGraphQLTada, type ResultOf, type TadaDocumentNode, type VariablesOf } from 'gql.tada';
import type { introspection } from './schema-types';

type Setup<Id> = {
  introspection: introspection;
  disableMasking: true;
  scalars: {
    ID: Id;
    BrowseCollectionsFilter: string;
    CustomCollectionSlug: string;
    ProductRatingInput: Record<string, unknown>;
    ProductSort: string;
    SubscriptionTypesOccasionFilter: string;
  };
};

const parse = initGraphQLTada<Setup<string>>();

// An `ID` arrives as text but may be sent as a number, as the ids of totes and posts are.
// gql.tada knows one type per scalar, so the variables take theirs from a second setup.
const parseWithNumericIds = initGraphQLTada<Setup<string | number>>();

/**
 * Parses a document and types its answer and variables from the schema. The source text is put
 * back because gql.tada drops it, and the gateway reads it to choose the endpoint.
 */
export function graphql<const Text extends string>(text: Text) {
  const document = parse(text);
  const neverCalled = () => parseWithNumericIds(text);
  type Variables = VariablesOf<ReturnType<typeof neverCalled>>;

  const source = { body: text, name: 'GraphQL', locationOffset: { line: 1, column: 1 } };
  Object.assign(document, { loc: { start: 0, end: text.length, source } });
  return document as TadaDocumentNode<ResultOf<typeof document>, Variables>;
}
