import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { guideRoutes } from '../../app/navigation/guideRoutes';
import type { mainRoutes } from '../../app/navigation/mainRoutes';
import type { WebPageParams } from '../webPage/WebPageParams';

export type TabName = 'Home' | 'Products' | 'Totes' | 'Mall' | 'Account';

export type RouteName = 'root' | TabName | keyof typeof mainRoutes | keyof typeof guideRoutes;

/** The parameters that a route needs. One that isn't listed takes any, or none. */
interface RouteParams {
  WebPage: WebPageParams;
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
