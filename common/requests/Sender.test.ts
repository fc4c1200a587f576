/*
 * Drives `Sender` with requests that the tests answer or fail by hand, and looks at what the
 * screen hears, what she reads and whether the sender is busy. The first tests cover the guard of
 * one request at a time, the next groups the look before sending and the question whether
 * something was done. Time is fake, and the stores and the session are shared, so toasts are
 * cleared where they are compared.
 */
import { NETWORK_MESSAGE } from '@/api/failures';
import { rootStores } from '@/stores';
import { session } from '@/stores/customer/session';
import { pass } from '@/testing/fakeService';
import { refusalIn } from './mutate';
import { Sender, type Sending } from './Sender';

jest.useFakeTimers();

function setUp() {
  const sender = new Sender();
  const requests: { answer(data: string): void; fail(message: string): void }[] = [];
  // Returns whether the request left. Its two callbacks wait in `requests` until a test calls one.
  const tap = (sending?: Sending<string>) =>
    sender.send<string>((answer, fail) => requests.push({ answer, fail }), sending);
  return { sender, requests, tap };
}

function hearing() {
  const heard: string[] = [];
  const { appStore } = rootStores;
  appStore.toastMessage = null;
  const listen = (isDone: () => Promise<boolean>): Sending<string> => ({
    isDone,
    onDone: () => heard.push('done'),
    // The toast can be read here because the sender shows it before it calls `onFailure`.
    onFailure: () => heard.push(`failed: ${appStore.toastMessage?.text}`),
  });
  return { sender: new Sender(), heard, listen };
}

test.each(['answer', 'fail'] as const)(
  'one at a time, and free again before it hears: %s',
  (end) => {
    const { requests, tap } = setUp();
    // The callbacks tap again, which succeeds only if the guard is already free when they run. The
    // second tap is refused at once, so two requests are left in all.
    expect([tap({ onAnswer: () => tap(), onFailure: () => tap() }), tap()]).toEqual([true, false]);
    requests[0]?.[end]('');
    expect(requests).toHaveLength(2);
  },
);

test('it frees itself after a minute, and the late end then leaves the next request held', () => {
  const { sender, requests, tap } = setUp();
  const onAnswer = jest.fn();
  tap({ onAnswer });
  // Without `isDone`, the minute only frees the guard. The request isn't over, so its late answer
  // is still heard, but its own release was used up and can't free the second request.
  jest.advanceTimersByTime(60_000);
  expect(tap()).toBe(true);
  requests[0]?.answer('late');
  expect(onAnswer).toHaveBeenCalledWith('late');
  expect(sender.isBusy).toBe(true);
});

test('an answer without content is an answer', () => {
  const onAnswer = jest.fn();
  new Sender().send<void>((answer) => answer(), { onAnswer });
  expect(onAnswer).toHaveBeenCalledTimes(1);
});

test('every tap leaves, also beside a request that holds the guard', () => {
  const { requests, tap } = setUp();
  tap();
  expect(tap({ everyTap: true })).toBe(true);
  // A request sent with `everyTap` never took the guard, so its answer must not release that of
  // the first.
  requests[1]?.answer('');
  expect(tap()).toBe(false);
});

test.each(['answer', 'fail'] as const)('after a sign-out nothing hears: %s', (end) => {
  const { sender, requests, tap } = setUp();
  const hear = jest.fn();
  tap({ onAnswer: hear, onFailure: hear });
  // Stands for the sign-out. The guard is released before the session is compared, so the sender
  // is free though nobody hears.
  session.person += 1;
  requests[0]?.[end]('');
  expect(hear).not.toHaveBeenCalled();
  expect(sender.isBusy).toBe(false);
});

