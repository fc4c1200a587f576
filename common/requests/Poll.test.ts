/*
 * Runs `Poll` on fake time and compares the moments at which it asks. `start` scripts the outcome
 * of each round, and the tests end a run by its answers, its limit or from outside.
 */
import { session } from '@/stores/customer/session';
import { Poll, type PollRules } from './Poll';

jest.useFakeTimers();

/** Each round takes 10 ms and ends as `outcomes` says. */
function start(outcomes: string[], rules: Partial<PollRules<string>> = {}) {
  const poll = new Poll();
  const begin = Date.now();
  const askedAt: number[] = [];
  const onAnswer = jest.fn((outcome: string) => (outcome === 'paid' ? 'done' : 'again'));
  const ask = () => {
    // `push` returns the new length, so the first round reads outcome 0. Rounds beyond the list
    // stay 'open'.
    const outcome = outcomes[askedAt.push(Date.now() - begin) - 1] ?? 'open';
    return new Promise<string>((resolve, reject) =>
      setTimeout(outcome === 'fails' ? reject : resolve, 10, outcome),
    );
  };
  poll.start({ ask, onAnswer, waitMs: 100, ...rules });
  return { poll, askedAt, onAnswer };
}

// In the first row the poll asks at 50 and is answered at 60, asks 100 ms later at 160, fails at
// 170, and asks 300 ms later at 470. A limit is told only if the last round wasn't done.
test.each<[string[], Partial<PollRules<string>>, number[], number]>([
  [['open', 'fails', 'paid'], { firstWaitMs: 50, waitAfterFailureMs: 300 }, [50, 160, 470], 0],
  [['open', 'fails'], { limit: 2 }, [0, 110], 1],
  [['open', 'paid'], { limit: 2 }, [0, 110], 0],
  [['fails'], { onFailure: () => 'done' }, [0], 0],
])('%j with %j asks at %j', async (outcomes, rules, times, limits) => {
  const onLimit = jest.fn();
  const { poll, askedAt } = start(outcomes, { ...rules, onLimit });
  await jest.advanceTimersByTimeAsync(5000);
  expect(askedAt).toEqual(times);
  expect(onLimit).toHaveBeenCalledTimes(limits);
  expect(poll.isRunning).toBe(false);
});

test.each<[string, (poll: Poll) => void]>([
  ['a stop', (poll) => poll.stop()],
  ['a sign-out', () => session.person++],
  [
    'another start',
    (poll) => poll.start({ ask: async () => 1, onAnswer: () => 'done', waitMs: 0 }),
  ],
])('after %s the late answer does nothing', async (_, end) => {
  const { poll, askedAt, onAnswer } = start(['open']);
  // The first answer is still 10 ms away, so it arrives after the run has ended.
  end(poll);
  await jest.advanceTimersByTimeAsync(5000);
  expect(onAnswer).not.toHaveBeenCalled();
  expect(askedAt).toEqual([0]);
});
