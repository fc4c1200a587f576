import type { BrandParams } from './brands/BrandContainer';
import type { CollectionParams } from './collections/CollectionParams';
import type { HybridCollectionsParams } from './collections/HybridCollectionsParams';
import type { OccasionParams } from './lists/getOccasionVariables';
import type { SelectionParams } from './lists/SelectionProductListContainer';
import type { LookParams } from './looks/LookParams';
import type { SearchParams } from './search/SearchParams';

/** This area's routes, each with the parameters that it takes. */
interface CatalogueRoutes {
  Products: object | undefined;
  Clothing: object | undefined;
  Accessory: object | undefined;
  Brands: object | undefined;
  Brand: BrandParams;
  BrandsPage: object | undefined;
  Collection: CollectionParams;
  HybridCollctions: HybridCollectionsParams | undefined;
  ProductsOccasion: OccasionParams;
  SelectionProducts: SelectionParams;
  LookBooks: LookParams;
  ProductLooks: LookParams;
  NewArrivalHomeDetail: object | undefined;
  SearchInput: Pick<SearchParams, 'searchType'> | undefined;
  SearchProductResult: SearchParams | undefined;
  SpecialActivity: Pick<CollectionParams, 'collection'>;
  MothActivity: Pick<CollectionParams, 'collection'>;
  JustInStock: object | undefined;
  ProductsViewableRecord: object | undefined;
}

declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends CatalogueRoutes {}
}
