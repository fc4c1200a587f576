import { appState } from '../device/appState';
import { connectSdk } from './connectSdk';
import { standIns } from './standIns';

const sdk = connectSdk('shop', 'ShopModule');
const tell = sdk.command<[number]>('tell');
const ask = sdk.query<[string], string>('ask', { unavailable: '', standIn: (text) => `${text}!` });

// Recorded calls and answers still waiting are shared state, and would leak into the next test.
afterEach(() => standIns.reset());

test('set answers and failures are used once each, in order, and every call is recorded', async () => {
  standIns.answerNext('shop', 'ask', null);
  standIns.failNext('shop', 'ask', 'refused');
  // Set answers belong to one SDK: the third `ask` ignores this one and gets its usual "c!".
  standIns.answerNext('other', 'ask', 'not for the shop');

  expect(await ask('a')).toBeNull();
  await expect(ask('b')).rejects.toBe('refused');
  expect(await ask('c')).toBe('c!');
  expect(standIns.calls).toEqual(
    ['a', 'b', 'c'].map((text) => ({ sdk: 'shop', method: 'ask', args: [text] })),
  );
});

test('a long session keeps only its newest calls', () => {
  for (let call = 1; call <= 5000; call++) tell(call);
  // Pins no exact limit, only that old calls are dropped and the newest stays.
  expect(standIns.calls.length).toBeLessThan(5000);
  expect(standIns.calls.at(-1)?.args).toEqual([5000]);
});

test("an event reaches its own SDK's listeners until they are removed", () => {
  const listener = jest.fn();
  const remove = sdk.event('opened')(listener);
  standIns.emit('shop', 'opened', 1);
  standIns.emit('other', 'opened', 2);
  remove();
  standIns.emit('shop', 'opened', 3);
  expect(listener.mock.calls).toEqual([[1]]);
});

test('leaving the app and coming back are told once each', () => {
  const listener = jest.fn();
  const remove = appState.listen(listener);
  standIns.leaveApp();
  // Leaving twice in a row must tell "background" only once.
  standIns.leaveApp();
  standIns.returnToApp();
  remove();
  expect(listener.mock.calls).toEqual([['background'], ['active']]);
});
