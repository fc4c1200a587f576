import { settings } from '@/platform/settings';
import { savedRecord } from '../savedKinds';

export const SESSION_COOKIE = '_mivora_session';

/** The copy of the session cookie, for the times when the jar has lost it between two runs. */
export interface CookieRecord {
  domain: string | null;
  name: string | null;
  /** Null while it lies unread in the secure store. */
  value: string | null;
  origin: string;
  version: string;
  /** The expiry that the cookie gets when it is put back. */
  expiration: string;
  path: string | null;
}

export function newCookieRecord(members?: Partial<CookieRecord>): CookieRecord {
  return {
    domain: null,
    name: null,
    value: null,
    origin: settings.webOrigin,
    version: '1',
    expiration: '2050-05-30T12:30:00.00-05:00',
    path: null,
    ...members,
  };
}

export const savedCookie = savedRecord(newCookieRecord, ['domain', 'name', 'value', 'path'], {
  nullable: true,
});
