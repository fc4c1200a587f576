import type { NavigationState } from '@react-navigation/native';

type Id = string | number;

/** Pushes and links open routes with any parameters, so every member may be missing. */
interface Params {
  uri?: string;
  id?: Id;
  brandId?: Id;
  isContracted?: boolean;
  item?: { id?: Id } | null;
  collection?: { id?: Id; slug?: string } | null;
  occasion?: { name?: string } | null;
}

const IDENTIFIERS: Record<string, (params: Params) => Id | undefined> = {
  WebPage: ({ uri }) => uri,
  Collection: ({ collection }) => collection?.id,
  LookBooks: ({ id }) => id,
  ProductLooks: ({ id }) => id,
  OccasionCollection: ({ collection }) => collection?.slug,
  Brand: ({ brandId }) => brandId,
  Details: ({ item }) => item?.id,
  CustomerPhotoDetails: ({ id }) => id,
  Contract: ({ isContracted }) => (isContracted ? '0' : '1'),
  ProductsOccasion: ({ occasion }) => occasion?.name ?? '',
};

/** The identifier of what the top-level focused route shows, for its page view. */
export function getCurrentRouteStateParams(state?: Pick<NavigationState, 'index' | 'routes'>) {
  const route = state?.routes[state.index];
  if (!route?.params) return null;
  return IDENTIFIERS[route.name]?.(route.params) ?? null;
}
