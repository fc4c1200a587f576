import { SESSION_COOKIE } from './CookieRecord';

const mockDevice = {
  document: null as string | null,
  /** Every text that was ever written in the clear. */
  written: [] as string[],
  secret: null as string | null,
  isKeychainLocked: false,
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
  const whenUnlocked = async (use: () => unknown) => {
    if (mockDevice.isKeychainLocked) throw new Error('locked');
    return use();
  };
  const keep = (secret: string | null) => whenUnlocked(() => Object.assign(mockDevice, { secret }));
  return {
    getItemAsync: () => whenUnlocked(() => mockDevice.secret),
    setItemAsync: (_: string, value: string) => keep(value),
    deleteItemAsync: () => keep(null),
  };
});

jest.mock('@/platform/device/cookieJar', () => ({ cookieJar: { clear: async () => {} } }));

/** The customer store of a freshly started app. */
async function start() {
  jest.resetModules();
  const { rootStores } = require('../index') as typeof import('../index');
  const { loadStore } = require('../persist') as typeof import('../persist');
  await loadStore(rootStores.currentCustomerStore);
  return rootStores.currentCustomerStore;
}

const cookie = { domain: 'app.test', name: SESSION_COOKIE, path: '/' };
const jarWith = (value: string) => ({ [SESSION_COOKIE]: { ...cookie, value } });
const storedCookie = () => JSON.parse(mockDevice.document ?? '').cookie;
const settle = () => new Promise((resolve) => setTimeout(resolve));

function setUp(document: object | null, secret: string | null, isKeychainLocked = false) {
  const text = document && JSON.stringify(document);
  Object.assign(mockDevice, { document: text, written: [], secret, isKeychainLocked });
}

test('the session survives a restart without ever being written in the clear', async () => {
  setUp(null, null);
  (await start()).saveCookie(jarWith('s3cret'));
  await settle();
  expect(storedCookie()).toEqual(cookie);

  const restarted = await start();
  expect(restarted.cookie).toMatchObject({ ...cookie, value: 's3cret' });

  restarted.saveCookie(jarWith('s3cret-renewed'));
  require('../forget').forget(restarted);
  await settle();
  expect([storedCookie(), mockDevice.secret]).toEqual([null, null]);
  expect(mockDevice.written.join()).not.toContain('s3cret');
});

test.each<[string, Parameters<typeof setUp>]>([
  ['the keychain has outlived a reinstall', [{ id: '7' }, 'left-over']],
  ['the keychain has lost the value', [{ id: '7', cookie }, null]],
  ['the keychain is locked', [{ id: '7', cookie }, 's3cret', true]],
])('the customer loads without a copy when %s', async (_, device) => {
  setUp(...device);
  expect(await start()).toMatchObject({ id: '7', cookie: null });
});

test.each([
  ['moves to the keychain', false, cookie, 's3cret'],
  ['stays while the keychain is locked', true, { ...cookie, value: 's3cret' }, null],
])('a value in the clear from an earlier version %s', async (_, isLocked, stored, secret) => {
  setUp({ id: '7', cookie: { ...cookie, value: 's3cret' } }, null, isLocked);
  expect((await start()).cookie?.value).toBe('s3cret');
  expect([storedCookie(), mockDevice.secret]).toEqual([stored, secret]);
});

test('a failed secure write leaves no copy rather than the older session, until it works', async () => {
  setUp({ id: '7', cookie }, 'older');
  const customer = await start();
  mockDevice.isKeychainLocked = true;
  customer.saveCookie(jarWith('newer'));
  await settle();
  expect(storedCookie()).toBeNull();

  mockDevice.isKeychainLocked = false;
  customer.nickname = 'Lin';
  await settle();
  expect([storedCookie(), mockDevice.secret]).toEqual([cookie, 'newer']);
});
