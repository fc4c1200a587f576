import { isServiceLink } from '../links/isServiceLink';
import type { WebPageParams } from '../navigation/WebPageParams';
import { asText } from './asText';

/** As a web view reads it: a name before "@" isn't the host, and "\\" ends it. */
const HOST = /^https?:\/\/(?:[^/?#\\]*@)?([^/?#\\]*)/i;

/**
 * What stands above a page. A link from outside can't dress a foreign page as one of the app's own:
 * there it is the host, whatever the link and the page say.
 */
export function getBarTitle(
  { title, isFromOutside }: Partial<WebPageParams>,
  url: string,
  pageTitle: string,
): string {
  if (isFromOutside && !isServiceLink(url)) return HOST.exec(url)?.[1] ?? '';
  return asText(title) ?? pageTitle;
}
