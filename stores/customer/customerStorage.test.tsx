/*
 * Plays the customer's saved document and the secure store against each other across restarts,
 * locks and hangs. `setUp` fills a pretend device, `start` loads the customer store from it with
 * fresh modules, and changes to that store flow through `customerStorage` back to the device. The
 * tests then compare the two places: the document should show a cookie without its value, and only
 * while the secure store can supply that value. The device object outlives each start, as a phone
 * outlives a run of the app.
 */
import { SESSION_COOKIE } from './CookieRecord';

/**
 * The mocks look this up only when they are called, as `jest.mock` is hoisted above its
 * initialisation. The prefix "mock" is what lets a factory refer to it.
 */
const mockDevice = {
  document: null as string | null,
  /** Every text that was ever written in the clear. */
  written: [] as string[],
  secrets: {} as Record<string, string>,
  isKeychainLocked: false,
  /** While the key store hangs: nothing that it was asked for is done before this. */
  unlocked: Promise.resolve(),
};

jest.mock('@/platform/device/keyValueStorage', () => ({
  keyValueStorage: {
    getItem: async () => mockDevice.document,
    setItem: async (_: string, text: string) => {
      mockDevice.document = text;
      mockDevice.written.push(text);
    },
  },
}));

jest.mock('expo-secure-store', () => {
  // Waits first and looks at the lock afterwards, so a call that hung meets the lock as it is once
  // the wait is over.
  const whenUnlocked = async (use: () => unknown) => {
    await mockDevice.unlocked;
    if (mockDevice.isKeychainLocked) throw new Error('locked');
    return use();
  };
  return {
    getItemAsync: (key: string) => whenUnlocked(() => mockDevice.secrets[key] ?? null),
    setItemAsync: (key: string, value: string) =>
      whenUnlocked(() => Object.assign(mockDevice.secrets, { [key]: value })),
    deleteItemAsync: (key: string) => whenUnlocked(() => delete mockDevice.secrets[key]),
  };
});

const mockRestore = jest.fn(async (_origin: string, _copy: object) => true);
jest.mock('@/platform/device/cookieJar', () => ({
  cookieJar: {
    clear: async () => {},
    restore: (origin: string, copy: object) => mockRestore(origin, copy),
  },
}));

/** The customer store of a freshly started app. */
async function start() {
  // A restart loses what `customerStorage` keeps in module variables, such as `secured`, so these
  // must be loaded anew too.
  jest.resetModules();
  const { rootStores } = require('../index') as typeof import('../index');
  const { loadStore } = require('../persist') as typeof import('../persist');
  await loadStore(rootStores.currentCustomerStore);
  return rootStores.currentCustomerStore;
}

