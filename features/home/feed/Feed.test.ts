/*
 * Checks when `refreshing` ends after a pull, for feeds that wait for the first or the last
 * awaited section, and what a second reload does. The resolver of each promise is kept in
 * `answers`, so a test chooses which section answers when.
 */
import { Feed } from './Feed';

/**
 * The timer fires after the pending promise callbacks, so the reload has gone on by then.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve));

test.each([
  ['first section', true, 2, false],
  ['first section', 'alone', 1, true],
  ['first section', 'alone', 2, false],
  ['last section', true, 1, true],
] as const)(
  'a pull that ends with its %s, the last awaited: %s, after answer %i, runs on: %s',
  async (end, last, first, runsOn) => {
    const feed = new Feed(end);
    const answers: (() => void)[] = [];
    for (const isAwaited of [false, true, last]) {
      feed.add({ isAwaited, reload: () => new Promise<void>((answer) => answers.push(answer)) });
    }

    feed.pull();
    feed.pull();
    // Three, not six: the second pull is ignored.
    expect([feed.refreshing, answers.length]).toEqual([true, 3]);

    answers[first]?.();
    await settled();
    expect(feed.refreshing).toBe(runsOn);

    for (const answer of answers) answer();
    await settled();
    expect(feed.refreshing).toBe(false);
  },
);

test('a reload asks again what another one is asking, as it may have changed', async () => {
  const feed = new Feed('last section');
  const answers: (() => void)[] = [];
  feed.add({ isAwaited: true, reload: () => new Promise<void>((answer) => answers.push(answer)) });

  feed.pull();
  feed.reload();
  answers[0]?.();
  await settled();
  // The first reload has ended, but it isn't the latest, so it leaves `refreshing` alone.
  expect([answers.length, feed.refreshing]).toEqual([2, true]);

  answers[1]?.();
  await settled();
  expect(feed.refreshing).toBe(false);
});
