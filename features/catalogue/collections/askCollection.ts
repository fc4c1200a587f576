import type { VariablesOf } from 'gql.tada';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_COLLCTION_DETAIL } from '@/api/groups/collections';
import { ask } from '@/common/requests/ask';

/** A collection with one page of its products, or null when there is no such collection. */
export async function askCollection(variables: VariablesOf<typeof QUERY_COLLCTION_DETAIL>) {
  return (await ask(SERVICE_TYPES.collections.QUERY_COLLCTION_DETAIL, variables)).browse_collection;
}