const cookie = { domain: 'app.test', name: SESSION_COOKIE, path: '/' };
const jarWith = (value: string) => ({ [SESSION_COOKIE]: { ...cookie, value } });
const storedCookie = () => JSON.parse(mockDevice.document ?? '').cookie;
/**
 * The mocks answer in promise steps, which all run before the next timer does.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

function setUp(document: object | null, secrets: Record<string, string>, isKeychainLocked = false) {
  const text = document && JSON.stringify(document);
  Object.assign(mockDevice, { document: text, written: [], secrets, isKeychainLocked });
  mockRestore.mockClear();
}

test('the session survives a restart without ever being written in the clear', async () => {
  setUp(null, {});
  (await start()).saveCookie(jarWith('s3cret'));
  await settle();
  expect(storedCookie()).toEqual(cookie);

  const restarted = await start();
  expect(await restarted.setCookie()).toBe(true);
  expect(mockRestore.mock.lastCall?.[1]).toMatchObject({ ...cookie, value: 's3cret' });

  // The sign-out follows before the renewed value has been saved, so the removal has to win
  // whichever of the two gets to the secure store first.
  restarted.saveCookie(jarWith('s3cret-renewed'));
  require('../forget').forget(restarted);
  await settle();
  expect([storedCookie(), mockDevice.secrets]).toEqual([null, {}]);
  expect(mockDevice.written.join()).not.toContain('s3cret');
});

// Both halves are needed: a value without a cookie in the document belongs to no session of this
// install, and a cookie without a value has nothing to restore.
test.each([
  ['the keychain has outlived a reinstall', { id: '7' }, { session: 'left-over' }],
  ['the keychain has lost the value', { id: '7', cookie }, {}],
])('there is no copy when %s', async (_, document, secrets) => {
  setUp(document, secrets);
  expect(await (await start()).setCookie()).toBe(false);
});

test('while the keychain is locked nobody can tell, and nothing is written over the copy', async () => {
  const former = { 'currentCustomer.session': 's3cret' };
  setUp({ id: '7', cookie }, former, true);
  const customer = await start();
  // A rejection, not false: false would say that the copy is lost, while here it may be readable
  // later.
  await expect(customer.setCookie()).rejects.toThrow('locked');

  mockDevice.isKeychainLocked = false;
  // Saves the document while its cookie has no value in memory. `secure` returns early in that
  // case, as it can't know what the store holds.
  customer.nickname = 'Lin';
  await settle();
  expect([storedCookie(), mockDevice.secrets]).toEqual([cookie, former]);
  expect(await customer.setCookie()).toBe(true);

  // What the jar then holds is kept where a locked phone can read it.
  customer.saveCookie(jarWith('s3cret'));
  await settle();
  expect([storedCookie(), mockDevice.secrets]).toEqual([cookie, { session: 's3cret' }]);
});

// `tidy` does the move at the start. Locked, `secure` fails before `secured` is set, so the
// document isn't rewritten and the only copy stays.
test.each([
  ['moves to the keychain', false, cookie, { session: 's3cret' }],
  ['stays while the keychain is locked', true, { ...cookie, value: 's3cret' }, {}],
])('a value in the clear from an earlier version %s', async (_, isLocked, stored, secrets) => {
  setUp({ id: '7', cookie: { ...cookie, value: 's3cret' } }, {}, isLocked);
  expect((await start()).cookie?.value).toBe('s3cret');
  await settle();
  expect([storedCookie(), mockDevice.secrets]).toEqual([stored, secrets]);
});

// After the failure `secured` is unknown, so `save` leaves the cookie out. Keeping it would pair
// the document with "older" at the next start.
test('a failed secure write leaves no copy rather than the older session, until it works', async () => {
  setUp({ id: '7', cookie }, { session: 'older' });
  const customer = await start();
  mockDevice.isKeychainLocked = true;
  customer.saveCookie(jarWith('newer'));
  await settle();
  expect(storedCookie()).toBeNull();

  mockDevice.isKeychainLocked = false;
  // Any later change tries again, since the store in memory still holds "newer". The document is
  // first written without its cookie, then once more when the value is secured.
  customer.nickname = 'Lin';
  await settle();
  expect([storedCookie(), mockDevice.secrets]).toEqual([cookie, { session: 'newer' }]);
});

describe('while the key store hangs', () => {
  type Customer = Awaited<ReturnType<typeof start>>;
  const signOut = (customer: Customer) => require('../forget').forget(customer);
  let free = () => {};
  const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

  beforeEach(() => {
    jest.useFakeTimers();
    setUp({ id: '7', cookie }, { session: 'older' });
    // Each call waits for the promise that it finds here, so nothing asked of the key store is
    // done before `free` is called.
    mockDevice.unlocked = new Promise((resolve) => {
      free = resolve;
    });
  });
  afterEach(() => jest.useRealTimers());

  const renew = (customer: Customer) => customer.saveCookie(jarWith('newer'));

  // Steps, then the cookie and the secrets expected once the key store works again. With two
  // sessions the queue first secures "new", sees that the latest value is "newer" and still leaves
  // the cookie out; the second turn secures "newer" and completes the document.
  test.each<[string, ((customer: Customer) => void)[], object | null, object]>([
    ['a new session', [renew], cookie, { session: 'newer' }],
    [
      'two',
      [(customer) => customer.saveCookie(jarWith('new')), renew],
      cookie,
      { session: 'newer' },
    ],
    ['a sign-out', [signOut], null, {}],
    ['a new session and a sign-out', [renew, signOut], null, {}],
    ['a sign-out and a new session', [signOut, renew], cookie, { session: 'newer' }],
  ])('%s is saved without its copy, which follows', async (_, steps, finalCookie, secrets) => {
    const customer = await start();
    for (const step of steps) {
      step(customer);
      // As long as `LONGEST_WAIT_MS`, after which the document is saved without waiting for the
      // key store.
      await pass(2000);
      expect(storedCookie()).toBeNull();
    }
    customer.nickname = 'Lin';
    // No time passes here: once the saved document lacks its cookie, further changes are written
    // at once.
    await pass(0);
    expect(JSON.parse(mockDevice.document ?? '')).toMatchObject({ nickname: 'Lin', cookie: null });

    free();
    await pass(0);
    expect(JSON.parse(mockDevice.document ?? '')).toMatchObject({ nickname: 'Lin' });
    expect([storedCookie(), mockDevice.secrets]).toEqual([finalCookie, secrets]);
    // "new" is also a part of "newer", so this covers both sessions.
    expect(mockDevice.written.join()).not.toContain('new');
  });

  test("an earlier version's copy is still there until the keychain has it", async () => {
    setUp({ id: '7', cookie: { ...cookie, value: 's3cret' } }, {});
    (await start()).nickname = 'Lin';
    // Half of the longest wait, so the save is still held back and the former document is
    // untouched.
    await pass(1000);
    expect(storedCookie()).toMatchObject({ value: 's3cret' });
    free();
    await pass(0);
    expect(JSON.parse(mockDevice.document ?? '')).toMatchObject({ nickname: 'Lin' });
    expect([storedCookie(), mockDevice.secrets]).toEqual([cookie, { session: 's3cret' }]);
  });

  test('the next start removes what a sign-out could not, and restores nothing', async () => {
    signOut(await start());
    // Enough for the document to lose its cookie, while the removal from the key store still
    // hangs.
    await pass(0);
    // The app ends with its calls, and the next one finds the key store at work.
    mockDevice.unlocked = Promise.resolve();
    expect(mockDevice.secrets).toEqual({ session: 'older' });
    const customer = await start();
    // The document has no cookie, and that decides, even if "older" is still in the key store at
    // this moment.
    expect(await customer.setCookie()).toBe(false);
    await pass(0);
    expect(mockDevice.secrets).toEqual({});
  });
});
