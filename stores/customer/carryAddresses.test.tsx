/**
 * Starts the app three times over one in-memory file map, which stands for what a backup brings
 * along. `startOnNewPhone` gives each start fresh modules and stores, while the map outlives them,
 * so a book found after signing in as "7" again has come through the file.
 */
const mockFiles = new Map<string, string>();
jest.mock('expo-file-system', () => ({
  Paths: { document: 'documents' },
  // An ordinary function, since an arrow can't be called with `new`; the object it returns
  // replaces `this`.
  File: function MockFile(...path: string[]) {
    const key = path.join('/');
    return {
      exists: mockFiles.has(key),
      textSync: () => mockFiles.get(key),
      write: (text: string) => mockFiles.set(key, text),
      delete: () => mockFiles.delete(key),
    };
  },
}));

const ADDRESS = { mark: 'home', address_1: '长安街1号' };

/** The app on a phone that has nothing but what came with the backup. */
async function startOnNewPhone() {
  // The modules are required after this, or they would still hold the former phone's stores.
  jest.resetModules();
  const { rootStores } = require('../index') as typeof import('../index');
  await (require('./carryAddresses') as typeof import('./carryAddresses')).carryAddresses();
  const { answered } = require('@/testing/answered') as typeof import('@/testing/answered');
  const { storeCustomer } = require('./storeCustomer') as typeof import('./storeCustomer');
  const { forgetCustomer } = require('./forgetCustomer') as typeof import('./forgetCustomer');
  return {
    customer: rootStores.currentCustomerStore,
    signIn: (id: string) => storeCustomer(answered({ me: { id } }) as never),
    forgetCustomer,
  };
}

test('her address book waits for her on her next phone, and nobody else gets it', async () => {
  const old = await startOnNewPhone();
  old.signIn('7');
  old.customer.localShippingAddresses = [ADDRESS as never];

  const other = await startOnNewPhone();
  expect(other.customer.localShippingAddresses).toEqual([]);
  // Copied before "8" signs in, because her own book then overwrites the file.
  const backup = new Map(mockFiles);
  other.signIn('8');
  expect(other.customer.localShippingAddresses).toEqual([]);

  for (const [path, text] of backup) mockFiles.set(path, text);
  const hers = await startOnNewPhone();
  hers.signIn('7');
  expect(hers.customer.localShippingAddresses).toMatchObject([ADDRESS]);

  hers.forgetCustomer({ isExpired: true });
  expect([...mockFiles.values()].join()).toContain(ADDRESS.address_1);
  // Her id is already gone here, so this drops the book that was left waiting.
  hers.forgetCustomer();
  expect(mockFiles.size).toBe(0);
});
