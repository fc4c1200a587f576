/*
 * Tests `connectSdk` against fake native modules placed in `NativeModules`. A single `sdk` serves
 * all tests although no module exists when it is made, because each call looks its module up
 * afresh. Faults are watched through a spy on `sdkFaults.tell`.
 */
import { DeviceEventEmitter, NativeModules, Platform } from 'react-native';
import { connectSdk } from './connectSdk';
import { sdkFaults } from './sdkFaults';

const sdk = connectSdk('shop', 'ShopModule');
const fail = () => {
  throw new Error('native');
};

// A module left behind would turn up in the next test's lookup.
afterEach(() => {
  delete NativeModules.ShopModule;
  jest.restoreAllMocks();
});

test.each([
  ['no module', undefined, false, 'none'],
  ['no such method', {}, false, 'none'],
  ['a returned answer', { ask: async (text: string) => `${text}!` }, false, 'a!'],
  ['a callback', { ask: (text: string, done: (_: string) => void) => done(text) }, true, 'a'],
])('a query with %s', async (_name, module, byCallback, answer) => {
  // Without a module or method the answer is `unavailable`. With `byCallback`, the promise
  // resolves with what the native method passes to its last argument.
  NativeModules.ShopModule = module;
  const ask = sdk.query<[string], string>('ask', { unavailable: 'none', byCallback });
  expect(await ask('a')).toBe(answer);
});

test("an SDK's refusal is a query's rejection and a command's fault, told once", async () => {
  const tell = jest.spyOn(sdkFaults, 'tell');
  const refuse = () => Promise.reject('no network');
  NativeModules.ShopModule = { ask: refuse, run: refuse };
  await expect(sdk.query('ask', { unavailable: null })()).rejects.toBe('no network');
  // Two refusals of the same command must lead to one report. The query's refusal above goes to
  // its caller alone and isn't in the expected list.
  for (let time = 0; time < 2; time++) sdk.command('run')();
  // A command returns no promise to await, so this lets its rejection reach the `catch` first.
  await new Promise(setImmediate);
  expect(tell.mock.calls).toEqual([['ShopModule.run', 'no network']]);
});

// A method that throws at once, rather than rejecting, is reported for a query too, which still
// rejects. For a command the error passes two reporting places, yet is told once.
test('parameters that a method does not take are a fault of either', async () => {
  const tell = jest.spyOn(sdkFaults, 'tell');
  NativeModules.ShopModule = { buy: fail, pack: fail };
  await expect(sdk.query('buy', { unavailable: null })()).rejects.toThrow('native');
  sdk.command('pack')();
  expect(tell.mock.calls.map(([method]) => method)).toEqual(['ShopModule.buy', 'ShopModule.pack']);
});

// Android ignores a name given for iOS. On iOS, null and a name that the module lacks both lead to
// `unavailable`.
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
  // No waiting is needed: a command reaches its native method before its first `await`.
  expect(calls).toEqual([[reached, 7]]);
});

test.each(['ios', 'android'] as const)('a module on %s hears who listens to it', (os) => {
  jest.replaceProperty(Platform, 'OS', os);
  const addListener = jest.fn();
  const removeListeners = jest.fn();
  NativeModules.ShopModule = { addListener, removeListeners };
  // Listens and removes at once; `NativeEventEmitter` passes both on to the module, the removal as
  // a count of 1.
  sdk.event('opened')(() => {})();
  expect([addListener.mock.calls, removeListeners.mock.calls]).toEqual([[['opened']], [[1]]]);
});

test.each([
  ['the module is missing', undefined],
  ['React Native refuses it', fail],
])('listening works where %s, and ends with its remover', (_, get) => {
  // The getter throws when the module is looked up, and `event` then falls back to
  // `DeviceEventEmitter`. It must be configurable, or `afterEach` could not delete it.
  if (get) Object.defineProperty(NativeModules, 'ShopModule', { get, configurable: true });
  const listener = jest.fn();
  const remove = sdk.event('opened')(listener);
  DeviceEventEmitter.emit('opened', 1);
  remove();
  DeviceEventEmitter.emit('opened', 2);
  expect(listener.mock.calls).toEqual([[1]]);
});
