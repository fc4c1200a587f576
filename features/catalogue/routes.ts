/*
 * Lists the area's routes with the params that each one takes, and adds them to the app's
 * RouteParams, so that screens can type their props by route name, as in ScreenProps<'Clothing'>.
 * The params come in as type imports, which vanish at run time, so importing the routes loads no
 * screen. The files behind the names are given in screens.ts, which is typed against this object.
 */
import { type ParamsOf, route } from '@/common/navigation/route';
import type { BrandParams } from './brands/BrandContainer';
import type { CollectionParams } from './collections/CollectionParams';
import type { HybridCollectionsParams } from './collections/HybridCollectionsParams';
import type { OccasionParams } from './lists/getOccasionVariables';
import type { SelectionParams } from './lists/SelectionProductListContainer';
import type { LookParams } from './looks/LookParams';
import type { SearchParams } from './search/SearchParams';

/** This area's routes. */
export const catalogueRoutes = {
  Products: route<object | undefined>({ heldBy: 'root' }),
  Clothing: route<object | undefined>({ heldBy: 'Products' }),
  Accessory: route<object | undefined>({ heldBy: 'Products' }),
  Brands: route<object | undefined>({ heldBy: 'Products' }),
  Brand: route<BrandParams>({ shows: ({ brandId }) => brandId }),
  BrandsPage: route<object | undefined>(),
  Collection: route<CollectionParams>({ shows: ({ collection }) => collection?.id }),
  HybridCollctions: route<HybridCollectionsParams | undefined>({ shows: ({ title }) => title }),
  ProductsOccasion: route<OccasionParams>({ shows: ({ occasion }) => occasion?.id }),
  SelectionProducts: route<SelectionParams>({ shows: ({ item }) => item?.id }),
  LookBooks: route<LookParams>({ shows: ({ id }) => id }),
  ProductLooks: route<LookParams>({ shows: ({ id }) => id }),
  NewArrivalHomeDetail: route<object | undefined>(),
  SearchInput: route<Pick<SearchParams, 'searchType'> | undefined>(),
  SearchProductResult: route<SearchParams | undefined>({
    // Both values, so the same keyword under another search type gives a different result.
    shows: ({ searchType, keyword }) => [searchType, keyword],
    options: { animation: 'none' },
  }),
  SpecialActivity: route<Pick<CollectionParams, 'collection'>>({
    // Undefined when the params carry no collection, as for Collection above.
    shows: ({ collection }) => collection?.id,
  }),
  MothActivity: route<Pick<CollectionParams, 'collection'>>({
    shows: ({ collection }) => collection?.id,
  }),
  JustInStock: route<object | undefined>(),
  ProductsViewableRecord: route<object | undefined>(),
};

/**
 * Merges with the interface of the same name in ScreenProps, so it has to stay an interface: a
 * type alias would clash. The body is empty because the members come from catalogueRoutes, and a
 * route added there is typed without a change here.
 */
declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends ParamsOf<typeof catalogueRoutes> {}
}
