/*
 * Maps route names to functions that require the screen's module when called. Importing this map
 * therefore loads none of the screens: the first call runs a module, and later calls get the same
 * one from the module cache. Each function returns the whole module, not the component, and casts
 * it because a plain require has no useful type.
 */
import type { Screens } from '@/common/navigation/route';
import type { catalogueRoutes } from './routes';

/** The file of each route's screen. Apart from the routes, as a browser loads screens after the start. */
export const catalogueScreens: Screens<typeof catalogueRoutes> = {
  // ProductsContainer imports its three tabs itself, so they load with it. That is why Clothing,
  // Accessory and Brands, which Products holds, have no entry here.
  Products: () =>
    require('./products/ProductsContainer') as typeof import('./products/ProductsContainer'),
  // The path stands twice and has to be changed in both places: the cast isn't checked against
  // what require loads. It has to be a literal for the bundler to find the file.
  Brand: () => require('./brands/BrandContainer') as typeof import('./brands/BrandContainer'),
  // Another screen than the Brands tab, which shows ProductsBrandsContainer.
  BrandsPage: () =>
    require('./brands/BrandsContainer') as typeof import('./brands/BrandsContainer'),
  Collection: () =>
    require('./collections/CollectionContainer') as typeof import('./collections/CollectionContainer'),
  HybridCollctions: () =>
    require('./collections/HybridCollctionsContainer') as typeof import('./collections/HybridCollctionsContainer'),
  ProductsOccasion: () =>
    require('./lists/ProductsOccasionContainer') as typeof import('./lists/ProductsOccasionContainer'),
  SelectionProducts: () =>
    require('./lists/SelectionProductListContainer') as typeof import('./lists/SelectionProductListContainer'),
  LookBooks: () =>
    require('./looks/LookBooksContainer') as typeof import('./looks/LookBooksContainer'),
  ProductLooks: () =>
    require('./looks/ProductLooksContainer') as typeof import('./looks/ProductLooksContainer'),
  NewArrivalHomeDetail: () =>
    require('./new-arrivals/NewArrivalHomeDetailContainer') as typeof import('./new-arrivals/NewArrivalHomeDetailContainer'),
  SearchInput: () =>
    require('./search/SearchInputContainer') as typeof import('./search/SearchInputContainer'),
  SearchProductResult: () =>
    require('./search/SearchProductResultContainer') as typeof import('./search/SearchProductResultContainer'),
  SpecialActivity: () =>
    require('./activities/SpecialActivityContainer') as typeof import('./activities/SpecialActivityContainer'),
  MothActivity: () =>
    require('./activities/MothActivityContainer') as typeof import('./activities/MothActivityContainer'),
  JustInStock: () =>
    require('./lists/JustInStockContainer') as typeof import('./lists/JustInStockContainer'),
  ProductsViewableRecord: () =>
    require('./lists/ProductsViewableRecordContainer') as typeof import('./lists/ProductsViewableRecordContainer'),
};
