import { settings } from '@/platform/settings';
import { parseQueryString } from './parseQueryString';

/** Takes a link out of WeChat's redirect page. Any other link, or a broken one, stays as it is. */
export function unwrapLink(link: string): string {
  if (!link.includes(`${settings.weChat.redirectHost}/mp/wapredirect?`)) return link;
  try {
    return decodeURIComponent(parseQueryString(link).url ?? '') || link;
  } catch {
    return link;
  }
}
