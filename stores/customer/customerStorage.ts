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
/** Android's key store can be busy, or hang. The launch picture and her record wait no longer. */
const LONGEST_WAIT_MS = 2000;

/** What the customer's record holds by now. */
let latest: CustomerDocument | undefined;
/** What the secure store holds; undefined while that isn't known. */
let secured: string | null | undefined;
/** The saved document lacks its cookie until the value is secured. */
let awaitsSecuring = false;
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
    if (text && secureStore.isAvailable && !latest) tidy(key, text).catch(noop);
    return text;
  },
  async setItem(key, text) {
    if (!secureStore.isAvailable) return keyValueStorage.setItem(key, text);
    latest = JSON.parse(text) as CustomerDocument;
    const securing = secure(key);
    // Once the saved one lacks its cookie, nothing is gained by waiting.
    if (latest.cookie?.value && !awaitsSecuring) {
      await Promise.race([securing, pause(LONGEST_WAIT_MS)]);
    }
    await save(key, latest);
  },
};

/** Null: it is lost. Rejects while nobody can tell. */
export const readSession = (): Promise<string | null> =>
  Promise.race([
    inTurn(async () => (await secureStore.get(SESSION_KEY)) ?? secureStore.get(FORMER_KEY)),
    pause(LONGEST_WAIT_MS).then(() => Promise.reject(new Error('The secure store is busy'))),
  ]);

/** Finishes what the last run couldn't: a sign-out's removal, or the move of a value in the clear. */
async function tidy(key: string, text: string): Promise<void> {
  latest = JSON.parse(text) as CustomerDocument;
  const isInTheClear = !!latest.cookie?.value;
  await secure(key);
  if (isInTheClear && secured) await save(key, latest);
}

/**
 * Makes the secure store hold the latest session's value, or nothing, and finishes the document if that
 * has waited for it. Never rejects: after a failure the next write tries again.
 */
const secure = (key: string): Promise<void> =>
  inTurn(async () => {
    const { cookie } = latest ?? {};
    const value = cookie?.value ?? null;
    // What wasn't read in this run stays as it is.
    if (value === secured || (cookie && !value)) return;
    secured = undefined;
    if (value) await secureStore.set(SESSION_KEY, value);
    else await secureStore.remove(SESSION_KEY);
    await secureStore.remove(FORMER_KEY);
    secured = value;
    if (latest && awaitsSecuring) await save(key, latest);
  }).catch(noop);

/** The cookie goes along only if the secure store has its value, and not an older session's. */
function save(key: string, { cookie, ...document }: CustomerDocument): Promise<void> {
  awaitsSecuring = !!cookie?.value && cookie.value !== secured;
  const copy = cookie && !awaitsSecuring ? { ...cookie, value: undefined } : null;
  return keyValueStorage.setItem(key, JSON.stringify({ ...document, cookie: copy }));
}
