import noop from 'lodash/noop';
import { createQueue } from '@/platform/createQueue';
import { keyValueStorage } from '@/platform/device/keyValueStorage';
import { secureStore } from '@/platform/device/secureStore';
import { pause } from '@/platform/pause';
import type { DocumentStorage } from '../persist';
import type { JsonObject } from '../savedKinds';

interface CustomerDocument extends JsonObject {
  cookie?: { value?: string | null } | null;
}

const SESSION_KEY = 'session';
/** Of earlier versions. An iPhone reads what lies there only while it is unlocked. */
const FORMER_KEY = 'currentCustomer.session';
/** Android's key store can be busy, and the launch picture waits for it. */
const LONGEST_READ_MS = 2000;

/** What the secure store holds; undefined while that isn't known. */
let secured: string | null | undefined;
/** A read or write takes several steps, which must not mix with those of the next one. */
const inTurn = createQueue();

/**
 * Keeps the customer's document, with the session cookie's value in the secure store instead of in
 * the clear. That may be slow or locked, so the value is only read where it's needed: see
 * `readSession`. A browser has no secure store: there the value stays in the document.
 */
export const customerStorage: DocumentStorage = {
  async getItem(key) {
    const text = await keyValueStorage.getItem(key);
    if (text && secureStore.isAvailable) inTurn(() => hideSession(key, text)).catch(noop);
    return text;
  },
  setItem: (key, text) =>
    secureStore.isAvailable ? inTurn(() => write(key, text)) : keyValueStorage.setItem(key, text),
};

/** Null: it is lost. Rejects while nobody can tell. */
export const readSession = (): Promise<string | null> =>
  Promise.race([
    inTurn(async () => (await secureStore.get(SESSION_KEY)) ?? secureStore.get(FORMER_KEY)),
    pause(LONGEST_READ_MS).then(() => Promise.reject(new Error('The secure store is busy'))),
  ]);

/** Earlier versions kept the value in the clear. If the move fails, the next write repeats it. */
async function hideSession(key: string, text: string): Promise<void> {
  const document: CustomerDocument = JSON.parse(text);
  if (document.cookie?.value && (await secure(document.cookie.value))) {
    await keyValueStorage.setItem(key, withoutSession(document));
  }
}

async function write(key: string, text: string): Promise<void> {
  const document: CustomerDocument = JSON.parse(text);
  const { cookie } = document;
  // A copy whose value wasn't read in this run stays as it is. Any other goes first, so that the
  // document's cookie never stands for an older session's value.
  const isSecured = (cookie && !cookie.value) || (await secure(cookie?.value ?? null));
  await keyValueStorage.setItem(
    key,
    withoutSession(isSecured ? document : { ...document, cookie: null }),
  );
}

/** Makes the secure store hold the value (null: nothing), and tells whether it does. */
async function secure(value: string | null): Promise<boolean> {
  if (value === secured) return true;
  secured = undefined;
  try {
    if (value) await secureStore.set(SESSION_KEY, value);
    else await secureStore.remove(SESSION_KEY);
    await secureStore.remove(FORMER_KEY);
    secured = value;
    return true;
  } catch {
    return false;
  }
}

const withoutSession = ({ cookie, ...document }: CustomerDocument): string =>
  JSON.stringify({ ...document, cookie: cookie && { ...cookie, value: undefined } });