describe('its last look', () => {
  function look() {
    const { sender, requests, tap } = setUp();
    const world = { balance: 1, account: 'a' };
    let arrive = () => {};
    const onFailure = jest.fn();
    rootStores.appStore.toastMessage = null;
    const lastLook = {
      // A copy, as the tests change `world` itself: the same object would always equal what was
      // seen before.
      read: () => ({ ...world }),
      askAgain: () =>
        new Promise<void>((resolve) => {
          arrive = resolve;
        }),
    };
    expect(tap({ lastLook, onFailure })).toBe(true);
    // `arrive` is wrapped because `askAgain` replaces it; the wrapper calls whichever resolver is
    // there by then.
    return { sender, requests, tap, world, onFailure, arrive: () => arrive() };
  }
  type Look = ReturnType<typeof look>;

  test.each<[string, (look: Look) => void, number, string | undefined]>([
    ['all is as she read it', () => {}, 1, undefined],
    ['the balance is another', ({ world }) => (world.balance = 2), 0, '内容有更新，请核对后再提交'],
    ['she has closed the screen', ({ sender }) => (sender.isOpen = false), 0, undefined],
    [
      'she has closed it and opened it anew',
      ({ sender }) => {
        // Closing and opening gives the sender a new `visit`, so the look ends though `isOpen` is
        // true again.
        sender.isOpen = false;
        sender.isOpen = true;
      },
      0,
      undefined,
    ],
    ['another stands before it', () => (session.person += 1), 0, undefined],
  ])('%s', async (_, change, requests, text) => {
    const seen = look();
    // A second tap is no second request.
    expect([seen.sender.isBusy, seen.tap()]).toEqual([true, false]);
    change(seen);
    seen.arrive();
    await pass();
    expect(seen.requests).toHaveLength(requests);
    expect(rootStores.appStore.toastMessage?.text).toBe(text);
    // In the one case where the request leaves, nobody answers it, so it still holds the guard.
    expect(seen.sender.isBusy).toBe(requests > 0);
  });

  test('what she was asked to confirm counts, not what stands there at her tap', async () => {
    const { requests, tap } = setUp();
    // `seen` differs from `read` from the start, so nothing leaves although nothing changes after
    // her tap.
    tap({ lastLook: { seen: 1, read: () => 2, askAgain: async () => {} } });
    await pass();
    expect(requests).toEqual([]);
  });

  test('without an answer nothing leaves, and she can try again', async () => {
    const { sender, requests, onFailure, arrive } = look();
    await pass(20_000);
    expect([sender.isBusy, onFailure.mock.calls]).toEqual([false, [[NETWORK_MESSAGE]]]);
    // The look has already ended as a failure, so news that comes now must not send the request
    // after all.
    arrive();
    await pass();
    expect(requests).toEqual([]);
  });
});

describe('where a second sending does harm', () => {
  // The two lists are what is heard after a lost answer and after a refusal. If it was done, both
  // end as done and no failure is told.
  test.each<[string, () => Promise<boolean>, string[], string[]]>([
    ['it was done', async () => true, ['done'], ['done']],
    ['it was not', async () => false, ['failed: lost'], ['failed: 太晚了']],
  ])(
    'after a lost answer and after a refusal the service is asked: %s',
    async (_, isDone, ...ends) => {
      for (const [index, end] of ['lost', '太晚了'].entries()) {
        const { sender, heard, listen } = hearing();
        // The first round fails outright. The second is answered, and its last argument reads the
        // answer as a refusal.
        sender.send<string>(
          (answer, fail) => (index === 0 ? fail(end) : answer(end)),
          listen(isDone),
          index === 0 ? undefined : (words) => words,
        );
        await pass();
        expect(heard).toEqual(ends[index]);
        expect(sender.isBusy).toBe(false);
      }
    },
  );

  test('a request without any answer ends in the same question after a minute', async () => {
    const { sender, heard, listen } = hearing();
    sender.send(
      () => {},
      listen(async () => true),
    );
    // One second short of the sender's limit, nothing has been asked or told yet.
    await pass(59_000);
    expect([sender.isBusy, heard]).toEqual([true, []]);
    await pass(1000);
    expect([sender.isBusy, heard]).toEqual([false, ['done']]);
  });

  test('while nobody can tell, the next tap asks before it sends anything', async () => {
    const { sender, heard, listen } = hearing();
    const request = jest.fn((_answer, fail: (failure: string) => void) => fail('lost'));
    // Replaced further down. `listen` gets an arrow function around it, so the second tap asks the
    // new one.
    let isDone = () => Promise.reject<boolean>('offline');
    const tap = () =>
      sender.send(
        request,
        listen(() => isDone()),
      );
    tap();
    await pass(20_000);
    expect(heard).toEqual([`failed: ${NETWORK_MESSAGE}`]);

    isDone = async () => true;
    // The sender is in doubt, so it asks `isDone` first, and a yes ends the tap without a second
    // request.
    tap();
    await pass();
    expect(heard.at(-1)).toBe('done');
    expect(request).toHaveBeenCalledTimes(1);
  });
});

// Undefined means accepted, and any text means refused, even one without a reason, as `Sender`
// compares with undefined. `success: true` outweighs errors; without `success`, errors alone
// refuse.
test.each<[string, object, string | undefined]>([
  ['accepted', { A: { success: true, errors: [] } }, undefined],
  ['accepted, with a warning', { A: { success: true, errors: ['注意'] } }, undefined],
  ['refused without a reason', { A: { success: false } }, ''],
  ['refused', { A: { success: false, errors: [{ message: '已过期' }] } }, '已过期'],
  ['refused with a single reason', { A: { success: false, error: '已过期' } }, '已过期'],
  ['refused by its errors alone', { A: { errors: ['已过期'] } }, '已过期'],
])('a payload that is %s', (_, answer, words) => expect(refusalIn(answer)).toBe(words));
