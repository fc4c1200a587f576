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
  Brand: route<BrandParams>({ isOneOfMany: true }),
  BrandsPage: route<object | undefined>(),
  Collection: route<CollectionParams>({ isOneOfMany: true }),
  HybridCollctions: route<HybridCollectionsParams | undefined>({ isOneOfMany: true }),
  ProductsOccasion: route<OccasionParams>({ isOneOfMany: true }),
  SelectionProducts: route<SelectionParams>({ isOneOfMany: true }),
  LookBooks: route<LookParams>({ isOneOfMany: true }),
  ProductLooks: route<LookParams>({ isOneOfMany: true }),
  NewArrivalHomeDetail: route<object | undefined>(),
  SearchInput: route<Pick<SearchParams, 'searchType'> | undefined>(),
  SearchProductResult: route<SearchParams | undefined>({ options: { animation: 'none' } }),
  SpecialActivity: route<Pick<CollectionParams, 'collection'>>({ isOneOfMany: true }),
  MothActivity: route<Pick<CollectionParams, 'collection'>>({ isOneOfMany: true }),
  JustInStock: route<object | undefined>(),
  ProductsViewableRecord: route<object | undefined>(),
};

declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends ParamsOf<typeof catalogueRoutes> {}
}
