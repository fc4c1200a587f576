/*
 * Builds the header from a list of parts in which a missing domain or an unmet condition is falsy,
 * and drops those before joining, so no empty "; " remains.
 */
import type { CookieCopy } from './cookieJar.types';

/** The copy as the value of a Set-Cookie header. */
export function toSetCookieText(origin: string, copy: CookieCopy, options: { httpOnly: boolean }) {
  return [
    `${copy.name}=${copy.value}`,
    copy.domain && `Domain=${copy.domain}`,
    `Path=${copy.path || '/'}`,
    `Expires=${new Date(copy.expiration).toUTCString()}`,
    origin.startsWith('https:') && 'Secure',
    options.httpOnly && 'HttpOnly',
  ]
    .filter(Boolean)
    .join('; ');
}
