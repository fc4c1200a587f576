import { cookieJar } from '@/platform/device/cookieJar';
import { settings } from '@/platform/settings';
import { type CookieRecord, SESSION_COOKIE } from './CookieRecord';

let clearing: Promise<void> = Promise.resolve();

/** The cookie jar of the service's origin. */
export const sessionJar = {
  /** Waits for a running `clear`, or it could still find the session that has just ended. */
  read: () => clearing.then(() => cookieJar.read(settings.webOrigin)),

  restore: (copy: CookieRecord & { value: string }): Promise<boolean> =>
    cookieJar.restore(settings.webOrigin, { ...copy, name: copy.name ?? SESSION_COOKIE }),

  clear(): void {
    // She is signed out on the device either way, and could do nothing about a failure.
    clearing = cookieJar.clear().catch(() => {});
  },
};
