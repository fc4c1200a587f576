/*
 * Scripts the service's outcomes as a string of letters, then advances a faked clock and checks
 * what `tell` heard and when each request left.
 */
import { askUntilFound, type Search } from './askUntilFound';
import { Poll, retryFailedPolls } from './Poll';

jest.useFakeTimers();

/** Each round is one letter: x fails, - says "nothing there", any other is found. */
function search(rounds: string, isKnown?: boolean) {
  const told: string[] = [];
  const askedAt: number[] = [];
  const begin = Date.now();
  const request = async () => {
    // `push` returns the new length, so minus one it is this round's index; rounds past the end of
    // the string fail.
    const outcome = rounds[askedAt.push(Date.now() - begin) - 1] ?? 'x';
    if (outcome === 'x') throw 'offline';
    return outcome === '-' ? null : outcome;
  };
  const tell = ({ status, found }: Search<string>) => void told.push(found ?? status);
  askUntilFound(new Poll(), request, tell, isKnown);
  return { told, askedAt };
}

// In 'x-----' the fourth null ends the search, so the sixth letter is never asked for.
test.each([
  ['a', ['a'], [0]],
  ['xa', ['a'], [0, 1000]],
  ['xxxxa', ['failing', 'a'], [0, 1000, 3000, 6000, 10_000]],
  ['-a', ['missing', 'a'], [0, 1000]],
  ['x-----', ['missing'], [0, 1000, 3000, 6000, 10_000]],
])('%s tells %j', async (rounds, told, askedAt) => {
  const found = search(rounds);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(found).toEqual({ told, askedAt });
});

// With `isKnown` three nulls stay untold: '-a' never tells 'missing', in '----' the fourth does.
test.each([
  ['-a', ['a']],
  ['----', ['missing']],
])('where she sees something already, %s tells %j', async (rounds, told) => {
  const found = search(rounds, true);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(found.told).toEqual(told);
});

test('when she returns, what has failed is asked at once', async () => {
  const { told, askedAt } = search('xxxxxxa');
  await jest.advanceTimersByTimeAsync(15_500);
  // Six rounds have failed by now; the seventh leaves at this call, at 15,500 ms.
  retryFailedPolls();
  await jest.advanceTimersByTimeAsync(10);
  expect([told, askedAt.at(-1)]).toEqual([['failing', 'a'], 15_500]);
});
