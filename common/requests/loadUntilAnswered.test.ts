/*
 * Drives `loadUntilAnswered` with a script of steps and counts the requests that have left after
 * each. `play` holds the promise of every request open until a later step answers or fails it.
 * Steps joined by `+` run with nothing awaited between them, while a space lets pending work go on
 * first.
 */
import { session } from '@/stores/customer/session';
import { pass } from '@/testing/fakeService';
import { loadUntilAnswered } from './loadUntilAnswered';
import { retryFailedPolls } from './Poll';

jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'] });

let key = 0;

/** Plays the steps, and tells how many requests had left after each. */
async function play(steps: string) {
  // Loads are kept by key as long as the module lives, so a used name would bring an earlier run's
  // state along.
  const name = `load ${++key}`;
  const open: PromiseWithResolvers[] = [];
  const counts: number[] = [];
  let sent = 0;
  const request = () => {
    sent += 1;
    return new Promise<void>((resolve, reject) => open.push({ resolve, reject }));
  };
  const actions: Record<string, () => unknown> = {
    load: () => loadUntilAnswered(name, request),
    // Takes the oldest open request: after 'load signOut load' the first `answer` goes to the
    // customer who has left.
    answer: () => open.shift()?.resolve(),
    fail: () => open.shift()?.reject('offline'),
    wait: () => pass(1000),
    online: retryFailedPolls,
    signOut: () => session.person++,
  };
  for (const step of steps.split(' ')) {
    for (const part of step.split('+')) actions[part]?.();
    await pass();
    counts.push(sent);
  }
  return counts;
}

interface PromiseWithResolvers {
  resolve(): void;
  reject(reason: unknown): void;
}

// biome-ignore format: one line a way
test.each([
  ['once answered, it rests', 'load answer wait', [1, 1, 1]],
  ['calls at the same moment share a request', 'load+load+load answer', [1, 1]],
  ['calls while it is out lead to one more, never to two at once', 'load load load answer answer', [1, 1, 1, 2, 2]],
  ['after a failure it asks again by itself', 'load fail wait answer wait', [1, 1, 2, 2, 2]],
  ['and at once when she is back', 'load fail online', [1, 1, 2]],
  ['or when something else has changed, then only once', 'load fail load answer wait', [1, 1, 2, 2, 2]],
  ['a sign-out ends it', 'load fail signOut wait', [1, 1, 1, 1]],
  ['and the next customer waits for no answer of the last one', 'load signOut load answer answer wait', [1, 1, 2, 2, 2, 2]],
])('%s', async (_, steps, counts) => {
  // In 'load load load answer answer' the second and third call only mark the open round as
  // outdated, so the first answer sends a single request more: 1, 1, 1, 2, 2.
  expect(await play(steps)).toEqual(counts);
});
