import pickBy from 'lodash/pickBy';
import type { AppNavigation } from '../navigation/AppNavigation';
import { isOutcome } from '../navigation/routeTable';
import type { WebPageParams } from '../navigation/WebPageParams';
import { DEEPLINK_KEYWORDS } from './DEEPLINK_KEYWORDS';
import { fromOutside } from './fromOutside';
import { isServiceLink } from './isServiceLink';
import { isWebLink } from './isWebLink';
import type { CurrentRoute, LinkRequest } from './Link';
import { openRouteByName } from './openRouteByName';
import { parseQueryString } from './parseQueryString';
import { unwrapLink } from './unwrapLink';

function segmentAfter(keyword: string, url: string) {
  const [path = ''] = url.split('?');
  return path.slice(url.indexOf(keyword) + keyword.length + 1);
}

/** True when the link names no screen and may load as a page. Else its screen is being opened. */
export function allowToStartLoad(request: LinkRequest): boolean {
  if (typeof request.url !== 'string') return true;
  const url = unwrapLink(request.url);
  const entry = DEEPLINK_KEYWORDS.find(({ keyword }) => url.includes(keyword));
  if (!entry) return true;

  const { navigation, route, useReplace } = request;
  entry.follow({
    ...request,
    url,
    query: url.includes('?') ? parseQueryString(url) : {},
    segment: segmentAfter(entry.keyword, url),
    isFromWebPage: route?.name === 'WebPage',
    open: (name, ...params) => openRouteByName(navigation, name, params[0], useReplace),
  });
  return false;
}

/**
 * As browsers read one: it begins with a scheme or a slash, whatever blanks and control characters stand before it
 * and whatever line breaks in it. So "春装: 10:00开抢" is none.
 */
const ADDRESS = /^[^!-\uffff]*([a-z][\w+.\t\n\r-]*:|[/\\])/i;

/** Anybody can write a link: nothing that it brings shows a foreign page or picture, or leads to an outcome. */
const isHarmless = (value = '') =>
  !isOutcome(value) && (!ADDRESS.test(value) || isServiceLink(value));

const outside = { isFromOutside: true } satisfies Partial<WebPageParams>;

/** Follows what comes from outside the app: a web link, or a route name with a query. */
export function deeplinkRoute(
  text: string | null | undefined,
  from: AppNavigation,
  route?: CurrentRoute | null,
): void {
  if (!text || typeof text !== 'string') return;
  const url = unwrapLink(text);
  const navigation = fromOutside(from);

  if (!isWebLink(url)) {
    const [name = ''] = url.split('?');
    if (isOutcome(name)) return;
    const query = url.includes('?') ? parseQueryString(url) : undefined;
    // Only a web page may be anybody's, as it bears its host.
    const params =
      name === 'WebPage' ? { ...query, ...outside } : query && pickBy(query, isHarmless);
    openRouteByName(navigation, name, params);
  } else if (allowToStartLoad({ url, navigation, route })) {
    navigation.push('WebPage', { uri: url, ...outside });
  }
}

/** The keywords, in the order in which they are tried. */
export const injectFilterInterceptArray = () => DEEPLINK_KEYWORDS.map(({ keyword }) => keyword);
