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
 * Types a document's answer and variables from the schema. Its text is parsed when the cache first
 * needs that, which for most documents is never.
 */
export function graphql<const Text extends string>(text: Text) {
  const parseNow = () => parse(text);
  const neverCalled = () => parseWithNumericIds(text);
  type Data = ResultOf<ReturnType<typeof parseNow>>;
  type Variables = VariablesOf<ReturnType<typeof neverCalled>>;

  const source = { body: text, name: 'GraphQL', locationOffset: { line: 1, column: 1 } };
  const document = {
    kind: 'Document',
    loc: { start: 0, end: text.length, source },
    get definitions() {
      const { definitions } = parseNow();
      Object.defineProperty(document, 'definitions', { value: definitions, writable: true });
      return definitions;
    },
  };
  return document as unknown as TadaDocumentNode<Data, Variables>;
}
