import type { AppNavigation } from '../navigation/AppNavigation';
import type { ParamsFor, RouteName } from '../navigation/ScreenProps';
import type { Query } from './parseQueryString';

export interface CurrentRoute {
  name: string;
  params?: object;
}

type Chip = { key: string | null; name: string | null };

/** A link, and where it was met. */
export interface LinkRequest {
  url: string | null | undefined;
  navigation: AppNavigation;
  route?: CurrentRoute | null;
  /** The screen that the link names takes the place of the current one. */
  useReplace?: boolean;
  /** The banner that carries the link. */
  extraData?: {
    title?: string | null;
    json_config?: { filters?: readonly Chip[] | null } | null;
  } | null;
}

/** A link that holds a keyword, as the keyword's rule gets it. */
export interface Link extends LinkRequest {
  url: string;
  query: Query;
  /** What follows the keyword in the path: "12" of "/brands/12?from=home". */
  segment: string;
  isFromWebPage: boolean;
  open<Name extends RouteName>(name: Name, ...params: ParamsFor<Name>): void;
}
