import { InMemoryCache } from '@apollo/client';

/**
 * The types that cached queries start from, whose `id` names one record for certain. Any other
 * object stays inside its parent, so that two of them with the same id can never be merged.
 */
const RECORD_TYPES = ['Brand', 'Product', 'Tote'];

export function createCache() {
  return new InMemoryCache({
    dataIdFromObject: ({ __typename, id }) =>
      __typename && RECORD_TYPES.includes(__typename) && id != null
        ? `${__typename}:${id}`
        : undefined,
  });
}
