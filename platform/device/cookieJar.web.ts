import type { Cookie, CookieJar } from './cookieJar.types';
import { toSetCookieText } from './toSetCookieText';

// A page sees the cookies of its own origin only, and of those only name and value.
function readAll(): Record<string, Cookie> {
  const text = globalThis.document?.cookie ?? '';
  const cookies: Record<string, Cookie> = {};
  for (const pair of text.split('; ')) {
    const [name, ...value] = pair.split('=');
    if (name) cookies[name] = { name, value: value.join('=') };
  }
  return cookies;
}

function write(text: string) {
  // biome-ignore lint/suspicious/noDocumentCookie: the Cookie Store API is missing on plain http
  if (typeof document !== 'undefined') document.cookie = text;
}

export const cookieJar: CookieJar = {
  read: async () => readAll(),

  async restore(origin, copy) {
    // A browser drops an HttpOnly cookie that comes from a page.
    write(toSetCookieText(origin, copy, { httpOnly: false }));
    return readAll()[copy.name]?.value === copy.value;
  },

  async clear() {
    for (const name of Object.keys(readAll())) write(`${name}=; Path=/; Max-Age=0`);
  },
};
