import type { ComponentProps } from 'react';
import { isServiceLink } from '../links/isServiceLink';
import type { WebPageParams } from '../navigation/WebPageParams';
import type { NavigationBar } from '../ui/NavigationBar';
import { asText } from './asText';

/** As a web view reads it: a name before "@" isn't the host, and "\\" ends it. */
const HOST = /^https?:\/\/(?:[^/?#\\]*@)?([^/?#\\]*)/i;

/**
 * What stands above a page. A link from outside can't dress a foreign page as one of the app's own:
 * there it is the host, whatever the link and the page say, and above all its end, which tells whose it is.
 */
export function getBarTitle(
  { title, isFromOutside }: Partial<WebPageParams>,
  url: string,
  pageTitle: string,
): Pick<ComponentProps<typeof NavigationBar>, 'title' | 'ellipsizeMode'> {
  if (isFromOutside && !isServiceLink(url)) {
    return { title: HOST.exec(url)?.[1], ellipsizeMode: 'head' };
  }
  return { title: asText(title) ?? pageTitle };
}
