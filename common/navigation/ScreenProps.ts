import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { guideRoutes } from '@/app/navigation/guideRoutes';
import type { mainRoutes } from '@/app/navigation/mainRoutes';
import type { BrandParams } from '@/features/catalogue/brands/BrandContainer';
import type { CollectionParams } from '@/features/catalogue/collections/CollectionParams';
import type { HybridCollctionsParams } from '@/features/catalogue/collections/HybridCollctionsParams';
import type { OccasionParams } from '@/features/catalogue/lists/getOccasionVariables';
import type { SelectionParams } from '@/features/catalogue/lists/SelectionProductListContainer';
import type { LookParams } from '@/features/catalogue/looks/LookParams';
import type { SearchParams } from '@/features/catalogue/search/SearchParams';
import type { WebPageParams } from '../webPage/WebPageParams';

export type TabName = 'Home' | 'Products' | 'Totes' | 'Mall' | 'Account';

/** The top tabs inside `Products`. */
export type ProductsTabName = 'Clothing' | 'Accessory' | 'Brands';

export type RouteName =
  'root' | TabName | ProductsTabName | keyof typeof mainRoutes | keyof typeof guideRoutes;

/** The parameters that a route needs. One that isn't listed takes any, or none. */
interface RouteParams {
  WebPage: WebPageParams;
  Brand: BrandParams;
  Collection: CollectionParams;
  SpecialActivity: Pick<CollectionParams, 'collection'>;
  MothActivity: Pick<CollectionParams, 'collection'>;
  ProductsOccasion: OccasionParams;
  HybridCollctions: HybridCollctionsParams | undefined;
  SelectionProducts: SelectionParams;
  LookBooks: LookParams;
  ProductLooks: LookParams;
  SearchInput: Pick<SearchParams, 'searchType'> | undefined;
  SearchProductResult: SearchParams | undefined;
}

export type ParamList = {
  [Name in RouteName]: Name extends keyof RouteParams ? RouteParams[Name] : object | undefined;
};

/** What the navigator hands to the screen of a route. */
export type ScreenProps<Name extends RouteName> = NativeStackScreenProps<ParamList, Name>;

declare global {
  namespace ReactNavigation {
    // Types `useNavigation()`.
    interface RootParamList extends ParamList {}
  }
}
