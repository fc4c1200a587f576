import { initGraphQLTada } from 'gql.tada';
import type { introspection } from './schema-types';

const typed = initGraphQLTada<{ introspection: introspection; disableMasking: true }>();

/**
 * Parses a document and types its answer and variables from the schema. The source text is put
 * back because gql.tada drops it, and the gateway reads it to choose the endpoint.
 */
export const graphql = ((text: string) =>
  Object.assign(typed(text), {
    loc: {
      start: 0,
      end: text.length,
      source: { body: text, name: 'GraphQL', locationOffset: { line: 1, column: 1 } },
    },
  })) as typeof typed;
