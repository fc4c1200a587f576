import { createQueue } from '@/platform/createQueue';
import { keyValueStorage } from '@/platform/device/keyValueStorage';
import { secureStore } from '@/platform/device/secureStore';
import type { DocumentStorage } from '../persist';
import { isJsonObject, type JsonObject } from '../savedKinds';

const SESSION_VALUE_KEY = 'currentCustomer.session';

/** What the secure store holds; undefined while that isn't known. */
let secured: string | null | undefined;
/** A read or write takes two steps, which must not mix with those of the next one. */
const inTurn = createQueue();

/**
 * Keeps the customer's document, with the session cookie's value in the secure store instead of in
 * the clear. A browser has no secure store: there the value stays in the document.
 */
export const customerStorage: DocumentStorage = {
  getItem: (key) =>
    secureStore.isAvailable ? inTurn(() => read(key)) : keyValueStorage.getItem(key),
  setItem: (key, text) =>
    secureStore.isAvailable ? inTurn(() => write(key, text)) : keyValueStorage.setItem(key, text),
};

async function read(key: string): Promise<string | null> {
  const text = await keyValueStorage.getItem(key);
  const document: unknown = text && JSON.parse(text);
  // The iOS keychain outlives a reinstall: its value counts only for a document with a cookie.
  if (!isJsonObject(document) || !isJsonObject(document.cookie)) return text;

  const { value, ...cookie } = document.cookie;
  if (typeof value === 'string') {
    // Earlier versions kept the value in the clear. If the move fails, the next write repeats it.
    if (await secure(value)) {
      await keyValueStorage.setItem(key, withCookie(document, cookie)).catch(() => {});
    }
    return text;
  }

  secured = await secureStore.get(SESSION_VALUE_KEY).catch(() => undefined);
  return withCookie(document, secured ? { ...cookie, value: secured } : null);
}

async function write(key: string, text: string): Promise<void> {
  const document: JsonObject & { cookie: { value: string | null } | null } = JSON.parse(text);
  const { value = null, ...cookie } = document.cookie ?? {};
  // The value goes first, so that the document's cookie never stands for an older session's value.
  const isSecured = await secure(value);
  await keyValueStorage.setItem(key, withCookie(document, value && isSecured ? cookie : null));
}

/** Makes the secure store hold the value (null: nothing), and tells whether it does. */
async function secure(value: string | null): Promise<boolean> {
  if (value === secured) return true;
  try {
    await (value
      ? secureStore.set(SESSION_VALUE_KEY, value)
      : secureStore.remove(SESSION_VALUE_KEY));
    secured = value;
    return true;
  } catch {
    secured = undefined;
    return false;
  }
}

function withCookie(document: JsonObject, cookie: object | null): string {
  return JSON.stringify({ ...document, cookie });
}
