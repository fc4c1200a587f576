/*
 * Checks when put-off requests leave: rank by rank on a quiet line, after ten seconds on a busy
 * one, at once where they are needed. `left` records the names in the order of sending. The count
 * of requests under way outlives a test, so each test answers whatever it has sent.
 */
import { heard, needNow, whenQuiet } from './whenQuiet';

jest.useFakeTimers();

let left: string[] = [];
beforeEach(() => {
  left = [];
});

/** A request that leaves now. Returns the function that answers it. */
function send(name: string) {
  left.push(name);
  let answer = () => {};
  heard(new Promise<void>((resolve) => (answer = resolve)));
  return answer;
}

/**
 * Longer than the 150 ms of quiet, far shorter than the longest wait.
 */
const SOON_MS = 1000;

test('what she sees goes first, then each rank once the one before is answered', async () => {
  const answers: Record<string, () => void> = {};
  const ask = (name: string) => () => {
    answers[name] = send(name);
  };
  whenQuiet('on other screens', ask('season'));
  whenQuiet('next on the home', ask('popups'));
  whenQuiet('next on the home', ask('offer'));
  ask('card')();
  await jest.advanceTimersByTimeAsync(SOON_MS);
  expect(left).toEqual(['card']);

  answers.card?.();
  await jest.advanceTimersByTimeAsync(SOON_MS);
  expect(left).toEqual(['card', 'popups', 'offer']);

  answers.popups?.();
  await jest.advanceTimersByTimeAsync(SOON_MS);
  // The two of one rank leave together, and the next rank waits for both: `offer` is still under
  // way.
  expect(left).toHaveLength(3);
  answers.offer?.();
  await jest.advanceTimersByTimeAsync(SOON_MS);
  expect(left.at(-1)).toBe('season');
  answers.season?.();
});

test.each([
  ['before', 0],
  ['just after', 50],
])(
  'a request that hangs, sent %s them, holds up the others for some seconds only',
  async (_, ms) => {
    let answer = () => {};
    setTimeout(() => (answer = send('payment')), ms);
    // With 0 the payment leaves here, before anything waits. With 50 it leaves during the 150 ms
    // of quiet, and has to be noticed when these are over.
    await jest.advanceTimersByTimeAsync(0);
    whenQuiet('next on the home', () => send('popups')());
    whenQuiet('on other screens', () => send('season')());
    await jest.advanceTimersByTimeAsync(SOON_MS);
    expect(left).toEqual(['payment']);
    // Eleven seconds in all, past the ten that each has to wait at most, so both leave though the
    // payment is still unanswered.
    await jest.advanceTimersByTimeAsync(10_000);
    expect(left).toEqual(['payment', 'popups', 'season']);
    answer();
  },
);

test('what she has come to waits no longer', () => {
  const answer = send('garments');
  whenQuiet('in the lists', () => send('terms')());
  whenQuiet('on other screens', () => send('orders')());
  const leave = needNow('in the lists');
  whenQuiet('in the lists', () => send('season')());
  // `terms` was waiting and `season` came later, yet both leave beside the unanswered `garments`.
  // `orders` has another rank and stays.
  expect(left).toEqual(['garments', 'terms', 'season']);

  leave();
  whenQuiet('in the lists', () => send('banners')());
  expect(left).toHaveLength(3);
  answer();
});
