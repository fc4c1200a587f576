import type { AppNavigation } from '../navigation/AppNavigation';
import { isFalseCallback } from '../navigation/callbackParams';
import { toNumberIfOne } from '../navigation/numberParams';
import { needsCustomer, routeTable } from '../navigation/routeTable';
import { requireSignIn } from '../requireSignIn';

type OpenAnyRoute = (name: string, params?: object, options?: { pop: boolean }) => void;

/** Navigators read these parameters as orders to themselves, and break on malformed ones. */
const isForNavigator = (key: string, value: unknown) =>
  key === 'screen' || key === 'params' || (key === 'state' && typeof value === 'object');

/** A tote comes as its record, and our screens take its id. */
function toParams(params: unknown): object | undefined {
  if (!params || typeof params !== 'object' || Array.isArray(params)) return undefined;
  const entries = Object.entries(params)
    .map(([key, value]) => (key === 'tote' && value?.id ? ['toteId', value.id] : [key, value]))
    .map(([key, value]) => [key, toNumberIfOne(key, value)])
    .filter(([key, value]) => !isForNavigator(key, value) && !isFalseCallback(key, value));
  return Object.fromEntries(entries);
}

/**
 * Opens a route that a link, a page or a push names. An unknown name opens nothing, and a screen
 * that can't do with the parameters closes again by itself. A visitor signs in before she is led to
 * what would be hers.
 */
export function openRouteByName(
  navigation: AppNavigation,
  name: unknown,
  params?: unknown,
  useReplace = false,
): void {
  if (!name || typeof name !== 'string') return;
  const openAgain = () => openRouteByName(navigation, name, params, useReplace);
  if (needsCustomer(name) && !requireSignIn(openAgain)) return;

  const { navigate, replace } = navigation as Record<'navigate' | 'replace', OpenAnyRoute>;
  const { heldBy } = routeTable[name] ?? {};

  // An inner tab is known only to its own navigator, which may not have been drawn yet.
  if (heldBy === 'Products') navigate('Products', { screen: name, params: toParams(params) });
  // A stack can't put a tab in a screen's place.
  else if (useReplace && name !== 'root' && heldBy !== 'root') replace(name, toParams(params));
  // What a link names is shown as it is now, also where an older state of it is open.
  else navigate(name, toParams(params), { pop: false });
}
