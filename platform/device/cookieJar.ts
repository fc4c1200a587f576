import { Platform } from 'react-native';
import type { CookieCopy, CookieJar } from './cookieJar.types';
import { toSetCookieText } from './toSetCookieText';

type Package = typeof import('@preeternal/react-native-cookie-manager');

// The package throws while it loads when the shell lacks its native side; this way a call fails.
const manager = () => (require('@preeternal/react-native-cookie-manager') as Package).default;

function put(origin: string, copy: CookieCopy): Promise<boolean> {
  if (Platform.OS !== 'ios') {
    return manager().setFromResponse(origin, toSetCookieText(origin, copy, { httpOnly: true }));
  }
  return manager().set(origin, {
    name: copy.name,
    value: copy.value,
    domain: copy.domain || undefined,
    path: copy.path || '/',
    version: copy.version,
    expires: copy.expiration,
    secure: origin.startsWith('https:'),
    httpOnly: true,
  });
}

export const cookieJar: CookieJar = {
  // Never the whole jar: a page of any other site may keep a cookie of the same name in it.
  read: async (origin) => manager().get(origin),

  async restore(origin, copy) {
    const isTaken = await put(origin, copy).catch(() => false);
    const kept = (await cookieJar.read(origin))[copy.name];
    return isTaken && kept?.value === copy.value;
  },

  async clear() {
    // iOS keeps a second jar for web views, which holds the session as well.
    await manager().clearAllStores();
  },
};
