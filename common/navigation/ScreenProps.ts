import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { WebPageParams } from './WebPageParams';

/** Every route with its parameters. Each area adds its own, in `features/<area>/routes.ts`. */
export interface RouteParams {
  root: object | undefined;
  WebPage: WebPageParams;
}

export type RouteName = keyof RouteParams;

export type TabName = 'Home' | 'Products' | 'Totes' | 'Mall' | 'Account';

/** The top tabs inside `Products`. */
export type ProductsTabName = 'Clothing' | 'Accessory' | 'Brands';

/** The toolkit asks for an index signature, which a mapped type has and an interface lacks. */
export type ParamList = { [Name in RouteName]: RouteParams[Name] };

/** What opens a route: its parameters may be left out only where it can do without. */
export type ParamsFor<Name extends RouteName> = undefined extends ParamList[Name]
  ? [params?: ParamList[Name]]
  : [params: ParamList[Name]];

/** What the navigator hands to the screen of a route. */
export type ScreenProps<Name extends RouteName> = NativeStackScreenProps<ParamList, Name>;

declare global {
  namespace ReactNavigation {
    // Types `useNavigation()`.
    interface RootParamList extends ParamList {}
  }
}
