import { DeviceEventEmitter, NativeModules, Platform } from 'react-native';
import { connectSdk } from './connectSdk';

const sdk = connectSdk('shop', 'ShopModule');
const fail = () => {
  throw new Error('native');
};

afterEach(() => {
  NativeModules.ShopModule = undefined;
  jest.restoreAllMocks();
});

test.each([
  ['no module', undefined, false, 'none'],
  ['no such method', {}, false, 'none'],
  ['a returned answer', { ask: async (text: string) => `${text}!` }, false, 'a!'],
  ['a callback', { ask: (text: string, done: (_: string) => void) => done(text) }, true, 'a'],
])('a query with %s', async (_name, module, byCallback, answer) => {
  NativeModules.ShopModule = module;
  const ask = sdk.query<[string], string>('ask', { unavailable: 'none', byCallback });
  expect(await ask('a')).toBe(answer);
});

test("an SDK's failure rejects a query and is dropped by a command", async () => {
  NativeModules.ShopModule = { run: fail };
  expect(sdk.command('run')).not.toThrow();
  await expect(sdk.query('run', { unavailable: null })()).rejects.toThrow('native');
});

test.each([
  ['android', { ios: 'other' }, 'tell'],
  ['ios', { ios: 'other' }, 'other'],
  ['ios', { ios: null }, 'fallback'],
  ['ios', { ios: 'missing' }, 'fallback'],
] as const)('a command on %s with the names %j reaches %s', (os, nativeName, reached) => {
  const calls: unknown[] = [];
  const note = (name: string) => (id: number) => calls.push([name, id]);
  jest.replaceProperty(Platform, 'OS', os);
  NativeModules.ShopModule = { tell: note('tell'), other: note('other') };

  sdk.command<[number]>('tell', { nativeName, unavailable: note('fallback') })(7);
  expect(calls).toEqual([[reached, 7]]);
});

test('listening works without the module, and ends with its remover', () => {
  const listener = jest.fn();
  const remove = sdk.event('opened')(listener);
  DeviceEventEmitter.emit('opened', 1);
  remove();
  DeviceEventEmitter.emit('opened', 2);
  expect(listener.mock.calls).toEqual([[1]]);
});
