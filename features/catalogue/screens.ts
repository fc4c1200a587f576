import type { Screens } from '@/common/navigation/route';
import type { catalogueRoutes } from './routes';

/** The file of each route's screen. Apart from the routes, as a browser loads screens after the start. */
export const catalogueScreens: Screens<typeof catalogueRoutes> = {
  Products: () => require('./products/ProductsContainer'),
  Brand: () => require('./brands/BrandContainer'),
  BrandsPage: () => require('./brands/BrandsContainer'),
  Collection: () => require('./collections/CollectionContainer'),
  HybridCollctions: () => require('./collections/HybridCollctionsContainer'),
  ProductsOccasion: () => require('./lists/ProductsOccasionContainer'),
  SelectionProducts: () => require('./lists/SelectionProductListContainer'),
  LookBooks: () => require('./looks/LookBooksContainer'),
  ProductLooks: () => require('./looks/ProductLooksContainer'),
  NewArrivalHomeDetail: () => require('./new-arrivals/NewArrivalHomeDetailContainer'),
  SearchInput: () => require('./search/SearchInputContainer'),
  SearchProductResult: () => require('./search/SearchProductResultContainer'),
  SpecialActivity: () => require('./activities/SpecialActivityContainer'),
  MothActivity: () => require('./activities/MothActivityContainer'),
  JustInStock: () => require('./lists/JustInStockContainer'),
  ProductsViewableRecord: () => require('./lists/ProductsViewableRecordContainer'),
};
