import { settings } from '@/platform/settings';

/** Plain hosts only: with a "@" or "\" in it, a web view may read another host than we do. */
const HOST = /^https?:\/\/([a-z\d.-]+(?::\d+)?)(?:[/?#]|$)/;

/** Whether the link leads to the service domain or a host under it. */
export function isServiceLink(link: string): boolean {
  const domain = settings.serviceDomain.toLowerCase();
  const host = HOST.exec(link.toLowerCase())?.[1];
  return !!domain && !!host && (host === domain || host.endsWith(`.${domain}`));
}
