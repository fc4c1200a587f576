import { getOperationAST, Kind, parse } from 'graphql';

export const GRAPHQL_ENDPOINTS = ['/api/query', '/market/api/query'];

export interface GraphQLBody {
  query?: string;
  operationName?: string | null;
  variables?: Record<string, unknown> | null;
}

/** What a GraphQL request asks. Names repeat or are missing, so the root fields tell most. */
export function readOperation(body: GraphQLBody | undefined) {
  const operation = findOperation(body);
  const selections = operation?.selectionSet.selections ?? [];
  return {
    operation: operation?.name?.value ?? null,
    fields: selections
      .flatMap((selection) => (selection.kind === Kind.FIELD ? selection.name.value : []))
      .filter((name) => name !== '__typename'),
    variables: body?.variables ?? {},
  };
}

function findOperation(body: GraphQLBody | undefined) {
  try {
    return getOperationAST(parse(body?.query ?? ''), body?.operationName);
  } catch {
    // The endpoint reports the syntax error.
    return null;
  }
}
