import type { WebPageParams } from '../navigation/WebPageParams';
import { allowToStartLoad } from './deeplinkRouter';
import { isWebLink } from './isWebLink';
import type { LinkRequest } from './Link';

interface Options extends LinkRequest {
  /** What the web page gets beside its address. */
  pageParams?: Omit<WebPageParams, 'uri'>;
  /** Stacks a new web page even when one is open already. */
  push?: boolean;
  /** A link that names no screen and is no web address does nothing, instead of failing to load. */
  webLinksOnly?: boolean;
}

/** What a tap on a banner does: opens the screen that its link names, else the link as a page. */
export function openLink({ pageParams, push, webLinksOnly, ...request }: Options): void {
  const { url, navigation } = request;
  // The service writes "/" for a banner that leads nowhere.
  if (!url || url === '/' || !allowToStartLoad(request)) return;
  if (webLinksOnly && !isWebLink(url)) return;

  const params = { ...pageParams, uri: url };
  if (push) navigation.push('WebPage', params);
  else navigation.navigate('WebPage', params);
}
